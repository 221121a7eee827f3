/*
 * Offers ChaoskillReleaseDialog as a side command; TaskCheckAcquireChaoskill lets a caller await
 * the inherited TaskDialog directly.
 */
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

public sealed class ResearchModelAcquireChaoskill() : ResearchSideCommand(Command.Chaoskill)
{
    public Task TaskCheckAcquireChaoskill() => TaskDialog();

    protected override Task TaskOpen() => ChaoskillReleaseDialog.Open(new(State), Token);
}
