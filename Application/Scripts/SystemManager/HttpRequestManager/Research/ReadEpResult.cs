/*
 * Holds the rewards that the episode requests have in common, and the store step they share. Each
 * request calls Store first and constructs its own Result afterwards, since the initialisers here
 * look skill models up. Subclasses add or override what their kind of episode needs.
 */
namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>What reading an episode has given.</summary>
public abstract class ReadEpResult(ResearchRewardEventInfo? rewards, List<UResearchChaoskill>? chaoskills) : IReadEpResult
{
    public List<IAttributeValue> RewardAttributeValueList { get; } = rewards.Colors();
    public int RewardEnergy { get; } = rewards.Amount(CResearchParameterType.Energy) ?? 0;
    public CResearchMentalChangeType MentalChangeType { get; } = rewards.MentalChange();
    public virtual int SupportEpOccurrenceBonusValue { get; } = rewards.Amount(CResearchParameterType.SupportEpOccurrenceBonus) ?? 0;

    public ResearchChaoskillModelCollection RewardChaoskillModelCollection { get; } =
        (chaoskills ?? []).Select(static row => DomainModelManager.GetResearchChaoskillModel(row.ChaoskillId)!).ToCollection();

    /// <summary>Stores the run's rows, and the episode's own.</summary>
    internal static async Task Store<TRow>(RunRows run, List<TRow>? episodes, Action<List<TRow>?> merge,
        Func<List<TRow>?, CancellationToken, Task> update, Func<CancellationToken, Task> relate, CancellationToken token)
    {
        // Raw episode rows go in first, then the run and the episode models are refreshed side by
        // side; the episode joins wait for both.
        merge(episodes);
        await Task.WhenAll(run.Store(token), update(episodes, token));
        await relate(token);
    }
}
