/*
 * Drives the touch zoom with mouse and pinch gestures on a picture as large as the screen, and
 * checks its scale, its place and the number of reported taps after each group.
 */
using System.Numerics;
using Pelso.Scene.Dialog;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class EnlargeTouchTests
{
    [Fact]
    public void A_picture_is_zoomed_and_dragged_without_ever_baring_the_screen()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            var picture = new SceneObject { Layer = (int)Layer._60_Main }.Rect;
            picture.SizeDelta = Screen.Size;
            var taps = 0;
            var touch = new EnlargeTouch(picture) { TouchEnded = () => taps++ };
            // The touch has no life of its own; it is called in each Update for as long as the
            // picture's token holds.
            Frames.Each(FramePhase.Update, touch.FreeCameraTouch, picture.Object.Token);
            var middle = Screen.Size / 2;

            // At scale 1 the picture just covers the screen, so a drag may not move it.
            await walk.Driver.Drag(middle, middle + new Vector2(200, 0));
            Assert.Equal(Vector3.Zero, picture.Position);
            await walk.Driver.Scroll(middle, 99);
            await walk.Driver.Drag(middle, middle + new Vector2(600, 300));
            await walk.Driver.Drag(middle, middle + new Vector2(600, 300));
            Assert.Equal((4, 1200, 0), (picture.LocalScale.X, MathF.Round(picture.Position.X), taps));
            await walk.Driver.Scroll(middle, -11);
            Assert.True(touch.InScreen(picture));
            await walk.Driver.Scroll(middle, -99);
            await walk.Driver.Tap(middle);
            // Back at scale 1 the picture is centred again, and only the real tap was counted.
            Assert.Equal((1, Vector3.Zero, 1), (picture.LocalScale.X, picture.Position, taps));

            await walk.Driver.Pinch(middle, 100, 400);
            // The scale follows the change in distance: 300 further apart adds 1.5, and 200 closer
            // takes 1 away below.
            Assert.Equal(2.5f, picture.LocalScale.X);
            await walk.Driver.Drag(middle, middle + new Vector2(900, 0));
            await walk.Driver.Pinch(middle, 400, 200);
            Assert.Equal((1.5f, true), (picture.LocalScale.X, touch.InScreen(picture)));
            await walk.Driver.Pinch(middle, 600, 100);
            Assert.Equal((1, Vector3.Zero, 1), (picture.LocalScale.X, picture.Position, taps));
        });
    }
}
