/*
 * Reads an attribute together with its number, without a way to change them.
 */
namespace Pelso.DomainModel;

public interface IAttributeValue
{
    CAttributeType AttributeType { get; }
    int Value { get; }
}
