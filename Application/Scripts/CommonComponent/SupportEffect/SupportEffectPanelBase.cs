namespace Pelso.CommonComponent;

/// <summary>What every row of a support effect or an initial bond shows: a name and a level, and the words if it has room.</summary>
public abstract class SupportEffectPanelBase : Component
{
    [Field] Text _effectName = null!;
    [Field(Optional = true)] Text? _effectDetail;
    [Field] CommonUISptiteNum01View _ellectLvNum = null!;

    protected void Show(ISupportEffectInfo effect) => Show(effect.EffectName, effect.EffectDetail, effect.EffectLv);
    protected void Show(IBondStartDashInfo bond, CCardRarity rarity) => Show(InitialBondText.Name(rarity), InitialBondText.Detail(bond), bond.EffectLv);

    void Show(string name, string detail, int level)
    {
        _effectName.Value = name;
        _effectDetail?.Value = detail;
        _ellectLvNum.SetValue(level);
    }
}
