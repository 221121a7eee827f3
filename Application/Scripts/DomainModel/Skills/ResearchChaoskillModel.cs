/*
 * Joins the player's row for a skill gained in the run, which has the id and the level, to the
 * shared ChaoskillModel, which has the texts and values. It implements IChaoskillWithLevel itself
 * because it already derives from DomainModelBase.
 */
namespace Pelso.DomainModel;

/// <summary>A chaos skill gained in the current training run.</summary>
public sealed class ResearchChaoskillModel(UResearchChaoskill uResearchChaoskill) : DomainModelBase<ResearchChaoskillModel>, IChaoskillWithLevel
{
    /// <summary>
    /// The skill's own id, so a collection keyed by it has room for one entry per skill.
    /// </summary>
    public override long ID => ChaoskillId;
    public long ChaoskillId => uResearchChaoskill.ChaoskillId;
    public int ChaoskillLv => uResearchChaoskill.ChaoskillLv;
    public string SkillName => ChaoskillModel.SkillName;
    public CChaoskillRarity Rarity => ChaoskillModel.Rarity;
    public CChaoskillEffectType EffectType => ChaoskillModel.EffectType;
    public int EffectValue => ChaoskillModel.GetEffectValue(ChaoskillLv);

    /// <summary>
    /// Must be linked before name, value or text is read; id and level come from the row alone.
    /// </summary>
    public ChaoskillModel ChaoskillModel { get; set; } = null!;

    /// <summary>
    /// After a level-up the new row changes value and text at the next read.
    /// </summary>
    public void SetUResearchChaoskill(UResearchChaoskill row) => uResearchChaoskill = row;

    public string GetSkillDetail() => ChaoskillModel.GetSkillDetail(ChaoskillLv);
    public string GetSkillDetailWithEventEffect(int eventId) => ChaoskillModel.GetSkillDetailWithEventEffect(ChaoskillLv, eventId);
    /// <summary>
    /// The result keeps the level of this moment and does not follow a later row.
    /// </summary>
    public ChaoskillModel.ChaoskillInfoWithLevel GetChaoskillInfoWithLevel() => ChaoskillModel.GetChaoskillInfoWithLevel(ChaoskillLv);
}

public sealed class ResearchChaoskillModelCollection : DomainModelCollectionBase<ResearchChaoskillModel, ResearchChaoskillModelCollection>;

public static class ResearchChaoskillModelCollectionUtil
{
    public static ResearchChaoskillModelCollection ToCollection(this IEnumerable<ResearchChaoskillModel> models) => [.. models];
}
