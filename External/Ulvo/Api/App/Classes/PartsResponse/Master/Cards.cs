/*
 * Describes cards, their growth tables, characters, classes, costumes and user ranks. A card leads
 * to its character by CharaId, and the character to its class and default costumes. Level,
 * training, evolution and conversion rows are tied to a card by rarity, not by CardId, so cards of
 * equal rarity share them. No row here holds a date, so none needs serialization callbacks.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MCard
{
    public long CardId { get; set; }
    public long NameStringId { get; set; }
    public long CharaId { get; set; }
    public int CardRarity { get; set; }
    /// <summary>
    /// The card has its own attribute pair, separate from the one in MChara, so the two can differ
    /// for the same character.
    /// </summary>
    public int Attribute1 { get; set; }
    public int Attribute2 { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    /// <summary>
    /// Four numbered slots instead of a list; an unset slot arrives as 0 and should be skipped
    /// before any lookup.
    /// </summary>
    public long SupportEffectId1 { get; set; }
    public long SupportEffectId2 { get; set; }
    public long SupportEffectId3 { get; set; }
    public long SupportEffectId4 { get; set; }
    public long CardImgVariationId { get; set; }
    public long Live2DVariationId { get; set; }
    public long SDVariationId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MCardLv
{
    public long CardLvId { get; set; }
    /// <summary>
    /// Rarity and CardLv together select a row: a card of rarity 3 at level 10 needs the row with
    /// both values, since level 10 alone matches one row for each rarity that has it.
    /// </summary>
    public int CardRarity { get; set; }
    public int CardLv { get; set; }
    public int CardExp { get; set; }
    public int CoinNum { get; set; }
}

[MemoryPackable]
public partial class MCardTraining
{
    public long CardTrainingId { get; set; }
    public int CardRarity { get; set; }
    /// <summary>
    /// Selected along with rarity and the attribute pair, so a change to a card's attributes can
    /// also change its training materials.
    /// </summary>
    public int TrainingNum { get; set; }
    public int Attribute1 { get; set; }
    public int Attribute2 { get; set; }
    /// <summary>
    /// Each item id pairs with the count of the same suffix, so ItemNum3 belongs to ItemId3. Sum
    /// the counts if an item fills two slots: 5 and 10 need 15 in stock.
    /// </summary>
    public long ItemId1 { get; set; }
    public int ItemNum1 { get; set; }
    public long ItemId2 { get; set; }
    public int ItemNum2 { get; set; }
    public long ItemId3 { get; set; }
    public int ItemNum3 { get; set; }
    public long ItemId4 { get; set; }
    public int ItemNum4 { get; set; }
    public long ItemId5 { get; set; }
    public int ItemNum5 { get; set; }
    public long ItemId6 { get; set; }
    public int ItemNum6 { get; set; }
    public int CoinNum { get; set; }
}

[MemoryPackable]
public partial class MCardEvolution
{
    public long CardEvolutionId { get; set; }
    public int CardRarity { get; set; }
    /// <summary>
    /// Only the item is named; the row has no count, unlike the training rows.
    /// </summary>
    public long ItemId { get; set; }
}

[MemoryPackable]
public partial class MCardConversion
{
    public long CardConversionId { get; set; }
    public int CardRarity { get; set; }
    /// <summary>
    /// Same shape as MCardEvolution but a separate table, so the item for a given rarity may differ
    /// between them.
    /// </summary>
    public long ItemId { get; set; }
}

[MemoryPackable]
public partial class MChara
{
    public long CharaId { get; set; }
    public long CharaGroupId { get; set; }
    public long ClassId { get; set; }
    public long NameStringId { get; set; }
    public long ShortNameStringId { get; set; }
    /// <summary>
    /// Refers to a MCostumeLive2D row, while the next member refers to MCostumeSd; the two costume
    /// kinds have separate id spaces.
    /// </summary>
    public long DefaultCostumeLive2DId { get; set; }
    public long DefaultCostumeSDId { get; set; }
    public int Attribute1 { get; set; }
    public int Attribute2 { get; set; }
    /// <summary>
    /// Kept as text with no converted counterpart, so code needing a date has to parse it and cope
    /// with null.
    /// </summary>
    public string? CharaBirthday { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MClass
{
    public long ClassId { get; set; }
    public long StringId { get; set; }
    public long ResearchAreaId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MCostumeLive2D
{
    public long CostumeLive2DId { get; set; }
    public long CharaId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    /// <summary>
    /// Costumes carry their own variation ids, as cards do, so the model shown depends on which of
    /// the two is used as the source.
    /// </summary>
    public long Live2DVariationId { get; set; }
    public long CardImgVariationId { get; set; }
    public long DearnessIconVariationId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MCostumeSd
{
    /// <summary>
    /// The property spells SD in capitals although the type name ends in Sd, which matters for
    /// name-based mapping.
    /// </summary>
    public long CostumeSDId { get; set; }
    public long CharaId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public long SDVariationId { get; set; }
    public long DearnessIconVariationId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MUserRank
{
    public long UserRankId { get; set; }
    /// <summary>
    /// The rank number is separate from the row id, so look rows up by UserRank instead of assuming
    /// the two are equal.
    /// </summary>
    public int UserRank { get; set; }
    public int UserExp { get; set; }
}
