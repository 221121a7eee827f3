using System.Collections.Frozen;
using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Sound;

namespace Pelso.Engine.Movies;

public enum MovieStatus { Stop = 0, Preparing = 1, Playing = 5, PlayEnd = 6 }

/// <summary>Plays a movie into a texture. The scene stands apart from the world, where only its own camera sees it.</summary>
public sealed class MovieProjector : Component
{
    const int Layer = 31;
    static readonly Vector3 Apart = new(0, 20_000, 0);

    /// <summary>How far, in seconds, the pictures may lag behind the sound before they jump after it.</summary>
    const double Patience = 0.1;

    /// <summary>How long, in seconds, before it appears a picture is unpacked.</summary>
    const double Ahead = 1;

    readonly Queue<(float Time, SKImage Picture)> _coming = [];

    Func<Task<MovieFile>>? _load;
    SceneObject? _scene;
    Director? _director;
    Playback _sound;
    int _plays;

    public MovieStatus Status { get; private set; }
    public bool IsPaused { get; private set; }

    /// <summary>Where the picture appears.</summary>
    public RenderTexture? Texture { get; set; }

    /// <summary>Of the movie that plays and of those to come.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            _sound.Update(new(value));
        }
    } = 1;

    /// <summary>What nodes of these names show in place of their own pictures.</summary>
    public IReadOnlyDictionary<string, Sprite> Cast { get; set; } = FrozenDictionary<string, Sprite>.Empty;

    /// <param name="load">reads the movie, anew for each play</param>
    public void SetMovie(Func<Task<MovieFile>> load) => _load = load;

    /// <summary>Begins when the movie is read. One that cannot be read ends at once, with a line in the log.</summary>
    public async void Play()
    {
        if (_load is not { } load) return;
        Stop();
        var play = _plays;
        Status = MovieStatus.Preparing;
        MovieFile? movie = null;
        try
        {
            movie = await load();
        }
        catch (Exception fault)
        {
            Log.Error("movie", fault);
        }
        if (play != _plays || IsDestroyed) movie?.Dispose();
        else if (movie == null) Status = MovieStatus.PlayEnd;
        else Begin(movie);
    }

    /// <summary>The last picture stays in the texture.</summary>
    public void Stop()
    {
        _plays++;
        Status = MovieStatus.Stop;
        IsPaused = false;
        Clear();
    }

    public void Pause(bool paused)
    {
        if (Status != MovieStatus.Playing || IsPaused == paused) return;
        IsPaused = paused;
        // Switched off and on again, all would begin anew.
        foreach (var moved in _scene!.GetComponentsInChildren<IAnimated>().Where(static moved => moved is Component { IsActive: true }))
        {
            if (paused) AnimationPhase.Leave(moved);
            else AnimationPhase.Join(moved);
        }
        if (paused) _sound.Pause();
        else _sound.Resume();
    }

    protected override void OnLateUpdate()
    {
        if (Status != MovieStatus.Playing || IsPaused) return;
        if (Mixer.Main.IsHeard && _sound.Status == PlaybackStatus.Playing && _sound.Time.TotalSeconds - _director!.Time > Patience)
            _director.Time = _sound.Time.TotalSeconds;
        while (_coming.TryPeek(out var next) && next.Time <= _director!.Time + Ahead) Pixels.Prepare(_coming.Dequeue().Picture);
        if (_director!.IsPlaying) return;
        Status = MovieStatus.PlayEnd;
        Clear();
    }

    protected override void OnDestroyed() => Stop();

    void Begin(MovieFile movie)
    {
        _scene = new SceneObject("movie", null, false) { Layer = Layer };
        // The pictures are in use until the scene has left the screen.
        _scene.Token.Register(movie.Dispose);
        var camera = new SceneObject("camera", _scene.Transform, false).Add<Camera>();
        camera.Transform.LocalPosition = Apart;
        camera.Layers = 1u << Layer;
        camera.Target = Texture;
        camera.ClearColor = SKColors.Black;
        var canvas = new SceneObject("canvas", _scene.Transform).Add<Canvas>();
        canvas.Camera = camera;
        _director = movie.Scene.Create(canvas.Transform).GetComponentInChildren<Director>(true);
        foreach (var image in _scene.GetComponentsInChildren<Image>(true))
            if (Cast.TryGetValue(image.Object.Name, out var picture)) image.Sprite = picture;
        if (_director == null) Log.Error($"the movie {movie.Scene.Name} has no director");
        _director?.Play();
        if (_director != null) Await(_director.FindEntrances());
        if (movie.Sound is { } sound) _sound = Mixer.Main.Play(sound, sound.Bank.Cues[0], new(Volume));
        Status = _director == null ? MovieStatus.PlayEnd : MovieStatus.Playing;
    }

    /// <summary>Where a film has no room for all its pictures, those of later shots wait packed.</summary>
    void Await(Dictionary<SceneObject, float> entrances)
    {
        var pictures =
            from drawn in _scene!.GetComponentsInChildren<Drawn>(true)
            where drawn.Picture != null
            select (Time: FindTime(drawn.Transform), drawn.Picture!);
        var isFull = Pixels.IsFull;
        foreach (var (time, picture) in pictures.OrderBy(static picture => picture.Time))
        {
            if (isFull && time > Ahead && _coming.All(earlier => earlier.Picture != picture)) Pixels.Release(picture);
            _coming.Enqueue((time, picture));
        }

        float FindTime(Transform? place)
        {
            for (; place != null; place = place.Parent)
                if (entrances.TryGetValue(place.Object, out var time)) return time;
            return 0;
        }
    }

    void Clear()
    {
        _coming.Clear();
        _sound.StopAtOnce();
        _scene?.Destroy();
        _scene = null;
        _director = null;
    }
}
