namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The private room, with one hero up close. A change of hero is sent on leaving.</summary>
public sealed class DearnessVipRoomScene : SceneBase<DearnessVipRoomScene>
{
    public const SceneType DearnessVipRoopSceneType = SceneType.DearnessVipRoop;

    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The room opens on the database, with this card's detail.</summary>
        public CardModel? OpenCardDialogModel { get; set; }
    }

    public override SceneType SceneType => DearnessVipRoopSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new DearnessVipRoomFacilitator((SceneArgs?)sceneArgs ?? new(), sceneRoot);

    public static void ToNextScene() => ToNextScene(new());
    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(DearnessVipRoopSceneType, sceneArgs).Forget("private room");
}
