/*
 * Shows the main banner with its text and arrows, and slides only when there is a banner to show.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopMainBannerView : HomeTopMainViewBase
{
    [Field] OskorImage _bannerImage = null!;
    [Field] HomeTopMainBannerText _bannerInfo = null!;
    [Field] OskorButton _buttonBanner = null!, _buttonLeftArrow = null!, _buttonRightArrow = null!;

    public OskorImage BannerImage => _bannerImage;
    public Observable<Unit> OnClickBanner => _buttonBanner.OnClickAsObservable();
    public Observable<Unit> OnClickLeftArrow => _buttonLeftArrow.OnClickAsObservable();
    public Observable<Unit> OnClickRightArrow => _buttonRightArrow.OnClickAsObservable();
    /// <summary>
    /// Given out as objects so that the arrows can be hidden, not only listened to.
    /// </summary>
    public SceneObject LeftArrowObj => _buttonLeftArrow.Object;
    public SceneObject RightArrowObj => _buttonRightArrow.Object;

    /// <summary>
    /// Without a banner the task is complete at once, so a caller waiting for all panels is not
    /// held up.
    /// </summary>
    public Task AnimationPlay(bool isPlay, Command command) => isPlay ? AnimationPlay(command, isWait: true) : Task.CompletedTask;
    /// <summary>
    /// Leaves the text hidden; PlayMainBannerTextAnimation has to follow before it is seen.
    /// </summary>
    public void SetMainBannerText(string text) => _bannerInfo.SetText(text);
    public Task PlayMainBannerTextAnimation(CancellationToken cancellationToken) => _bannerInfo.PlayAnimation(cancellationToken);
}
