/*
 * Plays small movies, packed as zip archives in memory, through a projector and checks its status,
 * the middle of its texture and what stays in the world. Setting a movie only hands over a
 * function that reads it; the reading runs beside the main thread and its result comes back
 * through the loop's context. The step helper therefore waits for that work before it moves time,
 * which makes the tests independent of how fast the reading is. World and texture are given back
 * after each test.
 */
using System.IO.Compression;
using System.Runtime.InteropServices;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Movies;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Movies;

public sealed class MovieProjectorTests : IDisposable
{
    /// <summary>
    /// The colour is multiplied with the red picture: white leaves it red until 0.5, and from 0.6
    /// on black has swallowed it.
    /// </summary>
    const string Scene = """
        <template>
          <node at="fill">
            <node id="sheet" size="1400,800"><Image sprite="red"/></node>
            <Director playsOnShow="yes"><timeline length="1">
              <animation on="sheet"><clip name="fade" start="0" length="1">
                    <track set="Image.color" keys="0:#FFFFFF 0.5:#FFFFFF 0.6:#000000"/></clip></animation>
            </timeline></Director>
          </node>
        </template>
        """;

    readonly FrameLoop _loop = new();
    readonly MovieProjector _projector = new SceneObject("projector").Add<MovieProjector>();
    readonly RenderTexture _texture = new(160, 90);

    public MovieProjectorTests() => _projector.Texture = _texture;

    public void Dispose()
    {
        World.Clear();
        _texture.Dispose();
    }

    static byte[] Movie(string scene)
    {
        var stream = new MemoryStream();
        // The archive writes its directory when it is disposed, so the bytes are taken only after
        // this block; a closed MemoryStream still gives them out.
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Create))
        {
            // The writer must be closed before the next entry, as an archive being created allows
            // only one open entry at a time.
            using (var writer = new StreamWriter(archive.CreateEntry(MovieFile.SceneName).Open())) writer.Write(scene);
            using var picture = new SKBitmap(4, 4);
            picture.Erase(SKColors.Red);
            using var entry = archive.CreateEntry("red.png").Open();
            picture.Encode(entry, SKEncodedImageFormat.Png, 100);
        }
        return stream.ToArray();
    }

    sealed class OnePicture(SKImage picture) : ITemplateSource
    {
        public Template? FindTemplate(string name) => null;
        /// <summary>
        /// Answers any name with the same picture.
        /// </summary>
        public object FindAsset(Type type, string name) => new Sprite(name, picture);
    }

    void Set(byte[] data) => _projector.SetMovie(() => Work.Run(() => new MovieFile("test", data, new Dictionary<string, Template>())));

    void Step(double seconds)
    {
        // Reading goes on beside the main thread and comes back to it.
        while (!Work.IsIdle)
        {
            // The wait ends after a second at the latest, so the loop looks again whether work is
            // left even if nothing was posted.
            _loop.Context.Wait(TimeSpan.FromSeconds(1));
            _loop.Context.Run();
        }
        _loop.Step(seconds, InputState.None);
    }

    SKColor Picture()
    {
        using var screen = SKSurface.Create(new SKImageInfo(16, 9));
        // The small surface only gives the renderer something to draw on; the colour is read from
        // the projector's texture.
        new Renderer().Draw(screen.Canvas, 0.01f);
        using var picture = SKBitmap.FromImage(_texture.Image!);
        return picture.GetPixel(80, 45);
    }

    [Fact]
    public void A_movie_runs_from_its_first_picture_to_its_last()
    {
        Set(Movie(Scene));
        Assert.Equal(MovieStatus.Stop, _projector.Status);
        _projector.Play();
        // Either is right, depending on how far the reading has come.
        Assert.True(_projector.Status is MovieStatus.Preparing or MovieStatus.Playing);
        Step(0);
        Step(0.4);
        Assert.Equal((MovieStatus.Playing, SKColors.Red), (_projector.Status, Picture()));
        _projector.Pause(true);
        // Five seconds would run far past the end if the pause did not hold. The status stays at
        // Playing meanwhile.
        Step(5);
        Assert.Equal((MovieStatus.Playing, SKColors.Red), (_projector.Status, Picture()));
        _projector.Pause(false);
        Step(0.4);
        Assert.Equal((MovieStatus.Playing, SKColors.Black), (_projector.Status, Picture()));
        // 0.4 + 0.4 + 0.3 = 1.1 passes the length of 1.
        Step(0.3);
        Assert.Equal(MovieStatus.PlayEnd, _projector.Status);
        Step(0);
        // Only the projector is left; the scene of the movie has gone.
        Assert.Single(World.Roots);
    }

    [Fact]
    public void A_packed_picture_is_made_ready_before_it_appears()
    {
        const string scene = """
            <template>
              <node at="fill">
                <node id="later" at="fill" active="no"><use template="guest"/></node>
                <Director><timeline length="9"><activation on="later"><clip start="5" length="4"/></activation></timeline></Director>
              </node>
            </template>
            """;
        using var teal = new SKBitmap(4, 4);
        teal.Erase(SKColors.Teal);
        // The image below reads straight from this memory without a copy, so the array is pinned
        // to keep its address.
        var file = GC.AllocateUninitializedArray<byte>(1000, pinned: true);
        teal.Encode(SKEncodedImageFormat.Png, 100).AsSpan().CopyTo(file);
        using var data = SKData.Create(Marshal.UnsafeAddrOfPinnedArrayElement(file, 0), file.Length);
        // Does not decode yet; the packed bytes are needed until somebody unpacks the picture.
        using var packed = SKImage.FromEncodedData(data);
        var guest = TemplateReader.Read("guest", """<template><node size="1400,800"><Image sprite="teal"/></node></template>""", new OnePicture(packed));
        _projector.SetMovie(() => Work.Run(() => new MovieFile("test", Movie(scene), new Dictionary<string, Template> { ["guest"] = guest })));
        _projector.Play();
        Step(0);
        Step(0);
        // Time now stands half a second before the clip at 5 that shows the picture, so it has to
        // be unpacked by here.
        Step(4.5);
        Step(0);
        // Nobody can unpack it any more.
        Array.Clear(file);
        Step(1);
        Assert.Equal(SKColors.Teal, Picture());
    }

    [Fact]
    public void A_stopped_movie_stays_stopped_though_it_is_still_being_read()
    {
        Set(Movie(Scene));
        _projector.Play();
        // Stop comes before the result of the reading has been taken in, which must then neither
        // start the movie nor leave a scene behind.
        _projector.Stop();
        Step(0);
        Step(0.1);
        Assert.Equal(MovieStatus.Stop, _projector.Status);
        Assert.Single(World.Roots);
    }

    [Fact]
    public void What_is_no_movie_ends_at_once()
    {
        Set(new byte[100]);
        _projector.Play();
        Step(0);
        Assert.Equal(MovieStatus.PlayEnd, _projector.Status);
        // A sound archive this time, but its scene has an opening tag that no longer matches its
        // closing one.
        Set(Movie(Scene.Replace("<node id=", "<nod id=")));
        _projector.Play();
        Step(0);
        Assert.Equal(MovieStatus.PlayEnd, _projector.Status);
    }
}
