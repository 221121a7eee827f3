using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.StandardBattle;
using Pelso.Scene.Story.StoryAdv;

namespace Pelso.Scene.Story.StoryBattle;

/// <summary>The deck for a battle of the main story, in which one stone may be borrowed.</summary>
public sealed class StoryBattleScene : SceneBase<StoryBattleScene>
{
    /// <param name="NextSceneArgs">for the story up to its battle; without them the battle is staged at once, and the library follows</param>
    /// <param name="BackSceneArgs">for the rest of it, and for the way back to the library</param>
    public sealed record SceneArgs(StoryMainBattleModel StoryMainBattleModel, StoryAdvScene.SceneArgs? NextSceneArgs, StoryAdvScene.SceneArgs BackSceneArgs)
        : ISceneArgs;

    public override SceneType SceneType => SceneType.StoryBattle;

    /// <summary>Without arguments, as from the list of scenes, it is the first battle, without its story.</summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new StoryBattleFacilitator(sceneArgs as SceneArgs ?? new(DomainModelManager.AllStoryMainBattleModelCollection[0], null, new()), sceneRoot);

    public static void ToNextScene(SceneArgs args) => SceneManager.MoveTo(SceneType.StoryBattle, args).Forget("story battle");
}

public sealed class StoryBattleFacilitator(StoryBattleScene.SceneArgs args, SceneObject sceneRoot)
    : BattleDeckFacilitatorBase<StoryBattleModelControl>(sceneRoot, new StoryBattleModelPrefab(sceneRoot, args.StoryMainBattleModel),
        DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StoryBattle)
            ? new StoryBattleModelControl(args, new()) : new StoryBattleModelControlTutorial(args))
{
    public override HeaderType HeaderType => HeaderType.TypeB;
    public override string CurrentHeaderTitle => StringCategory.UIStory.Text("Title_StoryBattle");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIStory.Text("Ticker_StoryBattle01")];

    protected override PresenterBase[] CreatePresenters() => ModelControl is StoryBattleModelControlTutorial tutorial
        ? [new StoryBattlePresenterMainTutorial(Roles, tutorial)]
        : [new StoryBattlePresenterMain(Roles, ModelControl)];
}

public sealed class StoryBattleModelPrefab : PrefabModel
{
    public StoryBattleModelPrefab(SceneObject sceneRoot, StoryMainBattleModel battle)
        : base(sceneRoot, "Application/Resource/UI/Scene/StoryBattle/Prefab/StoryBattle.prefab") =>
        Resources.Add<Sprite>(StandardBattleCommon.BackdropOf(battle.GetBgPrefabPath()), sprite => Backdrop = sprite);

    public Sprite? Backdrop { get; private set; }
}
