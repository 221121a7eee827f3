/*
 * Puts together the models and the presenter for one of three forms of the research scene: the
 * tutorial, a class event or a normal run. The models common to the three go to the base
 * constructor; CreatePresenters then picks the form, adds its remaining models and returns its one
 * presenter. The models have to be added before the presenter is used, because it looks them up by
 * type. On leaving, the character monitor is ended before the base class goes on.
 */
using Pelso.Scene.Research.Tutorial;

namespace Pelso.Scene.Research;

public sealed class ResearchFacilitator(ResearchScene.SceneArgs sceneArgs, SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    new ResearchModelPrefab(sceneRoot), new ResearchModelSwitcher(), new ResearchModelParamValue(), new ResearchModelHoliday(),
    new ResearchModelUIEffectController(), new ResearchModelAcquireChaoskill(), new ResearchModelBackBtn(), new ResearchModelAutoBtn(),
    new ResearchModelAreaReplay(), new ResearchModelAutoTargetCheck(), new ResearchModelSkipBtn(), new ResearchModelMental(),
    new ResearchModelBattleSkillList(), new ResearchModelLoop(sceneArgs.IsLoop), new ResearchModelHelp())
{
    /// <summary>A character who spoke from here on would be looked for among those of the next scene.</summary>
    public override Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        ScreenTapManager.IsButtonOverride = false;
        // OfType also finds subclasses, and the loop does nothing if no such model was added.
        foreach (var turns in ModelHolder.Models.OfType<ResearchModelProgressController>())
            turns.DisplayMoveAction(ResearchDefinition.ChrMonitorControlType.MonitorEnd);
        return base.BeforeSceneChange(cancellationToken);
    }

    protected override PresenterBase[] CreatePresenters()
    {
        // The tutorial is tested first, so a class event that is under way has no say while the
        // tutorial stands at this step.
        if (DomainModelManager.GetUserStatusModel().MainTutorialProgress == CMainTutorialProgress.ResearchIngame) return [CreatePractice()];
        AddModels(new ResearchModelProgressController(sceneArgs.IsLoop), new ResearchModelRequest(), new ResearchModelLog());
        // Null means that no class event is held, and the normal area and setting models are added
        // further down.
        if (ResearchDeck.ResearchDeckCommon.GetClassEventModel() is { } held)
        {
            AddModels(new ResearchModelAreaClassEvent(), new ResearchModelSettingClassEvent(held.EventId));
            return [new ReserachPresenterClassEvent(Roles, sceneArgs)];
        }
        AddModels(new ResearchModelArea(), new ResearchModelSetting());
        return [new ResearchPresenter(Roles, sceneArgs)];
    }

    ResearchPresenterTutorial CreatePractice()
    {
        // One data object goes to the four tutorial models and to the presenter, so that they work
        // on the same practice run. A second instance would split its state.
        var data = new ResearchProgressUserDataTutorial();
        AddModels(new ResearchModelProgressControllerTutorial(data), new ResearchModelAreaTutorial(data));
        AddModels(new ResearchModelRequestTutorial(data), new ResearchModelLogTutorial(data));
        return new(Roles, sceneArgs, data);
    }
}
