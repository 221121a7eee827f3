/*
 * Runs a button and its animator in a small world without the game, and checks long and short
 * presses and the awaiting of motions. Time passes only through _loop, a tenth of a second per
 * step, so the tests count frames against the lengths in the template. What the button reports
 * gathers in _seen in the order of its arrival.
 */
using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;
using R3;

namespace Pelso.Application.Tests.Utility;

public sealed class WaitingTests : IDisposable
{
    /// <summary>
    /// The lengths matter to the tests: In takes five frames of a tenth of a second, and one round
    /// of Loop takes two.
    /// </summary>
    const string Screen = """
        <template>
          <node at="fill">
            <Canvas/> <GraphicRaycaster/> <EventSystem/>
            <node size="200,80">
              <Image/> <Button/>
              <Animator>
                <state name="Off"/>
                <state name="In" length="0.5"><track set="scale" keys="0:0.9 0.5:1"/></state>
                <state name="Loop" length="0.2" loop="yes"><track set="scale" keys="0:0.9 0.2:1"/></state>
              </Animator>
            </node>
          </node>
        </template>
        """;

    static readonly Vector2 OnButton = new(667, 375), Outside = new(10, 10);

    readonly FrameLoop _loop = new();
    readonly Button _button;
    readonly Animator _animator;
    readonly List<string> _seen = [];

    public WaitingTests()
    {
        _button = TemplateReader.Read("Button.prefab", Screen, new NoAssets()).Create().GetComponentInChildren<Button>()!;
        _animator = _button.GetComponent<Animator>()!;
        _button.OnLongTapAsObservable().Subscribe(_ => _seen.Add("long"));
        _button.OnClickWithoutLongTapAsObservable().Subscribe(_ => _seen.Add("click"));
        _button.OnLongTapEndAsObservable().Subscribe(_ => _seen.Add("end"));
    }

    /// <summary>
    /// The world is shared beyond this instance, so it is emptied before the next test builds its
    /// own screen.
    /// </summary>
    public void Dispose() => World.Clear();

    /// <summary>
    /// Mouse and touch tell the same story: the button is held until the phase Ended, in which it
    /// is released.
    /// </summary>
    void Frame(Vector2 place, TouchPhase phase) => _loop.Step(.1, new()
    {
        Mouse = place, ButtonsHeld = phase == TouchPhase.Ended ? 0 : 1, ButtonsUp = phase == TouchPhase.Ended ? 1 : 0, Touches = [new(0, place, phase)],
    });

    /// <summary>
    /// The frame that begins the press is among the given number. Moving away and letting go add
    /// one frame each.
    /// </summary>
    void Hold(int frames, Vector2 end)
    {
        Frame(OnButton, TouchPhase.Began);
        for (var i = 1; i < frames; i++) Frame(OnButton, TouchPhase.Stationary);
        if (end != OnButton) Frame(end, TouchPhase.Moved);
        Frame(end, TouchPhase.Ended);
    }

    [Fact]
    public void A_press_is_either_short_or_long()
    {
        Hold(5, OnButton);
        Assert.Equal(["click"], _seen);
        _seen.Clear();
        Hold(10, OnButton);
        Assert.Equal(["long", "end"], _seen);
        _seen.Clear();
        // Let go outside, a short press reports nothing, yet a long one still reports its end, so
        // whoever began something on "long" can stop it.
        Hold(5, Outside);
        Assert.Empty(_seen);
        Hold(10, Outside);
        Assert.Equal(["long", "end"], _seen);
    }

    [Fact]
    public void Only_the_left_button_holds()
    {
        // The buttons are bits: 2 is held here without the left one, 1, for a full second, which
        // would be long enough for a long press.
        for (var i = 0; i < 10; i++) _loop.Step(.1, new() { Mouse = OnButton, ButtonsHeld = 2, ButtonsDown = i == 0 ? 2 : 0 });
        Assert.Empty(_seen);
    }

    bool IsDoneAfter(Task task, int frames)
    {
        for (var i = 0; i < frames; i++) _loop.Step(.1, InputState.None);
        return task.IsCompleted;
    }

    [Fact]
    public void A_motion_is_awaited_for_one_round()
    {
        var first = _animator.In();
        Assert.False(IsDoneAfter(first, 3));
        // Starting again restarts the motion: six frames after the first start, more than its
        // length, the second wait is still open.
        var again = _animator.In();
        Assert.False(IsDoneAfter(again, 3));
        Assert.True(IsDoneAfter(again, 5));
        Assert.True(IsDoneAfter(_animator.Loop(), 5));
        // The wait for a loop ends after one round, but the motion itself plays on.
        Assert.Equal("Loop", _animator.GetState().Name);
    }

    [Fact]
    public void Waiting_ends_with_the_animator_its_object_or_its_token()
    {
        using var source = new CancellationTokenSource();
        var cancelled = _animator.In(source.Token);
        source.Cancel();
        Assert.True(IsDoneAfter(cancelled, 1));
        Assert.True(cancelled.IsCanceled);

        var hidden = _animator.In();
        _animator.Object.SetActive(false);
        Assert.True(IsDoneAfter(hidden, 1));
        // Hiding the object ends the wait normally, whereas a cancelled token or a destroyed
        // object cancels it.
        Assert.True(hidden.IsCompletedSuccessfully);

        _animator.Object.SetActive(true);
        var destroyed = _animator.In();
        _animator.Object.Destroy();
        Assert.True(IsDoneAfter(destroyed, 2));
        Assert.True(destroyed.IsCanceled);
    }
}
