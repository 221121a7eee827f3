/*
 * Checks how Pixels unpacks encoded pictures, keeps the result within a limited room and gives it
 * back. Pixels.Of yields the pixels of a picture and counts as seeing it; Clock.Advance,
 * Pixels.Step and Garbage.Collect let time pass and make room. The room is shared by the whole
 * process, so tests that depend on how full it is start with ReleaseAll, and pictures are released
 * at the end. A handle of 0 tells that pixels were disposed.
 */
using System.Runtime.CompilerServices;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Tests.Drawing;

public sealed class PixelsTests
{
    [Fact]
    public void A_released_picture_gives_its_room_back_and_looks_the_same()
    {
        using var bitmap = new SKBitmap(4, 4);
        bitmap.Erase(SKColors.Teal);
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        var unpacked = Pixels.Of(picture);
        // Not lazily generated means that the pixels are decoded already and drawing need not do
        // it.
        Assert.False(unpacked.IsLazyGenerated);

        Pixels.Release(picture);
        // A second release must do no harm.
        Pixels.Release(picture);

        Assert.Equal(0, unpacked.Handle);
        // The picture itself outlives the release of its pixels and can still be shown.
        using var shown = SKBitmap.FromImage(Pixels.Of(picture));
        Assert.Equal(SKColors.Teal, shown.GetPixel(2, 2));
    }

    [Fact]
    public async Task A_picture_may_go_before_a_thread_is_free_to_unpack_it()
    {
        using var bitmap = new SKBitmap(256, 256);
        var file = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        var pictures = Enumerable.Range(0, 200).Select(_ => SKImage.FromEncodedData(file)).ToList();
        // The list starts all 200 at once, more than threads are likely to be free, so that many
        // still wait when their pictures are disposed below.
        var unpacking = pictures.Select(Pixels.Unpacked).ToList();

        pictures.ForEach(static picture => picture.Dispose());

        // Each task must end with real pixels, neither with null nor with a fault.
        Assert.All(await Task.WhenAll(unpacking), static pixels => Assert.Equal(256, pixels!.Width));
    }

    [Fact]
    public void Pixels_that_another_thread_still_reads_outlive_their_release()
    {
        using var bitmap = new SKBitmap(4, 4);
        bitmap.Erase(SKColors.Teal);
        using var picture = Pixels.Unpack(SKImage.FromEncodedData(bitmap.Encode(SKEncodedImageFormat.Png, 100)));
        // Must be taken before the release: it keeps the pixels readable although Pixels gives
        // them up.
        using var held = Pixels.Hold(Pixels.Of(picture));

        Pixels.Release(picture);

        using var read = SKBitmap.FromImage(held);
        Assert.Equal(SKColors.Teal, read.GetPixel(2, 2));
    }

    [Fact]
    public void More_pictures_than_there_is_room_for_are_unpacked_only_while_they_are_shown()
    {
        Pixels.ReleaseAll();
        // Unpacked, each picture takes 4096 * 4096 * 4 bytes, 64 MiB, and the room holds only one
        // of them.
        using var bitmap = new SKBitmap(4096, 4096);
        bitmap.Erase(SKColors.Teal);
        var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, 50).ToArray();
        var pictures = Enumerable.Range(0, 3).Select(_ => Pixels.Unpack(SKImage.FromEncodedData(file))).ToList();
        var shown = pictures.Select(Pixels.Of).ToList();
        // Being shown, even those without room get decoded pixels, but only for a short while.
        Assert.All(shown, static pixels => Assert.False(pixels.IsLazyGenerated));

        Clock.Advance(1);
        Clock.Advance(1);
        Garbage.Collect();

        // The first has its place in the room and stays; the other two were not seen again and are
        // gone.
        Assert.Equal([true, false, false], shown.Select(static pixels => pixels.Handle != 0));
        pictures.ForEach(Pixels.Release);
    }

    [Fact]
    public void A_picture_that_found_no_room_is_unpacked_when_others_have_gone()
    {
        Pixels.ReleaseAll();
        using var bitmap = new SKBitmap(4096, 4096);
        var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, 50).ToArray();
        // The first takes the room and the second goes without.
        var (first, second) = (Pixels.Unpack(SKImage.FromEncodedData(file)), Pixels.Unpack(SKImage.FromEncodedData(file)));

        Pixels.Release(first);
        Assert.False(Pixels.IsFull);
        Garbage.Collect();

        // Nobody asked for the second picture again: the collection alone has unpacked it into the
        // free room.
        Assert.True(Pixels.IsFull);
        Pixels.Release(second);
    }

    [Fact]
    public void What_has_long_been_out_of_sight_makes_room_for_what_is_seen()
    {
        Pixels.ReleaseAll();
        using var bitmap = new SKBitmap(1024, 1024);
        var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, 50).ToArray();
        var (seen, gone) = (Pixels.Unpack(SKImage.FromEncodedData(file)), Pixels.Unpack(SKImage.FromEncodedData(file)));
        var (kept, forgotten) = (Pixels.Of(seen), Pixels.Of(gone));
        using var late = SKImage.FromEncodedData(file);

        // A screen that stands still is not drawn, and its pictures are seen all the same.
        for (var frame = 0; frame < 900; frame++) Step();
        // Time alone takes nothing away, since no other picture has been asked for meanwhile.
        Assert.NotEqual(0, forgotten.Handle);

        // Now a new picture is drawn, with these two but without the third, whose last sight is
        // long past.
        Pixels.Of(seen);
        Pixels.Of(late);
        for (var frame = 0; frame < 30; frame++) Step();

        Assert.NotEqual(0, kept.Handle);
        Assert.Equal(0, forgotten.Handle);
        // What has made room is not lost: it is unpacked again when it is asked for.
        Assert.False(Pixels.Of(gone).IsLazyGenerated);
        foreach (var picture in new[] { seen, gone, late }) Pixels.Release(picture);

        static void Step()
        {
            Clock.Advance(1);
            Pixels.Step();
        }
    }

    [Fact]
    public void A_picture_that_the_collector_has_just_taken_makes_room_like_any_other()
    {
        Pixels.ReleaseAll();
        using var bitmap = new SKBitmap(1024, 1024);
        var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, 50).ToArray();
        using var seen = SKImage.FromEncodedData(file);
        Forget();
        for (var frame = 0; frame < 700; frame++) Clock.Advance(1);
        Pixels.Of(seen);

        // Collecting and waiting for the finalizers makes sure that the forgotten picture is gone,
        // though it was never released.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        for (var frame = 0; frame < 10; frame++)
        {
            Clock.Advance(1);
            Pixels.Step();
        }

        // The picture in sight must be unpacked all the same.
        Assert.False(Pixels.IsPacked(seen));
        Pixels.Release(seen);

        // Kept from being inlined, so that no reference to the picture stays behind in the calling
        // method and the collector can take it.
        [MethodImpl(MethodImplOptions.NoInlining)]
        void Forget() => Pixels.Unpack(SKImage.FromEncodedData(file));
    }

    [Fact]
    public void A_picture_that_the_collector_has_just_taken_does_not_keep_the_room_from_one_that_waits()
    {
        Pixels.ReleaseAll();
        using var bitmap = new SKBitmap(4096, 4096);
        var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, 50).ToArray();
        var first = Pixels.Unpack(SKImage.FromEncodedData(file));
        // This one asks for room before the waiting picture does, and then nobody holds it any
        // more.
        Forget();
        using var waiting = Pixels.Unpack(SKImage.FromEncodedData(file));

        Pixels.Release(first);
        Garbage.Collect();

        Assert.True(Pixels.IsFull);
        Pixels.Release(waiting);
        // Releasing the waiting picture empties the room, which proves that the room was its own
        // and not the forgotten one's.
        Assert.False(Pixels.IsFull);

        [MethodImpl(MethodImplOptions.NoInlining)]
        void Forget() => Pixels.Unpack(SKImage.FromEncodedData(file));
    }

    [Fact]
    public void A_picture_that_is_seen_only_as_a_smaller_copy_gives_its_room_back_at_once_unless_it_is_also_seen_itself()
    {
        for (var frame = 0; frame < 20; frame++) Clock.Advance(1);
        using var bitmap = new SKBitmap(64, 64);
        var file = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        using var small = Pixels.Unpack(SKImage.FromEncodedData(file));
        using var both = Pixels.Unpack(SKImage.FromEncodedData(file));
        // Only this picture is seen at its own size; the other is used just for its smaller copy.
        var shown = Pixels.Of(both);

        foreach (var picture in new[] { small, both })
        {
            // The smaller copy is made first, while the pixels are still there to be read.
            ReducedPicture.Halve(picture);
            Pixels.Spare(picture);
        }

        Assert.True(Pixels.IsPacked(small));
        Assert.NotEqual(0, shown.Handle);
        Pixels.Release(both);
    }

    [Fact]
    public void A_film_keeps_only_the_pictures_that_it_has_just_shown()
    {
        using var bitmap = new SKBitmap(4, 4);
        bitmap.Erase(SKColors.Teal);
        var file = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        var pictures = Enumerable.Range(0, 30).Select(_ => SKImage.FromEncodedData(file)).ToList();
        // Shows one picture per frame, each just once, as a film does. The list keeps the pixels
        // of all 30 to see afterwards which were disposed.
        var shown = pictures.Select(picture =>
        {
            Clock.Advance(1);
            return Pixels.Of(picture);
        }).ToList();

        Assert.InRange(shown.Count(static pixels => pixels.Handle != 0), 1, 10);

        // With nothing new to show, even the last pictures of the film go.
        for (var frame = 0; frame < 60; frame++)
        {
            Clock.Advance(1);
            Pixels.Step();
        }
        Assert.DoesNotContain(shown, static pixels => pixels.Handle != 0);
        pictures.ForEach(Pixels.Release);
    }
}
