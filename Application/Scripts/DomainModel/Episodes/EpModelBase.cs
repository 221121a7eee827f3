/*
 * Splits an episode's reward rows into its two answers at construction and leaves identity, player
 * state and script path to the derived models. Skill levels pass through ChaoskillLv, which a
 * derived model may override.
 */
namespace Pelso.DomainModel;

/// <summary>An episode that plays during a training run and offers two answers.</summary>
public abstract class EpModelBase<TModel> : DomainModelBase<TModel>
    where TModel : EpModelBase<TModel>
{
    protected EpModelBase(IReadOnlyCollection<EpReward> rewards, string title)
    {
        Title = title;
        ChoiceRewardInfo1 = Choice(1, rewards);
        ChoiceRewardInfo2 = Choice(2, rewards);
    }

    public string Title { get; }
    public abstract int Num { get; }
    public abstract bool IsOpen { get; }
    public abstract bool IsFavorite { get; }
    public abstract bool IsBookmark { get; }
    public abstract long SortNo { get; }
    public ChoiceRewardInfo ChoiceRewardInfo1 { get; }
    public ChoiceRewardInfo ChoiceRewardInfo2 { get; }

    public abstract string GetAdvScriptPath();

    protected virtual int ChaoskillLv(int rowLv) => rowLv;

    /// <summary>
    /// Hands the level over as a delegate because this runs inside the constructor: the override in
    /// CardEpModelBase reads CardModel, which is assigned only after construction.
    /// </summary>
    protected ChaoskillInfo Skill((long ChaoskillId, int ChaoskillLv) row) => new(row.ChaoskillId, () => ChaoskillLv(row.ChaoskillLv));

    ChoiceRewardInfo Choice(int choiceNo, IReadOnlyCollection<EpReward> rewards)
    {
        // Rows with a number other than 1 or 2 end up in neither answer; an answer without rows
        // gets empty lists, not null.
        var chosen = rewards.Where(r => r.ChoiceNo == choiceNo).ToList();
        return new ChoiceRewardInfo(choiceNo, [.. chosen.SelectMany(r => r.Parameters)], chosen.SelectMany(r => r.Chaoskills).Select(Skill));
    }
}
