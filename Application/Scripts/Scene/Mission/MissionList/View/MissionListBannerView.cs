namespace Pelso.Scene.Mission.MissionList;

/// <summary>What the missions of the selected period promise.</summary>
public sealed class MissionListBannerView : ViewBase
{
    [Field] OskorImage _banner = null!;

    public void SetBanner(Sprite? appeal)
    {
        _banner.Sprite = appeal;
        _banner.Object.SetActive(appeal != null);
    }
}
