/*
 * Leaves for the title if the arguments name it, and otherwise for the login bonus, with a new,
 * empty login result where none was given.
 */
using Pelso.Scene.Title.TitleLoginBonus;
using Pelso.Scene.Title.TitleTop;

namespace Pelso.Scene.Title.TitleDownload;

public sealed class TitleDownloadModelScene(TitleDownloadScene.SceneArgs sceneArgs) : ModelBase
{
    public void MoveToNextScene()
    {
        if (sceneArgs.NextSceneType == SceneType.TitleTop) TitleTopScene.ToNextScene();
        else TitleLoginBonusScene.ToNextScene(sceneArgs.LoginResult ?? new());
    }
}
