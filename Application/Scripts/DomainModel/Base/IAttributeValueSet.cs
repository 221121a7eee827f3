/*
 * Offers four attribute values by property, or by type through a default method that implementers
 * need not write.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

public interface IAttributeValueSet
{
    IAttributeValue Red { get; }
    IAttributeValue Blue { get; }
    IAttributeValue Yellow { get; }
    IAttributeValue Green { get; }

    /// <summary>
    /// Non has no value here and throws, as an unlisted type does.
    /// </summary>
    IAttributeValue GetAttributeValue(CAttributeType attributeType) => attributeType switch
    {
        CAttributeType.Red => Red,
        CAttributeType.Blue => Blue,
        CAttributeType.Yellow => Yellow,
        CAttributeType.Green => Green,
        _ => throw Unlisted.Value(attributeType, nameof(attributeType)),
    };
}
