using System.Numerics;

namespace Pelso.Scene.Adv;

public sealed partial class AdvLive2dChr
{
    const float HeedfulGaze = .8f, HeedingTime = .4f;

    readonly AdvTicker _eyeBlink, _lookAtProcess;
    readonly Procedure _lipSync = new();
    readonly AdvTextLipSync _textLipSync = new();
    float _heed;

    public bool IsAutoEyeBlink { get; private set; } = true;
    /// <summary>How far the eye is open, or is on its way to be: from 0 for closed to 1.</summary>
    public float EyeBlinkTargetValueL { get; private set; } = 1;
    public float EyeBlinkTargetValueR { get; private set; } = 1;
    public float LookAtX { get; private set; }
    public float LookAtY { get; private set; }
    /// <summary>The mouth may follow a voice.</summary>
    public bool IsLipSync { get; private set; } = true;
    public float TextLipSyncValue => _textLipSync.Value;

    /// <summary>Switching it on also opens eyes that were held.</summary>
    public void SetEyeBlink(bool blink)
    {
        if (IsAutoEyeBlink = blink) EyeBlinkOff();
        ApplyBlink();
    }

    public void EyeBlinkOff() => SetEyeOpenValue(1, 1);

    public void SetEyeOpenValue(float valueL, float valueR) => SetEyeOpenDelay(valueL, valueR, 0, 0);

    public void SetEyeOpenDelay(float valueL, float valueR, float delayTime, float blinkTime)
    {
        var (from, to, length) = (new Vector2(EyeBlinkTargetValueL, EyeBlinkTargetValueR), new Vector2(valueL, valueR), delayTime + blinkTime);
        (EyeBlinkTargetValueL, EyeBlinkTargetValueR) = (valueL, valueR);
        _eyeBlink.Run(length, share =>
        {
            var open = share >= 1 ? to : share * length <= delayTime ? from : Vector2.Lerp(from, to, (share * length - delayTime) / blinkTime);
            Live2DController.SetEyeOpenValue(open.X, open.Y);
        });
    }

    public void SetLookAt(float time, float x, float y)
    {
        var (oldX, oldY) = (LookAtX, LookAtY);
        (LookAtX, LookAtY) = (x, y);
        _lookAtProcess.Run(time, share => Live2DController.SetLookAt(float.Lerp(oldX, x, share), float.Lerp(oldY, y, share)));
    }

    /// <summary>Looks ahead at once; the next gaze still starts from the last target.</summary>
    public void ResetLookAt()
    {
        _lookAtProcess.Stop();
        Live2DController.SetLookAt(0, 0);
    }

    public Vector3 GetCharaLookEyePos() => Live2DController.GetLookEyePos();

    public void LipSyncSettings(bool lipSyncEnabled) => IsLipSync = lipSyncEnabled;

    /// <summary>The width of the mouth follows the voice too.</summary>
    public void StartLipSync(CueSheet cueSheet) =>
        _lipSync.Func = IsLipSync ? () => Live2DController.SetLipSyncValue(cueSheet.GetMorphInfo().Width, cueSheet.GetMorphInfo().Height) : null;

    public void StartLipSyncY(CueSheet cueSheet) => _lipSync.Func = IsLipSync ? () => Live2DController.SetLipSyncY(cueSheet.GetMorphInfo().Height) : null;

    public void StopLipSync(float mouthX, float mouthY)
    {
        StopLipSyncY(mouthY);
        if (Live2DController.HasModel) Live2DController.SetLipSyncX(mouthX);
    }

    public void StopLipSyncY(float mouthY)
    {
        _lipSync.Func = null;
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

    public void UndoFreezeReset(float value)
    {
        if (value != 0) _textLipSync.Start(0, value, 0);
    }

    void ApplyBlink() => Live2DController.SetAutoBlinkEnable(IsAutoEyeBlink && !_isWinking);

    /// <summary>A gaze that the script asks for goes before.</summary>
    void Heed()
    {
        var isFree = Speaker != null && (LookAtX, LookAtY) == (0, 0);
        var aim = isFree ? HeedfulGaze * MathF.Sign(Speaker!.Transform.LocalPosition.X - Transform.LocalPosition.X) : 0;
        var step = Clock.Delta / HeedingTime;
        _heed += Math.Clamp(aim - _heed, -step, step);
        if (_heed != 0) Live2DController.Heed(_heed);
    }

    /// <summary>A voice knows better than the length of its text, but does not move a frozen mouth. One that nobody moves is the face's again.</summary>
    void MoveMouth()
    {
        var opening = _textLipSync.Advance(Clock.Delta);
        if (opening is { } mouth && (_textLipSync.IsFrozen || _lipSync.Func == null)) Live2DController.SetLipSyncY(mouth);
        else _lipSync.Update();
    }
}
