using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>A command that opens something over the screen and leaves the turn as it is. The characters keep quiet meanwhile.</summary>
public abstract class ResearchSideCommand(CommandAction command) : ResearchCommandModel(command)
{
    public override void CommandAction()
    {
        SoundManager.PlaySeTap();
        ResearchCommon.SystemScreenTapEnable(false);
        TaskDialog().Launch();
    }

    protected abstract Task TaskOpen();

    protected async Task TaskDialog()
    {
        ActionProgressMonitorControl(ChrMonitorControlType.Wait);
        await TaskOpen();
        ActionProgressMonitorControl(ChrMonitorControlType.WaitRelease);
    }
}
