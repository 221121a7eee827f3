/*
 * Gathers the possible rewards of an episode from the master tables into one shape, so that later
 * code need not know which kind of episode it came from. Each method finds the reward rows of one
 * episode and attaches the parameters and skills that share the reward's id. The queries are lazy:
 * they run when enumerated and search the tables again each time.
 */
namespace Pelso.Server.Runs;

/// <summary>What one answer in an episode may give. The four kinds of episode keep this in tables of their own.</summary>
sealed record EpisodeReward(int ChoiceNo, int Weight, IEnumerable<(int Type, int Num)> Parameters, IEnumerable<(long Id, int Levels)> Skills)
{
    /// <summary>
    /// Skill levels come from the caller here and are the same for every skill of the episode,
    /// whereas OfHero and OfArea read them from the skill rows. An episode without reward rows
    /// gives an empty sequence.
    /// </summary>
    public static IEnumerable<EpisodeReward> OfRun(Visit visit, long id, int skillLevels) =>
        visit.Masters<MResearchEpReward>().Where(reward => reward.ResearchEpId == id).Select(reward => new EpisodeReward(reward.ChoiceNo, reward.Weight,
            from row in visit.Masters<MResearchEpRewardParameter>() where row.ResearchEpRewardId == reward.ResearchEpRewardId
            select (row.ParameterType, row.Num),
            from row in visit.Masters<MResearchEpRewardChaoskill>()
            where row.ResearchEpRewardId == reward.ResearchEpRewardId
            select (row.ChaoskillId, skillLevels)));

    /// <summary>
    /// Works as OfRun does, with the caller's skill levels, but over the support tables.
    /// </summary>
    public static IEnumerable<EpisodeReward> OfSupport(Visit visit, long id, int skillLevels) =>
        visit.Masters<MSupportEpReward>().Where(reward => reward.SupportEpId == id).Select(reward => new EpisodeReward(reward.ChoiceNo, reward.Weight,
            from row in visit.Masters<MSupportEpRewardParameter>() where row.SupportEpRewardId == reward.SupportEpRewardId select (row.ParameterType, row.Num),
            from row in visit.Masters<MSupportEpRewardChaoskill>()
            where row.SupportEpRewardId == reward.SupportEpRewardId
            select (row.ChaoskillId, skillLevels)));

    /// <summary>
    /// Takes no level from the caller, because each skill row carries its own ChaoskillLv.
    /// </summary>
    public static IEnumerable<EpisodeReward> OfHero(Visit visit, long id) =>
        visit.Masters<MCharaEpReward>().Where(reward => reward.CharaEpId == id).Select(reward => new EpisodeReward(reward.ChoiceNo, reward.Weight,
            from row in visit.Masters<MCharaEpRewardParameter>() where row.CharaEpRewardId == reward.CharaEpRewardId select (row.ParameterType, row.Num),
            from row in visit.Masters<MCharaEpRewardChaoskill>() where row.CharaEpRewardId == reward.CharaEpRewardId
            select (row.ChaoskillId, row.ChaoskillLv)));

    /// <summary>
    /// Levels come from the rows as in OfHero, so two skills of one reward can differ in level.
    /// </summary>
    public static IEnumerable<EpisodeReward> OfArea(Visit visit, long id) =>
        visit.Masters<MResearchAreaEpReward>().Where(reward => reward.ResearchAreaEpId == id).Select(reward => new EpisodeReward(reward.ChoiceNo, reward.Weight,
            from row in visit.Masters<MResearchAreaEpRewardParameter>()
            where row.ResearchAreaEpRewardId == reward.ResearchAreaEpRewardId
            select (row.ParameterType, row.Num),
            from row in visit.Masters<MResearchAreaEpRewardChaoskill>()
            where row.ResearchAreaEpRewardId == reward.ResearchAreaEpRewardId
            select (row.ChaoskillId, row.ChaoskillLv)));
}
