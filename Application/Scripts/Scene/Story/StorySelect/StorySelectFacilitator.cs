using Pelso.Scene.Home.HomeTop;
using Pelso.SystemManager.HttpRequest;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>Shows one list at a time, and knows the way back from each.</summary>
public sealed partial class StorySelectFacilitator : SceneFacilitatorBase
{
    readonly Dictionary<PresenterType, StorySelectPresenter> _presenters = [];
    PresenterType _viewPresenterType;
    StorySelectPresenter? _nowPresenter;

    public StorySelectFacilitator(StorySelectScene.SceneArgs sceneArgs, SceneObject sceneRoot) : base(sceneRoot, new StorySelectModelPrefab(sceneRoot),
        new StoryCharaSelectModelSprite(), new StorySelectModelBg(), new StorySelectModelCategoryPanel(), new StorySelectEventPanelModel())
    {
        Data = sceneArgs.StoryData;
        Data.IsVoiceDL = false;
        Data.MainPartModel ??= DomainModelManager.AllStoryMainPartModelCollection.FirstOrDefault();
        _viewPresenterType = sceneArgs.ViewPresenterType switch
        {
            PresenterType.Enpty => PresenterType.mainCategory,
            PresenterType.mainStory when Data.MainChapterModel == null => PresenterType.mainChapter,
            PresenterType.chrStory when Data.CharaModel == null => PresenterType.chrSelect,
            PresenterType.classStory when Data.ClassModel == null => PresenterType.classSelect,
            PresenterType.eventStory when Data.StoryEventModel == null => PresenterType.eventSelect,
            var type => type,
        };
    }

    public StorySelectData Data { get; }
    public PendingMarks Marks { get; } = new();

    public override HeaderType HeaderType => HeaderType.TypeB;
    public override string CurrentHeaderTitle => _nowPresenter?.Title ?? "";
    public override List<string> CurrentHeaderTicker => _nowPresenter?.Ticker ?? base.CurrentHeaderTicker;

    CancellationToken Token => GetCancellationTokenOnSceneUnload();

    public TModel Model<TModel>() where TModel : ModelBase => Roles.Model<TModel>();

    /// <summary>A picture that only one list shows; it stays until the scene ends.</summary>
    public Task<Sprite?> LoadPicture(string path, CancellationToken cancellationToken) =>
        Model<StorySelectModelPrefab>().Resources.Load<Sprite>(path, cancellationToken);

    public override Task Start(CancellationToken cancellationToken)
    {
        BackActionManager.SetBackButtonAction(BackPrevAct);
        return base.Start(cancellationToken);
    }

    public override async Task End(CancellationToken cancellationToken)
    {
        await UpdateFavorite(cancellationToken);
        Data.BackVipRoom = false;
        await base.End(cancellationToken);
    }

    public Task UpdateFavorite(CancellationToken cancellationToken) => Marks.Send(cancellationToken);

    public void SetMovePresenter(PresenterType type)
    {
        if (type != _viewPresenterType) MovePresenter(type).Forget("library");
    }

    protected override PresenterBase[] CreatePresenters()
    {
        _presenters[PresenterType.mainCategory] = new StorySelectCategoryPresenter(Roles, this);
        _presenters[PresenterType.mainChapter] = new StorySelectMainChapterPresenter(Roles, this);
        _presenters[PresenterType.mainStory] = new StorySelectMainStoryPresenter(Roles, this);
        _presenters[PresenterType.chrSelect] = new StorySelectChrSelectPresenter(Roles, this);
        _presenters[PresenterType.chrStory] = new StorySelectChrStoryPresenter(Roles, this);
        _presenters[PresenterType.classSelect] = new StorySelectClassSelectPresenter(Roles, this);
        _presenters[PresenterType.classStory] = new StorySelectClassStoryPresenter(Roles, this);
        _presenters[PresenterType.eventSelect] = new StorySelectEventSelectPresenter(Roles, this);
        _presenters[PresenterType.eventStory] = new StorySelectEventStoryPresenter(Roles, this);
        _presenters[PresenterType.favStory] = new StorySelectFavStoryPresenter(Roles, this);
        StoryMusic.PlayLibrary();
        return [_nowPresenter = _presenters[_viewPresenterType]];
    }

    async Task MovePresenter(PresenterType type)
    {
        var (previous, next, token) = (_nowPresenter!, _presenters[type], Token);
        (_viewPresenterType, _nowPresenter) = (type, next);
        DeactivatePresenter(previous);
        ActivatePresenter(next);
        using var hold = ScreenTapManager.HoldTap();
        try
        {
            await Frames.Next(token);
            await previous.Leave(token);
            await next.Prepare(token);
            await next.Start(token);
        }
        // The player has read of it and has chosen the title.
        catch (PelsoHttpRequestException) { }
        finally
        {
            if (!token.IsCancellationRequested) BackActionManager.SetBackButtonAction(BackPrevAct);
        }
    }

    void BackPrevAct()
    {
        switch (_viewPresenterType)
        {
            case PresenterType.mainCategory: HomeTopScene.ToNextScene(); break;
            case PresenterType.mainStory: SetMovePresenter(PresenterType.mainChapter); break;
            case PresenterType.chrStory when Data.BackVipRoom: StoryExits.MoveDearnessVipRoomScene(); break;
            case PresenterType.chrStory: SetMovePresenter(PresenterType.chrSelect); break;
            case PresenterType.classStory: SetMovePresenter(PresenterType.classSelect); break;
            case PresenterType.eventStory: SetMovePresenter(PresenterType.eventSelect); break;
            default: SetMovePresenter(PresenterType.mainCategory); break;
        }
    }
}
