namespace Pelso.Playtest.Roads;

/// <summary>One way through the game, by taps. It names its player and its date, and depends on no other road.</summary>
public abstract class Road
{
    public string Name => GetType().Name[..^nameof(Road).Length];

    public virtual Setup Setup => new();

    /// <summary>Each <see cref="PlayedGame.Run"/> or <see cref="PlayedGame.Play"/> is one start of the program.</summary>
    public abstract void Go(PlayedGame game);

    /// <summary>Leaves the pictures in the road's own folder, and the sound as well when it is wanted.</summary>
    public void Tour(bool isWindowed, bool isRecorded)
    {
        // The whole tour may run beside the window.
        var folder = Path.Combine(PlayedGame.Artifacts, "tour", isWindowed ? $"{Name}-window" : Name);
        if (Directory.Exists(folder)) Directory.Delete(folder, true);
        using var game = new PlayedGame(Setup with { IsWindowed = isWindowed });
        using var sound = game.Sound = isRecorded ? new(Path.Combine(folder, "sound.wav")) : null;
        var stops = 0;
        game.Album = (name, picture) => Pictures.Save(picture, Path.Combine(folder, $"{++stops:00}-{name.Replace(' ', '-')}.jpg"));
        Go(game);
    }
}
