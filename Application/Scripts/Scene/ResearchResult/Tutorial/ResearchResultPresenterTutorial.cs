namespace Pelso.Scene.ResearchResult.Tutorial;

public sealed class ResearchResultPresenterTutorial(Roles roles) : ResearchResultPresenter(roles, new(false))
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        await base.Prepare(cancellationToken);
        MainView.RightBottomView.SetHiddenDisassembly(true);
        ModelProgress.FuncTaskPlayProgressSecond = MainView.TaskPlayProgresSecondTutorial;
        Roles.Model<ResearchResultModelProgressTutorial>().Targets = new(MainView);
    }

    protected override Task TaskResearchEndRequest(CancellationToken cancellationToken) => Task.CompletedTask;
}
