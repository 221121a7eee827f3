/*
 * Prepare gives each step the same ResearchDeckInfo, the resource handler and the way to show a
 * page, connects it to its page, loads everything and then initializes the steps. Start launches
 * TaskUpdate and returns at once. TaskUpdate shows a step, waits until it is done and asks its
 * Close for the next one, until the answer is GoResearch. The run then starts from what the steps
 * left behind: the main card and the area step's API result.
 */
using Pelso.Scene.Research;
using static Pelso.Scene.ResearchDeck.ResearchDeckDefins;

namespace Pelso.Scene.ResearchDeck;

/// <summary>Joins each step to its page, and goes from step to step until a run has begun.</summary>
public class ResearchDeckPresenter(Roles roles) : PresenterBase(roles)
{
    readonly ResearchDeckModelResourceHandler _modelResourceHandler = roles.Model<ResearchDeckModelResourceHandler>();
    readonly List<IResearchDeckModel> _researchDeckModels = [.. roles.Models.Models.OfType<IResearchDeckModel>()];
    readonly ResearchDeckBackView _backView = roles.View<ResearchDeckBackView>();
    /// <summary>
    /// One object for all steps: what one step writes here, the next one reads.
    /// </summary>
    readonly ResearchDeckInfo _researchDeckInfo = new();
    /// <summary>
    /// Null until the loop's first turn, so GetHeaderTicker gives null up to then.
    /// </summary>
    IResearchDeckModel? _currentModel;

    public ResearchDeckModelCharaSelect ModelCharaSelect => GetModel<ResearchDeckModelCharaSelect>();
    public ResearchDeckModelDeckSelect ModelDeckSelect => GetModel<ResearchDeckModelDeckSelect>();
    public ResearchDeckModelAreaSelect ModelAreaSelect => GetModel<ResearchDeckModelAreaSelect>();
    public ResearchDeckMainView MainView { get; } = roles.View<ResearchDeckMainView>();

    public List<string>? GetHeaderTicker() => _currentModel?.HeaderTicker;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        // Set ahead of the loop below, so the deck step has it by the time its own Prepare runs.
        ModelDeckSelect.ResourceHandlerDeckEdit = _modelResourceHandler.ResourceHandlerDeckEdit;
        foreach (var step in _researchDeckModels)
        {
            (step.CancellationToken, step.ResourceHandler) = (Token, _modelResourceHandler.ResourceHandler);
            (step.ResearchDeckInfo, step.FuncTaskDisplay) = (_researchDeckInfo, MainView.TaskDisplay);
            // Called last in each turn: the token, the resource handler, the shared info and the
            // display function are already in place.
            step.Prepare();
        }
        // The hero page calls these three unchecked whenever it plays, so they must be set before
        // InitDisplay or the loop can show it.
        MainView.CharaPage.SetTaskFunciton(_backView.TaskPlayOn, _backView.TaskPlayIn, _backView.TaskPlayOut);
        ModelCharaSelect.Connect(MainView.CharaPage);
        ModelDeckSelect.Connect(MainView.DeckPage);
        ModelAreaSelect.Connect(MainView.AreaPage);
        // Pages, resources and the Live2D model load side by side. The steps are initialized only
        // after all three are done, so they can rely on what was loaded.
        await Task.WhenAll(MainView.TaskInit(Token), _modelResourceHandler.TaskResourceLoad(Token), ModelDeckSelect.TaskLive2DLoad());
        _researchDeckModels.ForEach(static step => step.Initialize());
        await ModelCharaSelect.InitDisplay();
    }

    /// <summary>
    /// The loop isn't awaited: Start completes while the player is still choosing.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        TaskUpdate().Launch();
        return Task.CompletedTask;
    }

    /// <summary>
    /// Matches subclasses too, which lets an event or tutorial step stand in for a plain one.
    /// Throws if there is no such step.
    /// </summary>
    TStep GetModel<TStep>() => _researchDeckModels.OfType<TStep>().First();

    /// <summary>Taps are off from the end of a step until the next one stands.</summary>
    async Task TaskUpdate()
    {
        // Disposing this lets go of the last hold, even if the loop ends with an exception. In a
        // normal end the hold lasts through the fade and the scene call below.
        using var hold = new SerialDisposable();
        // Close is called after the hold is taken, and its answer picks the next turn's model. If
        // the deck step answers CharactorSelect, the hero page comes back; if it answers
        // AreaSelect, the map follows.
        for (var step = DisplaySelectType.CharactorSelect; step != DisplaySelectType.GoResearch; step = _currentModel.Close())
        {
            _currentModel = _researchDeckModels.Find(model => model.DisplaySelectType == step)!;
            BackActionManager.SetBackButtonAction(_currentModel.HeaderButtonClickAction);
            await _currentModel.Display();
            // Setting null disposes the hold from the turn before, once the new page has finished
            // entering. On the first turn there is none.
            hold.Disposable = null;
            await _currentModel.WaitNext();
            hold.Disposable = ScreenTapManager.HoldTap();
        }
        // GoResearch may be answered only when the main card and the API result are both set, as
        // they are read unchecked from here on.
        FadeResearchManager.SetColorByClassType(_researchDeckInfo.MainCard!.CharaModel.ClassModel.ClassType);
        await FadeResearchManager.FadeIn(Token);
        ResearchScene.ToNextScene(ModelAreaSelect.APIResult!.ResearchModel, ModelAreaSelect.APIResult.ResearchEpModel, isLoop: false);
    }
}
