/*
 * Defines the history scene and the data it is opened with. A caller turns log entries into
 * GashaHistoryData with Of, puts them into SceneArgs beside the log itself, and calls ToNextScene.
 */
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Gasha.GashaHistory;

/// <summary>The cards of one past draw.</summary>
public sealed class GashaHistoryScene : SceneBase<GashaHistoryScene>
{
    public const SceneType GashaHistorySceneType = SceneType.GashaHistory;

    public sealed class SceneArgs : SceneArgsBase
    {
        public required GashaHistoryLog History { get; init; }
        public required List<GashaHistoryData> Data { get; init; }
    }

    /// <param name="ItemModel">what the copy became, if it was one too many</param>
    public sealed record GashaHistoryData(CardModel CardModel, ItemModel? ItemModel, bool IsConst)
    {
        public static GashaHistoryData Of(APIGashaHistory.GashaLogInfo log) => new(log.CardModel, log.ConvertedItemModel, log.IsConst);
    }

    public override SceneType SceneType => GashaHistorySceneType;

    /// <summary>
    /// Missing arguments, or those of another scene, give an empty log and no cards, so the scene
    /// opens with an empty row.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaHistoryFacilitator(sceneArgs as SceneArgs ?? new() { History = new(), Data = [] }, sceneRoot);

    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(GashaHistorySceneType, sceneArgs).Forget("history");
}
