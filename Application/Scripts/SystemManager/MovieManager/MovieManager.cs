/*
 * Passes static movie calls on to the one IMoviePlayer that Initialize receives. Initialize first
 * waits for the saved values and the option settings, then sets the player and only after that
 * reports ready. What is playing is known to the player alone; nothing of it is kept here.
 */
namespace Pelso.SystemManager;

/// <summary>Plays movies over the whole screen, one at a time.</summary>
public sealed class MovieManager : SystemManagerBase<MovieManager>
{
    /// <summary>
    /// Null until both waits in Initialize are over, so the static members need a manager that is
    /// ready.
    /// </summary>
    IMoviePlayer _moviePlayer = null!;

    public async Task Initialize(IMoviePlayer moviePlayer)
    {
        var token = CancellationTokenOnDeleteSystem;
        await LocalSaveManager.WhenReady(token);
        await OptionSettingManager.WhenReady(token);
        _moviePlayer = moviePlayer;
        SetReady(true);
    }

    public static bool IsEnd => Manager._moviePlayer.IsEnd;
    public static void Play(string path) => Manager._moviePlayer.Play(path);
    /// <summary>
    /// Takes no path, so LoadAsset has to be awaited first.
    /// </summary>
    public static void PlayOnMemory() => Manager._moviePlayer.PlayOnMemory();
    public static Task LoadAsset(string path) => Manager._moviePlayer.LoadAsset(path);
    public static void PauseToggle() => Manager._moviePlayer.PauseToggle();
    public static void Stop() => Manager._moviePlayer.Stop();
    public static void SetStorageLoad() => Manager._moviePlayer.SetStorageLoad();
    public static bool IsStorageLoad() => Manager._moviePlayer.IsStorageLoad;
    public static void SetVolume(float volume) => Manager._moviePlayer.SetVolume(volume);
    /// <summary>
    /// Counts for the next movie, as the volume does, so set both before Play or PlayOnMemory.
    /// </summary>
    public static void SetCast(IReadOnlyDictionary<string, Sprite> cast) => Manager._moviePlayer.SetCast(cast);
}
