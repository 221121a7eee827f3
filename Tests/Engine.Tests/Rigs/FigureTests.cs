/*
 * Checks a figure inside the scene: which clip it picks, how it is drawn a second time, and how a
 * timeline drives it. The rigs come from a sample maker, so poses and pixels are known. Choosing a
 * clip is followed through the figure's event and the log, drawing through captures of an
 * off-screen window, and the timeline through the value of a rig parameter after steps of the
 * frame loop.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Engine.Rigs;

namespace Pelso.Engine.Tests.Rigs;

public sealed class FigureTests : IDisposable
{
    readonly FrameLoop _loop = new();
    readonly Figure _figure = new SceneObject("figure", isRect: false).Add<Figure>();

    public void Dispose() => World.Clear();

    /// <summary>
    /// A clip with the same number is taken first, as Joy for Glee. Otherwise it is the idle clip
    /// of the same group, with the _Invert ending kept. A name without a group gets the first clip
    /// of the rig.
    /// </summary>
    [Theory]
    [InlineData("02_Res_009_Swim", "02_Res_001_Idle")]
    [InlineData("02_Res_009_Swim_Invert", "02_Res_001_Idle_Invert")]
    [InlineData("02_Res_003_Glee", "02_Res_003_Joy")]
    [InlineData("Swim", "01_Btl_001_Idle")]
    public void A_missing_motion_becomes_the_nearest_one_and_one_line_of_the_log(string wanted, string played)
    {
        _figure.Rig = SampleRig.Make(
            [.. new[] { "01_Btl_001_Idle", "02_Res_001_Idle", "02_Res_001_Idle_Invert", "02_Res_003_Joy" }.Select(name => SampleRig.Clip(name, 1, []))]);
        var (lines, started) = (new List<string>(), "");
        void Listen(LogLevel level, string message) => lines.Add(message);
        _figure.Started += play => started = play.Clip.Name;
        Log.Written += Listen;
        _figure.Play(wanted, false);
        // The log is shared by all, so the listener is taken off right after the call that is
        // tested.
        Log.Written -= Listen;

        Assert.Equal(played, started);
        Assert.Contains(wanted, Assert.Single(lines));
    }

    /// <summary>Draws its figure once more, in place or far aside, or takes it away.</summary>
    sealed class Echo : WorldDrawn
    {
        public float Aside { get; set; }
        public bool Cuts { get; set; }

        protected internal override void Draw(Pen pen)
        {
            var figure = Transform.Parent!.Object.GetComponent<Figure>()!;
            pen.Enter(figure.Transform);
            pen.Canvas.Translate(Aside, 0);
            // DstOut takes away what is already drawn as far as the copy is opaque, so the cutting
            // echo must be drawn after the figure.
            if (!Cuts) figure.DrawAgain(pen, 1, default);
            else
                pen.DrawCopies(figure.Extent!.Value, () =>
                {
                    pen.Enter(figure.Transform);
                    figure.DrawAgain(pen, 1, default);
                }, new PenCopy(default, SKBlendMode.DstOut));
        }
    }

    [Fact]
    public void A_figure_looks_the_same_when_something_shows_it_once_more()
    {
        using var host = new OffscreenHost(400, 200);
        var figure = new SceneObject("figure", isRect: false).Add<Figure>();
        figure.Rig = SampleRig.Make(SampleRig.Clip("rest", 1, [(SampleRig.Raise, 20, 20)]));
        figure.Play("rest", true);
        figure.Transform.LocalPosition = new(-100.3f, 0, 0);
        // Half a height of 100 on a screen 200 high makes one unit one pixel.
        new SceneObject("camera", isRect: false).Add<Camera>().HalfHeight = 100;
        var alone = Shown();
        var echo = new SceneObject("echo", figure.Transform, false).Add<Echo>();
        echo.SortingOrder = -1;
        // The echo lies behind the figure in the very same place, so not a single byte may differ.
        Assert.Equal(alone, Shown());

        echo.Aside = 200;
        var twice = Shown();
        Assert.NotEqual(alone, twice);
        // Pixel (115, 100) lies on the figure and (315, 100) is the same spot 200 further right.
        // There are four bytes to a pixel, and the first of them is compared.
        Assert.Equal(twice[(100 * 400 + 115) * 4], twice[(100 * 400 + 315) * 4]);

        (echo.Aside, echo.Cuts, echo.SortingOrder) = (0, true, 1);
        // Three colour bytes without the alpha: where the figure was, nothing is left.
        Assert.Equal([0, 0, 0], Shown().AsSpan((100 * 400 + 115) * 4, 3).ToArray());
        echo.Object.SetActive(false);
        Assert.Equal(alone, Shown());

        byte[] Shown()
        {
            // The echo's properties are plain ones that announce no change, so the world is
            // touched before the frame.
            World.Touch();
            host.RunFrame();
            using var shown = host.Capture();
            return SKBitmap.FromImage(shown).Bytes;
        }
    }

    [Fact]
    public void A_timeline_leads_a_figure_through_its_clip_and_leaves_it_where_it_stops()
    {
        _figure.Rig = SampleRig.Make(SampleRig.Clip("rise", 2, [(SampleRig.Raise, 0, 80)]));
        var director = _figure.Object.Add<Director>();
        director.Timeline = Timeline.Read("t", "<timeline><animation><clip name='any' length='2'/></animation></timeline>");
        // The timeline's own clip is only a place to fill. The one put there sets the time within
        // "rise", which runs along with the timeline from 0 to 2.
        director.Replace(director.Timeline.Tracks[0].Clips[0],
            ClipReader.Read("rise.anim", "<clip name='rise' length='2'><track set='Figure.clip.rise' keys='0:0 2:2'/></clip>"));
        director.Play();
        director.Time = 1;
        _loop.Step(.2, InputState.None);
        director.Stop();
        _loop.Step(.2, InputState.None);

        // Half way through a rise from 0 to 80. The step after Stop does not send the figure back
        // to rest.
        Assert.Equal(40, _figure.Player![SampleRig.Raise]);
    }
}
