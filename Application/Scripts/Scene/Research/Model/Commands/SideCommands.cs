/*
 * Holds side commands that each open one dialog from TaskOpen, with arguments built at the moment
 * of opening.
 */
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Research.Dialog.BattleSkillList;
using Pelso.Scene.Research.Dialog.Mental;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

public sealed class ResearchModelMental() : ResearchSideCommand(Command.MentalDetail)
{
    protected override Task TaskOpen() => MentalDialog.Open(new(State.Mental.Mental), Token);
}

public sealed class ResearchModelBattleSkillList() : ResearchSideCommand(Command.BattleSkillList)
{
    protected override Task TaskOpen() => BattleSkillListDialog.Open(new(Run), Token);
}

public sealed class ResearchModelAcquireChaoskill() : ResearchSideCommand(Command.Chaoskill)
{
    /// <summary>
    /// Returns the dialog's task, so that a caller can wait for the check to finish before it goes
    /// on.
    /// </summary>
    public Task TaskCheckAcquireChaoskill() => TaskDialog();

    protected override Task TaskOpen() => ChaoskillReleaseDialog.Open(new(State), Token);
}

public sealed class ResearchModelHelp() : ResearchSideCommand(Command.Help)
{
    const int RunHelp = 27, RequestHelp = 28;

    /// <summary>
    /// Read only when the help is opened, so a change made by SetCarouselType shows from the next
    /// opening on.
    /// </summary>
    int _caruselNum = RunHelp;

    public void SetCarouselType(bool isRequestList) => _caruselNum = isRequestList ? RequestHelp : RunHelp;

    protected override Task TaskOpen() => CarouselDialog.OpenHelpCarouselDialog(_caruselNum, false, Token);
}
