using Pelso.Definitions;

namespace Pelso.Rules;

public static class ColourValues
{
    /// <summary>This colour's one of the four members that a row has for the colours.</summary>
    public static int Among(this CAttributeType colour, int red, int blue, int yellow, int green) => colour switch
    {
        CAttributeType.Red => red,
        CAttributeType.Blue => blue,
        CAttributeType.Yellow => yellow,
        CAttributeType.Green => green,
        _ => throw Unlisted.Value(colour, nameof(colour)),
    };
}
