/*
 * Fills the developers' scene with a button for each target scene, the saved user id and a reset
 * button. Prepare builds the list from the models and ties its subscriptions to the unloading of
 * the scene. Reset wipes the saved data and brings up the notice that Prepare has hidden.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootScenePresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly DebugBootSceneModelScene _modelScene = roles.Model<DebugBootSceneModelScene>();
    readonly DebugBootSceneModelPrefab _modelPrefab = roles.Model<DebugBootSceneModelPrefab>();
    readonly DebugBootSceneModelUserData _modelUserData = roles.Model<DebugBootSceneModelUserData>();
    readonly DebugBootSceneViewScroll _viewScroll = roles.View<DebugBootSceneViewScroll>();
    readonly DebugBootSceneViewUserId _viewUserId = roles.View<DebugBootSceneViewUserId>();
    readonly DebugBootSceneViewResetButton _viewResetButton = roles.View<DebugBootSceneViewResetButton>();
    readonly DebugBootSceneViewInfo _viewInfo = roles.View<DebugBootSceneViewInfo>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Buttons of an earlier Prepare would otherwise stay beside the new ones.
        _viewScroll.ClearButton();
        foreach (var sceneType in _modelScene.GetTargetSceneListToMove())
        {
            var button = _modelPrefab.CreateScrollButton(_viewScroll.ScrollRoot);
            _viewScroll.AddButton(button);
            // The loop variable is new in each pass, so each button keeps its own scene.
            button.ButtonObservable.Subscribe(_ => _modelScene.MoveTo(sceneType).Forget("scene")).RegisterTo(CancellationTokenOnSceneUnload);
            button.SetButtonText(sceneType.ToString());
        }
        _viewUserId.SetUserId(_modelUserData.UserId);
        _viewResetButton.OnClickResetButton.Subscribe(_ => Reset()).RegisterTo(CancellationTokenOnSceneUnload);
        _viewInfo.SetActive(false);
        return Task.CompletedTask;
    }

    void Reset()
    {
        _modelUserData.DeleteUserData();
        // The model still holds the id it read at creation, so the 0 that stands for a missing id
        // is set here directly.
        _viewUserId.SetUserId(0);
        _viewInfo.SetActive(true);
    }
}
