/*
 * Holds the four colour values that a request demands, checks given values against them, and ranks
 * them to find the main and sub colour.
 */
namespace Pelso.DomainModel;

public sealed class RequestRequirement(int red, int blue, int yellow, int green)
    : AttributeValueSet(red, blue, yellow, green), IResearchRequest.IRequestRequirement
{
    // Equal demands keep the order of the colours.
    IEnumerable<IAttributeValue> Ranked => new[] { Red, Blue, Yellow, Green }.OrderByDescending(v => v.Value);

    /// <summary>
    /// Each colour must reach its own demand, and equal is enough; a surplus in one does not make
    /// up for another.
    /// </summary>
    public bool IsRequired(int red, int blue, int yellow, int green) =>
        red >= Red.Value && blue >= Blue.Value && yellow >= Yellow.Value && green >= Green.Value;

    public bool IsRequired(IAttributeValueSet attributeValueSet) => IsRequired(
        attributeValueSet.Red.Value, attributeValueSet.Blue.Value, attributeValueSet.Yellow.Value, attributeValueSet.Green.Value);

    /// <summary>
    /// Demands of 50, 80, 80 and 0 give blue as main and yellow as sub.
    /// </summary>
    public IAttributeValue GetMainAttributeValue() => Ranked.First();
    public IAttributeValue GetSubAttributeValue() => Ranked.ElementAt(1);
}
