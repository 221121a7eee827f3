namespace Pelso.Scene.ResearchBattle;

/// <summary>The better the run's stone, the grander its last attack.</summary>
public sealed class ResearchBattleAnimParameter(CChaostoneRank rank)
{
    public bool IsExplosion => rank >= CChaostoneRank.A;

    public int AttackVoice => rank switch
    {
        CChaostoneRank.B or CChaostoneRank.BPlus => 11,
        CChaostoneRank.A or CChaostoneRank.APlus => 10,
        >= CChaostoneRank.S and <= CChaostoneRank.SSPlus => 9,
        _ => 12,
    };
}
