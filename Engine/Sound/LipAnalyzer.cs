namespace Pelso.Engine.Sound;

/// <summary>Tells how the mouth stands that speaks through a player.</summary>
public sealed class LipAnalyzer : IDisposable
{
    SoundPlayer? _player;

    /// <summary>Closed while the player is silent.</summary>
    public MouthShape Mouth => _player?.Mouth ?? default;

    public void Attach(SoundPlayer player) => _player = player;

    public void Dispose() => _player = null;
}
