using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>An episode of a card: the skills it grants rise with the limit breaks of the player's copy.</summary>
public abstract class CardEpModelBase<TModel> : EpModelBase<TModel>
    where TModel : CardEpModelBase<TModel>
{
    protected CardEpModelBase(IReadOnlyCollection<EpReward> rewards, string title) : base(rewards, title) =>
        ChaoskillInfoList = [.. rewards.SelectMany(r => r.Chaoskills).Select(Skill)];

    public abstract long CardId { get; }
    public abstract long CharaId { get; }

    /// <summary>The skills of every reward, whatever the answer.</summary>
    public List<ChaoskillInfo> ChaoskillInfoList { get; }

    public CardModel CardModel { get; set; } = null!;
    public CharaModel CharaModel { get; set; } = null!;

    public List<IChaoskillWithLevel> GetRewardChaoskillList() => [.. ChaoskillInfoList];

    protected override int ChaoskillLv(int rowLv) => CardGrowth.EpisodeSkillLv(Math.Max(CardModel.Evolution, 0));
}
