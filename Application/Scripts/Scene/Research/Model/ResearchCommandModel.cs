namespace Pelso.Scene.Research;

/// <summary>What a button of the run screen does.</summary>
public abstract class ResearchCommandModel(ResearchDefinition.CommandAction command) : ResearchModelBase, IResearchModelCommandAction
{
    public ResearchDefinition.CommandAction Command => command;

    public abstract void CommandAction();
}
