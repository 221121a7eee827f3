/*
 * Tests single components of the story screen on small templates written inside the tests. With
 * wraps the given nodes into a template, creates it under a fresh backdrop in a played game and
 * hands the wanted component and the Walk to the test. The tests then work the component and let
 * time pass with the Walk to see when objects switch off or let go of what they use.
 */
using OskorUI;
using Pelso.Engine.Drawing;
using Pelso.Engine.Templates;
using Pelso.Playtest.Samples;
using Pelso.Scene.Adv;

namespace Pelso.Application.Tests.Story;

/// <summary>Pieces that no template of the stage holds yet.</summary>
public sealed class StagePieceTests
{
    /// <summary>
    /// In and Out last 0.2 each, well within the waits of .5 and 1.6 below, so a change of state is
    /// over when its result is checked.
    /// </summary>
    const string States = """<Animator><state name="Off"/> <state name="In" length="0.2"/> <state name="Out" length="0.2"/></Animator>""";
    /// <summary>
    /// Starts inside an open tag: the caller writes "&lt;node" with id and position, and this adds
    /// the size and closes the node.
    /// </summary>
    const string Button = """size="200,80"><OskorImage/> <OskorButton/></node>""";

    [Theory]
    [InlineData("yesButton", 1)]
    [InlineData("noButton", 0)]
    public void The_skip_panel_leaves_before_it_acts_on_the_answer(string button, int skips) => With<AdvStorySkip>(
        $"""<AdvStorySkip/> {States} <node id="yesButton" pos="200,0" {Button} <node id="noButton" pos="-200,0" {Button}""", async (panel, walk) =>
        {
            var skipped = 0;
            panel.Init(() => skipped++);
            await walk.Tap(button);
            // Right after the tap the panel is still there and nothing has been skipped. Only when
            // it has left may the action run: once for yes, not at all for no.
            Assert.Equal((0, true), (skipped, panel.Object.ActiveSelf));
            await walk.Wait(1.6);
            Assert.Equal((skips, false), (skipped, panel.Object.ActiveSelf));
        });

    [Fact]
    public void A_marker_that_is_called_back_while_it_leaves_stays() => With<AdvAuto>(
        $"""<AdvAuto/> <AdvAnimator/> {States} <node id="tapCollider" {Button}""", static async (marker, walk) =>
        {
            marker.Init();
            // The three toggles follow without a frame between them. If the leaving begun by the
            // second still ran to its end, it would switch the marker off during the wait.
            marker.Toggle(true);
            marker.Toggle(false);
            marker.Toggle(true);
            await walk.Wait(.5);
            Assert.True(marker.Object.ActiveSelf);
            marker.Toggle(false);
            await walk.Wait(.5);
            Assert.False(marker.Object.ActiveSelf);
        });

    [Fact]
    public void A_post_effect_borrows_its_camera_only_while_it_is_on() => With<AdvPostEffect>(
        """<AdvPostEffect/> <node id="camera"><Camera/></node> <node id="destination"><OskorRawImage/></node>""", static async (effect, walk) =>
        {
            var (camera, picture) = (effect.Object.GetComponentInChildren<Camera>()!, effect.Object.GetComponentInChildren<OskorRawImage>()!);
            await walk.Wait(.1);
            Assert.NotNull(camera.Target);
            Assert.Same(camera.Target, picture.RenderTexture);
            effect.Object.SetActive(false);
            // No wait comes before this: switching the object off must release the camera at once.
            Assert.Null(camera.Target);
        });

    static void With<T>(string nodes, Func<T, Walk, Task> test) where T : Component
    {
        using var game = new PlayedGame(new());
        game.Play(walk => test(TemplateReader.Read("Piece.prefab", $"<template><node>{nodes}</node></template>", new FolderSource(""))
            .Create(Backdrop.Create().Transform).GetComponent<T>()!, walk));
    }
}
