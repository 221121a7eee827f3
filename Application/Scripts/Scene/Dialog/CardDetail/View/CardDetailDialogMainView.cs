/*
 * Adds the buttons for growing, scoring, marking as favourite and gasha to the shared card detail
 * view. Clicks are handed out as observables, so what they do is decided by the subscriber, and
 * the view itself only switches visibility and colour.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.CardDetail;

public sealed class CardDetailDialogMainView : CardDetailMainViewBase
{
    [Field] OskorButton _evolutionButton = null!, _trainingButton = null!, _lvUpButton = null!, _scoreButton = null!, _favBtn = null!, _gashaBtn = null!;
    [Field] OskorColorSetController _favColor = null!;

    public Observable<Unit> OnClickEvolutionButton => _evolutionButton.OnClickAsObservable();
    public Observable<Unit> OnClickTrainingButton => _trainingButton.OnClickAsObservable();
    public Observable<Unit> OnClickLvUpButton => _lvUpButton.OnClickAsObservable();
    public Observable<Unit> OnClickScoreButton => _scoreButton.OnClickAsObservable();
    public Observable<Unit> OnClickFavoriteButton => _favBtn.OnClickAsObservable();
    /// <summary>
    /// Handed out as the button itself, so a caller can change its state as well as listen to it.
    /// </summary>
    public OskorButton GashaButton => _gashaBtn;

    /// <summary>
    /// Covers the three growth buttons only; score, favourite and gasha keep their state.
    /// </summary>
    public void HiddenButtons(bool isHidden)
    {
        foreach (var button in new[] { _evolutionButton, _trainingButton, _lvUpButton }) button.Object.SetActive(!isHidden);
    }

    /// <summary>
    /// The favourite colours must be set 0 of the controller and the ordinary ones set 1.
    /// </summary>
    public void SetFavColor(bool isFavorite) => _favColor.applyingColorSetIndex = isFavorite ? 0 : 1;
}
