namespace Pelso.Server.Runs;

/// <summary>An effect of a supporting card, at that card's level.</summary>
sealed record SupportEffect(long CardId, long Id, CSupportEffectType Type, int Value, int Chance);
