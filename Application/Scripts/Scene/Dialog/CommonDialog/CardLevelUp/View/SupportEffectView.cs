/*
 * Fills one line with a name and a level, for a support effect or for the bond's start dash.
 */
namespace Pelso.Scene.Dialog;

/// <summary>One line of what a level-up does to a card's support.</summary>
public sealed class SupportEffectView : Component
{
    [Field] Text _effectName = null!;
    [Field] CommonUISptiteNum01View _levelText = null!;
    [Field] SceneObject _rise = null!;

    public void SetSupportEffect(ISupportEffectInfo effect, bool rises)
    {
        Show(effect.EffectName, effect.EffectLv);
        _rise.SetActive(rises);
    }

    /// <summary>
    /// The name is made from the card's rarity, as only the level is taken from the bond. The rise
    /// mark is left as it is.
    /// </summary>
    public void SetBondStartDash(IBondStartDashInfo bond, CCardRarity rarity) => Show(InitialBondText.Name(rarity), bond.EffectLv);

    void Show(string name, int level)
    {
        _effectName.Value = name;
        _levelText.SetValue(level);
    }
}
