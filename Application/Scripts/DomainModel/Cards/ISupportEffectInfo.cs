namespace Pelso.DomainModel;

/// <summary>A support effect at one of its levels.</summary>
public interface ISupportEffectInfo
{
    long EffectId { get; }
    string EffectName { get; }
    string EffectDetail { get; }
    int EffectLv { get; }
    CSupportEffectType EffectType { get; }
    CAttributeType AttributeType1 { get; }
    CAttributeType AttributeType2 { get; }
    int EffectValue { get; }
    int EffectProbability { get; }
}

public interface ISupportEffectInfoWithAcquireCardLv : ISupportEffectInfo
{
    int AcquireCardLv { get; }
}

public interface ISupportEffectInfoWithCardModel : ISupportEffectInfo
{
    CardModel CardModel { get; }
}

/// <summary>The bond that a card brings into a training run.</summary>
public interface IBondStartDashInfo
{
    int BondNum { get; }
    int EffectLv { get; }
    int AcquireEvolution { get; }
    CCardRarity Rarity { get; }
}
