/*
 * Opens the mental dialog with the mental value that the state holds at that moment.
 */
using Pelso.Scene.Research.Dialog.Mental;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

public sealed class ResearchModelMental() : ResearchSideCommand(Command.MentalDetail)
{
    protected override Task TaskOpen() => MentalDialog.Open(new(State.Mental.Mental), Token);
}
