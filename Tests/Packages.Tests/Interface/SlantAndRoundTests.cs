/*
 * Checks the slanted and round layouts, the scrollers built on them and the RectGuide mask against
 * positions worked out by hand. Make builds a template and runs six frames, so a test starts with
 * a finished layout; Strip and Ring use it for the two kinds of scroller. Gestures are sent as
 * direct calls to the pointer handlers, with positions measured from the screen centre and
 * converted by At. Frames then lets inertia, springs and centring play out before the result is
 * compared. Dispose empties the static World between tests.
 */
using System.Numerics;
using OskorUI;
using OskorUI.Layout;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Templates;

namespace Pelso.Packages.Tests.Interface;

public sealed class SlantAndRoundTests : IDisposable
{
    /// <summary>
    /// Most expected numbers below follow from this size: 100 wide and 50 high.
    /// </summary>
    const string Cell = """<node size="100,50"><LayoutElement/></node>""";

    readonly FrameLoop _loop = new();

    public void Dispose() => World.Clear();

    /// <summary>
    /// The inset is the shift per cell on either axis: (100 + 10) * cos 45° = 77.8 when the width
    /// sets the step, (50 + 10) * cos 45° = 42.4 when the height does. Three cells therefore want
    /// 100 + 2 * 77.8 = 255.6 by 50 + 2 * 77.8 = 205.6.
    /// </summary>
    [Theory]
    [InlineData(45, "Horizontal", 77.8f, 255.6f, 205.6f)]
    [InlineData(135, "Horizontal", 77.8f, 255.6f, 205.6f)]
    [InlineData(45, "Vertical", 42.4f, 184.9f, 134.9f)]
    public void A_slanted_line_begins_in_the_corner_that_its_angle_points_to(int angle, string step, float inset, float width, float height)
    {
        var line = Make<FreeAxisLayoutGroup>(
            $"""<node size="400,300"><FreeAxisLayoutGroup angle="{angle}" spacing="10" layoutDependentOn="{step}"/>{Cells(3)}</node>""");

        Near(new(width, height), new(line.totalPreferredWidth, line.totalPreferredHeight));
        // The first cell's centre sits at 200 - 50 = 150 and 150 - 25 = 125 from the middle of the
        // 400 by 300 parent, and the third is two insets further on. At 135 degrees the horizontal
        // sign flips.
        Near(new((angle < 90 ? 1 : -1) * (150 - 2 * inset), 125 - 2 * inset), line.Transform.Children[2].LocalPosition.AsVector2());
    }

    /// <summary>
    /// The angles 90, 0 and 180 are ignored, so 30 stays in both the strip and its layout.
    /// </summary>
    [Fact]
    public void A_slanted_strip_takes_only_valid_angles_and_hands_them_to_its_layout()
    {
        var strip = Strip("Elastic");
        foreach (var angle in (int[])[30, 90, 0, 180]) strip.angle = angle;
        Assert.Equal((30, 30), (strip.angle, strip.synchronizingFreeAxisLayoutGroup!.angle));
    }

    /// <summary>
    /// A drag is projected onto the 45 degree line: (200, 0) becomes (100, 100). Limited movement
    /// ends at the smaller of the two overhangs, (1000 - 300) / 2 = 350 across against (1000 - 200)
    /// / 2 = 400 upwards, so that both coordinates stay equal.
    /// </summary>
    [Theory]
    [InlineData("Unrestricted", 200, 0, 100)]
    [InlineData("Elastic", 2000, 1000, 350)]
    [InlineData("Clamped", -2000, -1000, -350)]
    public void A_slanted_strip_stays_on_its_line_and_within_its_nearer_edge(string movement, float x, float y, float rest)
    {
        var strip = Strip(movement);
        strip.OnBeginDrag(At(Vector2.Zero));
        strip.OnDrag(At(new(x, y)));
        strip.OnEndDrag(At(new(x, y)));
        Frames(60);
        Near(new(rest, rest), strip.Content!.AnchoredPosition, 1);
    }

    [Fact]
    public void A_slanted_strip_that_is_stopped_goes_to_no_element_any_more()
    {
        var strip = Strip("Unrestricted");
        strip.catcher = strip.Rect;
        strip.MoveToTarget(2, false);
        Frames(1);
        // Stopping one frame into the move must also end centring, or the following frames would
        // carry the content on to element 2.
        strip.StopMovement();
        var place = strip.Content!.AnchoredPosition;
        Frames(5);
        Assert.Equal((place, false), (strip.Content.AnchoredPosition, strip.isCentering));
    }

    /// <summary>
    /// Four children share the circle in steps of 90 degrees, the plain one included, so the last
    /// stands at 270 degrees or 1.5π. The wished size is the diameter plus one cell: 200 + 100 by
    /// 200 + 50.
    /// </summary>
    [Fact]
    public void An_even_ring_divides_the_circle_and_wishes_room_for_it()
    {
        var ring = Make<RingLayoutGroup>($"""<node><RingLayoutGroup radius="100"/>{Cells(3)}<node size="100,50"/></node>""");
        Vector2[] places = [new(100, 0), new(0, 100), new(-100, 0), new(0, -100)];

        Assert.All(places.Zip(ring.listOfChildRect), static pair => Near(pair.First, pair.Second.AnchoredPosition));
        Assert.Equal(1.5 * Math.PI, ring.lastElementAngleAsRad, 4);
        Assert.Equal((300, 250), (ring.totalMinWidth, ring.totalMinHeight));
    }

    /// <summary>
    /// The second angle is the interval of 30 plus its own 0.174533 radians, about 10 degrees. The
    /// step from 40 to 100 is two intervals, with the plain child lying between. The last child in
    /// the list gets InvalidDepth as its Z.
    /// </summary>
    [Fact]
    public void A_spiral_adds_angles_passes_over_plain_children_and_hides_the_far_ones()
    {
        var spiral = Make<SpiralLayoutGroup>($"""
            <node><SpiralLayoutGroup radius="100" intervalAngleAsDeg="30"/>
              {Cell}<node><OskorLayoutElement additionalAngle="0.174533"/></node><node/>{Cells(2)}
            </node>
            """);

        Assert.Equal([0, 40, 100, 130], Enumerable.Range(0, 4).Select(i => Math.Round(double.RadiansToDegrees(spiral.GetOffsetAngleAsRadOfElement(i)))));
        Assert.Equal([0, 0, 0, 0, SpiralLayoutGroup.InvalidDepth], spiral.listOfChildRect.Select(static child => child.LocalPosition.Z));
    }

    /// <summary>
    /// The third row goes from 135 to -135 degrees. The plain difference is -270, which must come
    /// out as 90; the fourth row is the same turn backwards and gives -90.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 1, 90)]
    [InlineData(1, 0, -1, 0, 180)]
    [InlineData(-1, 1, -1, -1, 90)]
    [InlineData(-1, -1, -1, 1, -90)]
    public void A_turn_takes_the_shorter_way(float fromX, float fromY, float toX, float toY, double degrees) =>
        Assert.Equal(degrees, double.RadiansToDegrees(RoundScroller.CalcRotationAngleAsRad(Vector2.Zero, new(fromX, fromY), new(toX, toY))), 3);

    /// <summary>
    /// Four elements 30 degrees apart allow rotations from -90 to 0. Clamped movement cuts -170 to
    /// -90, and Elastic springs back from 60 to 0. With centring, -50 goes to -60, which is 10
    /// away, and not to -30, which is 20 away.
    /// </summary>
    [Theory]
    [InlineData("movement='Clamped' inertia='no'", -60, -60)]
    [InlineData("movement='Clamped' inertia='no'", -170, -90)]
    [InlineData("movement='Elastic'", 60, 0)]
    [InlineData("movement='Elastic' centers='yes'", -50, -60)]
    public void A_ring_follows_the_finger_and_comes_to_rest_within_its_limits(string settings, int dragged, double rest)
    {
        var ring = Ring(settings, "layoutType='Gathering' intervalAngleAsDeg='30'");
        Turn(ring, dragged);
        // Checked before the settling frames: an elastic pull of 60 degrees past the limit may
        // show as 25 at most.
        Assert.InRange(double.RadiansToDegrees(ring.totalRotationAngleAsRad), -90.01, 25);
        Frames(90);
        Assert.Equal(rest, double.RadiansToDegrees(ring.totalRotationAngleAsRad), 2);
    }

    /// <summary>
    /// Elements stand 90 degrees apart, so 370 snaps to 360. The total rotation keeps its full
    /// turns and does not fall back to 0. One wheel notch then moves from element 0 round to
    /// element 3.
    /// </summary>
    [Fact]
    public void An_endless_ring_snaps_to_the_nearest_element_without_unwinding_and_the_wheel_brings_the_next()
    {
        var ring = Ring("movement='Unrestricted' centers='yes'", "");
        Turn(ring, 370);
        Frames(90);
        Assert.Equal(360, double.RadiansToDegrees(ring.totalRotationAngleAsRad), 2);

        ring.OnScroll(new(0) { Scroll = new(0, 1) });
        Frames(90);
        Assert.Equal((3, false), (ring.CalcClosestNodeIndex(), ring.isCentering));
    }

    [Fact]
    public void A_thrown_ring_slows_down_and_is_heard_only_while_it_moves()
    {
        var ring = Ring("movement='Unrestricted'", "");
        var reports = 0;
        Turn(ring, 90);
        // Subscribing after the drag leaves just the coasting frames to be counted. In 30 frames,
        // one second, the speed falls to 13.5 percent, with one report a frame.
        ring.onValueChanged += _ => reports++;
        var speed = ring.rotatingAngleAsRadPerFrame;
        Frames(30);
        Assert.Equal((.135, 30), (Math.Round(ring.rotatingAngleAsRadPerFrame / speed, 3), reports));

        ring.StopMovement();
        Frames(5);
        Assert.Equal(30, reports);
    }

    /// <summary>
    /// An element the ring already holds is refused with -1. Removing one of four leaves three,
    /// which span two intervals, so the lower limit moves from -90 to -60.
    /// </summary>
    [Fact]
    public void The_limits_of_a_ring_follow_its_elements()
    {
        var ring = Ring("", "layoutType='Gathering' intervalAngleAsDeg='30'");
        var second = ring.GetNodeAt(1);
        Assert.Equal(-1, ring.AddElementOfContent(second));
        Assert.True(ring.RemoveAt(0, true));
        Frames(2);
        Assert.Equal((second, -60), (ring.GetNodeAt(0), Math.Round(double.RadiansToDegrees(ring.lowerLimitRotationAngleAsRad))));
    }

    /// <summary>
    /// Alpha grows with the distance outside the rectangle over a radius of 40. At x = 777 the
    /// point is 10 outside, and 10 / 40 * 255 rounds to 64. The point (779, 266) is 12 and 16
    /// outside, 20 across the corner, which gives half, 128.
    /// </summary>
    [Theory]
    [InlineData(667, 200, 0)]
    [InlineData(777, 200, 64)]
    [InlineData(779, 266, 128)]
    [InlineData(667, 550, 255)]
    public void A_guide_sign_is_clear_in_its_rectangle_and_closes_softly_round_it(int x, int y, int alpha)
    {
        var sign = Make<RectGuide>("""<node><Canvas/><node><RectGuide rectCenter="667,200" rectSize="201,100" gradationRadius="40"/></node></node>""");
        using var pixels = sign.Texture!.PeekPixels();
        // The guide counts y from the bottom, but pixel rows run from the top, so y is turned
        // over.
        Assert.Equal(alpha, pixels.GetPixelColor(x, pixels.Height - 1 - y).Alpha);
    }

    static string Cells(int count) => string.Concat(Enumerable.Repeat(Cell, count));
    static PointerEvent At(Vector2 world) => new(0) { Position = world + Screen.Size / 2 };
    static void Near(Vector2 expected, Vector2 actual, float within = .3f) =>
        Assert.True(Vector2.Distance(expected, actual) < within, $"{actual} is not {expected}");

    /// <summary>
    /// The content is larger than the 300 by 200 view on both axes, which gives the limits that the
    /// strip tests rely on.
    /// </summary>
    FreeAxisScrollRect Strip(string movement) => Make<FreeAxisScrollRect>($"""
        <node size="300,200"><FreeAxisScrollRect angle="45" axisLayout="content" movement="{movement}"/>
          <node id="content" size="1000,1000"><FreeAxisLayoutGroup/>{Cells(3)}</node>
        </node>
        """);

    /// <summary>
    /// The catcher at (100, 0) lies on the ring's radius at angle 0, where the first element stands
    /// before any turn.
    /// </summary>
    RingScroller Ring(string settings, string layout) => Make<RingScroller>($"""
        <node><RingScroller {settings}/> <node id="content"><RingLayoutGroup radius="100" {layout}/>{Cells(4)}</node> <node id="catcher" pos="100,0"/></node>
        """);

    /// <summary>
    /// Plays a whole gesture in the order potential drag, begin, drags, end. The finger moves 10
    /// degrees a frame because a pointer position cannot tell 370 degrees from 10; small steps let
    /// the turns add up. No frame runs after the release, so callers see the state at that moment.
    /// </summary>
    void Turn(RoundScroller ring, int degrees)
    {
        ring.OnPotentialDrag(On(0));
        ring.OnBeginDrag(On(0));
        for (var turned = 10; turned <= Math.Abs(degrees); turned += 10, Frames(1)) ring.OnDrag(On(turned * Math.Sign(degrees)));
        ring.OnEndDrag(On(degrees));

        static PointerEvent On(int angle) => At(new Vector2(float.CosPi(angle / 180f), float.SinPi(angle / 180f)) * 100);
    }

    T Make<T>(string nodes) where T : Component
    {
        var made = TemplateReader.Read("Test.prefab", $"<template>{nodes}</template>", new NoAssets()).Create().GetComponentInChildren<T>()!;
        Frames(6);
        return made;
    }

    void Frames(int count)
    {
        for (var i = 0; i < count; i++) _loop.Step(1 / 30.0, InputState.None);
    }
}
