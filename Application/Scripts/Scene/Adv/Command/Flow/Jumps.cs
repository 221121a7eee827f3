using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandJump(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override void DoCommand() => advCommandData.CommandJump(label);
}

/// <summary>Notes the label (arg2) to which the group (arg1) leads later.</summary>
public sealed class AdvCommandBranch(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override void DoCommand()
    {
        advView.BranchDatas.RemoveAll(branch => branch.groupName == label);
        advView.BranchDatas.Add(new(label, Row.arg2));
    }
}

public sealed class AdvCommandBranchJump(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override void DoCommand() => advCommandData.CommandBranchJump(advView.BranchDatas.Find(branch => branch.groupName == label)?.branchFlag ?? "");
}

/// <summary>Follows the special answer that the player gave in an earlier story.</summary>
public sealed class AdvCommandSpecialBranch(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override void DoCommand() => advCommandData.CommandBranchJump($"*SpecialChoice{advView.SpecialChoiceAnswerId}");
}
