/*
 * Describes a support effect and what it yields at each of its levels. Name, type and attributes
 * are the same at each level, while value and probability come from the row that ValueRow finds.
 * Two factory methods bind the model to a level through AtLevel, whose subclasses add the card or
 * the card level at which the effect level is reached. The starting bond stands apart, as it
 * depends on rarity and evolution alone and needs no instance.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

public sealed class SupportEffectModel(
    MSupportEffect mSupportEffect, List<MSupportEffectValue> mSupportEffectValueList, string effectName, string effectDetail)
    : DomainModelBase<SupportEffectModel>
{
    public override long ID => EffectId;
    public long EffectId => mSupportEffect.SupportEffectId;
    public string EffectName => effectName;
    public CSupportEffectType EffectType => mSupportEffect.SupportEffectType.As<CSupportEffectType>();
    public CAttributeType AttributeType1 => mSupportEffect.Attribute1.As<CAttributeType>();
    public CAttributeType AttributeType2 => mSupportEffect.Attribute2.As<CAttributeType>();

    public int GetEffectValue(int supportEffectLevel) => ValueRow(supportEffectLevel).SupportEffectValue;
    public int GetEffectProbability(int supportEffectLevel) => ValueRow(supportEffectLevel).TriggerProbability;
    /// <summary>
    /// The detail text is a format string whose {0} receives the effect value: "Up {0}%" with a
    /// value of 15 gives "Up 15%". It is the only argument, so a text with {1} would throw.
    /// </summary>
    public string GetSkillDetail(int level) => string.Format(effectDetail, GetEffectValue(level));

    /// <summary>
    /// Does not check the level. One without a row throws later, when value, probability or detail
    /// is read.
    /// </summary>
    public ISupportEffectInfoWithCardModel GetSupportEffectWithCardData(CardModel cardModel, int supportEffectLevel) =>
        new SupportEffectWithCardModel(this, supportEffectLevel, cardModel);

    public ISupportEffectInfoWithAcquireCardLv GetSupportEffectInfoWithAcquireCardLv(int effectLv, int acquireCardLv) =>
        new SupportEffectInfoWithAcquireCardLv(this, effectLv, acquireCardLv);

    public static IBondStartDashInfo GetBondStartDashInfo(CCardRarity cardRarity, int evolution) => new BondStartDashInfo(cardRarity, evolution);

    /// <summary>
    /// Needs an exact match, unlike the card's search for the highest row reached. With rows for 1
    /// and 2, level 3 throws, and so does 0; the lists in CardModel only pass on levels above 0.
    /// </summary>
    MSupportEffectValue ValueRow(int level) =>
        mSupportEffectValueList.Find(v => v.SupportEffectLv == level)
        ?? throw new InvalidOperationException($"Support effect {EffectId} has no row in MSupportEffectValue for level {level}.");

    /// <summary>
    /// Keeps just the model and the level, and works out value, probability and detail anew at each
    /// read.
    /// </summary>
    class AtLevel(SupportEffectModel effect, int effectLv) : ISupportEffectInfo
    {
        public long EffectId => effect.EffectId;
        public string EffectName => effect.EffectName;
        public string EffectDetail => effect.GetSkillDetail(EffectLv);
        public int EffectLv => effectLv;
        public CSupportEffectType EffectType => effect.EffectType;
        public CAttributeType AttributeType1 => effect.AttributeType1;
        public CAttributeType AttributeType2 => effect.AttributeType2;
        public int EffectValue => effect.GetEffectValue(EffectLv);
        public int EffectProbability => effect.GetEffectProbability(EffectLv);
    }

    sealed class SupportEffectWithCardModel(SupportEffectModel effect, int effectLv, CardModel cardModel)
        : AtLevel(effect, effectLv), ISupportEffectInfoWithCardModel
    {
        public CardModel CardModel => cardModel;
    }

    /// <summary>
    /// The two numbers are on different scales: effectLv is the effect's level, acquireCardLv the
    /// level of the card that first reaches it.
    /// </summary>
    sealed class SupportEffectInfoWithAcquireCardLv(SupportEffectModel effect, int effectLv, int acquireCardLv)
        : AtLevel(effect, effectLv), ISupportEffectInfoWithAcquireCardLv
    {
        public int AcquireCardLv => acquireCardLv;
    }

    sealed record BondStartDashInfo(CCardRarity Rarity, int AcquireEvolution) : IBondStartDashInfo
    {
        public int BondNum => SupportBond.AtStart(Rarity, AcquireEvolution);
        /// <summary>
        /// Evolution counts from 0 and the level from 1, so evolution 0 is level 1 and evolution 3
        /// is level 4.
        /// </summary>
        public int EffectLv => AcquireEvolution + 1;
    }
}

public sealed class SupportEffectModelCollection : DomainModelCollectionBase<SupportEffectModel, SupportEffectModelCollection>;

public static class SupportEffectModelCollectionUtil
{
    public static SupportEffectModelCollection ToCollection(this IEnumerable<SupportEffectModel> models) => [.. models];
}
