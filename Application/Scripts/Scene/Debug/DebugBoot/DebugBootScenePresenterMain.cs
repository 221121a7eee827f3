namespace Pelso.Scene.Debug;

public sealed class DebugBootScenePresenterMain(ModelHolder models, ViewHolder views, CancellationToken cancellationTokenOnSceneUnload)
    : PresenterBase(cancellationTokenOnSceneUnload)
{
    readonly DebugBootSceneModelScene _modelScene = models.GetModel<DebugBootSceneModelScene>()!;
    readonly DebugBootSceneModelPrefab _modelPrefab = models.GetModel<DebugBootSceneModelPrefab>()!;
    readonly DebugBootSceneModelUserData _modelUserData = models.GetModel<DebugBootSceneModelUserData>()!;
    readonly DebugBootSceneViewScroll _viewScroll = views.GetView<DebugBootSceneViewScroll>()!;
    readonly DebugBootSceneViewUserId _viewUserId = views.GetView<DebugBootSceneViewUserId>()!;
    readonly DebugBootSceneViewResetButton _viewResetButton = views.GetView<DebugBootSceneViewResetButton>()!;
    readonly DebugBootSceneViewInfo _viewInfo = views.GetView<DebugBootSceneViewInfo>()!;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        _viewScroll.ClearButton();
        foreach (var sceneType in _modelScene.GetTargetSceneListToMove())
        {
            var button = _modelPrefab.CreateScrollButton(_viewScroll.ScrollRoot);
            _viewScroll.AddButton(button);
            button.ButtonObservable.Subscribe(_ => _modelScene.MoveTo(sceneType)).RegisterTo(CancellationTokenOnSceneUnload);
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
        _viewUserId.SetUserId(0);
        _viewInfo.SetActive(true);
    }
}
