/*
 * Checks how an atlas image builds its mesh and which sprites, hit areas and scales it yields. The
 * constructor puts five sprites on one 256 x 128 texture and gives them to an image that the tests
 * share as a fixture. Most tests then go through Quads, which sets sprite, type and size and reads
 * the mesh back as rectangles. xUnit makes a new instance for each test, and Dispose empties the
 * static World after it.
 */
using System.Numerics;
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace Pelso.Packages.Tests.Interface;

public sealed class AtlasImageTests : IDisposable
{
    readonly OskorAtlas _atlas = new();
    readonly OskorImage _image;

    public AtlasImageTests()
    {
        _atlas.SetAtlasTexture(SKImage.Create(new(256, 128)));
        // Places are left, top, right and bottom in pixels, so the first Frame is 16 wide. The
        // second Frame is 1 wide and exists to show which of two equal names wins.
        _atlas.SetSpriteData([
            Sprite("Trimmed", new(0, 0, 60, 100), new(10, 0, 30, 0), default),
            Sprite("Frame", new(64, 0, 80, 16), default, new(4, 4, 4, 4)),
            Sprite("Tile", new(128, 0, 138, 10), default, new(1, 1, 1, 1)),
            Sprite("Whole", new(150, 0, 250, 100), default, default),
            Sprite("Frame", new(0, 0, 1, 1), default, default),
        ]);
        _image = new SceneObject("image").Add<OskorImage>();
        _image.SetAtlas(_atlas);
        // With the pivot in the lower left corner, mesh positions run from 0 to the width and
        // height, which keeps the expected numbers plain.
        _image.Rect.Pivot = Vector2.Zero;
    }

    public void Dispose() => World.Clear();

    /// <summary>
    /// The size given here must match the texture made in the constructor, since pixel places are
    /// turned into shares of it.
    /// </summary>
    static OskorAtlas.NameIndexedSpriteData Sprite(string name, SKRect place, Vector4 padding, Vector4 border) =>
        new(name, OskorAtlas.SpriteData.FromPixels(place, new(256, 128), padding, border));

    /// <summary>Left, bottom, right and top of every quad.</summary>
    Vector4[] Quads(string sprite, ImageType type, float width, float height)
    {
        _image.ChangeSprite(sprite);
        _image.Type = type;
        _image.Rect.SizeDelta = new(width, height);
        // Relies on four vertices in a row for each quad; the tests also rely on the order of the
        // quads, as in quads[4] for the centre.
        return [.. _image.Mesh.Vertices.Chunk(4).Select(quad => new Vector4(
            quad.Min(corner => corner.Position.X), quad.Min(corner => corner.Position.Y),
            quad.Max(corner => corner.Position.X), quad.Max(corner => corner.Position.Y)))];
    }

    [Fact]
    public void A_surface_of_the_look_keeps_the_size_at_which_it_is_shown()
    {
        Engine.Drawing.Look.Read("Test.xml", """<look><sign name="square" path="M0 0h9v9H0z"/></look>""");
        _image.Rect.SizeDelta = new(40, 30);
        // The sign's path is 9 x 9 and its name is not in the atlas, yet the 40 x 30 set before
        // must survive the change.
        Assert.NotNull(_image.ChangeSprite("sign-square", true));
        Assert.Equal(new(40, 30), _image.Rect.Size);
    }

    [Fact]
    public void A_picture_without_its_clear_margins_stays_in_its_place()
    {
        // The whole picture is 10 + 60 + 30 = 100 wide. Shown at 200 it doubles, so the ink runs
        // from 20 to 140.
        Assert.Equal([new(20, 0, 140, 100)], Quads("Trimmed", ImageType.Simple, 200, 100));
        _image.PreserveAspect = true;
        _image.Rect.Pivot = new(.5f, .5f);
        // Keeping the aspect leaves 100 x 100 in the middle of 400 x 100. The whole picture starts
        // at -50 and its ink 10 further on, at -40.
        Assert.Equal([new(160 - 200, -50, 220 - 200, 50)], Quads("Trimmed", ImageType.Simple, 400, 100));
        // The native size counts the clear margins too: 60 + 40 by 100.
        _image.SetNativeSize();
        Assert.Equal(new(100, 100), _image.Rect.SizeDelta);
    }

    [Fact]
    public void Borders_keep_their_size_until_they_meet()
    {
        var quads = Quads("Frame", ImageType.Sliced, 100, 50);
        Assert.Equal(9, quads.Length);
        Assert.Equal(new(4, 4, 96, 46), quads[4]);
        // Texture coordinates count from the lower edge while pixel places count from the upper
        // one, hence 128 - 16 for the sprite's bottom, plus its border of 4.
        Assert.Equal(new Vector2(64 + 4, 128 - 16 + 4) / new Vector2(256, 128), _image.Mesh.Vertices[4 * 4].Uv);
        // Two borders of 4 do not fit into a width of 4, so each shrinks to 2 and they meet there.
        quads = Quads("Frame", ImageType.Sliced, 4, 50);
        Assert.Equal((2, 2), (quads[0].Z, quads[8].X));
        _image.FillCenter = false;
        Assert.Equal(8, Quads("Frame", ImageType.Sliced, 100, 50).Length);
    }

    [Fact]
    public void Tiles_are_cut_at_the_end_and_get_larger_when_there_are_too_many()
    {
        var quads = Quads("Tile", ImageType.Tiled, 22, 10);
        // Three tiles of 8 in the middle, the last cut to 4; then two sides, three times two edges and four corners.
        Assert.Equal(3 + 2 + 6 + 4, quads.Length);
        // The middle starts at 1, and two whole tiles of 8 put the third at 17; the 20 units of
        // the middle end at 21.
        Assert.Equal(new(17, 1, 21, 9), quads[2]);
        // A cut tile also shows less of the texture: 128 + 1 for the border + 4 gives 133.
        Assert.Equal((134f - 1) / 256, _image.Mesh.Vertices[2 * 4 + 2].Uv.X, 5);
        // Tiles of 8 would need 200 on each side. The mesh is held to 125, so each covers 1600 /
        // 125 = 12.8 units instead.
        Assert.Equal(125 * 125 + 2 * 125 + 2 * 125 + 4, Quads("Tile", ImageType.Tiled, 2 + 200 * 8, 2 + 200 * 8).Length);
    }

    /// <summary>
    /// Each row gives the share of a 100 x 100 picture that must stay covered, whatever the method,
    /// origin or direction.
    /// </summary>
    [Theory]
    [InlineData(FillMethod.Horizontal, .25f, 0, true, .25f)]
    [InlineData(FillMethod.Horizontal, .25f, 1, true, .25f)]
    [InlineData(FillMethod.Vertical, .5f, 0, true, .5f)]
    [InlineData(FillMethod.Radial90, .5f, 0, true, .5f)]
    [InlineData(FillMethod.Radial180, .5f, 2, false, .5f)]
    [InlineData(FillMethod.Radial360, .25f, 0, true, .25f)]
    [InlineData(FillMethod.Radial360, .625f, 3, false, .625f)]
    [InlineData(FillMethod.Radial360, 0, 0, true, 0)]
    [InlineData(FillMethod.Radial360, 1, 0, true, 1)]
    public void A_filling_covers_its_share(FillMethod method, float amount, int origin, bool clockwise, float share)
    {
        (_image.FillMethod, _image.FillAmount, _image.FillOrigin, _image.FillClockwise) = (method, amount, origin, clockwise);
        Quads("Whole", ImageType.Filled, 100, 100);
        var mesh = _image.Mesh;
        var covered = 0f;
        for (var i = 0; i < mesh.Triangles.Count; i += 3)
        {
            var (a, b,
                c) = (mesh.Vertices[mesh.Triangles[i]].Position, mesh.Vertices[mesh.Triangles[i + 1]].Position, mesh.Vertices[mesh.Triangles[i + 2]].Position);
            // Half the cross product is the area of a triangle; Math.Abs makes the winding
            // irrelevant. Overlapping triangles would be counted twice and fail the test.
            covered += Math.Abs((b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y)) / 2;
        }
        Assert.Equal(share, covered / 10000, 4);
    }

    [Fact]
    public void Only_pictures_of_the_atlas_are_taken()
    {
        var shown = _image.ChangeSprite("Frame");
        // A width of 16 shows that the first of the two Frame entries is used.
        Assert.Equal(16, shown!.Source.Width);
        // Names are compared with their case, so this one finds nothing.
        Assert.Null(_image.ChangeSprite("frame"));
        // A null atlas is refused and the former one stays, which the next lookup proves by
        // returning the same sprite.
        Assert.False(_image.SetAtlas(null));
        Assert.Same(shown, _image.ChangeSprite("Frame"));
        Assert.Equal("Frame", _image.currentSpriteName);
        _image.RemoveDynamicSprite();
        Assert.Null(_image.OverrideSprite);
        var fault = Assert.Throws<InvalidOperationException>(() => _atlas.GetSpriteNameWithArrayIndex(5));
        Assert.Equal("DataOfSpriteInAtlas.GetSpriteNameWithArrayIndex, i >= countSprite", fault.Message);
    }

    [Fact]
    public void The_touched_rectangle_may_be_larger_and_lie_elsewhere()
    {
        _image.Rect.SizeDelta = new(100, 100);
        _image.Rect.Pivot = new(.5f, .5f);
        (_image.deltaPositionForCollisionDetection, _image.deltaSizeForCollisionDetection) = (new(0, -20), new(40, 40));
        // The plain rectangle reaches from -50 to 50, so -85 misses until the detailed check is
        // switched on.
        Assert.False(_image.IsHit(new(0, -85)));
        _image.runCheckCollisionDetectionInDetail = true;
        // Grown by 40 and moved down by 20, the area spans -70 to 70 across and -90 to 50 upwards.
        // So 55 misses and 45 hits.
        Assert.Equal([true, false, true, true], new Vector2[] { new(0, -85), new(0, 55), new(0, 45), new(-69, 0) }.Select(_image.IsHit));
    }

    /// <summary>
    /// The scale is canvas width over picture width, 1720 / 1334 = 1.2894, but not below 1. The row
    /// with a height of .5 expects scale 1 and a Z of 1 instead of 0.
    /// </summary>
    [Theory]
    [InlineData(1334, 750, 1720, 1.2894f, 0)]
    [InlineData(1334, 750, 1000, 1, 0)]
    [InlineData(1334, .5f, 1720, 1, 1)]
    public void A_background_grows_to_the_width_of_its_canvas(float width, float height, float canvas, float scale, float depth)
    {
        var found = OskorRawImage.CalculateScale(new(width, height), new(width, height), new(canvas, 750));
        Assert.Equal(scale, found.X, 4);
        Assert.Equal((found.X, depth), (found.Y, found.Z));
    }
}
