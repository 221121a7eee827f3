/*
 * Heads a hero's episodes with their card. SetModel stores the list and the fold for the tap,
 * which goes to the list's ChangeChildrenObj; that flips the fold and refills the cells, so the
 * arrow is set by the next SetModel.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A card, which folds its episodes in and out.</summary>
public sealed class StorySelectCharaPanelTitle : Component
{
    [Field] OskorButton _btn = null!;
    [Field] OskorColorSetController _colorCtrl = null!;
    [Field] OskorText _titleText = null!;
    [Field] FormatLabel _readable = null!;
    [Field] OskorImage _openImage = null!;
    [Field] CardIcon01View _cardIcon = null!;
    StoryList _list = null!;
    CardFold _fold = null!;

    public void SetModel(StoryList list, CardFold fold)
    {
        (_list, _fold) = (list, fold);
        _titleText.Value = fold.Card.CardName;
        var open = fold.Episodes.Count(static episode => episode.IsOpen);
        // One open episode is enough for the first colour set: 1 of 4 gives 0, 0 of 4 gives 1.
        _colorCtrl.applyingColorSetIndex = open > 0 ? 0 : 1;
        _readable.Set(open, fold.Episodes.Length);
        _openImage.Sprite = Engine.Drawing.Look.FindSprite(fold.IsUnfolded ? "sign-up" : "sign-down");
        ShowCard(fold.Card).Forget("card");
    }

    protected override void OnCreated() => _btn.OnClickAsObservable().Bind(() => _list.ChangeChildrenObj(_fold), Object.Token);

    async Task ShowCard(CardModel card)
    {
        await _cardIcon.SetCardModelNo10(card, Object.Token);
        _cardIcon.HideAllIcon();
    }
}
