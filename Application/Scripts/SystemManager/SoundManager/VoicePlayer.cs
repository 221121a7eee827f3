using Pelso.Engine.Sound;

namespace Pelso.SystemManager;

public sealed class VoicePlayer : PlayerBase
{
    LipAnalyzer? _criLipsAtomAnalyzer;
    SoundBank? _acb;
    Sound? _sound;

    protected override bool CanPlay => base.CanPlay && _acb != null;

    public static (string CueSheet, string CueName) GetCueVoice01Data(int chara, int type, int number)
    {
        var cueSheet = $"Voice01_{chara:0000}_{type:0000}";
        return (cueSheet, $"{cueSheet}_{number:0000}");
    }

    public override void Init()
    {
        _criLipsAtomAnalyzer = new LipAnalyzer();
        _criLipsAtomAnalyzer.Attach(AtomSource.Player);
    }

    public override void Release()
    {
        _criLipsAtomAnalyzer?.Dispose();
        _criLipsAtomAnalyzer = null;
    }

    /// <summary>The cue sheet that the next voice belongs to; without one nothing is said.</summary>
    public void SetAcb(SoundBank? acb) => _acb = acb;

    /// <summary>How the mouth stands that is speaking now.</summary>
    public MouthShape GetMorphInfo() => _criLipsAtomAnalyzer?.Mouth ?? default;

    public PlaybackStatus GetPlayingVoiceStatus() => _sound?.Status ?? PlaybackStatus.Removed;

    protected override Sound Start(Playback playback, Action? finishCallback, Action? updateCallback) =>
        _sound = base.Start(playback, finishCallback, updateCallback);

    // Faces are animated in the update phase, and a mouth must be closed after them.
    protected override void OnLateUpdate() => Tick();
}
