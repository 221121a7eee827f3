/*
 * Builds the model and presenter that fit the kind of battle in the scene arguments, and passes
 * the end of the scene on to the presenter. CreatePresenters picks the model by the runtime type
 * of the arguments; a class event also gets its own presenter and one more model. The presenter is
 * kept so that BeforeSceneChange and Unload can reach it.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameFacilitator(StandardBattleIngameScene.SceneArgs sceneArgs, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new StandardBattleIngameModelPrefab(sceneRoot))
{
    /// <summary>
    /// Null until CreatePresenters has run, hence the null checks in the two methods below.
    /// </summary>
    StandardBattleIngamePresenter? _presenter;

    public override Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        _presenter?.BeforeSceneChange();
        return base.BeforeSceneChange(cancellationToken);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        _presenter?.ViewUnload();
        return base.Unload(cancellationToken);
    }

    protected override PresenterBase[] CreatePresenters()
    {
        // A new kind of arguments needs an arm here, or opening its scene throws
        // NotSupportedException.
        StandardBattleIngameModelControl control = sceneArgs switch
        {
            StandardBattleIngameScene.SceneArgsStandardBattle args => new StandardBattleIngameModelControlStandard(args),
            StandardBattleIngameScene.SceneArgsStandardBattleMulti args => new StandardBattleIngameModelControlMulti(args),
            StandardBattleIngameScene.SceneArgsStoryBattle args => new StandardBattleIngameModelControlStory(args),
            StandardBattleIngameScene.SceneArgsClassEvent args => new StandardBattleIngameModelControClassEvent(args),
            _ => throw new NotSupportedException($"a {sceneArgs.Type} cannot be staged"),
        };
        AddModels(control);
        // The assignment inside the return fills the field as well, without which the scene's end
        // would not reach the presenter.
        if (control is not StandardBattleIngameModelControClassEvent classEvent) return [_presenter = new(Roles, control)];
        AddModels(new Gasha.GashaIngame.GashaIngameCardSpriteModel());
        return [_presenter = new StandardBattleIngamePresenterClassEvent(Roles, classEvent)];
    }
}
