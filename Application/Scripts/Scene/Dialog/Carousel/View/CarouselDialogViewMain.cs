/*
 * Draws the frame around the panel: the page dots, the arrow and close buttons, and the animations
 * for opening and turning. It keeps no page index; the presenter passes in the count once and the
 * index after each turn.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogViewMain : ViewBase
{
    [Field] OskorButton _nextButton = null!;
    [Field] OskorButton _prevButton = null!;
    [Field] OskorColorSetController[] _paginations = [];
    [Field] Transform _panelContent = null!;
    [Field] OskorButton _closeButton = null!;
    [Field] Animator _animator = null!;

    public Observable<Unit> OnClickNextButton => _nextButton.OnClickAsObservable();
    public Observable<Unit> OnClickPrevButton => _prevButton.OnClickAsObservable();
    public Transform PanelContent => _panelContent;
    public OskorButton CloseButton => _closeButton;

    public void ShowView() => _animator.Play("In", 0, 0);
    public void ShowTurn(bool isForward) => _animator.Play(isForward ? "Next" : "Prev", 0, 0);
    public void SetNextButtonActive(bool isActive) => _nextButton.Object.SetActive(isActive);
    public void SetPrevButtonActive(bool isActive) => _prevButton.Object.SetActive(isActive);

    public void SetPagination(int count)
    {
        // With three pages and five dots, the first three are shown. Pages beyond the number of
        // dots get none.
        foreach (var (i, dot) in _paginations.Index()) dot.Object.SetActive(i < count);
    }

    public void SetPaginationIndex(int index)
    {
        // Every dot is set again, so the one for the page just left goes off without being
        // remembered.
        foreach (var (i, dot) in _paginations.Index()) dot.SetApplyingColorSetName(i == index ? "On" : "Off");
    }
}
