namespace Pelso.Scene.Story.StorySelect;

/// <summary>How far a chapter has been read.</summary>
public sealed class StoryReadProgress : Component
{
    [Field] Text _count = null!;
    [Field] OskorImage _gauge = null!;

    /// <returns>whether all of it has been read</returns>
    public bool Show(StoryMainChapterModel chapter)
    {
        var stories = chapter.StoryMainParagraphModelCollection;
        var read = stories.Count(static story => story is { IsOpen: true, IsNew: false });
        _count.Value = $"{read}/{stories.Count}";
        _gauge.FillAmount = (float)read / Math.Max(1, stories.Count);
        return read > 0 && read == stories.Count;
    }
}
