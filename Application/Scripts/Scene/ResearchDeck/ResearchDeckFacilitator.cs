/*
 * Puts the run setup together: the models, the three steps and the presenter that drives them. The
 * steps are chosen once, as the base constructor's arguments are made: event steps if
 * CreateEventSteps gives them, else the plain ones. CreatePresenters later reads that choice back
 * from the models, so the presenter always matches the steps.
 */
using Pelso.Scene.Header;
using Pelso.Scene.ResearchDeck.ClassEvent;

namespace Pelso.Scene.ResearchDeck;

public sealed class ResearchDeckFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    [new ResearchDeckModelPrefab(sceneRoot), new ResearchDeckModelResourceHandler(), .. CreateEventSteps() ?? CreateSteps()])
{
    ResearchDeckPresenter? _presenter;

    public override HeaderType HeaderType => HeaderType.TypeA;
    public override string CurrentHeaderTitle { get; } = StringCategory.UIResearch.Text("Title_ResearchDeck");
    /// <summary>
    /// Falls back to the base's ticker while there is no presenter yet, or while the current step
    /// has none of its own.
    /// </summary>
    public override List<string> CurrentHeaderTicker => _presenter?.GetHeaderTicker() ?? base.CurrentHeaderTicker;

    public override async Task Start(CancellationToken cancellationToken)
    {
        // Awaited before base.Start, so nothing that the base starts can run until this fade is
        // over.
        await FadeResearchManager.FadeOut(cancellationToken);
        await base.Start(cancellationToken);
    }

    /// <summary>
    /// Null sends the constructor on to CreateSteps. That happens when no event is held, and also
    /// during this scene's tutorial, which outranks an event.
    /// </summary>
    static ResearchDeckModelStep[]? CreateEventSteps() => ResearchDeckCommon.GetClassEventModel() is { } held
        && DomainModelManager.GetUserStatusModel().MainTutorialProgress != CMainTutorialProgress.ResearchDeck
            ? [new ResearchDeckModelCharaSelectClassEvent(held), new ResearchDeckModelDeckSelectClassEvent(held),
                new ResearchDeckModelAreaSelectClassEvent(held)]
            : null;

    protected override PresenterBase[] CreatePresenters()
    {
        HeaderRefills.Offer(Roles.Token);
        // The deck step's type tells which set of steps was made, so the event conditions aren't
        // tested a second time.
        var isEvent = Roles.Models.Models.OfType<ResearchDeckModelDeckSelectClassEvent>().Any();
        return [_presenter = isEvent ? new ResearchDeckPersenterClassEvent(Roles) : new ResearchDeckPresenter(Roles)];
    }

    /// <summary>
    /// Just the first step differs in the tutorial. The presenter looks it up as
    /// ResearchDeckModelCharaSelect, so whichever stands here has to be of that type.
    /// </summary>
    static ResearchDeckModelStep[] CreateSteps() =>
    [
        DomainModelManager.GetUserStatusModel().MainTutorialProgress == CMainTutorialProgress.ResearchDeck
            ? new ResearchDeckModelTutorial()
            : new ResearchDeckModelCharaSelect(),
        new ResearchDeckModelDeckSelect(), new ResearchDeckModelAreaSelect(),
    ];
}
