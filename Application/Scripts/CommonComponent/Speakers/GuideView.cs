namespace Pelso.CommonComponent;

/// <summary>The guide beside a menu, who answers taps.</summary>
public abstract class GuideView : SpeakerView
{
    const double BusySeconds = 2;

    [Field] OskorButton _buttonToucnArea = null!;

    bool _isPlaying;

    /// <summary>Taps, but none in the first moments of a line.</summary>
    public Observable<Unit> Observable => _buttonToucnArea.OnClickAsObservable().Where(_ => !_isPlaying);

    public async Task SetLive2D(string motion, string face, string cueName)
    {
        _isPlaying = true;
        Speak(motion, face, cueName);
        await Frames.Delay(BusySeconds, Object.Token);
        _isPlaying = false;
    }
}
