/*
 * Shows one support place, as a card or as a blank, and passes on its taps. SetButtonAction is
 * meant to be called once, SetData whenever the place changes.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using static Pelso.CommonComponent.ResearchSupportDeck.ResearchSupportDeckDefines;

namespace Pelso.CommonComponent.ResearchSupportDeck;

public sealed class ResearchSupportDeckLinkCard : Component
{
    /// <summary>All cards share the first effects; the third one tells a hero from the others, as soon as the card has it.</summary>
    const int Telling = 3;

    [Field] CardIcon02View _cardIcon = null!;
    [Field] CardIcon02BlankView _cardBlank = null!;
    [Field] Text _heroName = null!, _effectName = null!;

    public void SetButtonAction(Action<ButtonActionType> action)
    {
        _cardIcon.Listen(() => action(ButtonActionType.CardSelect), () => action(ButtonActionType.CardDetail));
        // A blank has no details to show, so it only ever asks for a choice. Each call adds
        // another subscription, which lasts as long as the object's token.
        _cardBlank.OnClickIcon.Subscribe(_ => action(ButtonActionType.CardSelect)).RegisterTo(Object.Token);
    }

    public void SetData(CardModel? card, Sprite? sprite)
    {
        _cardIcon.Object.SetActive(card != null);
        _cardBlank.Object.SetActive(card == null);
        if (card != null) _cardIcon.SetCardInfo(new(card), sprite);
        _heroName.Value = card?.CharaModel.CharaName ?? "";
        // With fewer than three effects the last one present is named, so a card with two shows
        // its second; with none, or without a card, the text is empty.
        _effectName.Value = card?.GetCurrentSupportEffectInfoList().Take(Telling).LastOrDefault()?.EffectName ?? "";
    }
}
