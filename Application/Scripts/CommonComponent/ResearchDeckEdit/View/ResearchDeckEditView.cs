/*
 * Draws the editor from a deck's data and sends the taps of its parts through one callback.
 * SetButtonAction and SetTabText prepare it; after that SetDeckData draws supports, figures and
 * tabs, while the main card and the stone come through SetCardInfo and SetChaostone and have to be
 * set separately. ClassEventId is passed on at the moment of drawing, so a change shows only after
 * the next draw.
 */
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>A deck with its hero, its figures and a tab for each of the others.</summary>
public sealed class ResearchDeckEditView : Component
{
    [Field] bool _hasRental = true;
    [Field] ResearchDeckEditCardInfo _cardInfo = null!;
    [Field] ResearchDeckEditCharaLive2D _charaLive2D = null!;
    [Field] ResearchDeckEditChaostone _chaostone = null!;
    [Field] OskorImage _imageSysncro = null!;
    [Field] SceneObject _gameObjectFollow = null!;
    [Field] ResearchDeckEditSupportCard[] _supportCards = null!;
    [Field] EmotionRow _emotionCounts = null!, _emotionValues = null!;
    [Field] ResearchDeckEditTab[] _tabs = null!;
    [Field] ResearchDeckEditButton _deckEffect = null!, _recommendDeck = null!;

    /// <summary>
    /// Lets SetDeckData tell a switch of decks from a change within the same deck.
    /// </summary>
    int _shownDeckNo;

    /// <summary>Above 0, the cards that this event favours are marked.</summary>
    public long ClassEventId { get; set; } = -1;

    public void SetButtonAction(Action<ButtonAction, int> action)
    {
        _cardInfo.SetButtonAction(action);
        _chaostone.SetButtonActtion(action);
        foreach (var support in _supportCards) support.SetButtonAction(action);
        foreach (var button in (ResearchDeckEditButton[])[.. _tabs, _deckEffect, _recommendDeck]) button.ActionSetButtonEvent = action;
    }

    public void SetTabText(int decks)
    {
        foreach (var tab in _tabs)
        {
            tab.SetText();
            // With 3 decks, the tab with argument 3 stays and the one with 4 is hidden.
            tab.Object.SetActive(tab.Arg <= decks);
        }
    }

    public void SetDeckData(ResearchDeckEditData deck, List<Sprite?> sprites)
    {
        // Zip pairs by position and stops at the shortest list, so places, cards and sprites must
        // be in the same order, and a missing sprite leaves its place undrawn.
        foreach (var (place, card, sprite) in _supportCards.Zip(deck.GetSupportCards(), sprites))
            place.SetDeckData(card, sprite, deck.IsTwice(card), ClassEventId, isNewDeck: deck.DeckNo != _shownDeckNo);
        // Stored only after the loop, which compares each place's deck with the former number.
        _shownDeckNo = deck.DeckNo;
        _emotionCounts.Set(colour => deck.GetEmotionData(colour).Count);
        _emotionValues.Set(colour => deck.GetEmotionData(colour).Emotion);
        foreach (var tab in _tabs) tab.SetColorController(tab.IsSameArg(deck.DeckNo) ? 1 : 0);
        _imageSysncro.ChangeSprite(SyncroSprite(deck.GetSyncro()));
        _gameObjectFollow.SetActive(deck.IsFollwImageDisplay);
        // The recommendation starts from the main card and would do nothing without one.
        _recommendDeck.SetEnable(!deck.MainCard.IsBlank);
    }

    public void SetCardInfo(ResearchDeckEditCardModel card, Sprite? sprite, bool isNewHero)
    {
        // The hero is set only on request, so that changes to the same hero's card leave the model
        // alone.
        if (isNewHero) _charaLive2D.SetLive2D(card.SelfCardModel);
        _cardInfo.SetCardData(card, sprite, ClassEventId);
    }

    public void SetChaostone(ChaostoneModel? stone, Sprite? sprite) => _chaostone.SetData(stone, sprite);

    /// <summary>
    /// Columns count from 1 and the array from 0, so column 4 is element 3; the array must be
    /// filled in column order.
    /// </summary>
    protected override void OnCreated() => _supportCards[RENTAL_SUPPORT_COL - 1].Object.SetActive(_hasRental);
}
