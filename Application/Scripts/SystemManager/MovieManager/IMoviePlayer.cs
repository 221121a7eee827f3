using Pelso.Engine.Drawing;

namespace Pelso.SystemManager;

public interface IMoviePlayer
{
    /// <summary>No movie, or one that is over.</summary>
    bool IsEnd { get; }
    bool IsStorageLoad { get; }

    /// <summary>Plays a file.</summary>
    void Play(string path);

    /// <summary>Plays what was loaded last.</summary>
    void PlayOnMemory();

    Task LoadAsset(string path);
    void PauseToggle();
    void Stop();

    /// <summary>What the next movie's texture is made like.</summary>
    void SetMaterial(RenderTexture material);

    void SetStorageLoad();

    /// <summary>For the next movie only.</summary>
    void SetVolume(float volume);

    /// <summary>What nodes of these names show in the next movie.</summary>
    void SetCast(IReadOnlyDictionary<string, Sprite> cast);
}
