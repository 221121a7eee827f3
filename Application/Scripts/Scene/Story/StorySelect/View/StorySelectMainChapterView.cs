namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectMainChapterView : StorySelectPageView
{
    [Field] PanelList _panels = null!;

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        StoryMusic.PlayMainStory();
        _panels.Show(await Task.WhenAll((Data.MainPartModel?.StoryMainChapterModelCollection ?? []).Select(async chapter =>
            new PanelContent(await Facilitator.LoadPicture(chapter.GetPanelStory01_01Path(), cancellationToken), StorySelectMainStoryView.NumberOf(chapter),
                chapter.IsNew, () => NextStory(chapter)) { IsLock = chapter.IsLock })));
    }

    void NextStory(StoryMainChapterModel chapter)
    {
        if (chapter.IsLock)
        {
            StoryCondition.OfRank(chapter.StoryMainParagraphModelCollection.First()).Show(Token).Forget("condition");
            return;
        }
        Data.MainChapterModel = chapter;
        Facilitator.SetMovePresenter(PresenterType.mainStory);
    }
}
