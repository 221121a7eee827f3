/*
 * Holds the support effect tables shipped in LowMaster: effect definitions, effect levels by card
 * rarity and card level, and the value and trigger probability an effect has at a given level.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MSupportEffect
{
    public long SupportEffectId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int SupportEffectType { get; set; }
    public int Attribute1 { get; set; }
    public int Attribute2 { get; set; }
}

[MemoryPackable]
public partial class MSupportEffectLv
{
    public long SupportEffectLvId { get; set; }
    public int CardRarity { get; set; }
    public int CardLv { get; set; }
    public int SupportEffect1Lv { get; set; }
    public int SupportEffect2Lv { get; set; }
    public int SupportEffect3Lv { get; set; }
    public int SupportEffect4Lv { get; set; }
}

[MemoryPackable]
public partial class MSupportEffectValue
{
    public long SupportEffectValueId { get; set; }
    public long SupportEffectId { get; set; }
    /// <summary>
    /// Needed together with SupportEffectId to select a row, because the effect id alone matches
    /// one row for each level it is listed with.
    /// </summary>
    public int SupportEffectLv { get; set; }
    public int SupportEffectValue { get; set; }
    public int TriggerProbability { get; set; }
}
