namespace Pelso.Scene.Research.Tutorial;

public static class ResearchDefinesTutorial
{
    /// <summary>The outcomes of the practice run, in their order.</summary>
    public enum AreaEffectType { Spot = 1, Skill, Replay, ResearchRequest, Bond }
}
