/*
 * Waits for the settings dialog and goes on only if the run was given up there. In that case
 * commands, back key and talk are shut down before the fade, and the home scene is entered once
 * the fade has ended. A subclass can add to the dialog's arguments through AddDialogArgs.
 */
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Research;

/// <summary>Opens the run's settings; a run that is given up there leads home.</summary>
public class ResearchModelSetting() : ResearchSideCommand(ResearchDefinition.CommandAction.Setting)
{
    /// <summary>Stops all commands.</summary>
    public Action ActionScreenTouchActive { get; set; } = null!;

    protected virtual void AddDialogArgs(ResearchSettingDialog.DialogArgs args) { }

    protected override async Task TaskOpen()
    {
        var args = new ResearchSettingDialog.DialogArgs(ResearchAutoSkipData, State);
        AddDialogArgs(args);
        if (!(await ResearchSettingDialog.Open(args, Token)).IsRetirement) return;
        // Held until the method ends, so it covers the fade as well.
        using var hold = ScreenTapManager.HoldTap();
        ActionScreenTouchActive();
        ActionDisposeBackKeyAction();
        ActionProgressMonitorControl(ResearchDefinition.ChrMonitorControlType.MonitorEnd);
        FadeResearchManager.SetColorByClassType(State.Adv.ClassType);
        await FadeResearchManager.FadeIn(Token);
        HomeTopScene.ToNextScene();
    }
}
