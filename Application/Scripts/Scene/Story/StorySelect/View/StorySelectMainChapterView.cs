/*
 * Shows the chapters of the chosen main part, or none if no part is set, and moves on to the
 * chapter that is picked.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectMainChapterView : StorySelectPageView
{
    [Field] PanelList _panels = null!;
    bool _isOpened;

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        StoryMusic.PlayMainStory();
        StoryMainChapterModel[] chapters = [.. Data.MainPartModel?.StoryMainChapterModelCollection ?? []];
        var pictures = await Task.WhenAll(chapters.Select(chapter => Facilitator.LoadPicture(chapter.GetPanelStory01_01Path(), cancellationToken)));
        // Only the first showing picks a place: if index 3 is the first new or locked chapter, 2
        // is passed; if there is none, -1 becomes -2 and then 0.
        _panels.Show(chapters, pictures, NextStory, _isOpened ? null : LastRead(chapters));
        _isOpened = true;
    }

    /// <summary>The chapter before the one that is read next, so that both are seen.</summary>
    static int LastRead(StoryMainChapterModel[] chapters) => Math.Max(0, Array.FindIndex(chapters, static chapter => chapter.IsNew || chapter.IsLock) - 1);

    Task NextStory(StoryMainChapterModel chapter)
    {
        // A locked chapter shows the condition of its first paragraph and leaves Data unchanged.
        if (chapter.IsLock) return StoryCondition.OfRank(chapter.StoryMainParagraphModelCollection.First()).Show(Token);
        Data.MainChapterModel = chapter;
        return Facilitator.SetMovePresenter(PresenterType.mainStory);
    }
}
