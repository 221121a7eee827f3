/*
 * Checks that a text wider than its label scrolls round while one that fits stays put. Run builds
 * a label with a scroller, steps the frame loop a given number of times and returns where each
 * letter's quad stands. Each run starts from nothing, so runs of different length can be compared
 * as moments of one movement.
 */
using OskorUI;
using Pelso.CommonComponent;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class TextScrollerTests : IDisposable
{
    readonly FrameLoop _loop = new();

    public void Dispose() => World.Clear();

    /// <summary>Left edges of the letters after some frames.</summary>
    float[] Run(string text, int frames)
    {
        var label = new SceneObject("label");
        label.Rect.SizeDelta = new(200, 30);
        label.Add<OskorText>().Value = text;
        var scroller = new TextScroller();
        // The scroller's private field is filled by reflection before the scroller joins the
        // label. Renaming the field breaks this only at run time, since GetField then returns
        // null.
        typeof(TextScroller).GetField("_textBase", System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Instance)!
            .SetValue(scroller, label.GetComponent<OskorText>());
        label.Add(scroller);
        scroller.ResetScroller();
        scroller.ScrollStartStop(true);
        // The step is fixed at a thirtieth of a second, so the distance travelled depends only on
        // the number of frames.
        for (var i = 0; i < frames; i++) _loop.Step(1 / 30.0, InputState.None);
        var mesh = label.GetComponent<Text>()!.Mesh;
        Span<Vertex> quad = stackalloc Vertex[4];
        var places = new float[mesh.QuadCount];
        for (var i = 0; i < places.Length; i++)
        {
            mesh.GetQuad(i, quad);
            places[i] = quad[0].Position.X;
        }
        return places;
    }

    [Fact]
    public void A_long_text_runs_and_its_first_letter_comes_in_again_behind_the_last()
    {
        var text = new string('M', 40);
        var (start, moved, around) = (Run(text, 0), Run(text, 10), Run(text, 90));
        // Ten frames move the letters by 10, which is one unit a frame, and the last letter is 90
        // further left after 90. By then the first letter has left on the left and stands behind
        // the last.
        Assert.Equal(start[0] - 10, moved[0], .01f);
        Assert.True(around[0] > around[^1], "the first letter follows the last one");
        Assert.Equal(start[^1] - 90, around[^1], .01f);
    }

    /// <summary>
    /// The empty text has no quads, so two empty arrays are compared and the case mainly shows that
    /// nothing throws.
    /// </summary>
    [Theory]
    [InlineData("MM")]
    [InlineData("")]
    public void A_text_that_fits_stands_still(string text) => Assert.Equal(Run(text, 0), Run(text, 30));
}
