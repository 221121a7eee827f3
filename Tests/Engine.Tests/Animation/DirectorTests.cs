/*
 * Runs a Director over a small scene and checks what its timeline does to nodes, markers and
 * signals. The scene has a door that turns from 1 to 2 seconds, a light that is on from 2 to 3,
 * and marks that call or signal. As with the Animator, the first step after Play draws the
 * beginning whatever its length, and later steps add their seconds.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Events;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Animation;

public sealed class DirectorTests : IDisposable
{
    /// <summary>
    /// The order of the tracks matters to the tests that reach them by index: 0 is the animation, 1
    /// the activation, 2 the calls and 3 the signal.
    /// </summary>
    const string Door = """
        <template>
          <node>
            <Listener/>
            <Director>
              <timeline rate="30" length="4">
                <animation name="door" on="door">
                  <clip name="open" start="1" length="1"><track set="angle" keys="0:0 1:90"/></clip>
                </animation>
                <activation on="light"><clip start="2" length="1"/></activation>
                <calls><mark at="0" call="Say" with="a"/><mark at="2" call="Say" with="b"/><mark at="4" call="Say" with="c"/></calls>
                <signal on="ears"><mark at="3" call="SE01"/></signal>
              </timeline>
            </Director>
            <node id="door"/> <node id="light" active="no"/> <node id="ears"><SignalReceiver/></node>
          </node>
        </template>
        """;

    readonly FrameLoop _loop = new();
    readonly SceneObject _scene = TemplateReader.Read("Door.prefab", Door, new NoAssets()).Create();
    readonly Director _director;

    public DirectorTests() => _director = _scene.GetComponent<Director>()!;

    /// <summary>
    /// Empties the static World, so that this scene is not carried into the next test.
    /// </summary>
    public void Dispose() => World.Clear();

    string Heard => _scene.GetComponent<Listener>()!.Heard;
    float Angle => _scene.Transform.Children[0].Angle;
    bool Light => _scene.Transform.Children[1].Object.ActiveSelf;

    void Step(params double[] seconds)
    {
        foreach (var step in seconds) _loop.Step(step, InputState.None);
    }

    [Fact]
    public void Tracks_move_show_and_call_in_their_time()
    {
        _director.Play();
        Step(9);
        Assert.Equal("a", Heard);
        Step(1.5);
        // At 1.5 seconds the clip is half done, so the door stands at 45 degrees.
        Assert.Equal((45f, false), (Angle, Light));
        Step(1);
        // At 2.5 the clip is over, but the door keeps its last angle; the light's clip is running
        // and the mark at 2 has been passed.
        Assert.Equal((90f, true, "ab"), (Angle, Light, Heard));
        Step(1);
        Assert.False(Light);
        Step(9);
        // The step overshoots the end by far: the time stops at 4, the mark there is still called,
        // and playing ends.
        Assert.Equal(("abc", false, 4.0), (Heard, _director.IsPlaying, _director.Time));
    }

    [Fact]
    public void A_jump_draws_where_it_lands_and_passes_markers_in_silence()
    {
        _director.Play();
        Step(0);
        _director.Time = 3.5;
        // The step after a jump draws the new time without adding its own second, and the mark at
        // 2, which was jumped over, stays silent.
        Step(1);
        Assert.Equal((90f, 3.5, "a"), (Angle, _director.Time, Heard));
        _director.Time = _director.Duration;
        // A mark exactly where the jump lands is called, here the one at 4.
        Step(0);
        _director.Stop();
        Assert.Equal((90f, "ac"), (Angle, Heard));
    }

    [Fact]
    public void Holding_keeps_playing_exactly_at_the_end()
    {
        _director.AtEnd = TimelineEnd.Hold;
        _director.Play();
        // The extra second after the end must neither move the time nor call the last mark again.
        Step(0, 99, 1);
        Assert.Equal((true, 4.0, "abc"), (_director.IsPlaying, _director.Time, Heard));
    }

    [Fact]
    public void A_round_begun_anew_calls_again()
    {
        _director.AtEnd = TimelineEnd.Loop;
        _director.Play();
        Step(0, 6.5);
        // 6.5 seconds are one round of 4 and 2.5 of the next, so a and b are heard twice and c
        // once.
        Assert.Equal((2.5, "abcab"), (_director.Time, Heard));
    }

    [Fact]
    public void Tracks_motions_and_signals_can_be_bound_anew()
    {
        var heard = "";
        var tracks = _director.Timeline!.Tracks;
        _scene.FindBelow("ears")!.GetComponent<SignalReceiver>()!.On("SE02", () => heard += "2");
        _director.Replace(tracks[3].Markers[0], "SE02");
        _director.Replace(tracks[0].Clips[0], new Clip("shut", 1, false, [new("", "angle", new Curve(default, new(-10), 1, Ease.Linear))], []));
        // The track now moves the light, so the door must stay at 0 while the light gets the -10
        // of the replaced clip.
        _director.Bind(tracks[0], _scene.FindBelow("light")!);
        _director.Play();
        Step(0, 3);
        Assert.Equal((0f, -10f, "2"), (Angle, _scene.FindBelow("light")!.Transform.Angle, heard));
    }
}
