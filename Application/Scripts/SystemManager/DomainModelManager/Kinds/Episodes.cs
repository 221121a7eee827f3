/*
 * Builds the episode models of six kinds and serves them by id, card, character, group or area.
 * The four kinds with rewards (research, support, area and character) send their tables through
 * EpRewardsOf, which joins them into one lookup by episode, while holiday episodes and ending
 * conditions come from master rows alone. The link steps then fill in what lies in other sets:
 * LinkEp serves the card episodes and calls LinkChoices, which area and character episodes call
 * directly, and both end in LinkSkills. Player rows reach the four rewarded kinds through the Give
 * overloads, started by the Update methods of the static half.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<ResearchEpModel, ResearchEpModelCollection> ResearchEp { get; } = new(
        rows =>
        {
            // The three selectors bring this kind's columns into the shape that EpRewardsOf
            // expects. The tuples are matched by position and not by name, so two swapped ids
            // would compile and join the wrong rows. Skills get the fixed level 0 here, whereas
            // area and character episodes pass on a ChaoskillLv column.
            var rewards = EpRewardsOf(
                rows, (MResearchEpReward r) => (r.ResearchEpRewardId, r.ResearchEpId, r.ChoiceNo),
                (MResearchEpRewardParameter p) => (p.ResearchEpRewardId, p.ParameterType, p.Num),
                (MResearchEpRewardChaoskill c) => (c.ResearchEpRewardId, c.ChaoskillId, 0));
            var mine = rows.MineBy((UResearchEp u) => u.ResearchEpId);
            // An episode without reward rows gets an empty list, since a lookup answers an unknown
            // key with an empty sequence and does not throw.
            return rows.All<MResearchEp>().Select(m => new ResearchEpModel(
                m, [.. rewards[m.ResearchEpId]], mine.Find(m.ResearchEpId), rows.Text(m.StringId)));
        },
        (all, m) => all.LinkEp(m));

    public ModelSet<SupportEpModel, SupportEpModelCollection> SupportEp { get; } = new(
        rows =>
        {
            // Each call builds lookups from its own three tables, so a SupportEpRewardId may equal
            // a ResearchEpRewardId without the two being mixed up. As for research episodes, the
            // skill level is the fixed 0.
            var rewards = EpRewardsOf(
                rows, (MSupportEpReward r) => (r.SupportEpRewardId, r.SupportEpId, r.ChoiceNo),
                (MSupportEpRewardParameter p) => (p.SupportEpRewardId, p.ParameterType, p.Num),
                (MSupportEpRewardChaoskill c) => (c.SupportEpRewardId, c.ChaoskillId, 0));
            var mine = rows.MineBy((USupportEp u) => u.SupportEpId);
            return rows.All<MSupportEp>().Select(m => new SupportEpModel(
                m, [.. rewards[m.SupportEpId]], mine.Find(m.SupportEpId), rows.Text(m.StringId)));
        },
        (all, m) => all.LinkEp(m));

    public ModelSet<AreaEpModel, AreaEpModelCollection> AreaEp { get; } = new(
        rows =>
        {
            // Unlike research and support episodes, the level of a skill is taken from its row, so
            // the last part of the third tuple is a column and not 0.
            var rewards = EpRewardsOf(
                rows, (MResearchAreaEpReward r) => (r.ResearchAreaEpRewardId, r.ResearchAreaEpId, r.ChoiceNo),
                (MResearchAreaEpRewardParameter p) => (p.ResearchAreaEpRewardId, p.ParameterType, p.Num),
                (MResearchAreaEpRewardChaoskill c) => (c.ResearchAreaEpRewardId, c.ChaoskillId, c.ChaoskillLv));
            var mine = rows.MineBy((UResearchAreaEp u) => u.ResearchAreaEpId);
            return rows.All<MResearchAreaEp>().Select(m => new AreaEpModel(
                m, [.. rewards[m.ResearchAreaEpId]], mine.Find(m.ResearchAreaEpId), rows.Text(m.StringId)));
        },
        (all, m) =>
        {
            // An area episode is tied to an area and gets no card or character, so it takes
            // LinkChoices and not LinkEp, which accepts card episodes only.
            m.AreaModel = all.Area.Find(m.ResearchAreaId)!;
            all.LinkChoices(m);
        });

    /// <summary>
    /// The link step sets nothing but the skills of the choices. A character episode belongs to a
    /// group, so the way to its characters is by CharaGroupId, as GetCharaModel(CharaEpModel) does,
    /// and the characters collect their episodes by the same id.
    /// </summary>
    public ModelSet<CharaEpModel, CharaEpModelCollection> CharaEp { get; } = new(
        rows =>
        {
            var rewards = EpRewardsOf(
                rows, (MCharaEpReward r) => (r.CharaEpRewardId, r.CharaEpId, r.ChoiceNo),
                (MCharaEpRewardParameter p) => (p.CharaEpRewardId, p.ParameterType, p.Num),
                (MCharaEpRewardChaoskill c) => (c.CharaEpRewardId, c.ChaoskillId, c.ChaoskillLv));
            var mine = rows.MineBy((UCharaEp u) => u.CharaEpId);
            return rows.All<MCharaEp>().Select(m => new CharaEpModel(
                m, [.. rewards[m.CharaEpId]], mine.Find(m.CharaEpId), rows.Text(m.StringId)));
        },
        (all, m) => all.LinkChoices(m));

    // In the order of the characters: found by character and number, never by id.
    public ModelSet<HolidayEpModel, HolidayEpModelCollection> HolidayEp { get; } = new(
        rows => rows.All<MChara>().SelectMany(m => new[] { new HolidayEpModel(m, 1), new HolidayEpModel(m, 2) }), isSorted: false);

    /// <summary>
    /// Made from the condition rows without any player data. The link to the research episode is
    /// stored as Find returns it, so it can be null.
    /// </summary>
    public ModelSet<ResearchEdModel, ResearchEdModelCollection> ResearchEdEp { get; } = new(
        rows => rows.All<MResearchEdEpCondition>().Select(m => new ResearchEdModel(m)),
        (all, m) => m.ResearchEpModel = all.ResearchEp.Find(m.ResearchEpId));

    /// <summary>
    /// Holiday episodes and ending conditions have no overload in this group, because no player row
    /// goes into them when they are built.
    /// </summary>
    public void Give(IEnumerable<UResearchEp> rows) => ResearchEp.Give(rows, r => r.ResearchEpId, (m, r) => m.SetUResearchEp(r));
    public void Give(IEnumerable<USupportEp> rows) => SupportEp.Give(rows, r => r.SupportEpId, (m, r) => m.SetUSupportEp(r));
    public void Give(IEnumerable<UResearchAreaEp> rows) => AreaEp.Give(rows, r => r.ResearchAreaEpId, (m, r) => m.SetUResearchAreaEp(r));
    public void Give(IEnumerable<UCharaEp> rows) => CharaEp.Give(rows, r => r.CharaEpId, (m, r) => m.SetUCharaEp(r));

    /// <summary>The rewards of each episode with all that they give, out of the three tables that every kind of episode has.</summary>
    static ILookup<long, EpReward> EpRewardsOf<TReward, TParameter, TChaoskill>(
        ModelRows rows, Func<TReward, (long RewardId, long EpId, int ChoiceNo)> reward,
        Func<TParameter, (long RewardId, int ParameterType, int Num)> parameter,
        Func<TChaoskill, (long RewardId, long ChaoskillId, int ChaoskillLv)> chaoskill)
        where TReward : class where TParameter : class where TChaoskill : class
    {
        // Grouped by reward id beforehand, so each reward fetches its parameters by key and the
        // table is not searched anew for every reward. Several rows for one reward are all kept.
        var parameters = rows.All<TParameter>().Select(parameter).ToLookup(p => p.RewardId, p => new RewardParameter(p.ParameterType, p.Num));
        var chaoskills = rows.All<TChaoskill>().Select(chaoskill).ToLookup(c => c.RewardId, c => (c.ChaoskillId, c.ChaoskillLv));
        // Rewards are regrouped by episode, each with its parameters and skills. For rewards (1,
        // 50, 1) and (2, 50, 2) and parameters for reward 1 only, key 50 holds two entries: choice
        // 1 with its parameters and choice 2 with an empty list. ToLookup works at once, so the
        // tables are read during the call and not on first use.
        return rows.All<TReward>().Select(reward).ToLookup(
            r => r.EpId, r => new EpReward(r.ChoiceNo, [.. parameters[r.RewardId]], [.. chaoskills[r.RewardId]]));
    }

    /// <summary>
    /// The constraint that refers to itself lets research and support episodes share this method
    /// although their base class is generic in the concrete model.
    /// </summary>
    void LinkEp<TModel>(CardEpModelBase<TModel> m) where TModel : CardEpModelBase<TModel>
    {
        m.CardModel = Card.Find(m.CardId)!;
        m.CharaModel = Chara.Find(m.CharaId)!;
        // These are the skills held by the episode itself; the ones in the rewards of its choices
        // are other lists and are linked by the next call. Without either call, the entries of
        // that list would not get their ChaoskillModel here.
        LinkSkills(m.ChaoskillInfoList);
        LinkChoices(m);
    }

    /// <summary>
    /// Covers exactly two choices. If a kind of episode got a third one, its skills would have to
    /// be linked here as well.
    /// </summary>
    void LinkChoices<TModel>(EpModelBase<TModel> m) where TModel : EpModelBase<TModel>
    {
        LinkSkills(m.ChoiceRewardInfo1.RewardChaoskillInternal);
        LinkSkills(m.ChoiceRewardInfo2.RewardChaoskillInternal);
    }

    /// <summary>
    /// Writes into the entries and leaves the list as it is, which relies on ChaoskillInfo being a
    /// reference type; with a struct the assignment would be lost on a copy. An empty list is
    /// simply passed over.
    /// </summary>
    void LinkSkills(List<ChaoskillInfo> skills) => skills.ForEach(s => s.ChaoskillModel = Chaoskill.Find(s.ChaoskillId)!);
}

public sealed partial class DomainModelManager
{
    public static ResearchEpModelCollection AllResearchEpModelCollection => Models.ResearchEp.All;
    // Of the names that differ in one letter, "Collection" asks by card and "Colection" by character, group or area.
    public static ResearchEpModel? GetResearchEpModel(long researchEpId) => AllResearchEpModelCollection.FindById(researchEpId);
    public static ResearchEpModelCollection GetResearchEpModelCollection(long cardId) => AllResearchEpModelCollection.FilterByCardId(cardId);
    public static ResearchEpModelCollection GetResearchEpModelColection(long charaId) => AllResearchEpModelCollection.FilterByCharaId(charaId);
    public static ResearchEpModelCollection GetAllResearchEpModelCollection() => [.. AllResearchEpModelCollection];
    public static Task UpdateResearchEpModels(List<UResearchEp>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// As with characters, no kind is passed to Relate, although new research rows are what the
    /// preceding update brings.
    /// </summary>
    public static Task UpdateResearchEpRelations(CancellationToken token) => Relate(token);

    public static SupportEpModelCollection AllSupportEpModelCollection => Models.SupportEp.All;
    public static SupportEpModel? GetSupportEpModel(long supportEpId) => AllSupportEpModelCollection.FindById(supportEpId);
    public static SupportEpModelCollection GetSupportEpModelCollection(long cardId) => AllSupportEpModelCollection.FilterByCardId(cardId);
    public static SupportEpModelCollection GetSupportEpModelColection(long charaId) => AllSupportEpModelCollection.FilterByCharaId(charaId);
    public static SupportEpModelCollection GetAllSupportEpModelCollection() => [.. AllSupportEpModelCollection];
    public static Task UpdateSupportEpModels(List<USupportEp>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateSupportEpRelations(CancellationToken token) => Relate(token);

    public static AreaEpModelCollection AllAreaEpModelCollection => Models.AreaEp.All;
    public static AreaEpModel? GetAreaEpModel(long researchAreaEpId) => AllAreaEpModelCollection.FindById(researchAreaEpId);
    public static AreaEpModelCollection GetAreaEpModelColection(long researchAreaId) => AllAreaEpModelCollection.FilterByResearchAreaId(researchAreaId);
    /// <summary>
    /// The enum value goes to a filter of its own and is not cast to an id, as GetCharaModel does
    /// with CChara.
    /// </summary>
    public static AreaEpModelCollection GetAreaEpModelColection(CResearchArea researchArea) => AllAreaEpModelCollection.FilterByResearchArea(researchArea);
    public static AreaEpModelCollection GetAllAreaEpModelCollection() => [.. AllAreaEpModelCollection];
    public static Task UpdateAreaEpModels(List<UResearchAreaEp>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateAreaEpRelations(CancellationToken token) => Relate(token);

    public static CharaEpModelCollection AllCharaEpModelCollection => Models.CharaEp.All;
    public static CharaEpModel? GetCharaEpModel(long charaEpId) => AllCharaEpModelCollection.FindById(charaEpId);
    /// <summary>
    /// Expects the group id. For character 11 in group 10, pass 10; the two ids agree only for the
    /// character that gives the group its id.
    /// </summary>
    public static CharaEpModelCollection GetCharaEpModelColection(long charaGroupId) => AllCharaEpModelCollection.FilterByCharaGroupId(charaGroupId);
    public static CharaEpModelCollection GetAllCharaEpModelCollection() => [.. AllCharaEpModelCollection];
    public static Task UpdateCharaEpModels(List<UCharaEp>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateCharaEpRelations(CancellationToken token) => Relate(token);

    public static HolidayEpModelCollection AllHolidayEpModelCollection => Models.HolidayEp.All;
    /// <summary>
    /// Only the numbers 1 and 2 are made for each character, so any other number has no model to
    /// find.
    /// </summary>
    public static HolidayEpModel? GetHolidayEpModel(long charaId, int num) => AllHolidayEpModelCollection.Find(charaId, num);
    public static HolidayEpModel? GetHolidayEpModel(CChara chara, int num) => AllHolidayEpModelCollection.Find(chara, num);
    public static HolidayEpModelCollection GetAllHolidayEpModelCollection() => [.. AllHolidayEpModelCollection];

    public static ResearchEdModelCollection AllResearchEdModelCollection => Models.ResearchEdEp.All;
    /// <summary>
    /// An ending can be reached by the id of its condition or by that of its research episode. Both
    /// are long, so the method names carry the difference.
    /// </summary>
    public static ResearchEdModel? GetResearchEdModelByEdEpConditionId(long researchEdEpConditionId) =>
        AllResearchEdModelCollection.FindById(researchEdEpConditionId);
    public static ResearchEdModel? GetResearchEdModelByResearchEpId(long researchEpId) => AllResearchEdModelCollection.FindByResearchEpId(researchEpId);
    public static ResearchEdModelCollection GetAllResearchEdModelCollection() => [.. AllResearchEdModelCollection];
}
