/*
 * Shows a panel with a picture for each team; NextStory hands the chosen team to the facilitator
 * before it moves to the class stories.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectClassSelectView : StorySelectPageView
{
    [Field] PanelList _panels = null!;

    protected override async Task Fill(CancellationToken cancellationToken)
    {
        StoryMusic.PlayLibrary();
        ClassModel[] teams = [.. DomainModelManager.AllClassModelCollection];
        // WhenAll keeps the order of teams, so each picture stays with its team.
        _panels.Show(teams, await Task.WhenAll(teams.Select(team => Facilitator.LoadPicture(team.GetPanelStory03_02Path(), cancellationToken))), NextStory);
    }

    Task NextStory(ClassModel team)
    {
        Facilitator.SetSelectClassModel(team);
        return Facilitator.SetMovePresenter(PresenterType.classStory);
    }
}
