/*
 * Offers the menu's four buttons as click streams and plays its entry and exit. The presenter
 * binds the streams and decides what a click does.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopMainView : ViewBase
{
    [Field] Animator[] _animators = null!;
    [Field] OskorButton _battleDeckButton = null!, _chaostoneListButton = null!, _researchDeckButton = null!, _torixListButton = null!;
    [Field] OskorColorSetController _battleDeckButtonColorSetController = null!;

    public Observable<Unit> OnBattleDeckButtonClick => _battleDeckButton.OnClickAsObservable();
    public Observable<Unit> OnChaostoneListButtonClick => _chaostoneListButton.OnClickAsObservable();
    public Observable<Unit> OnResearchDeckButtonClick => _researchDeckButton.OnClickAsObservable();
    public Observable<Unit> OnTorixListButtonClick => _torixListButton.OnClickAsObservable();

    /// <summary>
    /// The animators run together, so this lasts as long as the slowest; with none it is done at
    /// once.
    /// </summary>
    public Task PlayInAnimation(CancellationToken cancellationToken) => Task.WhenAll(_animators.Select(animator => animator.In(cancellationToken)));

    public Task PlayOutAnimation(CancellationToken cancellationToken) => Task.WhenAll(_animators.Select(animator => animator.Out(cancellationToken)));

    /// <summary>
    /// Changes the colour only. The button still reports clicks, which lets the presenter explain
    /// why battle decks are closed.
    /// </summary>
    public void SetBattleDeckButtonColor(bool isRelease) => _battleDeckButtonColorSetController.SetApplyingColorSetName(isRelease ? "Normal" : "Disabled");
}
