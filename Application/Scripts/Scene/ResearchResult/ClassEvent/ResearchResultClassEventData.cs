namespace Pelso.Scene.ResearchResult;

public static class ResearchResultDefineClassEvent
{
    public enum ResultMoveType { None, EventTop, EvetBattle }
}

/// <summary>The tickets of a run: for its stone's rank, for its bonus cards, and all that the player has now.</summary>
public sealed record ResearchResultClassEventData(
    int SpecialEffectValue, int TicketBase, int TicketTotal, Sprite? SpriteChaostoneRank, Sprite? SpriteItemIcon, int ChaostoneApplyIndex)
{
    public int TicketGet => SpecialEffectValue + TicketBase;
}
