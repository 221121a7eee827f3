namespace Pelso.Scene.Story.StorySelect;

public interface IStorySelectReset
{
    /// <summary>The story that was chosen is not played after all, so rows count again.</summary>
    void ResetMove();
}
