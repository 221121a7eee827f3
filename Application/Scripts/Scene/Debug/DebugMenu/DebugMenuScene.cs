/*
 * Opens the developers' menu as a scene of its own and wires its parts together. The static entry
 * points build a SceneArgs and hand it to SceneManager through MoveTo; CreateFacilitator passes
 * those args to the facilitator, which supplies the models and gives the same args to the
 * presenter. OpenByKey is a loop that leads into the same path. The background music is paused
 * from the facilitator's Start to its End.
 */
using Pelso.Engine.Events;
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

/// <summary>The developers' tools. No screen leads here.</summary>
public sealed class DebugMenuScene : SceneBase<DebugMenuScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        public MenuType DefaultMenuType { get; init; }
        public ChaostoneModel? ResearchBattleChaostoneModel { get; init; }

        /// <summary>No player has signed in, so there are no cards to stage.</summary>
        public bool IsTitle { get; init; }
    }

    public override SceneType SceneType => SceneType.DebugMenu;

    /// <summary>
    /// Missing args, or args of another type, become a default SceneArgs, with IsTitle false and no
    /// chaostone.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new DebugMenuFacilitator(sceneArgs as SceneArgs ?? new(), sceneRoot);

    /// <summary>
    /// IsTitle also comes out true when the domain models are not ready, so a caller that passes
    /// false too early still gets the menu without a player.
    /// </summary>
    public static void ToNextScene(bool isTitle) => MoveTo(new() { IsTitle = isTitle || !DomainModelManager.IsReady });

    public static void ToNextSceneResearchBattle(ChaostoneModel chaostoneModel) =>
        MoveTo(new() { DefaultMenuType = MenuType.ResearchBattle, ResearchBattleChaostoneModel = chaostoneModel });

    /// <summary>For as long as the program runs, the developers' key opens the menu from any screen at rest.</summary>
    public static async Task OpenByKey()
    {
        while (true)
        {
            await Frames.Next();
            // A press during a scene move or while taps are disabled is dropped: nothing stores it
            // for a later frame.
            if (Input.WasPressed(Key.Developer) && SceneManager.IsReady && !SceneManager.IsMoving && ScreenTapManager.IsEnabledTap)
                ToNextScene(SceneManager.CurrentSceneType == SceneType.TitleTop);
        }
    }

    static void MoveTo(SceneArgs args) => SceneManager.MoveTo(SceneType.DebugMenu, args).Forget("developer menu");
}

public sealed class DebugMenuFacilitator(DebugMenuScene.SceneArgs sceneArgs, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new DebugMenuModelPrefab(sceneRoot), new DebugMenuModelScene(), new DebugMenuModelResearchBattle(),
        new DebugMenuModelTutorialSkip(), new DebugMenuModelTransfer(), new DebugMenuModelNotificationTest(), new DebugMenuModelWebView())
{
    /// <summary>The header's ways lead to screens that need a player.</summary>
    public override HeaderType HeaderType => sceneArgs.IsTitle ? HeaderType.None : HeaderType.TypeB;

    public override string CurrentHeaderTitle => "デバッグメニュー";
    public override List<string> CurrentHeaderTicker { get; } = ["デバッグ機能のメニューページです"];

    protected override PresenterBase[] CreatePresenters() => [new DebugMenuPresenterMain(Roles, sceneArgs)];

    public override Task Start(CancellationToken cancellationToken)
    {
        // Paired with the Resume in End. Change both together, or the music stays paused after the
        // menu is left.
        SoundManager.Pause(SoundManager.PlayType.BGM);
        return base.Start(cancellationToken);
    }

    public override Task End(CancellationToken cancellationToken)
    {
        SoundManager.Resume(SoundManager.PlayType.BGM);
        return base.End(cancellationToken);
    }
}

public sealed class DebugMenuModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/System/DebugMenu/Prefab/DebugMenu.prefab");
