/*
 * Holds two grids, one for missions and one for banner rows, of which Open shows exactly one
 * before it starts the opening animation without waiting for it.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListMainView : ViewBase
{
    [Field] IconGrid _itemViewList = null!, _itemBannerViewList = null!;
    [Field] Animator _animator = null!;

    public IconGrid ItemViewList => _itemViewList;
    public IconGrid ItemEventViewList => _itemBannerViewList;

    public void Open(bool hasBanners)
    {
        _itemViewList.Object.SetActive(!hasBanners);
        _itemBannerViewList.Object.SetActive(hasBanners);
        _animator.In(Object.Token).Forget("missions");
    }
}
