using OskorExtensions;
using Pelso.Engine.Drawing;
using Pelso.Engine.Movies;

namespace Pelso.SystemManager;

/// <summary>The place of movies in the first scene: what plays them, what shows them, and what lies behind.</summary>
public sealed partial class MovieManagerController : Component
{
    [Field] MovieProjector _criManaMovieController = null!;
    [Field] OskorCriMovieRenderer _renderer = null!;
    [Field] OskorImage _bgImage = null!;

    readonly RenderTexture _material = new(1280, 720);
    MoviePlayer _moviePlayer = null!;

    public IMoviePlayer Player => _moviePlayer;

    protected override void OnCreated()
    {
        _moviePlayer = new MoviePlayer(this, _renderer, _bgImage);
        _moviePlayer.SetMaterial(_material);
        // The surface stands in the world; the background lies on the canvas that it has to fit.
        _renderer.referringCanvasWhenUsingAutoDisplayMode = _bgImage.Canvas?.Root;
    }

    protected override void OnDestroyed() => _moviePlayer.HandleFree();
}
