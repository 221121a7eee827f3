/*
 * Pairs an attribute with its number; two equal pairs compare as equal.
 */
namespace Pelso.DomainModel;

public sealed record AttributeValue(CAttributeType AttributeType, int Value) : IAttributeValue;
