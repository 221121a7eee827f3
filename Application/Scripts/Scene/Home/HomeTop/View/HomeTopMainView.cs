/*
 * Ties the parts of the home screen together and is the presenter's way to each of them. It slides
 * six panels as one and passes the hero's performances on to the character view. Banner, hero,
 * room and cover stay out of that common slide and are moved by their own calls.
 */
using static Pelso.Scene.Home.HomeTop.HomeTopMainViewBase;

namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopMainView : ViewBase
{
    [Field] HomeTopLeftMainView _leftView = null!;
    [Field] HomeTopLeftBottomMainView _leftBottomView = null!;
    [Field] HomeTopShadeView _shadeView = null!;
    [Field] HomeTopMainBannerView _mainBannerView = null!;
    [Field] HomeTopRightMainView _rightView = null!;
    [Field] HomeTopRightBottomMainView _rightBottomView = null!;
    [Field] HomeTopBottomMainView _bottomView = null!;
    [Field] HomeTopCharacterMainView _characterMainView = null!;
    [Field] HomeTopBgMainView _homeTopBgView = null!;
    [Field] HomeTopFade _fade = null!;

    public HomeTopLeftMainView LeftMainView => _leftView;
    public HomeTopLeftBottomMainView HomeTopLeftBottomView => _leftBottomView;
    public HomeTopRightMainView RightMainView => _rightView;
    public HomeTopBottomMainView BottomMainView => _bottomView;
    public HomeTopCharacterMainView HomeTopCharacterMainView => _characterMainView;
    public HomeTopMainBannerView MainBannerView => _mainBannerView;
    public HomeTopBgMainView HomeTopBgView => _homeTopBgView;
    public HomeTopFade Fade => _fade;

    public Task PlayInAnimation(CancellationToken cancellationToken) => Play(Command.In, cancellationToken);
    public Task PlayOutAnimation(CancellationToken cancellationToken) => Play(Command.Out, cancellationToken);
    /// <summary>
    /// Not waited for, since the task lasts through the two seconds in which the hero takes no
    /// taps.
    /// </summary>
    public void SetLive2DCharacter(HomeTopLive2dParameter parameter) => _characterMainView.SetLive2D(parameter).Forget("hero");

    Task Play(Command command, CancellationToken cancellationToken)
    {
        // The token is looked at only here; once under way, each panel waits on its own.
        cancellationToken.ThrowIfCancellationRequested();
        // The banner is not in this list, because whether it moves depends on the banner model,
        // which the presenter asks.
        HomeTopMainViewBase[] panels = [_shadeView, _leftView, HomeTopLeftBottomView, _rightView, _rightBottomView, _bottomView];
        // All start together and the task ends with the slowest. A panel already in the wanted
        // state counts as done at once.
        return Task.WhenAll(Array.ConvertAll(panels, panel => panel.AnimationPlay(command, isWait: true)));
    }
}
