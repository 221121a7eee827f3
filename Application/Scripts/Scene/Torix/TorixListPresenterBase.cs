using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Scene.Torix;

/// <summary>A grid of icons under a sort and filter that the device remembers, which the guide explains on the first visit.</summary>
/// <param name="mismatchText">says that a filter leaves nothing</param>
public abstract class TorixListPresenterBase<TModel, TIcon>(Roles roles, TorixListViewBase view, string saveKey, string mismatchText) : PresenterBase(roles)
    where TIcon : Component
{
    protected FilterSetting FilterSetting { get; private set; } = new();
    protected SortSetting SortSetting { get; private set; } = new();
    /// <summary>What the grid shows.</summary>
    protected List<TModel> Listed { get; private set; } = [];
    protected abstract CSubTutorialType SubTutorial { get; }

    public override Task Prepare(CancellationToken cancellationToken)
    {
        (FilterSetting, SortSetting) = SortFilterSettingSaveDataManager.Load(saveKey);
        var buttons = view.SortFilterButton;
        buttons.SetButton(FilterSetting, SortSetting, Token);
        buttons.OnCloseSortDialog = sort =>
        {
            SortSetting = sort;
            Adopt().Forget("list");
        };
        buttons.OnCloseFilterDialog = filter =>
        {
            FilterSetting = filter;
            (GetList().Count > 0 ? Adopt() : buttons.OpenFilterConditionMismatchDialog(mismatchText, Token)).Forget("list");
        };
        return Rebuild();
    }

    public override Task Start(CancellationToken cancellationToken) => ShowTutorial();

    protected abstract List<TModel> GetList();

    /// <param name="cell">ends when the icon is used for another entry</param>
    protected abstract Task Fill(TIcon icon, TModel model, CancellationToken cell);

    /// <summary>What the guide says and does between coming and going.</summary>
    protected abstract Guide Explain(Guide guide);

    /// <summary>What follows once the guide has gone.</summary>
    protected abstract Guide Conclude(Guide guide);

    protected Task Rebuild(bool keepsPlace = false) => view.Grid.Show<TModel, TIcon>(Listed = GetList(), Fill, keepsPlace);

    /// <summary>The guide comes with the first of these lines, and goes on at each tap.</summary>
    protected static Guide Lines(Guide guide, int firstLine, params string[] motions) => motions.Index().Skip(1).Aggregate(
        guide.Enter(TutorialManagerContoller.LinkPosition.PositionB, firstLine, motions[0]).Tap(), (said, next) => said.Say(firstLine + next.Index, next.Item));

    Task Adopt()
    {
        SortFilterSettingSaveDataManager.Save(saveKey, FilterSetting, SortSetting);
        return Rebuild();
    }

    async Task ShowTutorial()
    {
        if (DomainModelManager.GetUserStatusModel().IsEnd(SubTutorial)) return;
        using var taps = ScreenTapManager.SuspendHolds();
        var told = Explain(new Guide().FilterOn()).Motion(GuideMotion.Dash).Then(token => APITutorialSub.Request(SubTutorial, token));
        await Conclude(told.Leave().FilterOff()).Play(Token);
    }
}
