/*
 * Checks the limits of number fields and the lookup of touches. Field builds an input field from a
 * template and runs one frame; the tests then set its value directly or type into it through a
 * frame. The last test sends touches through a frame and asks OskorInput for them.
 */
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Templates;

namespace Pelso.Packages.Tests.Interface;

public sealed class InputTests : IDisposable
{
    public void Dispose() => World.Clear();

    /// <summary>
    /// The raw string puts the attributes straight into the tag, so callers use single quotes as
    /// the template does not expect anything else around them.
    /// </summary>
    static OskorInputField Field(string attributes)
    {
        var field = TemplateReader.Read("Number.prefab", $"""
            <template><node><OskorInputField {attributes}/> <node id="label"><Text/></node></node></template>
            """, new NoAssets()).Create().GetComponent<OskorInputField>()!;
        new FrameLoop().Step(.1, InputState.None);
        return field;
    }

    /// <summary>
    /// Limits apply to number contents only: Standard keeps 150. Twenty digits are more than a
    /// 64-bit integer holds and still end at 99. With limits .5 and 2.5 a whole number ends at 0 or
    /// 2, a decimal one at 2.5. PositiveNumber drops the sign and None leaves it.
    /// </summary>
    [Theory]
    [InlineData("Range", "IntegerNumber", 1, 99, "150", "99")]
    [InlineData("Range", "IntegerNumber", 1, 99, "0", "1")]
    [InlineData("Range", "IntegerNumber", 1, 99, "99999999999999999999", "99")]
    [InlineData("Range", "IntegerNumber", .5f, 2.5f, "3", "2")]
    [InlineData("Range", "IntegerNumber", .5f, 2.5f, "-3", "0")]
    [InlineData("Range", "DecimalNumber", .5f, 2.5f, "3", "2.5")]
    [InlineData("Range", "Standard", 1, 99, "150", "150")]
    [InlineData("PositiveNumber", "IntegerNumber", 1, 99, "-5", "5")]
    [InlineData("None", "IntegerNumber", 1, 99, "-5", "-5")]
    public void Numbers_stay_within_their_limits(string restriction, string content, float low, float high, string typed, string kept)
    {
        var field = Field($"restriction='{restriction}' contentType='{content}' lowerLimit='{low}' upperLimit='{high}'");
        field.Value = typed;
        // Setting Value alone is not what the test relies on; the limits are applied by this call,
        // and the result is read from the field afterwards.
        OskorInputField.Validate(field, false);
        Assert.Equal(kept, field.Value);
    }

    [Fact]
    public void A_number_that_is_typed_and_confirmed_at_once_is_reported_within_its_limits()
    {
        var field = Field("restriction='Range' contentType='IntegerNumber' lowerLimit='1' upperLimit='12'");
        var events = new SceneObject("events").Add<EventSystem>();
        var (typed, reported) = ("", "");
        field.ValueChanged += value => typed = value;
        field.EndEdit += value => reported = value;
        // The field must be selected before the frame, since that is how typed text finds it.
        events.Select(field.Object);
        // Text and Enter arrive in the same frame, so 99 must be cut to 12 before EndEdit reports
        // it. The variable typed holds the last value told, which must be 12 too.
        new FrameLoop().Step(.1, new() { Text = "99", Keys = [Key.Enter] });
        Assert.Equal(("12", "12"), (typed, reported));
    }

    [Fact]
    public void Fingers_are_found_among_the_first_four_touches()
    {
        var input = new SceneObject("input").Add<OskorInput>();
        // Ids are 0, 10, 20, 30 and 40 while places are 0 to 4, so an index mistaken for an id
        // would show.
        var touches = Enumerable.Range(0, 5).Select(finger => new Touch(finger * 10, new(finger, 0), TouchPhase.Moved)).ToArray();
        new FrameLoop().Step(.1, new() { Touches = touches });
        Assert.Equal((touches[2], true), (input.touchThird, input.holdTouchingOrPressingMouseButton));
        Assert.True(input.TryToGetTouchUsingId(30, out var found));
        Assert.Equal(3, found.Position.X);
        // Id 40 belongs to the fifth touch, which is beyond the four that are kept.
        Assert.False(input.TryToGetTouchUsingId(40, out _));
        new FrameLoop().Step(.1, new() { Touches = touches[..2] });
        // With two touches left, the third of the earlier frame must not linger.
        Assert.Null(input.touchThird);
    }
}
