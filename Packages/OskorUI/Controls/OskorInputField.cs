/*
 * Checks the text after each update while the field is selected, and on deselecting if it has the
 * focus. Validate compares it with previousText, so unchanged text is normally passed over, and
 * then applies the restriction: a minus sign is taken out, or a number beyond a limit is replaced
 * by that limit. OnStart takes the first text as already seen.
 */
using System.Globalization;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>An input field whose numbers stay positive or within limits.</summary>
public class OskorInputField : InputField
{
    const float DefaultDimensionOfLimit = 1_000_000_000;

    [Field(Word = "restriction")] InputRestriction _inputRestriction;
    [Field(Word = "upperLimit")] float _upperLimitInRistrictionRange = DefaultDimensionOfLimit;
    [Field(Word = "lowerLimit")] float _lowerLimitInRistrictionRange = -DefaultDimensionOfLimit;

    string previousText = "";

    public enum InputRestriction { None, PositiveNumber, Range }

    public InputRestriction inputRestriction
    {
        get => _inputRestriction;
        set
        {
            _inputRestriction = value;
            Validate(this, false);
        }
    }

    /// <summary>
    /// A new limit does not check the text by itself; it counts from the next validation that goes
    /// ahead.
    /// </summary>
    public float upperLimitInRistrictionRange { get => _upperLimitInRistrictionRange; set => _upperLimitInRistrictionRange = value; }
    public float lowerLimitInRistrictionRange { get => _lowerLimitInRistrictionRange; set => _lowerLimitInRistrictionRange = value; }
    public bool contentIsNumberType => ContentType is ContentType.IntegerNumber or ContentType.DecimalNumber;
    public bool isRestrictingInput => _inputRestriction != InputRestriction.None && contentIsNumberType;
    public bool hasChanged => previousText != Value;
    public bool hasStringOfText => Value.Length > 0;

    /// <param name="isCompulsory">also when the text has not changed or is no number's</param>
    public static void Validate(OskorInputField field, bool isCompulsory)
    {
        if (!field.hasChanged && !isCompulsory) return;
        // Holds the text as it was before Correct is called.
        field.previousText = field.Value;
        // Empty text stops even a compulsory check, text of another content type only one that is
        // not.
        if (!field.hasStringOfText || !field.contentIsNumberType && !isCompulsory) return;
        switch (field._inputRestriction)
        {
            // One call takes out only the first minus: 1-2-3 becomes 12-3.
            case InputRestriction.PositiveNumber when field.Value.IndexOf('-') is >= 0 and var minus:
                field.Correct(field.Value.Remove(minus, 1));
                field.CaretPosition = 0;
                break;
            case InputRestriction.Range: field.KeepInRange(); break;
        }
    }

    public override void OnUpdateSelected()
    {
        base.OnUpdateSelected();
        Validate(this, false);
    }

    /// <summary>What is typed and confirmed within one frame has not been looked at yet.</summary>
    public override void OnDeselect()
    {
        if (IsFocused) Validate(this, false);
        base.OnDeselect();
    }

    protected override void OnStart() => previousText = Value;

    /// <summary>Numbers of any length count, so that none is too long to be too large.</summary>
    void KeepInRange()
    {
        // Half-typed text such as a lone minus does not parse and is left as it is.
        if (!contentIsNumberType || !double.TryParse(Value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return;
        var (low, high) = (_lowerLimitInRistrictionRange, _upperLimitInRistrictionRange);
        // Whole-number fields get whole limits; halves go to the even neighbour, so 2.5 becomes 2.
        if (ContentType == ContentType.IntegerNumber) (low, high) = (MathF.Round(low), MathF.Round(high));
        if (number > high) Correct(Write(high));
        else if (number < low) Correct(Write(low));
    }

    /// <summary>
    /// By way of decimal the default limit reads 1000000000, where a float would give 1E+09.
    /// </summary>
    static string Write(float limit) => ((decimal)limit).ToString(CultureInfo.InvariantCulture);
}
