using Pelso.Scene.Dialog.Help;
using Pelso.ServerData;

namespace Pelso.Scene.Header;

public sealed class HeaderModelHelpButton : ModelBase
{
    public SceneType CurrentSceneType { get; private set; } = SceneType.TitleTop;

    public void SetSceneType(SceneType sceneType) => CurrentSceneType = sceneType;

    public Task OpenHelpDialog(CancellationToken cancellationToken)
    {
        SoundManager.PlaySeTap();
        return HelpDialog.Open(HelpMajorType.Question, 0, 0, cancellationToken);
    }
}
