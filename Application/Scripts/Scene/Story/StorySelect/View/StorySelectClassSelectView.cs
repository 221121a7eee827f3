namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectClassSelectView : StorySelectPageView
{
    [Field] PanelList _panels = null!;

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        StoryMusic.PlayLibrary();
        _panels.Show(await Task.WhenAll(DomainModelManager.AllClassModelCollection.Select(async team => new PanelContent(
            await Facilitator.LoadPicture(team.GetPanelStory03_02Path(), cancellationToken), "", team.StoryClassModelCollection.ExistsNewParagraphModel(),
            () => NextStory(team)))));
    }

    void NextStory(ClassModel team)
    {
        Data.ClassModel = team;
        Facilitator.SetMovePresenter(PresenterType.classStory);
    }
}
