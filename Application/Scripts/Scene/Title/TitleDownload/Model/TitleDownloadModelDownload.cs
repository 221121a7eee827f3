/*
 * Chooses the deck of files to fetch from the scene's arguments: everything for DownloadAll, the
 * title's own deck for any other target.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

namespace Pelso.Scene.Title.TitleDownload;

public sealed class TitleDownloadModelDownload(TitleDownloadScene.SceneArgs sceneArgs) : ModelBase
{
    public DownloadDeckProgress GetDownloadDeck() => sceneArgs.DownloadTargetType == TitleDownloadScene.DownloadTargetType.DownloadAll
        ? ResourceManager.GetDownloadDeckProgressAll()
        : ResourceManager.GetDownloadDeckProgressTitleDownload();
}
