/*
 * Checks how the event system turns mouse, focus and selection into the state of one button. Each
 * test sends input through After, which runs one frame and returns the state that results; the
 * steps of a test build on each other, since the button and loop live on between them.
 */
using System.Numerics;
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace Pelso.Packages.Tests.Interface;

public sealed class EventTests : IDisposable
{
    /// <summary>
    /// The button is 100 wide and centred on the left edge, so it spans -50 to 50. Both 20 and -20
    /// lie within it, but -20 is off the screen.
    /// </summary>
    static readonly Vector2 OnButton = new(20, 375), Beside = new(-20, 375), Away = new(700, 375);

    readonly FrameLoop _loop = new();
    readonly OskorEventSystem _events;
    readonly OskorButton _button;

    /// <summary>A button that reaches over the left edge of the screen.</summary>
    public EventTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        canvas.Add<OskorGraphicRaycaster>();
        _events = canvas.Add<OskorEventSystem>();
        var place = new SceneObject("button", canvas.Transform);
        place.Rect.SizeDelta = new(100, 100);
        // Half of the 1334 wide screen to the left of its middle puts the centre at 0.
        place.Rect.AnchoredPosition = new(-667, 0);
        place.Add<Image>();
        _button = place.Add<OskorButton>();
    }

    public void Dispose() => World.Clear();

    SelectableState After(InputState input)
    {
        _loop.Step(.1, input);
        return _button.State;
    }

    [Fact]
    public void Without_the_focus_only_what_is_pressed_goes_on()
    {
        Assert.Equal(SelectableState.Normal, After(new() { Mouse = OnButton, HasFocus = false }));
        Assert.Equal(SelectableState.Highlighted, After(new() { Mouse = OnButton }));
        Assert.Equal(SelectableState.Pressed, After(new() { Mouse = OnButton, ButtonsDown = 1, ButtonsHeld = 1 }));
        // The release is still handled without the focus, otherwise the button would remain
        // pressed.
        Assert.Equal(SelectableState.Normal, After(new() { Mouse = Away, ButtonsUp = 1, HasFocus = false }));
    }

    [Fact]
    public void Beside_the_picture_there_is_nothing_to_hit()
    {
        Assert.Equal(SelectableState.Normal, After(new() { Mouse = Beside }));
        // The same button does react at 20, so the miss before is due to the place and not to the
        // setup.
        Assert.Equal(SelectableState.Highlighted, After(new() { Mouse = OnButton }));
    }

    [Fact]
    public void Events_that_are_switched_off_leave_nothing_selected()
    {
        _events.Select(_button.Object);
        Assert.Equal(SelectableState.Selected, _button.State);
        // The selection is dropped at once, with no frame in between.
        _events.Enabled = false;
        Assert.Equal(SelectableState.Normal, _button.State);
    }
}
