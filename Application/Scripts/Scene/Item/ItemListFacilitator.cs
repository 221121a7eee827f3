/*
 * Sets up the item list scene with its prefab, music, header and presenter. The presenter gets
 * ChangeTicker as a callback and calls it when the tab changes; the flag it sets decides which
 * texts CurrentHeaderTicker returns.
 */
using Pelso.Scene.Header;

namespace Pelso.Scene.Item.ItemList;

public sealed class ItemListFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot, new ItemListModelPrefab(sceneRoot))
{
    /// <summary>
    /// False at first, so the scene opens with NormalTicker; true only while the log tab is chosen.
    /// </summary>
    bool _isChangeTicker;

    public List<string> NormalTicker { get; } = [StringCategory.UIItemList.Text("Ticker_ItemList01"), StringCategory.UIItemList.Text("Ticker_ItemList02")];
    public List<string> ItemLogHeaderTicker { get; } = [StringCategory.UIItemList.Text("Ticker_ItemList03")];

    public override HeaderType HeaderType => HeaderType.TypeA;
    public override string CurrentHeaderTitle { get; } = StringCategory.UIItemList.Text("Title_ItemList");
    public override List<string> CurrentHeaderTicker => _isChangeTicker ? ItemLogHeaderTicker : NormalTicker;

    protected override PresenterBase[] CreatePresenters()
    {
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
        HeaderRefills.Offer(Roles.Token);
        return [new ItemListPresenterMain(Roles, ChangeTicker)];
    }

    /// <summary>
    /// Only stores the flag, which takes effect when CurrentHeaderTicker is next read.
    /// </summary>
    void ChangeTicker(bool isChange) => _isChangeTicker = isChange;
}
