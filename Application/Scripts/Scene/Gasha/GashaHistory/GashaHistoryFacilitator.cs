/*
 * Sets up the history scene's header, back action and presenter, passing the scene's arguments on
 * to the presenter.
 */
namespace Pelso.Scene.Gasha.GashaHistory;

public sealed class GashaHistoryFacilitator(GashaHistoryScene.SceneArgs args, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new GashaHistoryModelPrefab(sceneRoot))
{
    public override HeaderType HeaderType => HeaderType.TypeB;
    /// <summary>
    /// Read once when the facilitator is created, as is the ticker, and not again on later access.
    /// </summary>
    public override string CurrentHeaderTitle { get; } = StringCategory.UIGasha.Text("Btn_GashaHistory");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIGasha.Text("Ticker_GashaHistory")];

    protected override PresenterBase[] CreatePresenters()
    {
        // Registered before the presenter exists, so back already leads to the draw's top scene
        // while the history is being prepared.
        BackActionManager.SetBackButtonAction(HeaderBackAct);
        return [new GashaHistoryPresenterMain(Roles, args)];
    }

    static void HeaderBackAct() => GashaTop.GashaTopScene.ToNextScene(0);
}
