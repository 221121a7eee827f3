/*
 * Combines values fixed at construction with those that a subclass supplies through the abstract
 * members. CardModel and the two part skill models are no constructor arguments: other code has to
 * assign them once the object exists. The stone's picture paths pass EdEpType, and for the first
 * one AttributeType too, to CardModel, and SumPartSkills reads the two skill properties, so both
 * depend on those links being set.
 */
namespace Pelso.DomainModel;

/// <summary>What an owned stone and a stone of a ranking have in common.</summary>
public abstract class ChaostoneModelBase<TModel>(
    MChaostone mChaostone, AttributeValueSet attributeValueSet, ChaostoneRankInfo rankInfo, InheritanceBonusInfo inheritanceBonus,
    ResearchDeckInfo researchDeck) : DomainModelBase<TModel>
    where TModel : ChaostoneModelBase<TModel>
{
    protected MChaostone MChaostone => mChaostone;

    public abstract int Score { get; }
    public abstract CChaostoneRank Rank { get; }
    public abstract CAttributeType AttributeType { get; }
    public abstract long CardId { get; }
    public abstract long ResearchPartSkillId1 { get; }
    public abstract long ResearchPartSkillId2 { get; }
    public abstract List<Chaoskill> ChaoskillList { get; }
    public CResearchEdEpType EdEpType => mChaostone.EdEpType.As<CResearchEdEpType>();

    // Made with the stone: a later row changes its marks, never what it is.
    public IAttributeValueSet AttributeValueSet => attributeValueSet;
    public ChaostoneRankInfo RankInfo => rankInfo;
    public InheritanceBonusInfo InheritanceBonus => inheritanceBonus;
    public IResearchDeckInfo ResearchDeck => researchDeck;
    /// <summary>
    /// The same object as ResearchDeck, typed as the class so that the card and skill models inside
    /// the deck can be assigned; the interface has getters only.
    /// </summary>
    public ResearchDeckInfo ResearchDeckInternal => researchDeck;

    /// <summary>
    /// Null until it is assigned, despite the non-nullable type; a path method that goes through it
    /// throws before then.
    /// </summary>
    public CardModel CardModel { get; set; } = null!;
    public ResearchPartSkillModel? ResearchPartSkillModel1 { get; set; }
    public ResearchPartSkillModel? ResearchPartSkillModel2 { get; set; }
    public IReadOnlyList<ChaoskillModel.ChaoskillInfoWithLevel> AcquiredChaoskillList { get; set; } = [];

    /// <summary>Always two entries; a slot without a skill is null.</summary>
    public ResearchPartSkillModelCollection GetAllResearchPartSkillModelCollection() => [ResearchPartSkillModel1!, ResearchPartSkillModel2!];

    /// <summary>
    /// Adds up EffectValue over the skills that pass the filter: two matching skills of 5 and 10
    /// give 15, and no match gives 0.
    /// </summary>
    public int SumPartSkills(CResearchPartSkillEffectType effectType) =>
        GetAllResearchPartSkillModelCollection().FilterByEffectType(effectType).Sum(s => s.EffectValue);

    public string GetChaostone01Path() => CardModel.GetChaostone01Path(EdEpType, AttributeType);
    public string GetChaostone02Path() => CardModel.GetChaostone02Path(EdEpType);
    public string GetChaostone03Path() => CardModel.GetChaostone03Path(EdEpType);
    public string GetChaostone04Path() => CardModel.GetChaostone04Path(EdEpType);
    public string GetChaostone05Path() => CardModel.GetChaostone05Path(EdEpType);
    public string GetChaostone06Path() => CardModel.GetChaostone06Path(EdEpType);
    public string GetChaostone07Path() => CardModel.GetChaostone07Path(EdEpType);
    public string GetChaostone07PrefabPath() => CardModel.GetChaostone07PrefabPath(EdEpType);
    public string GetChaostone08Path() => CardModel.GetChaostone08Path(EdEpType);
    public string GetIconTorixPath() => CardModel.CharaModel.GetIconTorixPath();
    /// <summary>
    /// Needs only Rank, so it works before CardModel is set.
    /// </summary>
    public string GetIconChaostoneRankPath() => PelsoPathGetter.GetIconChaostoneRankPath(Rank);
}
