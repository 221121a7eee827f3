namespace Pelso.CommonComponent;

/// <summary>What every row of a support effect or an initial bond shows: a name and a level, and as much of the rest as it has room for.</summary>
public abstract class SupportEffectPanelBase : Component
{
    [Field] Text _effectName = null!;
    [Field(Optional = true)] Text? _effectDetail;
    [Field(Optional = true)] SupportEffectSign? _effectSign;
    [Field] CommonUISptiteNum01View _ellectLvNum = null!;

    protected void Show(ISupportEffectInfo effect) =>
        Show(effect.EffectName, effect.EffectDetail, effect.EffectLv, effect.EffectType);

    protected void Show(IBondStartDashInfo bond, CCardRarity rarity) =>
        Show(InitialBondText.Name(rarity), InitialBondText.Detail(bond), bond.EffectLv, null);

    void Show(string name, string detail, int level, CSupportEffectType? type)
    {
        _effectName.Value = name;
        _effectDetail?.Value = detail;
        _effectSign?.Show(type);
        _ellectLvNum.SetValue(level);
    }
}
