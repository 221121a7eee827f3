/*
 * Leads into the deck screen and puts its parts together. ToNextScene asks for the move with a
 * battle, CreateFacilitator unpacks it, and the facilitator gives the same battle to the prefab
 * model, for the backdrop, and to the model control, for the fight.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

/// <summary>The deck for a battle of the list, and how many times it is to be fought.</summary>
public sealed class StandardBattleDeckScene : SceneBase<StandardBattleDeckScene>
{
    public sealed record SceneArgs(StandardBattleModel StandardBattleModel) : ISceneArgs;

    public override SceneType SceneType => SceneType.StandardBattleDeck;

    /// <summary>Without arguments, as from the list of scenes, it is the first battle.</summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new StandardBattleDeckFacilitator((sceneArgs as SceneArgs)?.StandardBattleModel ?? DomainModelManager.AllStandardBattleModelCollection[0], sceneRoot);

    /// <summary>
    /// The move is not awaited, so the caller goes on at once.
    /// </summary>
    public static void ToNextScene(SceneArgs args) => SceneManager.MoveTo(SceneType.StandardBattleDeck, args).Forget("battle deck");
}

/// <summary>
/// Whether the player is guided is asked once, here. Ending the guide while the scene is open
/// changes neither model nor presenter.
/// </summary>
public sealed class StandardBattleDeckFacilitator(StandardBattleModel battle, SceneObject sceneRoot)
    : BattleDeckFacilitatorBase<StandardBattleDeckModelControl>(sceneRoot, new StandardBattleDeckModelPrefab(sceneRoot, battle),
        StandardBattleCommon.IsGuided ? new StandardBattleDeckModelControlTutorial(battle) : new StandardBattleDeckModelControl(battle))
{
    public override HeaderType HeaderType => HeaderType.TypeF;
    public override string CurrentHeaderTitle => StringCategory.UIStandardBattle.Text("Title_StandardBattleDeck");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIStandardBattle.Text("Ticker_StandardBattleDeck01")];

    /// <summary>
    /// The type of the model decides, not a second look at IsGuided, so model and presenter cannot
    /// disagree.
    /// </summary>
    protected override PresenterBase[] CreatePresenters() => ModelControl is StandardBattleDeckModelControlTutorial tutorial
        ? [new StandardBattleDeckPresenterMainTutorial(Roles, tutorial)]
        : [new StandardBattleDeckPresenterMain(Roles, ModelControl)];
}

public sealed class StandardBattleDeckModelPrefab : PrefabModel
{
    /// <summary>
    /// A stage at "A/Prefab/b.prefab" has its backdrop at "A/Img/b_Back.png". Backdrop stays null
    /// until the prefab's resources are loaded.
    /// </summary>
    public StandardBattleDeckModelPrefab(SceneObject sceneRoot, StandardBattleModel battle)
        : base(sceneRoot, "Application/Resource/UI/Scene/StandardBattleDeck/Prefab/StandardBattleDeck.prefab") =>
        Resources.Add<Sprite>(StandardBattleCommon.BackdropOf(battle.GetBgPrefabPath()), sprite => Backdrop = sprite);

    public Sprite? Backdrop { get; private set; }
}
