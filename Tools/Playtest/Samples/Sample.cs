namespace Pelso.Playtest.Samples;

/// <summary>One screen, opened in the real game with a prepared player and real arguments.</summary>
public abstract class Sample
{
    public string Name => GetType().Name[..^nameof(Sample).Length];

    /// <summary>The class of the scene or dialog that it shows, if it is one.</summary>
    public virtual Type? Shows => null;

    public virtual Setup Setup => new();

    /// <summary>What must have happened before, such as a call to the server; it does not count as the screen's time.</summary>
    public virtual Task Prepare(Walk walk) => Task.CompletedTask;

    /// <summary>Done when the screen is there.</summary>
    public abstract Task Open(Walk walk);

    /// <summary>From the frame on in which it begins to come in.</summary>
    public virtual bool IsSeen => false;

    /// <summary>A piece of a screen, shown alone: there may be nothing to tap.</summary>
    public virtual bool IsPiece => false;

    /// <summary>Once closed, it opens again over the screen that it lay on, however often.</summary>
    public virtual bool OpensAgain => false;

    /// <summary>Taps and waits before the picture.</summary>
    public virtual Task Pose(Walk walk) => walk.Wait(1);

    /// <param name="look">happens once the screen is there, in place of the pose</param>
    public void Show(PlayedGame game, Func<Walk, Task>? look = null) => game.Play(async walk =>
    {
        await Prepare(walk);
        await Open(walk);
        await (look ?? Pose)(walk);
        if (look == null) walk.Picture(Name);
    });
}
