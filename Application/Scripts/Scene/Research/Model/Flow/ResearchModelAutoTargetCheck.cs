/*
 * Lets auto mode pass the target check by firing the ignition callback, which has to be set before
 * AutoAction is called. The count makes no difference here.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Taps through the target check for auto mode.</summary>
public sealed class ResearchModelAutoTargetCheck : ResearchModelBase, IResearchModelAuto
{
    public Action ActionIgnitionAutoTargetCheckNext { get; set; } = null!;
    public AutoCommandType AutoCommandType => AutoCommandType.TargetCheck;

    public AutoCommandType AutoAction(int count)
    {
        ActionIgnitionAutoTargetCheckNext();
        return AutoCommandType;
    }
}
