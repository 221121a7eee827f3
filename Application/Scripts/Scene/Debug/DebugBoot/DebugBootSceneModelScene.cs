using Pelso.Scene.Title;

namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneModelScene : ModelBase
{
    /// <summary>The story viewer, and all but the first scene and the developers' own.</summary>
    public IEnumerable<SceneType> GetTargetSceneListToMove() =>
        Enum.GetValues<SceneType>().Order().Where(static type => type is > SceneType.MainBoot and < SceneType.DebugBoot).Prepend(SceneType.StoryViewer);

    /// <summary>What lies beyond the title needs the downloaded content; <see cref="SceneType.TitleDownload"/> fetches it.</summary>
    public async Task MoveTo(SceneType sceneType)
    {
        if (sceneType == SceneType.MainBoot) return;
        if (sceneType is not (SceneType.DownloadBoot or SceneType.TitleTop or SceneType.TitleDownload))
            await DownloadedContent.SwitchTo(CancellationToken.None);
        await SceneManager.MoveTo(sceneType, null);
    }
}
