namespace Pelso.Scene.Dialog.Carousel;

/// <summary>Turns the pages, all of which one panel shows.</summary>
public abstract class CarouselDialogPresenterBase(Roles roles, CarouselDialogModelPages pages) : PresenterBase(roles)
{
    readonly CarouselDialogViewMain _viewMain = roles.View<CarouselDialogViewMain>();
    CarouselDialogViewPanel _viewPanel = null!;

    public CarouselDialog.DialogResult Result { get; private set; } = new();

    protected CarouselDialogModelDialogState State { get; } = roles.Model<CarouselDialogModelDialogState>();
    protected int PageIndex { get; private set; }
    protected CarouselDialogModelPages.PageData? Page => pages.PageDataList.ElementAtOrDefault(PageIndex);
    protected bool IsLastPage => PageIndex >= pages.PageDataList.Count - 1;
    protected virtual bool CanClose => true;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewPanel = CreatePanel(Roles.Model<CarouselDialogModelPrefab>(), _viewMain.PanelContent);
        return Task.CompletedTask;
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        _viewMain.SetPagination(pages.PageDataList.Count);
        SetPage();
        Watch(_viewPanel.Swipes.OnSwipeRight, _ => Turn(-1));
        Watch(_viewPanel.Swipes.OnSwipeLeft, _ => Turn(1));
        Bind(_viewMain.OnClickPrevButton, () => Turn(-1));
        Bind(_viewMain.OnClickNextButton, () => Turn(1));
        Watch(_viewMain.CloseButton.OnClickAsObservable(), _ =>
        {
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
        Turn(1);
        return false;
    }

    protected abstract CarouselDialogViewPanel CreatePanel(CarouselDialogModelPrefab prefabs, Transform parent);

    protected virtual CarouselDialog.DialogResult ResultOfClosing() => new();

    void Turn(int step)
    {
        if (step > 0 ? IsLastPage : PageIndex == 0) return;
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
        _viewMain.CloseButton.Object.SetActive(CanClose);
    }
}
