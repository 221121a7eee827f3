/*
 * Checks how an input reader sorts raw mouse, button, key and text events into the inputs that
 * Take returns. The tests feed events in a chosen order and then call Take again and again: what
 * does not fit into one input has to wait for a later one, in the order it came.
 */
using System.Numerics;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using SDL;

namespace Pelso.Engine.Tests.Events;

public sealed class InputReaderTests
{
    [Fact]
    public void Quick_clicks_within_one_frame_all_land_where_they_were_made()
    {
        var reader = new InputReader();
        Vector2 first = new(100, 300), second = new(260, 300), away = new(900, 20);
        foreach (var place in (Vector2[])[first, second])
        {
            reader.MoveMouse(place);
            reader.PressButton(0, true);
            reader.PressButton(0, false);
        }
        // The mouse ends far from both clicks, so a touch placed by the latest mouse position
        // instead of the one at its press would show.
        reader.MoveMouse(away);

        (Vector2, TouchPhase)?[] seen =
            [.. Enumerable.Range(0, 5).Select(_ => reader.Take().Touches is [var touch] ? (touch.Position, touch.Phase) : ((Vector2, TouchPhase)?)null)];
        Assert.Equal([(first, TouchPhase.Began), (first, TouchPhase.Ended), (second, TouchPhase.Began), (second, TouchPhase.Ended), null], seen);
        Assert.Equal(away, reader.Take().Mouse);
    }

    [Fact]
    public void A_held_button_follows_the_mouse()
    {
        var reader = new InputReader();
        reader.PressButton(0, true);
        // This uses up the Began phase, so that the next input can report Moved.
        reader.Take();
        reader.MoveMouse(new(50, 60));
        var dragged = reader.Take();
        Assert.Equal((1, TouchPhase.Moved, new Vector2(50, 60)), (dragged.ButtonsHeld, dragged.Touches[0].Phase, dragged.Touches[0].Position));
    }

    [Fact]
    public void Letters_that_are_typed_after_a_key_come_after_it()
    {
        var reader = new InputReader();
        reader.Type("99");
        reader.Press(SDL_Keycode.SDLK_BACKSPACE, SDL_Keymod.SDL_KMOD_NONE);
        reader.Press(SDL_Keycode.SDLK_BACKSPACE, SDL_Keymod.SDL_KMOD_NONE);
        reader.Type("0");
        reader.Type("3");

        (string, int)[] seen = [.. Enumerable.Range(0, 3).Select(_ => reader.Take()).Select(input => (input.Text, input.Keys.Count))];
        // The text of an input comes before its keys, so the 0 after the two Backspaces has to
        // open a second input, which the 3 then joins.
        Assert.Equal([("99", 2), ("03", 0), ("", 0)], seen);
    }
}
