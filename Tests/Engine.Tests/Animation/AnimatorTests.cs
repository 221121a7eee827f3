/*
 * Drives an Animator frame by frame and checks poses, times, events, layers, replaced motions and
 * the messages for faulty templates. The panel is built from the template text below, anew for
 * each test case. Play only chooses a state: the first step after it draws the state's beginning,
 * however long that step is, which is why many tests start with Step(0). Later steps move the time
 * on, and GetState().Time counts in lengths of the state, not in seconds.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Assets;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Animation;

/// <summary>
/// Records what reaches a component from outside. Templates refer to it and to its methods by name,
/// so renaming Say or Restart breaks the events in the template texts, those of DirectorTests
/// included.
/// </summary>
public sealed class Listener : Component
{
    public string Heard { get; private set; } = "";
    public int Notices { get; private set; }

    void Say(string word) => Heard += word;
    /// <summary>
    /// Changes the state in the middle of an event call, which is the case the Turn state exists
    /// for.
    /// </summary>
    void Restart() => GetComponent<Animator>()!.Play("Out");

    protected override void OnAnimated() => Notices++;
}

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// Off comes first as the default and sets alpha to 0. The tracks of In run over 0.4 seconds,
    /// so half of it is a step of 0.2. The layer Face has index 1 and starts without weight.
    /// </summary>
    const string Panel = """
        <template>
          <node>
            <CanvasGroup/> <Listener/>
            <Animator default="Off">
              <state name="Off"><track set="CanvasGroup.alpha" keys="0:0"/></state>
              <state name="In" length="0.4">
                <track set="CanvasGroup.alpha" keys="0:0 0.4:1"/>
                <track on="body" set="scale" keys="0:0.5 0.4:1"/>
                <track on="body" set="Image.color" keys="0:#000000 0.4:#FFFFFF"/>
                <event at="0.1" call="Say" with="one"/> <event at="0.3" call="Say" with="two"/>
              </state>
              <state name="Out" length="1"><track set="CanvasGroup.alpha" keys="0:1 1:0"/></state>
              <state name="Turn" length="0.2"><event at="0.1" call="Restart"/><event at="0.2" call="Say" with="lost"/></state>
              <state name="Loop" length="1" loop="yes"><track on="body" set="angle" keys="0:0 1:90"/></state>
              <layer name="Face" weight="0">
                <state name="Wink" length="1"><track on="eye" set="active" keys="0:yes 0.5:no"/></state>
              </layer>
            </Animator>
            <node id="body"><Image/><node id="eye"/></node>
          </node>
        </template>
        """;

    readonly FrameLoop _loop = new();
    readonly SceneObject _panel = Read(Panel).Create();
    readonly Animator _animator;

    public AnimatorTests() => _animator = _panel.GetComponent<Animator>()!;

    /// <summary>
    /// The loop is never handed the panel, so the two meet through static state. Clearing it keeps
    /// the objects of one test out of the frames of the next.
    /// </summary>
    public void Dispose() => World.Clear();

    float Alpha => _panel.GetComponent<CanvasGroup>()!.Alpha;
    Transform Body => _panel.Transform.Children[0];

    void Step(params double[] seconds)
    {
        foreach (var step in seconds) _loop.Step(step, InputState.None);
    }

    /// <summary>
    /// Only parses the text; nodes and components come into being with Create.
    /// </summary>
    static Template Read(string text) => TemplateReader.Read("Panel.prefab", text, new NoAssets());

    [Fact]
    public void A_state_begins_with_the_first_picture_that_shows_it_and_ends_in_its_last_pose()
    {
        Assert.Equal(0, Alpha);
        _animator.Play("In");
        // Five seconds are far more than the state lasts, yet the picture is that of time 0: a
        // slow frame before the start must not swallow the animation.
        Step(5);
        Assert.Equal((0f, .5f), (Alpha, Body.LocalScale.X));
        Step(.2);
        // 0.2 of 0.4 seconds is half way: scale 0.5 + 0.5 × 0.5 = 0.75, and black to white gives
        // 127.5, rounded to 128.
        Assert.Equal((.5f, .75f), (Alpha, Body.LocalScale.X));
        Assert.Equal(new SKColor(128, 128, 128), Body.Object.GetComponent<Image>()!.Color);
        Step(9);
        Assert.Equal((1f, 1f), (Alpha, Body.LocalScale.X));
        Assert.Equal("onetwo", _panel.GetComponent<Listener>()!.Heard);
    }

    [Fact]
    public void The_time_of_an_ended_state_keeps_growing_past_1()
    {
        _animator.Play("In");
        Step(0, .4);
        Assert.Equal(1, _animator.GetState().Time, 5);
        // Another 0.4 seconds is another full length, so the time goes from 1 to 2 although the
        // pose stands still.
        Step(.4);
        Assert.Equal(2, _animator.GetState().Time, 5);
        _animator.Play("Off");
        Assert.True(_animator.GetState().Time >= 1, "a state without length has ended at once");
    }

    [Fact]
    public void An_unknown_state_moves_nothing_and_counts_as_ended()
    {
        // The third argument is the time to start from, in lengths of the state: 1 draws the end
        // of In, with alpha 1.
        _animator.Play("In", 0, 1);
        Step(0);
        _animator.Play("Nowhere");
        Step(0, .1);
        // Alpha stays as In left it, while the unknown name is still reported as the current
        // state, so code waiting for its end does not wait forever.
        Assert.Equal(1, Alpha);
        Assert.True(_animator.GetState().Is("Nowhere") && _animator.GetState().Time > 1);
    }

    [Fact]
    public void What_an_event_starts_silences_the_rest_of_the_old_state()
    {
        _animator.Play("Turn");
        // Both events of Turn, at 0.1 and 0.2, lie within this one step. The first calls Restart,
        // which plays Out, and the second must then stay unheard.
        Step(0, 10);
        Assert.Equal("", _panel.GetComponent<Listener>()!.Heard);
        Assert.True(_animator.GetState().Is("Base Layer.Out"));
    }

    [Fact]
    public void An_ended_pose_may_be_moved_by_others_and_returns_with_the_entry_state()
    {
        _animator.Play("In");
        Step(0, 1);
        _panel.GetComponent<CanvasGroup>()!.Alpha = .3f;
        // The state has ended and no longer writes its pose, so the value set from outside
        // survives the frame.
        Step(1);
        Assert.Equal(.3f, Alpha);
        _panel.SetActive(false);
        _panel.SetActive(true);
        // No step is needed: switching the object on again puts it into the default state and its
        // pose at once.
        Assert.Equal(0, Alpha);
        Assert.True(_animator.GetState().Is("Off"));
    }

    [Fact]
    public void Speed_and_rounds_of_a_loop_count()
    {
        _animator.Play("Loop");
        _animator.Speed = 2.5f;
        Step(0, .5);
        // 0.5 seconds at speed 2.5 make 1.25 rounds. The pose shows the quarter round, 90 × 0.25 =
        // 22.5 degrees, while the time keeps the full rounds.
        Assert.Equal(22.5f, Body.Angle, .001f);
        Assert.Equal(1.25, _animator.GetState().Time, 5);
        _animator.Speed = 0;
        Step(1);
        Assert.Equal(1.25, _animator.GetState().Time, 5);
    }

    [Fact]
    public void A_layer_without_weight_changes_nothing()
    {
        var eye = Body.Children[0].Object;
        // Starts Wink at its end, where the eye is switched off; with weight 0 that must not show.
        _animator.Play("Wink", 1, 1);
        Step(0);
        Assert.True(eye.ActiveSelf);
        _animator.SetLayerWeight(1, 1);
        Step(0);
        Assert.False(eye.ActiveSelf);
    }

    [Fact]
    public void A_motion_can_be_replaced_by_name()
    {
        _animator.Override("In", new Clip("Bow", 1, false, [new("eye", "angle", new Curve(default, new(10), 1, Ease.Linear))], []));
        _animator.Play("In");
        Step(0, 2);
        // The new motion turns the eye and has no alpha track, so alpha keeps the 0 of Off. That
        // shows the old motion of In is not played along with it.
        Assert.Equal(10, Body.Children[0].Angle);
        Assert.Equal(0, Alpha);
    }

    [Theory]
    [InlineData("<state name='A'><track on='nobody' set='scale' keys='0:1'/></state>", "no node 'nobody'")]
    [InlineData("<state name='A'><track set='CanvasGroup.alfa' keys='0:1'/></state>", "has no 'CanvasGroup.alfa'")]
    [InlineData("<state name='A'><track set='CanvasGroup.alpha' keys='0:red'/></state>", "'red' in '0:red' does not fit")]
    [InlineData("<state name='A'><track set='scale' keys='1:1 0:1'/></state>", "'0:1' comes before")]
    [InlineData("<state name='A' motion='jump'/>", "no motion 'jump'")]
    [InlineData("<state name='A'><event at='0' call='Nothing'/></state>", "no component of this node has an operation 'Nothing'")]
    public void A_mistake_in_a_state_is_found_when_the_template_is_first_used(string states, string message)
    {
        // Stands outside Assert.Throws on purpose: reading must succeed, and only Create may
        // report the mistake.
        var template = Read($"<template><node><CanvasGroup/><Animator>{states}</Animator></node></template>");
        Assert.Contains(message, Assert.Throws<TextFileException>(() => template.Create()).Message);
    }
}
