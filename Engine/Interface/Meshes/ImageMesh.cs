/*
 * Turns an image and its sprite into quads on a MeshBuilder. Build chooses by the image's type
 * between one plain quad, nine slices, tiles and a partial fill; Slice and Tile can also be called
 * directly with a Frame, without an image. Positions and texture coordinates are worked out side
 * by side, and whatever is cut from one must be cut from the other by the same part, or the
 * picture would be distorted. Rectangles in a Vector4 hold left, bottom, right and top.
 */
using System.Numerics;

namespace Pelso.Engine.Interface;

/// <summary>
/// Builds the quads of an image. All sizes go by the whole picture, so that one whose clear margins were cut off
/// lies and stretches exactly as it would with them.
/// </summary>
static class ImageMesh
{
    const int MaxVertices = 65000;

    /// <summary>The whole texture may be sampled.</summary>
    static readonly Vector4 PerfectValidRect = new(0, 0, 1, 1);

    // Meshes are built one at a time, on the main thread.
    static readonly Vector2[] VertScratch = new Vector2[4], UVScratch = new Vector2[4], Xy = new Vector2[4], Uv = new Vector2[4];

    /// <param name="Unit">size of one pixel of the sprite</param>
    /// <param name="Stretch">with it only whole tiles are laid, and another is added when they would grow by more than this part of one</param>
    public readonly record struct Frame(Area Area, float Unit, SKColor Color, bool FillCenter = true, float? Stretch = null)
    {
        /// <summary>
        /// Stretch stays null here, so a tiled image keeps the size of its tiles and cuts the last
        /// ones.
        /// </summary>
        public static Frame Of(Image image) => new(image.Rect.Area, image.InversePixelsPerUnit, image.Color, image.FillCenter);
    }

    public static void Build(Image image, Sprite sprite, MeshBuilder mesh)
    {
        switch (image.Type)
        {
            // A sliced sprite without borders goes on to the default case and becomes one
            // stretched quad.
            case ImageType.Sliced when sprite.Border != default: Slice(Frame.Of(image), sprite, mesh); break;
            case ImageType.Tiled: Tile(Frame.Of(image), sprite, mesh); break;
            case ImageType.Filled: Fill(image, sprite, mesh); break;
            default:
                var place = DrawingRect(image, sprite, image.Type == ImageType.Simple && image.PreserveAspect);
                var uv = sprite.Uv;
                mesh.AddQuad(new(place.X, place.Y), new(place.Z, place.W), image.Color, new(uv.X, uv.Y), new(uv.Z, uv.W), PerfectValidRect);
                break;
        }
    }

    /// <summary>Left, bottom, right, top of what is left of the picture after packing.</summary>
    static Vector4 DrawingRect(Image image, Sprite sprite, bool preserveAspect)
    {
        var area = image.Rect.Area;
        var (min, size) = (area.Min, area.Size);
        var whole = sprite.Size;
        if (preserveAspect && whole is { X: > 0, Y: > 0 } && size is { X: > 0, Y: > 0 })
        {
            // The side that is too long shrinks, and the pivot divides the space gained. A picture
            // of 200 by 100 in a square of 100 becomes 100 by 50, and with a pivot of .5 it starts
            // 25 higher.
            var aspect = whole.X / whole.Y;
            var fitted = aspect > size.X / size.Y ? size with { Y = size.X / aspect } : size with { X = size.Y * aspect };
            min += (size - fitted) * image.Rect.Pivot;
            size = fitted;
        }
        var padding = sprite.Padding;
        // Padding counts in sprite pixels and is scaled to the rectangle. With a whole width of
        // 100, padding of 10 left and 20 right, and a rectangle 200 wide, the quad runs from 20 to
        // 160.
        return new(min.X + size.X * padding.X / whole.X, min.Y + size.Y * padding.Y / whole.Y,
            min.X + size.X * (whole.X - padding.Z) / whole.X, min.Y + size.Y * (whole.Y - padding.W) / whole.Y);
    }

    /// <summary>Borders that together are wider than the rectangle shrink until they meet.</summary>
    static Vector4 GetAdjustedBorders(Vector4 border, Vector2 size)
    {
        // The sum is taken before either side changes, so both shrink by the same factor: borders
        // of 30 and 10 in a width of 20 become 15 and 5.
        if (border.X + border.Z is var width && width > size.X && width != 0)
        {
            border.X *= size.X / width;
            border.Z *= size.X / width;
        }
        if (border.Y + border.W is var height && height > size.Y && height != 0)
        {
            border.Y *= size.Y / height;
            border.W *= size.Y / height;
        }
        return border;
    }

    /// <summary>The inner lines: borders less the margins that were cut off, measured on the texture.</summary>
    static (Vector2 Min, Vector2 Max) InnerUv(Sprite sprite, Vector4 valid)
    {
        // Borders are measured from the edge of the whole picture, but the texture starts after
        // the cut margin: a border of 12 with a margin of 4 lies 8 pixels inside.
        var inner = sprite.Border - sprite.Padding;
        return (new(valid.X + inner.X / sprite.Texture.Width, valid.Y + inner.Y / sprite.Texture.Height),
            new(valid.Z - inner.Z / sprite.Texture.Width, valid.W - inner.W / sprite.Texture.Height));
    }

    public static void Slice(Frame frame, Sprite sprite, MeshBuilder mesh)
    {
        var area = frame.Area;
        var unit = frame.Unit;
        var border = GetAdjustedBorders(sprite.Border * unit, area.Size);
        var padding = sprite.Padding * unit;
        // The four entries are grid lines, not corners: X and Y are read separately, and each pair
        // of neighbouring lines bounds a column or a row. The outer lines are moved in by the
        // padding, where the packed picture begins.
        VertScratch[0] = area.Min + new Vector2(padding.X, padding.Y);
        VertScratch[1] = area.Min + new Vector2(border.X, border.Y);
        VertScratch[2] = area.Max - new Vector2(border.Z, border.W);
        VertScratch[3] = area.Max - new Vector2(padding.Z, padding.W);
        var valid = sprite.Uv;
        UVScratch[0] = new(valid.X, valid.Y);
        (UVScratch[1], UVScratch[2]) = InnerUv(sprite, valid);
        UVScratch[3] = new(valid.Z, valid.W);
        for (var x = 0; x < 3; x++)
        {
            for (var y = 0; y < 3; y++)
            {
                // Only the middle one of the nine cells can be left out.
                if (x == 1 && y == 1 && !frame.FillCenter) continue;
                mesh.AddQuad(new(VertScratch[x].X, VertScratch[y].Y), new(VertScratch[x + 1].X, VertScratch[y + 1].Y), frame.Color,
                    new(UVScratch[x].X, UVScratch[y].Y), new(UVScratch[x + 1].X, UVScratch[y + 1].Y), valid);
            }
        }
    }

    public static void Tile(Frame frame, Sprite sprite, MeshBuilder mesh)
    {
        var area = frame.Area;
        var unit = frame.Unit;
        var valid = sprite.Uv;
        var hasBorder = sprite.Border != default;
        var border = GetAdjustedBorders(sprite.Border * unit, area.Size);
        var (uvMin, uvMax) = InnerUv(sprite, valid);
        // From here on positions count from the lower left corner of the area; Add puts the corner
        // back.
        var min = new Vector2(border.X, border.Y);
        var max = area.Size - new Vector2(border.Z, border.W);
        var room = max - min;
        // What repeats is the picture without its borders, at the size of the frame's unit.
        var tile = (sprite.Size - new Vector2(sprite.Border.X + sprite.Border.Z, sprite.Border.Y + sprite.Border.W)) * unit;
        // When the borders leave nothing in between, one tile spans the room. The minimum of 1
        // keeps the divisions below from a zero.
        if (tile.X <= 0) tile.X = Math.Max(1, room.X);
        if (tile.Y <= 0) tile.Y = Math.Max(1, room.Y);
        // With tiles of 100 and a stretch of .25, a room of 220 gives 1.95, rounded up to 2 tiles
        // of 110, while 250 gives 2.25 and so 3 tiles of about 83.
        if (frame.Stretch is { } stretch && room is { X: > 0, Y: > 0 })
            tile = room / new Vector2(Math.Max(1, MathF.Ceiling(room.X / tile.X - stretch)), Math.Max(1, MathF.Ceiling(room.Y / tile.Y - stretch)));

        // One quad is enough here, as its coordinates run past the texture's edge and the texture
        // repeats: a room of three tiles turns 0 to 1 into 0 to 3.
        if (!hasBorder && sprite.Repeats)
        {
            if (frame.FillCenter) Add(min, max, uvMin * (room / tile), uvMax * (room / tile));
            return;
        }
        if (!hasBorder && !frame.FillCenter) return;
        // This may enlarge the tile, so it has to come before the first Step.
        var (columns, rows) = CountTiles(room, ref tile, hasBorder, frame.FillCenter);

        if (frame.FillCenter)
        {
            for (var row = 0L; row < rows; row++)
            {
                var (bottom, top, clippedY) = Step(row, min.Y, max.Y, tile.Y, uvMin.Y, uvMax.Y);
                for (var column = 0L; column < columns; column++)
                {
                    var (left, right, clippedX) = Step(column, min.X, max.X, tile.X, uvMin.X, uvMax.X);
                    Add(new(left, bottom), new(right, top), uvMin, new(clippedX, clippedY));
                }
            }
        }
        if (!hasBorder) return;
        var size = area.Size;
        // The left and right borders repeat with the same rows as the centre, so their joints meet
        // and the last piece is cut at the same height.
        for (var row = 0L; row < rows; row++)
        {
            var (bottom, top, clipped) = Step(row, min.Y, max.Y, tile.Y, uvMin.Y, uvMax.Y);
            Add(new(0, bottom), new(min.X, top), new(valid.X, uvMin.Y), new(uvMin.X, clipped));
            Add(new(max.X, bottom), new(size.X, top), new(uvMax.X, uvMin.Y), new(valid.Z, clipped));
        }
        // The bottom and top borders follow the columns in the same way.
        for (var column = 0L; column < columns; column++)
        {
            var (left, right, clipped) = Step(column, min.X, max.X, tile.X, uvMin.X, uvMax.X);
            Add(new(left, 0), new(right, min.Y), new(uvMin.X, valid.Y), new(clipped, uvMin.Y));
            Add(new(left, max.Y), new(right, size.Y), new(uvMin.X, uvMax.Y), new(clipped, valid.W));
        }
        // Corners are laid once each and do not repeat.
        Add(Vector2.Zero, min, new(valid.X, valid.Y), uvMin);
        Add(new(max.X, 0), new(size.X, min.Y), new(uvMax.X, valid.Y), new(valid.Z, uvMin.Y));
        Add(new(0, max.Y), new(min.X, size.Y), new(valid.X, uvMax.Y), new(uvMin.X, valid.W));
        Add(max, size, uvMax, new(valid.Z, valid.W));

        void Add(Vector2 from, Vector2 to, Vector2 uvFrom, Vector2 uvTo) =>
            mesh.AddQuad(from + area.Min, to + area.Min, frame.Color, uvFrom, uvTo, valid);
    }

    /// <summary>Too many tiles become fewer and larger ones.</summary>
    static (long Columns, long Rows) CountTiles(Vector2 room, ref Vector2 tile, bool hasBorder, bool fillCenter)
    {
        // Rounded up, so a tile that fits only in part still counts; Step cuts it later.
        var columns = (long)Math.Ceiling((double)room.X / tile.X);
        var rows = (long)Math.Ceiling((double)room.Y / tile.Y);
        if (fillCenter)
        {
            // Borders add one column or row on each side to the grid.
            var rim = hasBorder ? 2 : 0;
            // Each quad takes four vertices: 100 by 100 tiles without borders need 40000 and pass,
            // 200 by 200 would need 160000. Multiplying as double keeps huge counts from
            // overflowing.
            if ((double)(columns + rim) * (rows + rim) * 4 <= MaxVertices) return (columns, rows);
            var ratio = (double)(columns + rim) / (rows + rim);
            var across = Math.Sqrt(MaxVertices / 4 / ratio);
            (columns, rows) = ((long)Math.Floor(across - rim), (long)Math.Floor(across * ratio - rim));
        }
        else
        {
            // Without a centre there are two rows, two columns and four corners: 10 columns and 5
            // rows make 17 * 2 = 34 quads, or 136 vertices.
            if ((double)(columns + rows + 2) * 2 * 4 <= MaxVertices) return (columns, rows);
            var ratio = (double)columns / rows;
            var across = (MaxVertices / 4 - 4) / (2 * (1 + ratio));
            (columns, rows) = ((long)Math.Floor(across), (long)Math.Floor(across * ratio));
        }
        // Rounding down can reach zero, by which the next step would divide.
        columns = Math.Max(1, columns);
        rows = Math.Max(1, rows);
        // The fewer tiles are sized to fill the room exactly, and the caller goes on with this
        // size through the reference.
        tile = new(room.X / columns, room.Y / rows);
        return (columns, rows);
    }

    /// <summary>Start and end of a tile, and where its picture ends when the last one is cut.</summary>
    static (float From, float To, float Uv) Step(long index, float min, float max, float tile, float uvMin, float uvMax)
    {
        // Both ends come from the index rather than from a running sum, so rounding errors do not
        // build up and neighbours share an edge.
        var from = min + index * tile;
        var to = min + (index + 1) * tile;
        // With tiles of 100 in a room of 250, the third runs from 200 to 250 and shows the first
        // half of its picture.
        return to > max ? (from, max, uvMin + (uvMax - uvMin) * (max - from) / (to - from)) : (from, to, uvMax);
    }

    static void Fill(Image image, Sprite sprite, MeshBuilder mesh)
    {
        var amount = image.FillAmount;
        // So small an amount adds no quad at all.
        if (amount < .001f) return;
        var place = DrawingRect(image, sprite, image.PreserveAspect);
        var uv = sprite.Uv;
        var isFar = image.FillOrigin == 1;
        switch (image.FillMethod)
        {
            // Position and texture are cut alike, so the picture is uncovered rather than
            // squeezed. A span from 0 to 200 at .25 leaves 0 to 50, or 150 to 200 from the far
            // end.
            case FillMethod.Horizontal:
                Cut(ref place.X, ref place.Z);
                Cut(ref uv.X, ref uv.Z);
                break;
            case FillMethod.Vertical:
                Cut(ref place.Y, ref place.W);
                Cut(ref uv.Y, ref uv.W);
                break;
        }
        // A straight cut is already done above, and a full radial fill needs none, so one quad
        // will do.
        if (amount >= 1 || image.FillMethod is FillMethod.Horizontal or FillMethod.Vertical)
        {
            Corners(0, 1, 0, 1);
            Add();
            return;
        }
        var origin = image.FillOrigin;
        var clockwise = image.FillClockwise;
        switch (image.FillMethod)
        {
            case FillMethod.Radial90:
                Corners(0, 1, 0, 1);
                if (RadialCut(Xy, Uv, amount, clockwise, origin)) Add();
                break;
            // Two halves, each cut as a quarter turn, meet at the middle of the edge that the
            // origin names: 0 bottom, 1 left, 2 top, 3 right.
            case FillMethod.Radial180:
                var even = origin > 1 ? 1 : 0;
                for (var side = 0; side < 2; side++)
                {
                    var first = side == even;
                    if (origin is 0 or 2) Corners(first ? 0 : .5f, first ? .5f : 1, 0, 1);
                    else Corners(0, 1, first ? .5f : 0, first ? 1 : .5f);
                    // The half that the hand reaches first fills before the other starts.
                    // Clockwise at .75 the parts are 1.5, clamped to 1, and .5.
                    var part = clockwise ? amount * 2 - side : amount * 2 - (1 - side);
                    if (RadialCut(Xy, Uv, Math.Clamp(part, 0, 1), clockwise, (side + origin + 3) % 4)) Add();
                }
                break;
            case FillMethod.Radial360:
                // Four quarters, counted from the lower left clockwise, each turn about the corner
                // that touches the centre, which is the opposite one.
                for (var corner = 0; corner < 4; corner++)
                {
                    Corners(corner < 2 ? 0 : .5f, corner < 2 ? .5f : 1, corner is 0 or 3 ? 0 : .5f, corner is 0 or 3 ? .5f : 1);
                    var turn = (corner + origin) % 4;
                    // Each quarter covers a fourth of the amount, in the order of the sweep.
                    // Clockwise at .625 with origin 0, the parts are 1, 1, .5 and 0 after
                    // clamping.
                    var part = amount * 4 - (clockwise ? turn : 3 - turn);
                    if (RadialCut(Xy, Uv, Math.Clamp(part, 0, 1), clockwise, (corner + 2) % 4)) Add();
                }
                break;
        }

        void Cut(ref float from, ref float to)
        {
            if (isFar) from = to - (to - from) * amount;
            else to = from + (to - from) * amount;
        }

        void Corners(float x0, float x1, float y0, float y1)
        {
            // RadialCut changes these arrays in place, so they are filled anew for each piece.
            Set(Xy, place);
            Set(Uv, uv);
            // The corners go lower left, upper left, upper right, lower right. RadialCut and the
            // corner numbers passed to it depend on this order.
            void Set(Vector2[] corners, Vector4 whole)
            {
                var min = new Vector2(whole.X + (whole.Z - whole.X) * x0, whole.Y + (whole.W - whole.Y) * y0);
                var max = new Vector2(whole.X + (whole.Z - whole.X) * x1, whole.Y + (whole.W - whole.Y) * y1);
                (corners[0], corners[1], corners[2], corners[3]) = (min, new(min.X, max.Y), max, new(max.X, min.Y));
            }
        }

        void Add()
        {
            Span<Vertex> corners = stackalloc Vertex[4];
            for (var i = 0; i < 4; i++) corners[i] = new() { Position = Xy[i], Color = image.Color, Uv = Uv[i], Valid = PerfectValidRect };
            mesh.AddQuad(corners);
        }
    }

    /// <summary>Cuts a quad to the part that a hand sweeps from one of its corners; false when nothing is left.</summary>
    static bool RadialCut(Vector2[] xy, Vector2[] uv, float fill, bool invert, int corner)
    {
        if (fill < .001f) return false;
        // From one corner to the next the horizontal and vertical sides change roles, so the
        // direction flips at the odd ones.
        if ((corner & 1) == 1) invert = !invert;
        // A full quad can stay as it is. With the direction inverted it takes the long way, where
        // an angle of 0 leaves the corners in place.
        if (!invert && fill > .999f) return true;
        var angle = Math.Clamp(fill, 0, 1);
        // Inverted, the angle marks where the kept part begins, so it is what remains of the
        // quarter turn.
        if (invert) angle = 1 - angle;
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 2);
        // The same sine and cosine cut both arrays, which keeps each corner on its own spot of the
        // picture.
        RadialCut(xy, cos, sin, invert, corner);
        RadialCut(uv, cos, sin, invert, corner);
        return true;
    }

    /// <summary>
    /// Moves corners to where the hand leaves the quad, with i0 as its pivot and i2 opposite.
    /// Dividing sine and cosine by the larger puts that point on an edge: at 30 degrees .866 and .5
    /// become 1 and .577. From corner 0, not inverted, i1 and i2 then both lie at the right edge,
    /// .577 of the way up, and the quad is a triangle. Past 45 degrees only i1 moves, along the
    /// top.
    /// </summary>
    static void RadialCut(Vector2[] xy, float cos, float sin, bool invert, int corner)
    {
        var i0 = corner;
        var i1 = (corner + 1) % 4;
        var i2 = (corner + 2) % 4;
        var i3 = (corner + 3) % 4;
        // At odd corners i1 and i3 swap their parts, so the same cut is written with the axes
        // exchanged.
        if ((corner & 1) == 1)
        {
            if (sin > cos)
            {
                cos /= sin;
                sin = 1;
                if (invert) xy[i1].X = xy[i2].X = Lerp(xy[i0].X, xy[i2].X, cos);
            }
            else if (cos > sin)
            {
                sin /= cos;
                cos = 1;
                if (!invert) xy[i2].Y = xy[i3].Y = Lerp(xy[i0].Y, xy[i2].Y, sin);
            }
            else cos = sin = 1;
            if (!invert) xy[i3].X = Lerp(xy[i0].X, xy[i2].X, cos);
            else xy[i1].Y = Lerp(xy[i0].Y, xy[i2].Y, sin);
        }
        else
        {
            if (cos > sin)
            {
                sin /= cos;
                cos = 1;
                if (!invert) xy[i1].Y = xy[i2].Y = Lerp(xy[i0].Y, xy[i2].Y, sin);
            }
            else if (sin > cos)
            {
                cos /= sin;
                sin = 1;
                if (invert) xy[i2].X = xy[i3].X = Lerp(xy[i0].X, xy[i2].X, cos);
            }
            else cos = sin = 1;
            // The branches above changed the other axis, so these ends are still uncut when they
            // are read.
            if (invert) xy[i3].Y = Lerp(xy[i0].Y, xy[i2].Y, sin);
            else xy[i1].X = Lerp(xy[i0].X, xy[i2].X, cos);
        }
    }

    /// <summary>
    /// The clamp keeps a cut corner from leaving the quad through rounding.
    /// </summary>
    static float Lerp(float from, float to, float way) => from + (to - from) * Math.Clamp(way, 0, 1);
}
