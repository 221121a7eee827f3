/*
 * Hands each call on to the card icon or the skill panel and keeps no values of its own. The
 * setters do not call one another, so a caller sets each part that it wants changed.
 */
namespace Pelso.CommonComponent;

/// <summary>A chaos skill beside the support card that can teach it.</summary>
public sealed class SupportCardView : Component
{
    [Field] CardIcon01View _icon01View = null!;
    [Field] ChaoskillPanel01View _chaoskillPanel = null!;

    public void SetCardIcon(Sprite? sprite) => _icon01View.SetCardImg(sprite);
    public void SetCardFrame(CCardRarity rarity) => _icon01View.SetFrame(rarity);
    public void HideCardIconStatus() => _icon01View.HideAllIcon();
    public void SetHolo(CardModel cardModel) => _icon01View.SetHologram(cardModel);
    /// <summary>
    /// For callers that have the rarity and evolution but no card model.
    /// </summary>
    public void SetHolo(CCardRarity rarity, int evolution, int evolutionMax) => _icon01View.SetHologram(rarity, evolution, evolutionMax);
    public void SetChaoskillPanelData(IChaoskillWithLevel skill, Sprite? icon, Sprite? frame) => _chaoskillPanel.SetChaoskillData(skill, icon, frame);
}
