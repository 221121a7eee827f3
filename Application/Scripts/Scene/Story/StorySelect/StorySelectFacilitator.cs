/*
 * Runs the library as a set of presenters, one per list, of which _nowPresenter is the one in use.
 * The constructor corrects the requested list, CreatePresenters builds all of them and hands the
 * base class the first to show, and from then on SetMovePresenter changes lists. The current type
 * is kept in the scene arguments and the choices in Data, so both outlast this object when they
 * are passed on. Marks collects changed favourites and bookmarks until UpdateFavorite sends them.
 * A hero or class must be stored in Data before the move to its stories.
 */
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>Shows one list at a time, and knows the way back from each.</summary>
public sealed partial class StorySelectFacilitator : SceneFacilitatorBase
{
    readonly Dictionary<PresenterType, StorySelectPresenter> _presenters = [];
    readonly StorySelectScene.SceneArgs _sceneArgs;
    StorySelectPresenter? _nowPresenter;

    public StorySelectFacilitator(StorySelectScene.SceneArgs sceneArgs, SceneObject sceneRoot) : base(sceneRoot, new StorySelectModelPrefab(sceneRoot),
        new StoryCharaSelectModelSprite(), new StorySelectModelBg(), new StorySelectModelCategoryPanel(), new StorySelectEventPanelModel())
    {
        (_sceneArgs, Data) = (sceneArgs, sceneArgs.StoryData);
        // Data may come back from a story for which MoveStoryAdv had set this, so each visit
        // begins with it off.
        Data.IsVoiceDL = false;
        // Only a missing part is filled in; one chosen earlier stays. With an empty collection it
        // remains null.
        Data.MainPartModel ??= DomainModelManager.AllStoryMainPartModelCollection.FirstOrDefault();
        // A list of stories needs the choice it belongs to. Without it the player lands one step
        // earlier: chrStory without a CharaModel becomes chrSelect. Other types pass unchanged.
        ViewPresenterType = ViewPresenterType switch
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
    /// <summary>
    /// The header can be asked for before CreatePresenters has set a presenter, hence the empty
    /// title.
    /// </summary>
    public override string CurrentHeaderTitle => _nowPresenter?.Title ?? "";
    public override List<string> CurrentHeaderTicker => _nowPresenter?.Ticker ?? base.CurrentHeaderTicker;

    CancellationToken Token => GetCancellationTokenOnSceneUnload();

    /// <summary>Kept in the arguments, with which the way back from the side menu enters the library again.</summary>
    PresenterType ViewPresenterType
    {
        get => _sceneArgs.ViewPresenterType;
        set => _sceneArgs.ViewPresenterType = value;
    }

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
        // Sends the pending marks before the base class ends the scene.
        await UpdateFavorite(cancellationToken);
        // Data lives on in the arguments of other scenes, so the way back to the hero's room is
        // dropped when this visit ends.
        Data.BackVipRoom = false;
        await base.End(cancellationToken);
    }

    public Task UpdateFavorite(CancellationToken cancellationToken) => Marks.Send(cancellationToken);

    public void SetSelectCharaModel(CharaModel model) => Data.CharaModel = model;
    public void SetSelectClassModel(ClassModel model) => Data.ClassModel = model;

    /// <summary>Done when that list is there; after a failure the player is back at the menu.</summary>
    public async Task SetMovePresenter(PresenterType type)
    {
        // Besides sparing a needless move, this ends the retry below: if the menu itself fails to
        // come, ViewPresenterType is already mainCategory and the second call returns at once.
        if (type == ViewPresenterType) return;
        try
        {
            await MovePresenter(type, Token);
        }
        catch (Exception error) when (error is not (OperationCanceledException or PelsoHttpRequestException))
        {
            // Cancellation and PelsoHttpRequestException are not caught here and go on to the
            // caller. Other errors are told to the player first, and then the menu is brought in.
            await LoadFailure.Tell(error, Token);
            await SetMovePresenter(PresenterType.mainCategory);
        }
    }

    protected override PresenterBase[] CreatePresenters()
    {
        // All presenters are made up front, since MovePresenter looks them up by type and would
        // throw for a missing one.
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
        Roles.View<StorySelectView>().Init(Model<StorySelectModelBg>());
        StoryMusic.PlayLibrary();
        // The constructor has already replaced Enpty and lists without their choice, so the type
        // has an entry here.
        return [_nowPresenter = _presenters[ViewPresenterType]];
    }

    async Task MovePresenter(PresenterType type, CancellationToken cancellationToken)
    {
        // Both the type and the presenter change before the first wait, so the header already
        // speaks for the new list. After a failure they still name the list that failed, which
        // lets SetMovePresenter go on to the menu.
        var (previous, next) = (_nowPresenter!, _presenters[type]);
        (ViewPresenterType, _nowPresenter) = (type, next);
        DeactivatePresenter(previous);
        ActivatePresenter(next);
        // Taps are held from here until the method ends, also by an exception, so no second move
        // can be tapped in between.
        using var hold = ScreenTapManager.HoldTap();
        await Frames.Next(cancellationToken);
        // The old list leaves completely before the new one is prepared, and the new one starts
        // only when it is ready.
        await previous.Leave(cancellationToken);
        await next.Prepare(cancellationToken);
        await next.Start(cancellationToken);
        BackActionManager.SetBackButtonAction(BackPrevAct);
    }

    void BackPrevAct()
    {
        // From the menu back leads home, and from a hero's stories to the hero's room if the
        // player came from there. Otherwise it goes one list up: eventStory to eventSelect, but
        // mainChapter, the select lists and favStory to the menu.
        if (ViewPresenterType == PresenterType.mainCategory) HomeTopScene.ToNextScene();
        else if (ViewPresenterType == PresenterType.chrStory && Data.BackVipRoom) DearnessVipRoomScene.ToNextScene();
        else ButtonFlow.Start(() => SetMovePresenter(ViewPresenterType switch
        {
            PresenterType.mainStory => PresenterType.mainChapter,
            PresenterType.chrStory => PresenterType.chrSelect,
            PresenterType.classStory => PresenterType.classSelect,
            PresenterType.eventStory => PresenterType.eventSelect,
            _ => PresenterType.mainCategory,
        }));
    }
}
