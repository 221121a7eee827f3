/*
 * Checks pictures that are sent to OpenGL ahead of their use. Pixels.Prepare asks for it, the
 * following frames carry it out, and SentPictures.Of gives what has arrived. One test compares the
 * screen before, during and after; the other records on which thread the work is done.
 */
using System.Collections.Concurrent;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Drawing;

public sealed class SentPicturesTests
{
    [Fact]
    public void A_prepared_picture_has_reached_OpenGL_before_it_is_seen_and_looks_the_same()
    {
        using var host = new OffscreenHost(600, 600);
        using var bitmap = new SKBitmap(600, 600);
        bitmap.Erase(SKColors.Teal);
        // A patch away from the middle, so that a copy that is flipped or shifted would not look
        // the same.
        bitmap.Erase(SKColors.Orange, SKRectI.Create(10, 20, 200, 100));
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var image = TemplateReader.Read("Sent.prefab", """
            <template><node at="fill"><Canvas/> <node size="600,600"><Image/></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        image.Sprite = new Sprite("picture", picture);
        var before = Shown();

        Pixels.Prepare(picture);
        for (var frame = 0; frame < 3; frame++) host.RunFrame();

        Assert.True(SentPictures.Of(picture).IsTextureBacked);
        Assert.Equal(before, Shown());
        SentPictures.Release(picture);
        // After the release the picture is drawn from memory again, with the very same bytes.
        Assert.Equal(before, Shown());

        byte[] Shown()
        {
            host.RunFrame();
            using var shown = host.Capture();
            return SKBitmap.FromImage(shown).Bytes;
        }
    }

    [Fact]
    public void What_has_reached_OpenGL_is_made_smaller_beside_the_frames()
    {
        using var host = new OffscreenHost(600, 600);
        using var bitmap = new SKBitmap(600, 600);
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var image = TemplateReader.Read("Sent.prefab", """
            <template><node at="fill"><Canvas/> <node size="300,300"><Image/></node></node></template>
            """, new NoAssets()).Create().GetComponentInChildren<Image>()!;
        Pixels.Prepare(picture);
        // Enough frames for the picture to be sent and its unpacked pixels to be given up, which
        // the next line makes sure of.
        for (var frame = 0; frame < 30; frame++) host.RunFrame();
        Assert.True(Pixels.IsPacked(picture));
        // Set only now, so that the smaller copy has to be made when the picture no longer lies
        // unpacked in memory.
        image.Sprite = new Sprite("picture", picture);
        var frames = Environment.CurrentManagedThreadId;
        // The work is reported from several threads, hence a concurrent queue. Each entry tells
        // whether it was done on another thread than that of the frames.
        var efforts = new ConcurrentQueue<(string What, bool IsBeside)>();

        Effort.Spent = (what, _) => efforts.Enqueue((what, Environment.CurrentManagedThreadId != frames));
        try
        {
            host.Window.Draw();
            for (var frame = 0; frame < 3; frame++) host.RunFrame();
        }
        finally { Effort.Spent = null; }

        // The picture of 600 is shown at 300, and the halving must happen beside the frames.
        Assert.Contains(("reducing to 300x300", true), efforts);
        // Unpacking it again on the thread of the frames would hold them up.
        Assert.DoesNotContain(efforts, static effort => !effort.IsBeside && effort.What.StartsWith("unpacking"));
        SentPictures.Release(picture);
    }
}
