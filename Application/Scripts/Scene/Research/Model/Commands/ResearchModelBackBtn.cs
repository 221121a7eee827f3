/*
 * Plays the way back from the screen that was opened, then runs the added actions and arms auto
 * mode again. SetBackActionType must have noted which screen that was, since it decides the
 * animation and whether the background changes.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

/// <summary>Leaves the places or the request list for the commands.</summary>
public sealed class ResearchModelBackBtn() : ResearchCommandModel(Command.BackBtn), IResearchModelAuto
{
    Action? _actionUIInAfterActions;
    Command _setCommandAction;

    public Action<Sprite?> ActionChangeBgSprite { get; set; } = null!;
    public AutoCommandType AutoCommandType => AutoCommandType.BackBtn;

    public void SetBackActionType(Command open) => _setCommandAction = open;
    /// <summary>
    /// Actions add up and run in the order they were added, each time the way back has been played.
    /// </summary>
    public void AddUIInAfterAction(Action action) => _actionUIInAfterActions += action;
    public override void CommandAction() => TaskBackAction().Launch();

    public AutoCommandType AutoAction(int count)
    {
        // Auto mode takes this step only while the places are on show, so they are set as the
        // screen to leave.
        _setCommandAction = Command.ResearchArea;
        ResearchCommon.SystemScreenTapEnable(true);
        CommandAction();
        // Names the step to follow: ResearchModelAutoBtn passes it to SetAutoModel.
        return AutoCommandType.Holiday;
    }

    async Task TaskBackAction()
    {
        ResearchCommon.PlayCommonSE(PlayCommonSE.Cancel);
        if (_setCommandAction == Command.Request) await FuncTaskUIController(UIDisplayType.RequestList, PlayKey.Out);
        else if (_setCommandAction == Command.ResearchArea)
        {
            await FuncTaskUIController(UIDisplayType.AreaBack, PlayKey.In);
            ActionChangeBgSprite(State.Sprites.AreaSprite);
        }
        ActionProgressMonitorControl(ChrMonitorControlType.Back);
        _actionUIInAfterActions?.Invoke();
        // Comes after the animation and the added actions, so the next auto tap is timed from the
        // finished return.
        ActionResumeAuto();
        ResearchCommon.SystemScreenTapEnable(false);
    }
}
