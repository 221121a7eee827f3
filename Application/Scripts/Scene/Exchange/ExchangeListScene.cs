namespace Pelso.Scene.Exchange;

/// <summary>The counters at which stickers, points, coins and diamonds turn into goods.</summary>
public sealed class ExchangeListScene : SceneBase<ExchangeListScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The event whose counter opens at once; below 1 the lineup opens.</summary>
        public long EventId { get; init; }
    }

    public override SceneType SceneType => SceneType.ExchangeList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new ExchangeListFacilitator((sceneArgs as SceneArgs)?.EventId ?? 0, sceneRoot);

    public static void ToNextScene(long eventId) => SceneManager.MoveTo(SceneType.ExchangeList, new SceneArgs { EventId = eventId }).Forget("exchange");
}

public sealed class ExchangeListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, ExchangeCommon.Prefabs + "Exchange.prefab");
