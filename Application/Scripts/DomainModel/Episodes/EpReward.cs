namespace Pelso.DomainModel;

/// <summary>A reward row of an episode with what it gives, from whichever of the four episode tables it comes.</summary>
/// <param name="Chaoskills">The skills with their levels; 0 where the level follows the card of the episode.</param>
public sealed record EpReward(
    int ChoiceNo, IReadOnlyList<RewardParameter> Parameters, IReadOnlyList<(long ChaoskillId, int ChaoskillLv)> Chaoskills);
