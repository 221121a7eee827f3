/*
 * Runs one page of the story library by handing each stage to its view. The constructor looks up
 * the words and initialises the page view, Prepare sets it up, Start brings in the background and
 * then the page, and Leave takes the page away. Subclasses choose the view and words, and change
 * the background through StoryBg or ShowBackground.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>One list of the library: its words in the header, its background and its view.</summary>
public abstract class StorySelectPresenter : PresenterBase, IStorySelectReset
{
    readonly IStorySelectView _view;
    readonly StorySelectView _bgView;

    protected StorySelectPresenter(Roles roles, StorySelectFacilitator facilitator, StorySelectPageView view, string title, string ticker) : base(roles)
    {
        (_view, _bgView, Facilitator) = (view, roles.View<StorySelectView>(), facilitator);
        (Title, Ticker) = (StringCategory.UIStory.Text(title), [StringCategory.UIStory.Text(ticker)]);
        // Done here so that the view has its facilitator before Prepare calls SetUp.
        view.Init(facilitator);
    }

    public string Title { get; }
    public List<string> Ticker { get; }

    protected StorySelectFacilitator Facilitator { get; }
    protected StorySelectData Data => Facilitator.Data;

    public override Task Prepare(CancellationToken cancellationToken) => _view.SetUp(cancellationToken);

    public override async Task Start(CancellationToken cancellationToken)
    {
        // The page moves in only after the background has finished.
        await ShowBackground(_bgView, cancellationToken);
        await _view.Move(cancellationToken);
    }

    public override Task Leave(CancellationToken cancellationToken) => _view.Leave(cancellationToken);

    /// <summary>
    /// Does nothing for pages without story rows.
    /// </summary>
    public virtual void ResetMove() { }

    /// <summary>Of the rooms that stand behind the lists which have no picture of their own.</summary>
    protected virtual long StoryBg => 1;

    /// <summary>
    /// Override this for a picture that depends on the selection; for another fixed one, StoryBg is
    /// enough.
    /// </summary>
    protected virtual Task ShowBackground(StorySelectView bgView, CancellationToken cancellationToken)
    {
        bgView.SetBGImageByStoryBg(StoryBg);
        return bgView.BgIn(cancellationToken);
    }
}
