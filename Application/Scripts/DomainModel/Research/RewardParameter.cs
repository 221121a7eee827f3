/*
 * Turns reward rows, whose type number may mean a colour or something else, into attribute values
 * or into the plain numbers of one type.
 */
namespace Pelso.DomainModel;

/// <summary>One row of the reward parameter tables, which episodes and requests each have of their own.</summary>
public readonly record struct RewardParameter(int ParameterType, int Num)
{
    /// <summary>
    /// Rows of other types are dropped; two Red rows stay two entries and are not summed.
    /// </summary>
    public static List<IAttributeValue> Colors(IEnumerable<RewardParameter> rows) =>
        [.. rows.Where(r => r.Color != CAttributeType.Non).Select(r => new AttributeValue(r.Color, r.Num))];

    public static List<int> Of(IEnumerable<RewardParameter> rows, CResearchParameterType type) =>
        [.. rows.Where(r => r.ParameterType == (int)type).Select(r => r.Num)];

    /// <summary>
    /// Non marks a type that is no colour, which Colors then leaves out.
    /// </summary>
    CAttributeType Color => (CResearchParameterType)ParameterType switch
    {
        CResearchParameterType.Red => CAttributeType.Red,
        CResearchParameterType.Blue => CAttributeType.Blue,
        CResearchParameterType.Yellow => CAttributeType.Yellow,
        CResearchParameterType.Green => CAttributeType.Green,
        _ => CAttributeType.Non,
    };
}
