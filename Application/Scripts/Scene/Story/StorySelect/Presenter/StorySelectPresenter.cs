namespace Pelso.Scene.Story.StorySelect;

/// <summary>One list of the library: its words in the header, its background and its view.</summary>
public abstract class StorySelectPresenter : PresenterBase
{
    readonly StorySelectPageView _view;
    readonly StorySelectFacilitator _facilitator;

    protected StorySelectPresenter(Roles roles, StorySelectFacilitator facilitator, StorySelectPageView view, string title, string ticker) : base(roles)
    {
        (_view, _facilitator) = (view, facilitator);
        (Title, Ticker) = (StringCategory.UIStory.Text(title), [StringCategory.UIStory.Text(ticker)]);
        view.Init(facilitator);
    }

    public string Title { get; }
    public List<string> Ticker { get; }

    protected StorySelectData Data => _facilitator.Data;
    protected StorySelectModelBg Backgrounds => Roles.Model<StorySelectModelBg>();

    public override Task Prepare(CancellationToken cancellationToken) => _view.SetUp(cancellationToken);

    public override async Task Start(CancellationToken cancellationToken)
    {
        await ShowBackground(Roles.View<StorySelectView>(), cancellationToken);
        await _view.Move(cancellationToken);
    }

    public override async Task Leave(CancellationToken cancellationToken)
    {
        await _facilitator.UpdateFavorite(cancellationToken);
        await _view.Leave(cancellationToken);
    }

    protected virtual Task ShowBackground(StorySelectView host, CancellationToken token) => host.BgIn(Backgrounds.GetStoryBgSprite(1), token);

    protected Sprite? BackgroundOfClass(long classId) => Backgrounds.GetStoryBgSprite(1000 + classId);
}
