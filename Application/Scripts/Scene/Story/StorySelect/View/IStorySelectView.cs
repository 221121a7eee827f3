namespace Pelso.Scene.Story.StorySelect;

/// <summary>A list as its presenter drives it.</summary>
public interface IStorySelectView
{
    /// <summary>Comes in, and takes taps from then on.</summary>
    Task Move(CancellationToken cancellationToken);

    /// <summary>Fills itself, unseen, before each showing.</summary>
    Task SetUp(CancellationToken cancellationToken);

    Task Leave(CancellationToken cancellationToken);
}
