/*
 * Tells which support effects a card has at a given level, and gathers its starting bond and the
 * skills from its episodes. An MSupportEffectLv row holds the effect levels of four slots, which
 * are joined by position with the four linked models. Slots without a model, or still at effect
 * level 0, are left out. The models are assigned after construction, so that has to happen before
 * the lists are complete.
 */
namespace Pelso.DomainModel;

public sealed partial class CardModel
{
    /// <summary>
    /// The order must match that of EffectLevels, because a slot's model and level are paired by
    /// index alone.
    /// </summary>
    SupportEffectModel?[] SupportEffects => [SupportEffectModel1, SupportEffectModel2, SupportEffectModel3, SupportEffectModel4];

    /// <summary>
    /// Needs an owned copy or a row that covers level -1, since CardLv is -1 without one; otherwise
    /// the lookup throws.
    /// </summary>
    public MSupportEffectLv GetCurrentSupportEffectLevelMasterData() => GetSupportEffectLevelMasterData(CardLv);
    public MSupportEffectLv GetCurrentSupportEffectLevelMasterData(int cardLv) => GetSupportEffectLevelMasterData(cardLv);

    /// <summary>The row with the highest level that the card has reached.</summary>
    public MSupportEffectLv GetSupportEffectLevelMasterData(int cardLv) =>
        _mSupportEffectLvList.Where(l => l.CardLv <= cardLv).MaxBy(l => l.CardLv)
        ?? throw new InvalidOperationException($"Card {CardId} has no row in MSupportEffectLv for level {cardLv}.");

    public List<ISupportEffectInfoWithCardModel> GetCurrentSupportEffectInfoList() => GetSupportEffectInfoList(CardLv);
    public List<ISupportEffectInfoWithCardModel> GetCurrentSupportEffectInfoList(int cardLv) => GetSupportEffectInfoList(cardLv);

    /// <summary>
    /// With rows for card levels 1, 5 and 10, card level 7 uses the row for 5. If that row reads 2,
    /// 0, 1, 1 and the fourth slot has no model, the list holds the first effect at level 2 and the
    /// third at level 1.
    /// </summary>
    public List<ISupportEffectInfoWithCardModel> GetSupportEffectInfoList(int cardLv) =>
    [
        .. SupportEffects.Zip(EffectLevels(GetSupportEffectLevelMasterData(cardLv))).Where(e => e.First != null && e.Second > 0)
            .Select(e => e.First!.GetSupportEffectWithCardData(this, e.Second)),
    ];

    /// <summary>At least as high. Effects are matched by what they are, since a new one may come in between the others.</summary>
    public bool HasSupportEffect(ISupportEffectInfo effect, int cardLv) =>
        GetSupportEffectInfoList(cardLv).Exists(own => own.EffectId == effect.EffectId && own.EffectLv >= effect.EffectLv);

    /// <summary>Each level of each effect, at the lowest card level that reaches it.</summary>
    public List<ISupportEffectInfoWithAcquireCardLv> GetAllSupportEffectInfoWithAcquireCardLvList()
    {
        var effects = SupportEffects;
        // The highest effect level listed so far for each slot. It starts at 0, so a slot still at
        // level 0 adds nothing.
        var listed = new int[effects.Length];
        var infos = new List<ISupportEffectInfoWithAcquireCardLv>();
        // Rising card level makes the first row that shows a new effect level also the lowest one.
        foreach (var row in _mSupportEffectLvList.OrderBy(l => l.CardLv))
        {
            var levels = EffectLevels(row);
            for (var i = 0; i < effects.Length; i++)
            {
                // Effect levels 1, 1, 2 at card levels 1, 5, 10 give two entries: level 1 at card
                // level 1 and level 2 at card level 10.
                if (effects[i] is { } effect && levels[i] > listed[i])
                {
                    infos.Add(effect.GetSupportEffectInfoWithAcquireCardLv(levels[i], row.CardLv));
                    listed[i] = levels[i];
                }
            }
        }
        return infos;
    }

    public IBondStartDashInfo GetBondStartDashInfo() => GetBondStartDashInfo(Rarity, Evolution);
    public IBondStartDashInfo GetBondStartDashInfo(CCardRarity rarity, int evolution) => SupportEffectModel.GetBondStartDashInfo(rarity, evolution);
    public List<IBondStartDashInfo> GetAllBondStartDashInfo() => GetAllBondStartDashInfo(Rarity);

    /// <summary>
    /// One entry more than EvolutionMax, because a card without limit breaks counts as a stage too.
    /// </summary>
    public List<IBondStartDashInfo> GetAllBondStartDashInfo(CCardRarity rarity) =>
        [.. Enumerable.Range(0, EvolutionMax + 1).Select(evolution => GetBondStartDashInfo(rarity, evolution))];

    public List<IChaoskillWithLevel> GetChaoskillListInResearchEp() => [.. ResearchEpModelCollection.SelectMany(e => e.GetRewardChaoskillList())];
    public List<IChaoskillWithLevel> GetChaoskillListInSupportEp() => [.. SupportEpModelCollection.SelectMany(e => e.GetRewardChaoskillList())];
    public ResearchEpModel? GetResearchEpModel(int epNum) => ResearchEpModelCollection.FindByEpNum(epNum);

    static int[] EffectLevels(MSupportEffectLv row) =>
        [row.SupportEffect1Lv, row.SupportEffect2Lv, row.SupportEffect3Lv, row.SupportEffect4Lv];
}
