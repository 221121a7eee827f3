using Pelso.Engine.Animation;

namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListMainView : ViewBase
{
    [Field] IconGrid _missions = null!, _banners = null!;
    [Field] Animator _animator = null!;

    public IconGrid Missions => _missions;
    public IconGrid Banners => _banners;

    public void Open(bool hasBanners)
    {
        _missions.Object.SetActive(!hasBanners);
        _banners.Object.SetActive(hasBanners);
        _animator.In(Object.Token).Forget("missions");
    }
}
