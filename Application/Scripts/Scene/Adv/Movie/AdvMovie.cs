/*
 * Keeps a film together with its sounds, so that commands start, pause, resume and end them as
 * one. MovieAwake loads the file and MoviePrepare readies it; MoviePlay then makes the texture if
 * there is none, shows the item and starts sounds and picture. MovieStop only ends the picture and
 * lets the player report it, while MovieOff hides the item, frees the texture and stops the
 * sounds.
 */
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>A film inside a story, with the music and the effect that go with it.</summary>
public sealed class AdvMovie : AdvItemBase
{
    [Field] AdvMoviePlayer moviePlayer = null!;

    RenderTexture? _advMaterial;
    CueSheet? _bgmCueSheet, _seCueSheet;
    string _bgmCueName = "", _seCueName = "";

    /// <summary>Auto mode was on before the film, and is to come back after it.</summary>
    public bool IsAuto { get; private set; }

    public void MovieAwake(string fileName, float volume)
    {
        moviePlayer.OnAwake(volume);
        moviePlayer.OnStart(fileName);
    }

    public void MoviePrepare() => moviePlayer.Prepare();

    public void SetAutoFlag(bool isAuto) => IsAuto = isAuto;

    /// <summary>
    /// Makes the texture only when none is held, so calling it again before MovieOff keeps the same
    /// one.
    /// </summary>
    public void SetMovieMaterial() => moviePlayer.SetMaterial(_advMaterial ??= new(1280, 720));

    public void SetBGM(CueSheet? cueSheet, string cueName) => (_bgmCueSheet, _bgmCueName) = (cueSheet, cueName);

    public void SetSE(CueSheet? cueSheet, string cueName) => (_seCueSheet, _seCueName) = (cueSheet, cueName);

    public void MoviePlay(Action? finishCallback)
    {
        SetMovieMaterial();
        SetActive(true);
        _bgmCueSheet?.PlayBgm(_bgmCueName);
        _seCueSheet?.PlaySe(_seCueName);
        moviePlayer.Play(finishCallback);
    }

    public void MoviePause()
    {
        moviePlayer.Pause();
        _bgmCueSheet?.Pause(_bgmCueName);
        _seCueSheet?.Pause(_seCueName);
    }

    public void MovieResume()
    {
        moviePlayer.Resume();
        _bgmCueSheet?.Resume(_bgmCueName);
        _seCueSheet?.Resume(_seCueName);
    }

    /// <summary>Whoever waits is told that it has ended.</summary>
    public void MovieStop() => moviePlayer.Stop();

    public void MovieOff()
    {
        SetActive(false);
        MovieEnd();
        MovieBGMOff();
        MovieSEOff();
    }

    protected override void OnDestroyed() => _advMaterial?.Dispose();

    void MovieBGMOff() => _bgmCueSheet?.Stop(_bgmCueName);

    void MovieSEOff() => _seCueSheet?.Stop(_seCueName);

    void MovieEnd()
    {
        _advMaterial?.Dispose();
        // The field is cleared along with the player's reference, so that the disposed texture is
        // not used again and the next MoviePlay makes a new one.
        moviePlayer.SetMaterial(_advMaterial = null);
    }
}
