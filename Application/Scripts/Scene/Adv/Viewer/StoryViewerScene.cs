/*
 * Opens a scene for playing packed scripts, with AdvStart as its presenter. The model asks for the
 * table of titles in its constructor, and Scripts builds a new list from it at each read. Names
 * that start with "Adv" come last there, since false sorts before true, and within both groups the
 * table's order stays, as OrderBy is stable.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>Plays any packed script for a developer, without the game around it.</summary>
public sealed class StoryViewerScene : SceneBase<StoryViewerScene>
{
    public override SceneType SceneType => SceneType.StoryViewer;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new Facilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.StoryViewer, null).Forget("story viewer");

    sealed class Facilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot, new StoryViewerModel(sceneRoot))
    {
        protected override PresenterBase[] CreatePresenters() => [new AdvStart(Roles)];
    }
}

public sealed class StoryViewerModel : PrefabModel
{
    const string StagePath = "Application/Resource/UI/Adv/Prefab/Adv.prefab";

    readonly SceneObject _root;

    public StoryViewerModel(SceneObject root) : base(root, "Application/Resource/UI/Scene/StoryViewer/Prefab/StoryViewer.prefab", StagePath)
    {
        _root = root;
        // Asked for this early because Scripts takes the table to be present and does not load it.
        Resources.Add<AdvBasicDataSet>(AdvBasicDataSet.MasterPath);
    }

    /// <summary>Rehearsals first, then stories, then episodes.</summary>
    public List<AdvTitleData> Scripts => [.. Resources.Get<AdvBasicDataSet>(AdvBasicDataSet.MasterPath)!.storyTitleDataList
        .OrderBy(static title => title.scenarioTitle.StartsWith("Adv", StringComparison.Ordinal))];

    /// <summary>
    /// Makes a new stage under the scene's root at each call; the caller has to destroy it, as
    /// AdvStart does.
    /// </summary>
    public AdvController CreateStage() => Resources.Create<AdvController>(StagePath, _root.Transform);
}
