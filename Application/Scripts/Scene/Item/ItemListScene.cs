using Pelso.Scene.Dialog;

namespace Pelso.Scene.Item.ItemList;

/// <summary>What the player holds, and where it came from.</summary>
public sealed class ItemListScene : SceneBase<ItemListScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.ItemList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new ItemListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.ItemList, new SceneArgs()).Forget("items");
}

public sealed class ItemListFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot, new ItemListModelPrefab(sceneRoot))
{
    ItemListPresenterMain? _presenter;

    public List<string> NormalTicker { get; } = [StringCategory.UIItemList.Text("Ticker_ItemList01"), StringCategory.UIItemList.Text("Ticker_ItemList02")];
    public List<string> ItemLogHeaderTicker { get; } = [StringCategory.UIItemList.Text("Ticker_ItemList03")];

    public override HeaderType HeaderType => HeaderType.TypeA;
    public override string CurrentHeaderTitle { get; } = StringCategory.UIItemList.Text("Title_ItemList");
    public override List<string> CurrentHeaderTicker => _presenter?.CurrentTab == ItemListView.InventoryListTabType.getLog ? ItemLogHeaderTicker : NormalTicker;

    protected override PresenterBase[] CreatePresenters()
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        HeaderManager.SetBpRecoveryAction(() => Refill(RecoveryItemListDialogBp.Open));
        HeaderManager.SetRpRecoveryAction(() => Refill(RecoveryItemListDialogRp.Open));
        return [_presenter = new(Roles)];
    }

    void Refill(Func<CancellationToken, Task> open)
    {
        SoundManager.PlaySeTap();
        open(Roles.Token).Forget("refill");
    }
}

public sealed class ItemListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/InventoryList/Prefab/InventoryList.prefab");
