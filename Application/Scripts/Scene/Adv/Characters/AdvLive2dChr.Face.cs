using System.Numerics;

namespace Pelso.Scene.Adv;

public sealed partial class AdvLive2dChr
{
    /// <param name="Lids">left and right, from 0 for closed to 1</param>
    public readonly record struct EyeState(bool IsAutoEyeBlink, Vector2 Lids);

    readonly AdvTicker _eyeBlink, _lookAt;
    readonly AdvTextLipSync _textLipSync = new();
    Vector2 _lids = Vector2.One;
    CueSheet? _voiceCue;

    public bool IsAutoEyeBlink { get; private set; } = true;
    public bool IsLipSync { get; set; } = true;
    public Vector2 LookAt { get; private set; }
    public float TextLipSyncValue => _textLipSync.Value;

    public EyeState Eyes
    {
        get => new(IsAutoEyeBlink, _lids);
        set
        {
            SetEyeBlink(value.IsAutoEyeBlink);
            SetEyeOpenDelay(value.Lids, 0, 0);
        }
    }

    /// <summary>Switching it on also opens eyes that were held.</summary>
    public void SetEyeBlink(bool blink)
    {
        if (IsAutoEyeBlink = blink) SetEyeOpenDelay(Vector2.One, 0, 0);
        ApplyBlink();
    }

    public void SetEyeOpenDelay(Vector2 lids, float delayTime, float blinkTime)
    {
        var (from, length) = (_lids, delayTime + blinkTime);
        _lids = lids;
        _eyeBlink.Run(length, share =>
        {
            var open = share >= 1 ? lids : share * length <= delayTime ? from : Vector2.Lerp(from, lids, (share * length - delayTime) / blinkTime);
            Live2DController.SetEyeOpenValue(open.X, open.Y);
        });
    }

    public void SetLookAt(float time, Vector2 target)
    {
        var from = LookAt;
        LookAt = target;
        _lookAt.Run(time, share => Live2DController.SetLookAt(float.Lerp(from.X, target.X, share), float.Lerp(from.Y, target.Y, share)));
    }

    public void StartLipSyncY(CueSheet cueSheet) => _voiceCue = IsLipSync ? cueSheet : null;

    public void StopLipSyncY(float mouthY)
    {
        _voiceCue = null;
        if (Live2DController.HasModel) Live2DController.SetLipSyncY(mouthY);
    }

    public void StartTextLipSync(int textCount) =>
        _textLipSync.Start(textCount, AdvView.Instance.TextLipSyncFreezeValue, AdvView.Instance.TextLipSyncDelayTime);

    public void StopTextLipSync()
    {
        if (!_textLipSync.IsFrozen) _textLipSync.Stop();
    }

    public void StopTextLipSyncCommandBack() => _textLipSync.Stop();

    public void FreezeReset() => _textLipSync.Stop();

    public void UndoFreezeReset(float value) => _textLipSync.Start(0, value, 0);

    void ApplyBlink() => Live2DController.SetAutoBlinkEnable(IsAutoEyeBlink && !_isWinking);

    /// <summary>A voice knows better than the length of its text; a mouth that nobody moves is the face's again.</summary>
    void MoveMouth()
    {
        var opening = _textLipSync.Advance(Clock.Delta);
        if (_voiceCue != null && !_textLipSync.IsFrozen) opening = _voiceCue.GetMorphInfo().Height;
        if (opening is { } mouth) Live2DController.SetLipSyncY(mouth);
    }
}
