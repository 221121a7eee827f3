using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>A film inside a story, with the music and the effect that go with it.</summary>
public sealed class AdvMovie : AdvItemBase
{
    [Field] AdvMoviePlayer moviePlayer = null!;

    readonly List<(CueSheet Sheet, string Cue)> _sounds = [];
    RenderTexture? _advMaterial;

    /// <summary>Auto mode was on before the film, and is to come back after it.</summary>
    public bool IsAuto { get; set; }

    public void MovieAwake(string fileName, float volume)
    {
        moviePlayer.Open(AdvUtil.LoadResource<TextAsset>(AdvPaths.Movie(fileName)));
        moviePlayer.Volume = volume;
    }

    public void MoviePrepare() => moviePlayer.Prepare();

    public void MoviePlay(IEnumerable<(CueSheet Sheet, string Cue)> sounds, Action? finishCallback)
    {
        MovieOff();
        _sounds.AddRange(sounds);
        moviePlayer.SetMaterial(_advMaterial = new(1280, 720));
        SetActive(true);
        moviePlayer.Play(finishCallback);
    }

    public void MoviePause()
    {
        moviePlayer.Pause();
        _sounds.ForEach(static sound => sound.Sheet.Pause(sound.Cue));
    }

    public void MovieResume()
    {
        moviePlayer.Resume();
        _sounds.ForEach(static sound => sound.Sheet.Resume(sound.Cue));
    }

    /// <summary>Whoever waits is told that it has ended.</summary>
    public void MovieStop() => moviePlayer.Stop();

    public void MovieOff()
    {
        SetActive(false);
        _sounds.ForEach(static sound => sound.Sheet.Stop(sound.Cue));
        _sounds.Clear();
        _advMaterial?.Dispose();
        moviePlayer.SetMaterial(_advMaterial = null);
    }

    protected override void OnDestroyed() => _advMaterial?.Dispose();
}
