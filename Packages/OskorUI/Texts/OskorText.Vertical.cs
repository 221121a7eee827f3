/*
 * Draws the text in columns when PopulateMesh finds _verticalMode set. FillInVertsForLayoutVerical
 * walks the tagless text once, counting columns, rows and signless characters, and hands places to
 * AddRun or AddLetter; both end in Add, which turns and scales the four corners and writes them to
 * the mesh. Places are reckoned in scaled units around the rectangle's centre, so glyph sizes are
 * divided by unit on the way in and corners multiplied by it at the end.
 */
using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

partial class OskorText
{
    /// <summary>Signs that are turned in a column, with what they are moved by then, in sizes.</summary>
    static readonly Dictionary<char, Vector2> Turned = new()
    {
        ['…'] = default, ['ー'] = default, ['＜'] = default, ['＝'] = default, ['｜'] = default, ['～'] = default,
        ['≪'] = new(0, -.1f), ['〈'] = new(0, -.1f), ['≫'] = new(0, .1f), ['＞'] = new(0, .1f),
        ['〉'] = new(0, .2f), ['】'] = new(0, .2f), ['｝'] = new(0, .2f),
        ['「'] = new(.2f, -.12f), ['『'] = new(.2f, -.12f), ['」'] = new(-.2f, .1f), ['』'] = new(-.2f, .1f),
        ['【'] = new(0, -.2f), ['（'] = new(0, -.2f), ['｛'] = new(0, -.2f), ['〔'] = new(0, -.15f), ['〕'] = new(0, .15f),
        ['）'] = new(0, .3f), ['［'] = new(0, -.12f), ['］'] = new(.01f, .12f),
    };

    /// <summary>
    /// Columns from right to left. What stands in brackets of half width lies side by side in one row;
    /// other letters of half width leave their row empty.
    /// </summary>
    void FillInVertsForLayoutVerical(MeshBuilder mesh)
    {
        var text = textWithoutTags;
        var count = GlyphCount;
        var reference = canvasScaler?.ReferenceResolution ?? Screen.Size;
        var ratio = Screen.Size / reference;
        var isWide = Screen.Size.X / Screen.Size.Y > reference.X / reference.Y;
        // The smaller ratio becomes scale: a 2000 by 1000 screen with a 1000 by 1000 reference
        // gives ratio (2, 1), so isWide holds and scale is 1.
        var (scale, other) = isWide ? (ratio.Y, ratio.X) : (ratio.X, ratio.Y);
        var size = Size * scale;
        var leading = _fontType == FontType.TrueType ? (int)MathF.Floor((size + 3) * .16f) : (int)size;
        // At size 20 and LineStep 1, TrueType has leading 3 and pitch 23, OpenType leading 20 and
        // pitch 40.
        var pitch = size + MathF.Round((LineStep - 1) * (size + leading) + leading);
        // The layout's own units are those of the canvas.
        var unit = 1 / (Canvas?.Root.ScaleFactor ?? 1);
        var half = Rect.SizeDelta * new Vector2(other, scale) / 2;

        // Line breaks and blanks have no sign.
        var (column, row, signless) = (0, 0, 0);
        for (var i = 0; i < text.Length; i++)
        {
            // Glyph numbers skip these characters, so text[i] has glyph i - signless: after one
            // line break, the letter at 2 has glyph 1.
            if (text[i] is '\n' or ' ') signless++;
            if (text[i] == '\n')
            {
                column++;
                row = 0;
                continue;
            }
            row++;
            var right = half.X - pitch * column;
            var top = half.Y - size * row - row * _lettersInterval;
            if (text[i] == '(' && text.IndexOf(')', i) is > 0 and var end)
            {
                // For "(12)" at 0, end is 3 and the run takes glyphs 1 and 2. The brackets are not
                // drawn, and i jumps to the closing one, so the run uses up a single row.
                AddRun(i + 1 - signless, end - signless, right - size / 2, top);
                i = end;
            }
            else if (text[i] is >= '\x80' or '(' && i - signless < count) AddLetter(text[i], i - signless, right - size, top - size);
        }

        void AddRun(int first, int last, float center, float top)
        {
            last = System.Math.Min(last, count);
            var width = 0f;
            // The widths are summed first to centre the run: letters 6 and 8 wide around 100 begin
            // at 93 and 99.
            for (var at = first; at < last; at++) width += GlyphInk(at).Width / unit;
            var left = center - width / 2;
            for (var at = first; at < last; at++)
            {
                var ink = GlyphInk(at).Size / unit;
                Add(at, new(left, top - ink.Y), ink, null);
                left += ink.X;
            }
        }

        void AddLetter(char letter, int at, float left, float bottom)
        {
            var ink = GlyphInk(at);
            var inkSize = ink.Size / unit;
            var shift = (size - inkSize.X) / 2;
            if (letter is '、' or '。') shift += .32f * size;
            // What hangs low in a line stands high in a column.
            var rise = (GlyphTop(at) - ink.Max.Y) / unit;
            // A sign missing from Turned gets null and stays upright; one with a default move is
            // turned but not shifted.
            Add(at, new(left + shift, bottom + rise), inkSize, Turned.TryGetValue(letter, out var move) ? move * size * scale : null);
        }

        void Add(int at, Vector2 min, Vector2 inkSize, Vector2? turn)
        {
            var max = min + inkSize;
            Span<Vector2> corners = [new(min.X, max.Y), max, new(max.X, min.Y), min];
            if (turn is { } move)
            {
                var middle = (min + max) / 2;
                // A quarter turn clockwise about the middle: the upper left corner becomes the
                // upper right one, and width and height change places.
                foreach (ref var corner in corners) corner = middle + new Vector2(corner.Y - middle.Y, middle.X - corner.X) + move;
            }
            foreach (ref var corner in corners) corner = corner * unit + Rect.Area.Center;
            AddGlyph(mesh, at, corners);
        }
    }
}
