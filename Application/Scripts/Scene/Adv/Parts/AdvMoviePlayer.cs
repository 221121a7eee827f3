/*
 * Feeds a movie file to the projector and shares one texture between it and the renderer. OnStart
 * must come before Prepare, which does nothing without a loaded file. The end is found by polling:
 * after Play, OnLateUpdate watches the projector's status and calls the callback once, for a
 * natural end and for Stop alike.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using OskorExtensions;
using Pelso.Engine.Drawing;
using Pelso.Engine.Movies;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

/// <summary>Plays a movie inside a story.</summary>
public sealed class AdvMoviePlayer : Component
{
    [Field] MovieProjector _projector = null!;
    [Field] OskorCriMovieRenderer movieRenderer = null!;

    TextAsset? _movie;
    Task<Dictionary<string, Template>>? _templates;
    Action? _finishCallback;

    public float Volume { get => _projector.Volume; set => _projector.Volume = value; }

    public void OnAwake(float volume) => Volume = volume * AdvView.Instance.BgmVolumeMagnification;

    public void OnStart(string path) => _movie = AdvUtil.LoadResource<TextAsset>(AdvSetting.Movie(path));

    /// <summary>Fetches what the movie shows while the story goes on.</summary>
    public void Prepare()
    {
        if (_movie is not { } movie) return;
        // Started here without waiting, and kept so that a repeated Prepare shares the same load;
        // the function below awaits it.
        _templates ??= MovieTemplates.Load(movie.Bytes, Object.Token);
        _projector.SetMovie(async () =>
        {
            var templates = await _templates;
            return await Work.Run(() => new MovieFile(movie.Name, movie.Bytes, templates));
        });
    }

    public void SetMaterial(RenderTexture? material) => movieRenderer.movieMaterial = _projector.Texture = material;

    /// <param name="finishCallback">when it has ended or has been stopped</param>
    public void Play(Action? finishCallback)
    {
        _finishCallback = finishCallback;
        _projector.Play();
    }

    public void Pause() => _projector.Pause(true);
    public void Resume() => _projector.Pause(false);
    public void Stop() => _projector.Stop();

    protected override void OnLateUpdate()
    {
        if (_finishCallback is not { } finish || _projector.Status is not (MovieStatus.Stop or MovieStatus.PlayEnd)) return;
        // Cleared before the call, so that finish may start another Play without losing the new
        // callback.
        _finishCallback = null;
        finish();
    }

    protected override void OnDisabled()
    {
        // Dropped before stopping, so that hiding the player does not count as an end and nobody
        // is called.
        _finishCallback = null;
        _projector.Stop();
    }
}
