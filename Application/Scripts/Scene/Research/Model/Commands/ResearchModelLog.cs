/*
 * Shows the research log, either as a side command through TaskOpen or directly through
 * TaskOpenLog. Initialize hands the log control the functions that fetch its card and icon
 * sprites, so it belongs before the first opening.
 */
using Pelso.CommonComponent.ResearchLog;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

public class ResearchModelLog() : ResearchSideCommand(ResearchDefinition.CommandAction.Log), IResearchLogModel
{
    public ResearchLogControl LogControl { get; } = new();

    public virtual void Initialize() => SetSprites(State.Sprites);

    public Task TaskOpenLog() => LogControl.TaskLog(true, Token);

    protected void SetSprites(ResearchProgressUserData.DataSprite sprites)
    {
        (LogControl.FuncGetResouceTypeCard, LogControl.FuncGetResouceTypeChrIcon) = (sprites.GetCard01, sprites.GetChrIcon);
        (LogControl.FuncGetResouceTypeAreaIcon, LogControl.FuncGetResouceTypeRestIcon) = (sprites.GetAreaEpIcon, sprites.GetRestEpIcon);
    }

    protected override async Task TaskOpen()
    {
        // The back key stays paused for as long as the log task runs.
        ActionSetBackKeyType(BackKeyType.Pause);
        await LogControl.TaskLog(false, Token);
        ActionSetBackKeyType(BackKeyType.Resume);
    }
}
