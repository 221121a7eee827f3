namespace Pelso.Scene.Story.StorySelect;

/// <summary>What keeps a story from being read.</summary>
/// <param name="Short">for its row</param>
/// <param name="Explain">a dialog, which may lead to where that is changed</param>
public sealed record StoryObstacle(string Short, Func<CancellationToken, Task> Explain);
