namespace Pelso.Scene.ResearchResult.Tutorial;

public static class ResearchResultDefinesTutorial
{
    /// <summary>The places of the result that the guide lights.</summary>
    public enum UnMaskTargetType { None, Chaostone, Status, Red, Next, AgentExp }
}
