/*
 * Checks two sides of a group with alpha 0: its graphics are not drawn, and yet a picture within
 * it is made ready to be shown. The first is told by a counting graphic, the second by asking
 * whether the reduced copy of a large picture has reached OpenGL and stays there.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Drawing;

public sealed class HiddenGroupTests
{
    [Fact]
    public void What_a_group_hides_altogether_costs_no_drawing()
    {
        using var host = new OffscreenHost();
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        var group = new SceneObject("group", canvas.Transform).Add<CanvasGroup>();
        var counter = new SceneObject("counter", group.Transform).Add<CountingGraphic>();
        group.Alpha = 0;
        host.RunFrame();
        host.Window.Draw();
        Assert.Equal(0, counter.Pictures);

        // The slightest visibility brings the graphic back, with no frame run in between.
        group.Alpha = .1f;
        host.Window.Draw();
        Assert.Equal(1, counter.Pictures);
    }

    [Fact]
    public void What_a_group_hides_is_at_hand_in_OpenGL_however_long_it_waits()
    {
        using var host = new OffscreenHost(600, 600);
        using var bitmap = new SKBitmap(600, 600);
        using var large = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var group = TemplateReader.Read("Hidden.prefab", """
            <template><node at="fill"><Canvas/> <node><CanvasGroup alpha="0"/> <node size="300,300"><SmallImage/></node></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<CanvasGroup>()!;
        var image = group.Object.GetComponentInChildren<SmallImage>()!;
        // It is reduced to the size in which the last picture would have shown it.
        host.Window.Draw();
        // The picture of 600 pixels is set only now that a size of 300 is known.
        image.Large = new("large", large);

        // Other threads reduce and send it, at their own pace.
        Assert.True(SpinWait.SpinUntil(IsAtHand, TimeSpan.FromSeconds(30)));
        // The group stays hidden for all these frames, and the copy must not be given up in any of
        // them.
        for (var frame = 0; frame < 200; frame++) Assert.True(IsAtHand());

        // Asking also moves things on: each call draws a picture and runs a frame, so the wait
        // above goes through frames too. The answer is yes once a copy other than the large
        // picture is shown and lies in OpenGL.
        bool IsAtHand()
        {
            World.Touch();
            host.Window.Draw();
            host.RunFrame();
            return image.ShownSprite!.Texture is var shown && shown != large && SentPictures.Of(shown).IsTextureBacked;
        }
    }
}
