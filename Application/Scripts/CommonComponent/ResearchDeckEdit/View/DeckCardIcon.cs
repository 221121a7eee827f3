namespace Pelso.CommonComponent.ResearchDeckEdit;

public static class DeckCardIcon
{
    /// <summary>The card as strong as it is in this deck, which may differ from the player's own copy.</summary>
    public static void SetCardInfo(this CardIconViewBase icon, ResearchDeckEditCardModel card, Sprite? sprite)
    {
        (icon as CardIcon01View)?.HideAllIcon();
        icon.SetFace(card, sprite);
        icon.SetAttribute(card.AttributeType1, card.AttributeType2);
        icon.SetLevel(card.CardLevel);
        icon.SetEvolution(card.Evolution);
        icon.ShowMainAttributeImg(true);
        icon.ShowSubAttributeImg(true);
        icon.ShowLevelSpriteNum(true);
        icon.ShowEvolution(true);
        icon.ShowMaskBase(true);
    }

    /// <summary>Picture, frame and foil, without marks.</summary>
    public static void SetCardPlain(this CardIcon01View icon, ResearchDeckEditCardModel card, Sprite? sprite)
    {
        icon.HideAllIcon();
        icon.SetFace(card, sprite);
    }

    /// <summary>Reports a tap and a long press for as long as the icon lives.</summary>
    public static void Listen(this CardIconViewBase icon, Action? tapped, Action held)
    {
        if (tapped != null) icon.OnClickIconWithoutLongTap.Subscribe(_ => tapped()).RegisterTo(icon.Object.Token);
        icon.OnLongTapIcon.Subscribe(_ => held()).RegisterTo(icon.Object.Token);
    }

    static void SetFace(this CardIconViewBase icon, ResearchDeckEditCardModel card, Sprite? sprite)
    {
        icon.SetCardImg(sprite);
        icon.SetFrame(card.Rarity);
        icon.SetHologram(card.Rarity, card.Evolution, card.EvolutionMax);
    }
}
