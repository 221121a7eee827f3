/*
 * Drives the tutorial overlay in a booted game: the guide who speaks, the filter over the screen,
 * the hole that shows a control, and the waiting for taps. TutorialInitilize has to come first in
 * each test; after it the guide is shown or hidden, and taps are sent to see who receives them.
 * ResourceDispose ends a tutorial and gives the screen back to the controls beneath. The tests
 * build their own controls where they need to count clicks or measure positions.
 */
using OskorUI;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace Pelso.Application.Tests.Shell;

using Finger = TutorialManager.FingerDislayPosition;

public sealed class GuideOverlayTests : IDisposable
{
    readonly ShellHost _shell = new();

    static TutorialManagerContoller Overlay =>
        World.Roots.Select(static root => root.GetComponentInChildren<TutorialManagerContoller>()).OfType<TutorialManagerContoller>().First();

    public void Dispose() => _shell.Dispose();

    [Fact]
    public void The_guide_is_filmed_only_while_she_is_there() => _shell.Play(async _ =>
    {
        // Counts the active cameras that have a Target. Others may be at work too, so the test
        // compares with the number found at the start.
        static int Filming() => World.Roots.SelectMany(static root => root.GetComponentsInChildren<Camera>())
            .Count(static camera => camera is { IsActive: true, Target: not null });
        var others = Filming();
        // Setting the tutorial up must not start her camera yet; showing her adds exactly one, and
        // hiding her takes it away again.
        await Overlay.TutorialInitilize(default);
        Assert.Equal(others, Filming());
        await Overlay.DisplaySDChr(TutorialManagerContoller.LinkPosition.PositionC, "ご案内しますね。", null, null, default);
        Assert.Equal(others + 1, Filming());
        await Overlay.HiddenSDChr(default);
        Assert.Equal(others, Filming());
    });

    [Fact]
    public void A_guide_who_is_not_there_takes_no_taps_from_a_dialog() => _shell.Play(async driver =>
    {
        await World.Roots.Select(static root => root.GetComponentInChildren<TutorialManagerContoller>()).OfType<TutorialManagerContoller>().First()
            .TutorialInitilize(default);
        // The overlay is set up but she was never shown. If it caught the tap, the answer would
        // never come.
        var answer = DialogManager.OpenTextDialogS("", "", DialogButtonType.Double,
            [(DialogButtonColor.Gray, DialogButtonSEType.None, "left"), (DialogButtonColor.Pink, DialogButtonSEType.None, "right")], default);
        await driver.Tap("left");
        await answer;
    });

    /// <summary>As a tutorial runs: the guide says a line, any tap goes on; then only the button that she means takes the tap.</summary>
    [Fact]
    public void The_guide_waits_for_taps_and_lets_only_the_meant_button_through() => _shell.Play(async driver =>
    {
        var overlay = Overlay;
        // A screen of the test's own on the main layer, with a raycaster so that its buttons can
        // be hit.
        var screen = new SceneObject("Screen") { Layer = (int)Layer._60_Main };
        screen.Add<Canvas>().Camera = CameraManager.GetCamera(Layer._60_Main);
        screen.Add<GraphicRaycaster>();
        var taps = new int[2];
        var buttons = new OskorButton[2];
        for (var i = 0; i < 2; i++)
        {
            var place = new SceneObject($"control {i}", screen.Transform);
            place.Layer = screen.Layer;
            place.Rect.SizeDelta = new(200, 72);
            // The centres lie at -150 and 150. With a width of 200 the buttons reach from -250 to
            // -50 and from 50 to 250, so no tap can hit both.
            place.Rect.AnchoredPosition = new(300 * i - 150, 100);
            place.Add<Image>();
            buttons[i] = place.Add<OskorButton>();
            // The loop has one i for all its turns, and it would be 2 by the time of a click. Each
            // handler needs a copy of its own.
            var index = i;
            buttons[i].Clicked += () => taps[index]++;
        }
        // Screen points of the two buttons: the anchor is at 667 across and 375 up, and the
        // buttons lie 100 higher. That gives (517, 475) for the first and (817, 475) for the
        // second.
        System.Numerics.Vector2 Middle(int i) => new(667 + 300 * i - 150, 475);

        await overlay.TutorialInitilize(default);
        overlay.SetActiveFilter(true);
        var hole = overlay.GetTutorialManagerUnMask(1)!;
        hole.SetUnmaskTarget(buttons[1].Object.Rect);
        hole.Active(true);
        hole.DisplayFinger(TutorialManager.FingerDisplayType.A, Finger.LeftTop);
        await overlay.DisplaySDChr(TutorialManagerContoller.LinkPosition.PositionA, "体力が少なくなりました。\n休憩を押してみましょう。", null, null, default);

        var mark = overlay.Object.FindBelow("tapMark")!;
        Assert.False(mark.IsActive);
        // The mark shows only while a tap is awaited. The tap lands on a button, yet it just ends
        // the wait and clicks nothing.
        var next = overlay.ScreenTapWait(default);
        Assert.True(mark.IsActive);
        await driver.Tap(Middle(0));
        Assert.Equal((true, false), (next.IsCompletedSuccessfully, mark.IsActive));
        Assert.Equal([0, 0], taps);

        next = overlay.ScreenTapWait(default);
        // Now only the second button is let through, and for one tap. A tap on the first does
        // nothing, the first tap on the second clicks it without ending the wait, and the next tap
        // there ends the wait without a click.
        overlay.SetOverrideOneshotRaycast(buttons[1]);
        await driver.Tap(Middle(0));
        Assert.Equal((0, 0, false), (taps[0], taps[1], next.IsCompleted));
        await driver.Tap(Middle(1));
        Assert.Equal((0, 1, false), (taps[0], taps[1], next.IsCompleted));
        await driver.Tap(Middle(1));
        Assert.Equal((0, 1, true), (taps[0], taps[1], next.IsCompletedSuccessfully));

        overlay.ResourceDispose();
        // A second call must do no harm.
        overlay.ResourceDispose();
        Assert.False(overlay.IsFilterActive);
        // With the overlay gone the first button gets its click at last, which makes one for each.
        await driver.Tap(Middle(0));
        Assert.Equal([1, 1], taps);
    });

    [Fact]
    public void She_steps_aside_for_what_she_lights() => _shell.Play(async _ =>
    {
        var overlay = Overlay;
        await overlay.TutorialInitilize(default);
        overlay.SetActiveFilter(true);
        await overlay.DisplaySDChr(TutorialManagerContoller.LinkPosition.PositionA, "ここを見てください。", null, null, default);
        var guide = overlay.Object.GetComponentInChildren<TutorialSdChr>()!.Object.FindBelow("animator")!.Rect;
        // Hung from an ancestor of hers, not from her own rect, where it would move along with
        // her.
        var lit = new SceneObject("lit", guide.Parent!.Parent!.Parent!).Rect;
        lit.SizeDelta = new(300, 200);
        // The two rects have different parents, so her centre goes through world coordinates to
        // become a position beneath the parent of the lit one.
        lit.LocalPosition = new(lit.Parent!.ToLocal(guide.ToWorld(guide.Area.Center)), 0);
        // Makes sure that she is in the way at first; otherwise the last check would prove
        // nothing.
        Assert.True(Covers());

        var hole = overlay.GetTutorialManagerUnMask(1)!;
        hole.SetUnmaskTarget(lit);
        hole.Active(true);
        overlay.SetText("これです。");
        // Her step aside takes time, so the place is checked only after a pause.
        await Frames.Delay(1.5f);
        Assert.False(Covers());

        // Looks at three points of her area, its lowest corner, centre and highest corner, and
        // worldwide positions make them comparable with the lit rect.
        bool Covers() =>
            lit.Contains(guide.ToWorld(guide.Area.Min)) || lit.Contains(guide.ToWorld(guide.Area.Center)) || lit.Contains(guide.ToWorld(guide.Area.Max));
    });
}
