/*
 * Pairs a skill's master row with its localised texts and derives the icon and frame paths from
 * its effect type and value category. The collection narrows skills to one effect type, and
 * ToCollection gathers any sequence of models into it.
 */
namespace Pelso.DomainModel;

/// <summary>A skill that a chaostone carries into training runs.</summary>
public sealed class ResearchPartSkillModel(MResearchPartSkill mResearchPartSkill, string skillName, string skillDetail)
    : DomainModelBase<ResearchPartSkillModel>
{
    public override long ID => mResearchPartSkill.ResearchPartSkillId;
    public string SkillName => skillName;
    /// <summary>
    /// Formatted once, at construction, with the effect value as argument 0: a text "Up {0}" with
    /// the value 5 becomes "Up 5". A malformed format text therefore throws while the model is
    /// being built.
    /// </summary>
    public string SkillDetail { get; } = string.Format(skillDetail, mResearchPartSkill.EffectValue);
    public int EffectValue => mResearchPartSkill.EffectValue;
    public CResearchPartSkillEffectType EffectType => mResearchPartSkill.ResearchPartSkillEffectType.As<CResearchPartSkillEffectType>();
    public CResearchPartSkillEffectValueCategory EffectSection =>
        mResearchPartSkill.EffectValueCategory.As<CResearchPartSkillEffectValueCategory>();

    public string GetResearchPartSkillIconPath() => PelsoPathGetter.GetResearchPartSkillIconPath(EffectType);
    public string GetResearchPartSkillFramePath() => PelsoPathGetter.GetResearchPartSkillFramePath(EffectSection);
}

public sealed class ResearchPartSkillModelCollection : DomainModelCollectionBase<ResearchPartSkillModel, ResearchPartSkillModelCollection>
{
    // The two skills of a chaostone may include an empty slot.
    public ResearchPartSkillModelCollection FilterByEffectType(CResearchPartSkillEffectType effectType) => FindAll(m => m?.EffectType == effectType);
}

public static class ResearchPartSkillModelCollectionUtil
{
    public static ResearchPartSkillModelCollection ToCollection(this IEnumerable<ResearchPartSkillModel> models) => [.. models];
}
