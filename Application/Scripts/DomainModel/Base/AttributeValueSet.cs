/*
 * Holds a fixed value for each of four attributes. The constructor takes plain ints, so a wrong
 * order compiles: red, blue, yellow, green.
 */
namespace Pelso.DomainModel;

public class AttributeValueSet(int red, int blue, int yellow, int green) : IAttributeValueSet
{
    public IAttributeValue Red { get; } = new AttributeValue(CAttributeType.Red, red);
    public IAttributeValue Blue { get; } = new AttributeValue(CAttributeType.Blue, blue);
    public IAttributeValue Yellow { get; } = new AttributeValue(CAttributeType.Yellow, yellow);
    public IAttributeValue Green { get; } = new AttributeValue(CAttributeType.Green, green);
}
