namespace Pelso.Scene.Dialog;

/// <summary>One line of what a level-up does to a card's support.</summary>
public sealed class SupportEffectView : Component
{
    [Field] Text _effectName = null!, _grown = null!;
    [Field] CommonUISptiteNum01View _levelText = null!;
    [Field] SceneObject _rise = null!;

    /// <param name="grown">the level that it will rise to</param>
    public void SetSupportEffect(ISupportEffectInfo effect, int grown)
    {
        Show(effect.EffectName, effect.EffectLv);
        _rise.SetActive(grown > effect.EffectLv);
        _grown.Value = $"{grown}";
    }

    public void SetBondStartDash(IBondStartDashInfo bond, CCardRarity rarity) => Show(InitialBondText.Name(rarity), bond.EffectLv);

    void Show(string name, int level)
    {
        _effectName.Value = name;
        _levelText.SetValue(level);
    }
}
