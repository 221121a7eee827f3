using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Where a script starts, or starts again after its battle.</summary>
public sealed class AdvCommandStart(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override AdvPace Pace => AdvPace.Hold;

    protected override void DoCommand() { }
}

/// <summary>A label. It can only be jumped to; a story that runs into one stands still.</summary>
public sealed class AdvCommandInstance(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override AdvPace Pace => AdvPace.Hold;

    protected override void DoCommand() { }
}

/// <summary>A remark for the reader of the script; also stands in for a row that has no command.</summary>
public sealed class AdvCommandScenarioLabel(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override void DoCommand() { }
}
