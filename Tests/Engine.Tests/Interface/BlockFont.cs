/*
 * Builds a TrueType font in memory and makes it the default face, so that tests can reckon text
 * widths by hand. Use calls Build, which turns Signs and Boxes into font tables, and Assemble
 * joins these behind a directory. A glyph's number is its index in Boxes, and Signs refers to
 * glyphs by that number. Table writes big-endian values; its Put methods append and return the
 * same instance.
 */
using System.Buffers.Binary;
using System.Text;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Tests.Interface;

/// <summary>
/// A typeface made of boxes, so that places come out as round numbers on every machine. In sizes: signs from U+2000 on are
/// 1 wide with ink from .1 to .9, Latin ones half of that; U+3000 and the space are blank; the ellipsis, U+3001 and U+3002 are small boxes.
/// </summary>
static class BlockFont
{
    const string Name = "Blocks";

    /// <summary>
    /// The ranges have to stay ascending and apart, as the character map demands. Codes above
    /// U+FFFF are in none of them.
    /// </summary>
    static readonly (uint From, uint To, uint Glyph)[] Signs =
    [
        (0x20, 0x20, 4), (0x21, 0x1FFF, 2), (0x2000, 0x2025, 1), (0x2026, 0x2026, 5), (0x2027, 0x2FFF, 1),
        (0x3000, 0x3000, 3), (0x3001, 0x3002, 5), (0x3003, 0xFFFF, 1),
    ];

    /// <summary>
    /// In thousandths of the size, since the head table sets 1000 units to the em. An entry whose
    /// right is not beyond its left gets no outline.
    /// </summary>
    static readonly (short Advance, short Left, short Bottom, short Right, short Top)[] Boxes =
        [(1000, 100, 0, 900, 800), (1000, 100, 0, 900, 800), (500, 50, 0, 450, 800), (1000, 0, 0, 0, 0), (500, 0, 0, 0, 0), (1000, 100, 0, 300, 200)];

    /// <summary>Makes it the face of all texts that name none.</summary>
    public static void Use()
    {
        Fonts.Add(Name, SKTypeface.FromData(SKData.CreateCopy(Build())));
        Fonts.Default = Name;
    }

    public static byte[] Build()
    {
        var glyphs = new Table();
        var places = new Table().Put16(0);
        foreach (var (_, left, bottom, right, top) in Boxes)
        {
            if (right > left)
            {
                glyphs.Put16(1, left, bottom, right, top, 3, 0).Put8(1, 1, 1, 1);
                // Coordinates are steps from the point before: the first box gives (100, 0), (100,
                // 800), (900, 800), (900, 0).
                glyphs.Put16(left, 0, right - left, 0).Put16(bottom, top - bottom, 0, bottom - top);
            }
            // Offsets are stored halved, one more than there are glyphs. An outline takes 34
            // bytes, so the list runs 0, 17, 34, 51, 51, 51, 68; a blank glyph ends where it
            // starts.
            places.Put16(glyphs.Length / 2);
        }
        var widths = new Table();
        foreach (var box in Boxes) widths.Put16(box.Advance, box.Left);
        // Format 13 gives a whole range the same glyph, where format 12 would count the glyph up
        // with the character.
        var map = new Table().Put16(0, 1, 3, 10).Put32(12).Put16(13, 0).Put32(16 + 12 * Signs.Length, 0, Signs.Length);
        foreach (var (from, to, glyph) in Signs) map.Put32((int)from, (int)to, (int)glyph);
        return Assemble(
            ("cmap", map),
            ("glyf", glyphs),
            ("head", new Table().Put32(0x10000, 0x10000, 0, 0x5F0F3CF5).Put16(0, 1000).Put32(0, 0, 0, 0).Put16(0, 0, 1000, 800, 0, 8, 2, 0, 0)),
            ("hhea", new Table().Put32(0x10000).Put16(800, -200, 0, 1000, 0, 0, 1000, 1, 0, 0, 0, 0, 0, 0, 0, Boxes.Length)),
            ("hmtx", widths),
            ("loca", places),
            ("maxp", new Table().Put32(0x10000).Put16(Boxes.Length, 4, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0)));
    }

    static byte[] Assemble(params (string Tag, Table Table)[] tables)
    {
        // 64 and 2 are the search values for four to seven tables; an eighth would need 128 and 3.
        // The directory must be sorted by tag, which the order in Build provides.
        var head = new Table().Put32(0x10000).Put16(tables.Length, 64, 2, tables.Length * 16 - 64);
        var offset = 12 + 16 * tables.Length;
        foreach (var (tag, table) in tables)
        {
            // The directory holds the length without padding, while offsets step in whole fours:
            // the 14 bytes of loca take up 16.
            head.Put8(Encoding.ASCII.GetBytes(tag)).Put32(0, offset, table.Length);
            offset += (table.Length + 3) / 4 * 4;
        }
        foreach (var (_, table) in tables) head.Put8(table.ToArray()).Put8(new byte[(4 - table.Length % 4) % 4]);
        return head.ToArray();
    }

    sealed class Table
    {
        readonly MemoryStream _bytes = new();

        public int Length => (int)_bytes.Length;
        public byte[] ToArray() => _bytes.ToArray();

        public Table Put8(params byte[] values)
        {
            _bytes.Write(values);
            return this;
        }

        public Table Put16(params int[] values)
        {
            Span<byte> two = stackalloc byte[2];
            foreach (var value in values)
            {
                BinaryPrimitives.WriteInt16BigEndian(two, (short)value);
                _bytes.Write(two);
            }
            return this;
        }

        public Table Put32(params int[] values)
        {
            Span<byte> four = stackalloc byte[4];
            foreach (var value in values)
            {
                BinaryPrimitives.WriteInt32BigEndian(four, value);
                _bytes.Write(four);
            }
            return this;
        }
    }
}
