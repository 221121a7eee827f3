namespace Pelso.Scene.Story.StorySelect;

/// <summary>What a list of stories sorts and filters.</summary>
public interface IStoryRow
{
    (int Kind, long Key) Order { get; }
    bool IsNew { get; }
}
