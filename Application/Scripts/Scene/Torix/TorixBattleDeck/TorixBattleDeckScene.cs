/*
 * Puts the shared battle deck editor on a scene of its own, outside a battle. The facilitator
 * inherits the deck handling from its base class and adds this scene's template, header texts and
 * single presenter. It also steps into the scene change, so that the decks are written back before
 * the player leaves.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Torix.TorixBattleDeck;

/// <summary>The battle decks without a battle: here they can be renamed, and leaving saves them all.</summary>
public sealed class TorixBattleDeckScene : SceneBase<TorixBattleDeckScene>
{
    public override SceneType SceneType => SceneType.TorixBattleDeck;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixBattleDeckFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.TorixBattleDeck, null).Forget("battle decks");
}

public sealed class TorixBattleDeckFacilitator(SceneObject sceneRoot)
    : BattleDeckFacilitatorBase<TorixBattleDeckModelControl>(sceneRoot, new TorixBattleDeckModelPrefab(sceneRoot), new())
{
    public override HeaderType HeaderType => HeaderType.TypeB;
    public override string CurrentHeaderTitle => StringCategory.UITorix.Text("Title_TorixBattleDeck");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UITorix.Text("Ticker_TorixBattleDeck01")];

    public override async Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        // Comes before the base's own leaving step and is awaited, so that the decks are updated
        // while the scene still stands. If this throws or is cancelled, the base step does not
        // run.
        await ModelControl.BattleDeckControl.TaskUpdateAllDeck(cancellationToken);
        await base.BeforeSceneChange(cancellationToken);
    }

    protected override PresenterBase[] CreatePresenters() => [new TorixBattleDeckPresenter(Roles, ModelControl)];
}

public sealed class TorixBattleDeckModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/TorixBattleDeck/Prefab/TorixBattleDeck.prefab");
