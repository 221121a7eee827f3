namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectMainChapterView : StorySelectPageView
{
    [Field] PanelList _panels = null!;

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        StoryMusic.PlayMainStory();
        StoryMainChapterModel[] chapters = [.. Data.MainPartModel?.StoryMainChapterModelCollection ?? []];
        var pictures = await Task.WhenAll(chapters.Select(chapter => Facilitator.LoadPicture(chapter.GetPanelStory01_01Path(), cancellationToken)));
        _panels.Show(chapters, pictures, NextStory);
    }

    Task NextStory(StoryMainChapterModel chapter)
    {
        if (chapter.IsLock) return StoryCondition.OfRank(chapter.StoryMainParagraphModelCollection.First()).Show(Token);
        Data.MainChapterModel = chapter;
        return Facilitator.SetMovePresenter(PresenterType.mainStory);
    }
}
