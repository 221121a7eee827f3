/*
 * Shows the four support cards and the inherited stone of a deck. SetResearchInfo starts the
 * loading of all five pictures together and ends when the last is in place. The tap on the
 * inherited stone is only exposed here; the presenter decides what it opens.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>The deck with which a stone was made.</summary>
public sealed class ChaostoneDetailDialogViewResearchInfo : ViewBase
{
    [Field] CardIcon02View[] _cards = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon01View = null!;
    [Field] SceneObject _rentalSupportCard = null!;

    public Observable<Unit> OnClickChaostoneIcon => _chaostoneIcon01View.OnClickIcon;

    public Task SetResearchInfo(IResearchDeckInfo deck, CancellationToken token)
    {
        // The rental mark depends on the fourth support card alone.
        _rentalSupportCard.SetActive(deck.SupportCard4.IsRental);
        IResearchDeckInfo.ISupportCardInfo[] cards = [deck.SupportCard1, deck.SupportCard2, deck.SupportCard3, deck.SupportCard4];
        // Icons and cards are paired by position, so _cards must be wired in slot order. Zip stops
        // at the shorter side: with three icons the fourth card would not be shown.
        return Task.WhenAll([.. _cards.Zip(cards, (icon, card) => SetCard(icon, card, token)), SetInherited(deck.InheritanceChaostone, token)]);
    }

    async Task SetCard(CardIcon02View icon, IResearchDeckInfo.ISupportCardInfo card, CancellationToken token)
    {
        var model = DomainModelManager.GetCardModel(card.SupportCardId);
        icon.Object.SetActive(model != null);
        // A card id without a model hides its icon, and no picture is loaded for it.
        if (model == null) return;
        icon.SetCardImg(await ResourceManager.Load<Sprite>(card.GetCard02Path(), token, Object.Token));
        icon.SetLevel(card.SupportCardLv);
        icon.SetEvolution(card.SupportEvolution);
        icon.SetAttribute(card.AttributeType1, card.AttributeType2);
        icon.SetFrame(model.Rarity);
    }

    async Task SetInherited(IResearchDeckInfo.IInheritanceChaostoneInfo stone, CancellationToken token)
    {
        _chaostoneIcon01View.SetChaostoneImg(await ResourceManager.Load<Sprite>(stone.GetChaostone01Path(), token, Object.Token));
        _chaostoneIcon01View.SetChaostoneType1WithoutSprite(stone.AttributeType);
    }
}
