/*
 * Keeps the page index and moves it by swipe, button or back key, redrawing the one panel each
 * time. Prepare has to run before Start, which subscribes to the panel created there. Subclasses
 * supply the panel, may forbid closing and may fill in the result.
 */
namespace Pelso.Scene.Dialog.Carousel;

/// <summary>Turns the pages, all of which one panel shows.</summary>
public abstract class CarouselDialogPresenterBase(Roles roles, CarouselDialogModelPages pages) : PresenterBase(roles)
{
    readonly CarouselDialogViewMain _viewMain = roles.View<CarouselDialogViewMain>();
    CarouselDialogViewPanel _viewPanel = null!;

    public CarouselDialog.DialogResult Result { get; protected set; } = new();

    protected CarouselDialogModelDialogState State { get; } = roles.Model<CarouselDialogModelDialogState>();
    protected int PageIndex { get; private set; }
    /// <summary>
    /// Null when there are no pages, in which case the panel is given neither picture nor text.
    /// </summary>
    protected CarouselDialogModelPages.PageData? Page => pages.GetPageDataList().ElementAtOrDefault(PageIndex);
    /// <summary>
    /// With three pages, index 2 is the last. With none, 0 &gt;= -1 holds, so there is nowhere to
    /// turn.
    /// </summary>
    protected bool IsLastPage => PageIndex >= pages.GetPageDataList().Count - 1;
    protected virtual bool CanClose => true;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewPanel = CreatePanel(Roles.Model<CarouselDialogModelPrefab>(), _viewMain.PanelContent);
        return Task.CompletedTask;
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        _viewMain.SetPagination(pages.GetPageDataList().Count);
        SetPage();
        Watch(_viewPanel.SwipeGesture.OnSwipeRight, _ => MovePrevPage());
        Watch(_viewPanel.SwipeGesture.OnSwipeLeft, _ => MoveNextPage());
        Bind(_viewMain.OnClickPrevButton, MovePrevPage);
        Bind(_viewMain.OnClickNextButton, MoveNextPage);
        Watch(_viewMain.CloseButton.OnClickAsObservable(), _ =>
        {
            // Set before Cancel, since the facilitator reads Result as soon as the wait ends.
            Result = ResultOfClosing();
            State.Cancel();
        });
        _viewMain.ShowView();
        return Task.CompletedTask;
    }

    /// <summary>Where the dialog cannot close yet, the back key leads on.</summary>
    public bool BackKeyActionClose()
    {
        if (CanClose) return true;
        SoundManager.PlaySeTap();
        MoveNextPage();
        return false;
    }

    protected abstract CarouselDialogViewPanel CreatePanel(CarouselDialogModelPrefab prefabs, Transform parent);

    protected virtual CarouselDialog.DialogResult ResultOfClosing() => new();

    void MoveNextPage()
    {
        if (!IsLastPage) Turn(1);
    }

    void MovePrevPage()
    {
        if (PageIndex > 0) Turn(-1);
    }

    /// <summary>
    /// Does not check the range; MoveNextPage and MovePrevPage do so before they call it.
    /// </summary>
    void Turn(int step)
    {
        PageIndex += step;
        SetPage();
        _viewMain.ShowTurn(step > 0);
    }

    void SetPage()
    {
        _viewPanel.SetPanel(Page?.Img, Page?.Text);
        _viewMain.SetPaginationIndex(PageIndex);
        _viewMain.SetNextButtonActive(!IsLastPage);
        _viewMain.SetPrevButtonActive(PageIndex > 0);
        // Asked again on each page, because a subclass may allow closing only on some of them.
        _viewMain.CloseButton.Object.SetActive(CanClose);
    }
}
