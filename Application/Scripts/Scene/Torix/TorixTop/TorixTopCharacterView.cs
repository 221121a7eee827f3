using Pelso.Live2D;

namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopCharacterView : ViewBase
{
    const string CharacterModelPath = "Application/Resource/Live2D/Live2D_1001_0001_01/Live2D_1001_0001_01", VoiceSheet = "Voice/Voice01_1001_0001";
    const double BusySeconds = 2;

    [Field] Live2dChr _live2DChr = null!;
    [Field] OskorButton _buttonToucnArea = null!;

    bool _isPlaying;

    /// <summary>Taps, but none in the first moments of a line.</summary>
    public Observable<Unit> Observable => _buttonToucnArea.OnClickAsObservable().Where(_ => !_isPlaying);

    public async Task LoadModel(CancellationToken cancellationToken)
    {
        await Live2dController.LoadModel(CharacterModelPath, cancellationToken);
        _live2DChr.Init(CharacterModelPath);
    }

    public async Task SetLive2D(MasterTorixTopCharacter line)
    {
        _isPlaying = true;
        _live2DChr.ChangeModel(CharacterModelPath);
        _live2DChr.Live2dView();
        _live2DChr.SetAnim(line.MotionId, line.FaceId);
        _live2DChr.PlayBeginAnim();
        if (!string.IsNullOrEmpty(line.VoiceId)) SoundManager.Play(SoundManager.PlayType.Voice, VoiceSheet, line.VoiceId);
        await Frames.Delay(BusySeconds, Object.Token);
        _isPlaying = false;
    }
}
