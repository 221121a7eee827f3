/*
 * Opens the download scene and carries its orders. ToNextScene packs what to fetch, where to go
 * afterwards and the login result into SceneArgs; CreateFacilitator gets them back and passes them
 * on to the facilitator, whose models act on them.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Title.TitleDownload;

/// <summary>Fetches what is missing while the heroes introduce themselves.</summary>
public sealed class TitleDownloadScene : SceneBase<TitleDownloadScene>
{
    public enum DownloadTargetType { TitleDownload = 1, DownloadAll = 2 }

    /// <summary>
    /// The login result is only carried through for the scene that follows, and may be null.
    /// </summary>
    public sealed class SceneArgs(DownloadTargetType downloadTargetType, SceneType nextSceneType, APIUserLogin.Result? loginResult) : SceneArgsBase
    {
        public DownloadTargetType DownloadTargetType => downloadTargetType;
        public SceneType NextSceneType => nextSceneType;
        public APIUserLogin.Result? LoginResult => loginResult;
    }

    public override SceneType SceneType => SceneType.TitleDownload;

    /// <summary>Without arguments, as from the list of scenes, everything is fetched and the title follows.</summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new TitleDownloadFacilitator(sceneArgs as SceneArgs ?? new(DownloadTargetType.DownloadAll, SceneType.TitleTop, null), sceneRoot);

    /// <summary>
    /// Returns without waiting for the move, so a caller must not count on the new scene being
    /// there yet.
    /// </summary>
    public static void ToNextScene(DownloadTargetType downloadTargetType, SceneType nextSceneType, APIUserLogin.Result? loginResult) =>
        SceneManager.MoveTo(SceneType.TitleDownload, new SceneArgs(downloadTargetType, nextSceneType, loginResult)).Forget("download");
}
