/*
 * Entry point of the battle scene: ToNextScene opens it with the battle's arguments, and
 * CreateFacilitator checks them and hands them to the facilitator.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Stages a battle that the server has fought already.</summary>
public sealed partial class StandardBattleIngameScene : SceneBase<StandardBattleIngameScene>
{
    public const SceneType StandardBattleIngameSceneType = SceneType.StandardBattleIngame;

    public override SceneType SceneType => StandardBattleIngameSceneType;

    /// <summary>
    /// Missing arguments and those of another scene both become null in the cast and throw here,
    /// before anything is built.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new StandardBattleIngameFacilitator(sceneArgs as SceneArgs ?? throw new ArgumentException("there is no battle to stage", nameof(sceneArgs)), sceneRoot);

    /// <summary>
    /// Returns at once, without waiting for the scene change.
    /// </summary>
    public static void ToNextScene(SceneArgs args) => SceneManager.MoveTo(StandardBattleIngameSceneType, args).Forget("battle");
}
