namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Reveals the cards of a draw that has been made. Only the tutorial's draw is made from here.</summary>
public sealed class GashaIngameScene : SceneBase<GashaIngameScene>
{
    public const SceneType GashaIngameSceneType = SceneType.GashaIngame;

    public sealed class SceneArgs : SceneArgsBase
    {
        public GashaRollType RollType { get; init; }
        public List<GashaRollData> Datas { get; set; } = [];
        public long GashaId { get; init; }
        public long GashaTicketId { get; init; }
        public long GashaTicketPaidId { get; init; }
        public bool IsNeedSynthesis { get; set; }
        /// <summary>Before the draw.</summary>
        public int GashaPoint { get; init; }
        public bool IsStartDash { get; init; }
        /// <summary>The game was closed at the tutorial's draw, whose cards may still wait.</summary>
        public bool IsReturnTutorial { get; init; }
    }

    public override SceneType SceneType => GashaIngameSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaIngameFacilitator((SceneArgs)sceneArgs!, sceneRoot);

    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(GashaIngameSceneType, sceneArgs).Forget("draw");
    public static void ToNextTutorialScene() => ToNextScene(new() { IsReturnTutorial = true });
}
