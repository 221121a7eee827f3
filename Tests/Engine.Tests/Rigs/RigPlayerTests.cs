/*
 * Drives a rig player directly, without scene or window. Advance moves the clips on, tells their
 * cues and sets the parameters; Solve turns parameters into places of nodes and lets sways and
 * hair move; then places and colours can be read. Values written by hand count until the next
 * Advance lets a clip write again. Several tests use large or uneven steps, because cues, fades
 * and hair must not depend on the frame rate.
 */
using Pelso.Engine.Rigs;

namespace Pelso.Engine.Tests.Rigs;

public sealed class RigPlayerTests
{
    /// <summary>
    /// A cue is told once time has gone beyond it, not when it is just reached. A loop moved by 2.5
    /// therefore stops on the middle cue of its third pass without telling it, and two steps of 0
    /// do not even tell the start.
    /// </summary>
    [Theory]
    [InlineData(false, "0.1 0.1 0.1 0.1 0.1 0.1 0.1 0.1 0.1 0.1 0.1 0.1", "start middle end done")]
    [InlineData(false, "0.5 0.5 0.5", "start middle end done")]
    [InlineData(false, "60 60", "start middle end done")]
    [InlineData(true, "2.5", "start middle end done start middle end done start")]
    [InlineData(true, "0.5 0 0.5 0.5", "start middle end done start")]
    [InlineData(false, "0 0", "")]
    public void Every_cue_is_told_once_and_in_order_however_long_the_steps_are(bool loop, string steps, string expected)
    {
        var player = new RigPlayer(SampleRig.Make(SampleRig.Clip("hit", 1, [], ("start", 0), ("middle", .5f), ("end", 1))));
        var told = new List<string>();
        var play = player.Play(0, "hit", loop)!;
        play.Passed += (_, cue) => told.Add(cue.Name);
        play.Completed += _ => told.Add("done");

        foreach (var step in steps.Split(' ')) player.Advance(float.Parse(step, System.Globalization.CultureInfo.InvariantCulture));

        Assert.Equal(expected, string.Join(' ', told));
    }

    [Theory]
    [InlineData(.32f)]
    [InlineData(.48f)]
    [InlineData(.7f)]
    public void A_loop_tells_each_pass_once_whatever_its_length(float length)
    {
        var player = new RigPlayer(SampleRig.Make(SampleRig.Clip("run", length, [], ("step", 0))));
        var (steps, passes) = (0, 0);
        var play = player.Play(0, "run", true)!;
        play.Passed += (_, _) => steps++;
        play.Completed += _ => passes++;

        for (var i = 0; i < 3000; i++) player.Advance(1 / 30f);

        // 3000 steps of 1/30 make 100 seconds. The tenth on either side allows for rounding; at a
        // length of .32 both bounds still come to 312.
        Assert.InRange(passes, (int)(99.9f / length), (int)(100.1f / length));
        // The cue at 0 has already been told for the pass that is still running, hence one more.
        Assert.Equal(passes + 1, steps);
    }

    [Fact]
    public void A_clip_keeps_its_last_pose_while_its_time_goes_on()
    {
        var player = new RigPlayer(SampleRig.Make(SampleRig.Clip("raise", 1, [(SampleRig.Raise, 0, 80)])));
        var play = player.Play(0, "raise", false)!;

        player.Advance(3.5f);

        // Progress is not cut off at the length of 1, while the pose is.
        Assert.Equal(3.5f, play.Progress);
        Assert.Equal(80, player[SampleRig.Raise]);
    }

    [Fact]
    public void A_replaced_clip_falls_silent_even_in_the_middle_of_a_step()
    {
        var player = new RigPlayer(SampleRig.Make(SampleRig.Clip("hit", 1, [], ("first", .2f), ("second", .4f)), SampleRig.Clip("rest", 1, [])));
        var told = new List<string>();
        var hit = player.Play(0, "hit", false)!;
        hit.Completed += _ => told.Add("done");
        hit.Passed += (_, cue) =>
        {
            told.Add(cue.Name);
            // Replaces the clip from within its own cue. The same step of 2 would also have
            // reached the second cue and the end.
            player.Play(0, "rest", true);
        };

        player.Advance(2);
        player.Advance(2);

        Assert.Equal(["first"], told);
    }

    [Fact]
    public void What_the_next_clip_leaves_out_glides_back_to_rest_and_whole_states_jump()
    {
        var player =
            new RigPlayer(SampleRig.Make(SampleRig.Clip("hold", 1, [(SampleRig.Raise, 60, 60), (SampleRig.Hand, 2, 2)]), SampleRig.Clip("rest", 1, [])));
        player.Play(0, "hold", true);
        player.Advance(.1f);

        player.Play(0, "rest", true, fade: 1);
        player.Advance(.5f);
        // Half of the fade takes Raise from 60 to 30, but Hand is a whole state with nothing
        // between, so it is at 0 at once.
        Assert.Equal((30, 0), (player[SampleRig.Raise], player[SampleRig.Hand]));

        player.Advance(.6f);
        Assert.Equal(0, player[SampleRig.Raise]);
    }

    [Fact]
    public void Written_values_win_over_clip_and_blink_until_the_clip_writes_again()
    {
        var player = new RigPlayer(SampleRig.Make(SampleRig.Clip("squint", 1, [(SampleRig.Eye, .5f, .5f)])));
        player.Play(0, "squint", true);
        var seen = new List<float>();
        for (var frame = 0; frame < 900; frame++)
        {
            player.Advance(1 / 30f);
            seen.Add(player[SampleRig.Eye]);
            // Stays readable until the next Advance, where the clip puts its .5 back. If it lasted
            // any longer, the maximum below would be .8.
            player[SampleRig.Eye] = .8f;
            Assert.Equal(.8f, player[SampleRig.Eye]);
        }
        Assert.Equal(.5f, seen.Max());
        Assert.Equal(0, seen.Min());
        // 900 frames are 30 seconds. Some of them must show a lid on its way, but only a small
        // part.
        Assert.InRange(seen.Count(open => open < .5f), 10, 150);
    }

    [Fact]
    public void Eyes_that_stop_blinking_half_way_open_again()
    {
        var player = new RigPlayer(SampleRig.Make());
        while (player[SampleRig.Eye] > 0) player.Advance(.02f);
        // The loop above ends with the eye fully closed, the worst moment to switch blinking off.
        player.Blinks = false;
        player.Advance(.02f);
        Assert.Equal(1, player[SampleRig.Eye]);
    }

    /// <summary>
    /// Near 60,000,000 neighbouring floats are 4 apart, so a tenth of a second added straight to
    /// such a number would be lost and the figure would stand still.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(60_000_000)]
    public void A_figure_breathes_whatever_its_seed_and_holds_its_breath_where_it_is(int seed)
    {
        var player = new RigPlayer(SampleRig.Make() with { Sways = [new(SampleRig.Raise, 40, 4, 0)] }, seed);
        var (first, second) = (Step(), Step());
        player.Sways = false;
        Assert.NotEqual(first, second);
        // With the sways off the figure stays in the place it had reached and does not go back to
        // rest.
        Assert.Equal(second, Step());

        float Step()
        {
            player.Solve(.1f);
            return player.Place(2).X;
        }
    }

    [Fact]
    public void An_upper_layer_covers_the_lower_only_while_it_is_on_and_gives_way_to_it_softly()
    {
        var player = new RigPlayer(SampleRig.Make(SampleRig.Clip("low", 1, [(SampleRig.Raise, 20, 20)]),
            SampleRig.Clip("high", 1, [(SampleRig.Raise, 80, 80), (SampleRig.Wide, 1, 1)]), SampleRig.Clip("empty", 0, [])));
        // The layer plays on while it is off but adds nothing. Switching shows in the values at
        // once, without another Advance.
        player.Switch(1, false);
        player.Play(0, "low", true);
        player.Play(1, "high", true);
        player.Advance(.1f);
        Assert.Equal((20, 0), Pose());
        player.Switch(1, true);
        Assert.Equal((80, 1), Pose());
        player.Switch(1, false);
        Assert.Equal((20, 0), Pose());

        player.Switch(1, true);
        player.Play(1, "empty", false, fade: 1);
        player.Advance(.5f);
        // The empty clip hands over to the layer below, not to rest: half way from 80 to 20 is 50,
        // where rest would give 40.
        Assert.Equal((50, .5f), Pose());

        (float, float) Pose() => (player[SampleRig.Raise], player[SampleRig.Wide]);
    }

    [Fact]
    public void A_mirrored_figure_swings_its_hair_as_its_mirror_image()
    {
        var (usual, mirrored) = (Tip(1), Tip(-1));
        Assert.Equal(usual, -mirrored, .01f);

        static float Tip(float side)
        {
            var rig = SampleRig.Make();
            // The second bend has the same value at both ends, so it holds whatever Wide is: side
            // - 1 on top of a scale of 1 gives side, that is 1 or -1.
            var player = new RigPlayer(rig with { Bends = [new(SampleRig.Raise, 1, RigChannel.X, [0, 90], [0, 90]),
                new(SampleRig.Wide, 0, RigChannel.ScaleX, [0, 1], [side - 1, side - 1])] });
            // The first solve lets the hair settle, so that only the jerk after it makes it swing.
            player.Solve(.02f);
            player[SampleRig.Raise] = 5;
            player.Solve(.02f);
            return player.Place(3).X;
        }
    }

    [Fact]
    public void Nodes_turn_points_move_and_parts_come_and_go()
    {
        using var player = new RigPlayer(SampleRig.Make());
        player.Solve(0);
        // The red part lies over the larger blue one and ends between 18 and 25.
        Assert.Equal((SKColors.Red, SKColors.Blue, SKColors.Blue), (player.At(18, 10), player.At(25, 10), player.At(-5, 10)));

        player[SampleRig.Wide] = 1;
        player.Solve(0);
        Assert.Equal(SKColors.Red, player.At(25, 10));

        (player[SampleRig.Wide], player[SampleRig.Raise]) = (0, 90);
        player.Solve(0);
        // Turned by 90 degrees, the red part has left its old place and covers points left of the
        // origin.
        Assert.Equal((SKColors.Blue, SKColors.Red), (player.At(18, 10), player.At(-5, 5)));

        player[SampleRig.Hand] = 2;
        player.Solve(0);
        // Another state of the hand takes the red part away, and the blue one under it appears.
        Assert.Equal(SKColors.Blue, player.At(-5, 5));
    }

    [Fact]
    public void A_part_is_seen_only_within_the_one_that_clips_it()
    {
        var rig = SampleRig.Make();
        // The parts change places, so index 0 is now the red one. Blue is drawn after it, yet
        // shows only where red is; at (25, 10) the white ground remains.
        using var player = new RigPlayer(rig with { Parts = [rig.Parts[1], rig.Parts[0] with { ClippedBy = 0 }], Morphs = [] });
        player.Solve(0);
        Assert.Equal((SKColors.Blue, SKColors.White), (player.At(10, 10), player.At(25, 10)));
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 20f)]
    [InlineData(2f)]
    public void Hair_lags_behind_a_jerk_and_comes_to_rest(float step)
    {
        using var player = new RigPlayer(SampleRig.Make());
        player.Solve(step);
        player.Solve(step);
        player[SampleRig.Raise] = 40;
        player.Solve(step);
        // At 30 degrees the tip would be at 10 - 60 * .5 = -20, at 40 degrees at about -28.6.
        // After one short step it must not even have come as far as -20; a step of 2 seconds is
        // long enough to catch up.
        if (step < 1) Assert.True(player.Place(3).X > At(30).X, "the tip has followed at once");

        for (var time = 0f; time < 6; time += step) player.Solve(step);
        Assert.Equal(At(40).X, player.Place(3).X, .2f);
        Assert.Equal(At(40).Y, player.Place(3).Y, .2f);

        // Where the tip hangs at rest: 60 away from the point (10, 0), turned by the given angle.
        static (float X, float Y) At(float degrees)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return (10 - 60 * sin, 60 * cos);
        }
    }
}
