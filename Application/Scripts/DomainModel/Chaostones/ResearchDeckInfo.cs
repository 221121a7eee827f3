/*
 * Keeps the four support cards and the inherited stone of a deck, and offers each one twice: as an
 * interface for reading and as its class for linking. The parts are built from ids and plain
 * values, and their CardModel and skill models are assigned afterwards. Attribute types and
 * picture paths are taken from those links, so they can be read only once linking is done.
 */
namespace Pelso.DomainModel;

public sealed class ResearchDeckInfo(
    SupportCardInfo supportCard1, SupportCardInfo supportCard2, SupportCardInfo supportCard3, SupportCardInfo supportCard4,
    InheritanceChaostoneInfo inheritanceChaostone) : IResearchDeckInfo
{
    /// <summary>
    /// Returns the same object as SupportCard1, so a CardModel assigned through it is seen by
    /// readers of the interface.
    /// </summary>
    public SupportCardInfo SupportCard1Internal => supportCard1;
    public SupportCardInfo SupportCard2Internal => supportCard2;
    public SupportCardInfo SupportCard3Internal => supportCard3;
    public SupportCardInfo SupportCard4Internal => supportCard4;
    public InheritanceChaostoneInfo InheritanceChaostoneInternal => inheritanceChaostone;

    public IResearchDeckInfo.ISupportCardInfo SupportCard1 => supportCard1;
    public IResearchDeckInfo.ISupportCardInfo SupportCard2 => supportCard2;
    public IResearchDeckInfo.ISupportCardInfo SupportCard3 => supportCard3;
    public IResearchDeckInfo.ISupportCardInfo SupportCard4 => supportCard4;
    public IResearchDeckInfo.IInheritanceChaostoneInfo InheritanceChaostone => inheritanceChaostone;
}

public sealed class SupportCardInfo(long supportCardId, int supportCardLv, int supportEvolution, bool isRental = false)
    : IResearchDeckInfo.ISupportCardInfo
{
    public long SupportCardId => supportCardId;
    public int SupportCardLv => supportCardLv;
    public int SupportEvolution => supportEvolution;
    public bool IsRental => isRental;
    /// <summary>
    /// Comes from the linked card and not from the constructor, so it throws while CardModel is
    /// still null.
    /// </summary>
    public CAttributeType AttributeType1 => CardModel.AttributeType1;
    public CAttributeType AttributeType2 => CardModel.AttributeType2;

    public CardModel CardModel { get; set; } = null!;

    public string GetCard02Path() => CardModel.GetCard02Path();
}

public sealed class InheritanceChaostoneInfo(
    MChaostone mChaostone, int attribute, long researchPartSkillId1, long researchPartSkillId2) : IResearchDeckInfo.IInheritanceChaostoneInfo
{
    public long CardId => mChaostone.CardId;
    public CResearchEdEpType EdEpType => mChaostone.EdEpType.As<CResearchEdEpType>();
    /// <summary>
    /// Starts from the constructor's number but can be replaced later; GetChaostone01Path uses the
    /// value current at the time of the call.
    /// </summary>
    public CAttributeType AttributeType { get; set; } = attribute.As<CAttributeType>();
    public long ResearchPartSkillId1 => researchPartSkillId1;
    public long ResearchPartSkillId2 => researchPartSkillId2;

    /// <summary>
    /// Has to be assigned before GetChaostone01Path is called; CardId names the card.
    /// </summary>
    public CardModel CardModel { get; set; } = null!;
    public ResearchPartSkillModel? ResearchPartSkillModel1 { get; set; }
    public ResearchPartSkillModel? ResearchPartSkillModel2 { get; set; }

    public string GetChaostone01Path() => CardModel.GetChaostone01Path(EdEpType, AttributeType);
}
