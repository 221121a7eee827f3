namespace Pelso.Scene.Adv;

/// <param name="branchFlag">the label to which the group leads later</param>
public sealed record BranchData(string groupName, string branchFlag);
