/*
 * Shows a support effect or an initial bond through the base panel, then picks the colour set that
 * tells whether it is unlocked. The methods that take a level or an evolution draw the unlocked
 * state first and put the lock over it only if the requirement is not met, so a panel used again
 * loses its old lock.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent;

/// <summary>A support effect with all its words, and with what it takes to unlock it.</summary>
public sealed class SupportEffectPanel01View : SupportEffectPanelBase
{
    /// <summary>
    /// Places in the controller's list of colour sets, whose order must match.
    /// </summary>
    const int Unlocked = 0, LockedByLevel = 1, LockedByEvolution = 2;

    [Field] Text _releaseEffectCardLevelText = null!;
    [Field] Text _releaseEffectCardEvolutionText = null!;
    [Field] OskorColorSetController _releaseEffectCardLevelController = null!;

    public void SetSupportEffect(ISupportEffectInfo effect)
    {
        Show(effect);
        _releaseEffectCardLevelController.applyingColorSetIndex = Unlocked;
    }

    public void SetSupportEffect(ISupportEffectInfoWithAcquireCardLv effect, int cardLv)
    {
        SetSupportEffect(effect);
        // Reaching the level is enough: with 30 required, 30 returns here and 29 gets the caption.
        if (cardLv >= effect.AcquireCardLv) return;
        _releaseEffectCardLevelController.applyingColorSetIndex = LockedByLevel;
        _releaseEffectCardLevelText.Value = StringCategory.UICommonDialog.Text("Panel_SupportEffect_Unlock", effect.AcquireCardLv);
    }

    public void SetInitialBond(IBondStartDashInfo bond)
    {
        Show(bond, bond.Rarity);
        _releaseEffectCardLevelController.applyingColorSetIndex = Unlocked;
    }

    public void SetBondStartDash(IBondStartDashInfo bond, int evolution)
    {
        SetInitialBond(bond);
        if (evolution >= bond.AcquireEvolution) return;
        _releaseEffectCardLevelController.applyingColorSetIndex = LockedByEvolution;
        // A requirement at the highest evolution or above has a wording without a number.
        _releaseEffectCardEvolutionText.Value = bond.AcquireEvolution >= CCardEvolution.CardEvolutionMax
            ? StringCategory.UICommonDialog.Text("Panel_SupportEff_Unlock_EvoMax")
            : StringCategory.UICommonDialog.Text("Panel_SupportEff_Unlock_Evo", bond.AcquireEvolution);
    }
}
