/*
 * Shows download progress as a number with two decimals and as a gauge. ShowDownloading resets the
 * display and plays the animator in, SetDownloadProgressValue moves it forward, and
 * HideDownloading plays it out before the object is hidden. Show keeps IsShowing apart from
 * visibility, so SetAside can hide the object for a while and bring it back.
 */
using Pelso.Engine.Animation;

namespace Pelso.SystemManager;

public sealed class DownloadingController : Component, IDownloadingController
{
    [Field] Animator _animator = null!;
    [Field] DownloadViewSpriteNum _progressNumInt = null!;
    [Field] DownloadViewSpriteNum _progressNumDec1 = null!;
    [Field] DownloadViewSpriteNum _progressNumDec2 = null!;
    [Field] OskorImage _progressGuege = null!;
    float _prevProgressValue = -1;
    bool _isAside;

    public bool IsShowing { get; private set; }

    public void EnableController() => Show(false);

    public void SetAside(bool isAside)
    {
        _isAside = isAside;
        Show(IsShowing);
        if (Object.ActiveSelf) PelsoAnimatorUtility.On(_animator).Forget();
    }

    public async Task ShowDownloading(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        Display(0);
        // A new download starts below where the last one ended, so the mark that keeps progress
        // from going back has to be reset.
        _prevProgressValue = 0;
        Show(true);
        await PelsoAnimatorUtility.In(_animator, cancellationToken);
        PelsoAnimatorUtility.On(_animator, cancellationToken).Forget();
    }

    public async Task HideDownloading(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        await PelsoAnimatorUtility.Out(_animator, cancellationToken);
        Show(false);
    }

    public void SetDownloadProgressValue(float progress)
    {
        if (progress <= _prevProgressValue) return;
        _prevProgressValue = progress;
        Display(progress);
    }

    void Show(bool isShowing)
    {
        IsShowing = isShowing;
        Object.SetActive(isShowing && !_isAside);
    }

    void Display(float progress)
    {
        // Cuts off and does not round: 0.40625 becomes 4062, shown as 40, 6 and 2. From 1 upward
        // it is 10000, shown as 100, 0 and 0.
        var hundredths = progress >= 1 ? 10_000 : (int)(progress * 10_000);
        _progressNumInt.SetValue(hundredths / 100);
        _progressNumDec1.SetValue(hundredths / 10 % 10);
        _progressNumDec2.SetValue(hundredths % 10);
        _progressGuege.FillAmount = Math.Min(progress, 1);
    }
}

public sealed class DownloadViewSpriteNum : SpriteNumViewBase
{
    public override string SpriteSumFormat => "Downloading_Num01_{0:00}";

    public override void SetValue(int value) => SetSpriteNum(value);
}
