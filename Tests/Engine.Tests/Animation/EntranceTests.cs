/*
 * Checks that a picture which an animation or timeline will show later is already a texture on the
 * graphics card while its node is still hidden, so that its first appearance need not wait for the
 * upload. The tests differ in how the node is hidden and in what will reveal it; SeeBefore builds
 * the scene, lets the motion begin, runs a few frames and looks at the picture.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Animation;

public sealed class EntranceTests
{
    /// <summary>
    /// A node can be hidden by being inactive or by an alpha of 0, and looking ahead must notice
    /// both.
    /// </summary>
    [Theory]
    [InlineData("active=\"no\"", "<track on=\"late\" set=\"active\" keys=\"0:no 0.5:yes\"/>")]
    [InlineData("", "<track on=\"late\" set=\"CanvasGroup.alpha\" keys=\"0:0 0.5:0 0.6:1\"/>")]
    public void What_a_motion_will_show_has_reached_OpenGL_before(string hidden, string track) =>
        SeeBefore(hidden, $"""<Animator><state name="In" length="1">{track}</state></Animator>""",
            static root => root.GetComponentInChildren<Animator>()!.Play("In"));

    /// <summary>
    /// In the second case the timeline is never played: Foresee alone must bring the picture over.
    /// </summary>
    [Theory]
    [InlineData(.5, true)]
    [InlineData(0, false)]
    public void What_a_timeline_will_show_as_a_clip_begins_has_reached_OpenGL_before(double start, bool isPlaying) =>
        SeeBefore("active=\"no\"", $"""
            <Director><timeline length="2">
              <animation><clip name="In" start="{start}" length="1"><track on="late" set="active" keys="0:yes"/></clip></animation>
            </timeline></Director>
            """, root =>
        {
            var director = root.GetComponentInChildren<Director>()!;
            if (isPlaying) director.Play();
            else director.Foresee().Forget();
        });

    [Fact]
    public void What_a_timeline_will_switch_on_has_reached_OpenGL_before() =>
        SeeBefore("active=\"no\"", """
            <Director><timeline length="2"><activation on="late"><clip start="0.5" length="1"/></activation></timeline></Director>
            """, static root => root.GetComponentInChildren<Director>()!.Play());

    /// <summary>
    /// The node named late carries the picture, and the motion must refer to it by that id. The
    /// begin action comes after the sprite is set, so that looking ahead finds a picture to send.
    /// </summary>
    static void SeeBefore(string hidden, string motion, Action<SceneObject> begin)
    {
        using var host = new OffscreenHost(600, 600);
        using var bitmap = new SKBitmap(600, 600);
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var root = TemplateReader.Read("Entrance.prefab", $"""
            <template><node at="fill"><Canvas/>
              {motion}
              <node id="late" {hidden}><CanvasGroup/> <node size="600,600"><Image/></node></node>
            </node></template>
            """, new NoAssets()).Create();
        // The true includes inactive nodes; without it the image under a switched-off node would
        // not be found.
        root.GetComponentInChildren<Image>(true)!.Sprite = new Sprite("picture", picture);
        begin(root);

        for (var frame = 0; frame < 6; frame++) host.RunFrame();

        Assert.True(SentPictures.Of(picture).IsTextureBacked);
        // Lets go of the sent copy before the using declarations dispose of the picture and then
        // the host.
        SentPictures.Release(picture);
    }
}
