namespace Pelso.Engine.Sound;

/// <summary>A place in a scene that sounds: names a cue and plays it. Its volume and loop also move what plays already.</summary>
public sealed class SoundSource : Component
{
    [Field] string _cueSheet = "";
    [Field] string _cueName = "";
    [Field] float _volume = 1;
    [Field] bool _loop;
    /// <summary>Seconds in which a stopped cue falls silent.</summary>
    [Field] float _fadeOut;
    [Field] SoundRole _role;

    public SoundPlayer Player { get; } = new();

    /// <summary>Name of a registered sheet.</summary>
    public string CueSheet { get => _cueSheet; set => _cueSheet = value; }

    public string CueName { get => _cueName; set => _cueName = value; }

    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            Apply();
        }
    }

    public bool Loop
    {
        get => _loop;
        set
        {
            _loop = value;
            Apply();
        }
    }

    public Playback Play()
    {
        Player.SetCue(SoundSheets.Find(_cueSheet), _cueName);
        return Player.Start();
    }

    public void Stop() => Player.Stop();

    public void Pause(bool paused) => Player.Pause(paused);

    protected override void OnCreated() => Apply();

    protected override void OnDestroyed() => Player.Stop();

    void Apply()
    {
        Player.Settings = Player.Settings with { Volume = _volume, Loop = _loop, Release = TimeSpan.FromSeconds(_fadeOut), Role = _role };
        Player.UpdateAll();
    }
}
