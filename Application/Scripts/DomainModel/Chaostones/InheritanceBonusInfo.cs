namespace Pelso.DomainModel;

/// <summary>What a stone hands on to the run that inherits from it.</summary>
public sealed record InheritanceBonusInfo(CAttributeType AttributeType, int Value) : IAttributeValue;
