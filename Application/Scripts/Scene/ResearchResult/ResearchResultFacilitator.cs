/*
 * Chooses which variant of the result is played and pairs its progress model with its presenter.
 * The tutorial is checked first, then a class event, and the plain result is left for all other
 * cases. Exactly one pair is made per scene.
 */
using Pelso.Scene.ResearchResult.Tutorial;

namespace Pelso.Scene.ResearchResult;

public sealed class ResearchResultFacilitator(ResearchResultScene.SceneArgs? sceneArgs, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new ResearchResultModelPrefab(sceneRoot))
{
    protected override PresenterBase[] CreatePresenters()
    {
        if (DomainModelManager.GetUserStatusModel().MainTutorialProgress == CMainTutorialProgress.ResearchResult)
        {
            // In each branch the model is added before the presenter is made, because the
            // presenter looks its model up while it is being constructed.
            AddModels(new ResearchResultModelProgressTutorial());
            return [new ResearchResultPresenterTutorial(Roles)];
        }
        // Without a class event this is null, and the plain result follows.
        if (ResearchDeck.ResearchDeckCommon.GetClassEventModel() is { } held)
        {
            AddModels(new ResearchResultModelProgressClassEvent(held));
            return [new ResearchResultPresenterClassEvent(Roles, sceneArgs)];
        }
        AddModels(new ResearchResultModelProgress());
        return [new ResearchResultPresenter(Roles, sceneArgs)];
    }
}
