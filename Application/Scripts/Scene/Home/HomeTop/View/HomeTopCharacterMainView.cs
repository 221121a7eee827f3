/*
 * Shows the hero and takes the player's touches. SetLive2D hands a performance to the model and
 * closes the stream of taps for its first moments, while long taps stay open. LoadSuccessor only
 * exchanges the model; the new hero is posed by the SetLive2D that follows.
 */
using Pelso.Engine.Animation;
using Pelso.Live2D;

namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopCharacterMainView : HomeTopMainViewBase
{
    /// <summary>
    /// A tap 1.5 seconds into a performance is dropped, one at 2.5 seconds goes through.
    /// </summary>
    const double BusySeconds = 2;

    [Field(Optional = true, Below = true)] Animator? _effectAnimator;
    [Field] Live2dChr _live2dChr = null!;
    [Field] OskorButton _touchArea = null!;
    [Field] OskorRawImage _touchAreaImage = null!;

    bool _isBusy;

    /// <summary>Taps, but none in the first moments of a performance.</summary>
    public Observable<Unit> Observable => _touchArea.OnClickWithoutLongTapAsObservable().Where(_ => !_isBusy);
    /// <summary>
    /// Not held back by _isBusy, so the settings can be opened during a performance.
    /// </summary>
    public Observable<Unit> OnLongTap => _touchArea.OnLongTapAsObservable();

    /// <summary>
    /// With the raycast off too, touches reach what lies behind, such as the background button that
    /// SetShowUI binds.
    /// </summary>
    public void ToucneAreaEnabled(bool isEnabled) => _touchArea.Interactable = _touchAreaImage.RaycastTarget = isEnabled;

    /// <summary>Lets the hero who stood here go.</summary>
    public Task LoadSuccessor(HomeTopLive2dParameter parameter, CancellationToken cancellationToken) =>
        _live2dChr.LoadInTurn(parameter.CostumeLive2DModel.GetLive2DLoadPath(), cancellationToken);

    public async Task SetLive2D(HomeTopLive2dParameter parameter)
    {
        _isBusy = true;
        HomeTopCommon.SetLive2DData(_live2dChr, parameter, 0);
        // Bound to the life of the object, not to a caller's token.
        await Frames.Delay(BusySeconds, Object.Token);
        _isBusy = false;
    }

    public void PlayCharaLight()
    {
        // The effect is optional; without an animator there is simply no light.
        if (_effectAnimator != null) Light(_effectAnimator).Forget("light");
    }

    async Task Light(Animator effect)
    {
        // The animator is enabled only for the length of the effect.
        effect.Enabled = true;
        await effect.InOut(Token);
        effect.Enabled = false;
    }
}
