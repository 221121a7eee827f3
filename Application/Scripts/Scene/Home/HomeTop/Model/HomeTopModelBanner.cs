/*
 * Chooses the main banners that are open at the server's time, dropping those for beginners once
 * the beginner missions are cleared, and registers their sprites for loading. It also keeps the
 * index of the banner on show, which the presenter moves forwards or backwards.
 */
namespace Pelso.Scene.Home.HomeTop;

/// <summary>The banners that turn, and the one of the event.</summary>
public sealed class HomeTopModelBanner : EventBannerModelBase
{
    public HomeTopModelBanner()
    {
        var isBeginner = !HomeTopCommon.IsClearBeginnerMission;
        MainBannerModels = DomainModelManager.GetOpenHomeMainBannerModelCollection(HttpRequestManager.LastRequestDate).FindAll(banner =>
            banner.HiddenConditionType == CHiddenConditionType.None || banner.HiddenConditionType == CHiddenConditionType.BeginnerMissionClear && isBeginner)
            .SortBySortNo();
        // With no banners the index is -1 and CurrentMainBanner would throw, so check
        // IsShowMainBanner first.
        CurrentMainBannerIndex = IsShowMainBanner ? 0 : -1;
        Resources.Add<Sprite>(MainBannerModels.Select(static banner => banner.GetBannerPath()));
        ChooseEventBanner();
    }

    public HomeMainBannerModelCollection MainBannerModels { get; }
    public int CurrentMainBannerIndex { get; set; }
    public HomeMainBannerModel CurrentMainBanner => MainBannerModels[CurrentMainBannerIndex];
    public bool IsShowMainBanner => MainBannerModels.Count > 0;
    public bool IsShowMainBannerArrow => MainBannerModels.Count > 1;

    public Sprite? GetMainBanner(HomeMainBannerModel banner) => Resources.Get<Sprite>(banner.GetBannerPath());

    public void SetPrevMainBanner() => Turn(-1);
    public void SetNextMainBanner() => Turn(1);

    /// <summary>
    /// Adding the count keeps the remainder from going negative: with three banners, going back
    /// from 0 gives (0 - 1 + 3) % 3 = 2. There must be at least one banner.
    /// </summary>
    void Turn(int by) => CurrentMainBannerIndex = (CurrentMainBannerIndex + by + MainBannerModels.Count) % MainBannerModels.Count;
}
