/*
 * Turns a rig into bytes and back. The format has no field names or offsets, so Write and Read
 * must go through the same fields in the same order and widths; a change to one needs the same
 * change in the other. Lists carry their count in front, except where an earlier list already
 * gives it. The encoded atlas comes last and fills the rest of the data.
 */
using System.Numerics;
using System.Text;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Rigs;

/// <summary>
/// Rigs as the content pack holds them: one compact binary file with the atlas in it.
/// Places are kept in eighths of a unit.
/// </summary>
public static class RigFile
{
    const uint Mark = 0x0147_4952;
    /// <summary>
    /// A place takes two bytes per axis, so it must lie between -4096 and 4095.875. 10.3 becomes 82
    /// and is read back as 10.25.
    /// </summary>
    const float Fine = 8;

    /// <param name="atlas">the encoded picture, so that it is not packed twice</param>
    public static byte[] Write(Rig rig, ReadOnlySpan<byte> atlas)
    {
        var stream = new MemoryStream();
        using var w = new BinaryWriter(stream, Encoding.UTF8);
        w.Write(Mark);
        Place(w, rig.Origin);
        w.Write(rig.Scale);
        List(w, rig.Nodes, n =>
        {
            w.Write(n.Name);
            w.Write((short)n.Parent);
            Place(w, n.Pivot);
            // This flag tells Read whether the spring's seven numbers follow; without a spring the
            // node ends here.
            w.Write(n.Spring != null);
            if (n.Spring is not { } s) return;
            Place(w, s.Tip);
            Numbers(w, [s.Stiffness, s.Damping, s.Drag, s.Hang, s.Wind]);
        });
        List(w, rig.Parameters, p =>
        {
            w.Write(p.Name);
            Numbers(w, [p.Min, p.Max, p.Rest]);
            w.Write(p.Steps);
            w.Write(p.Blinks);
        });
        List(w, rig.Parts, p =>
        {
            w.Write(p.Name);
            List(w, p.Points, q =>
            {
                Place(w, q.Place);
                Place(w, q.Texture);
                w.Write(q.A);
                w.Write(q.B);
                // One byte covers 0 to 1 in steps of 1/255: .5 is stored as 128 and comes back as
                // about .502, while 0 and 1 stay exact.
                w.Write((byte)MathF.Round(q.Share * 255));
            });
            List(w, p.Triangles, w.Write);
            List(w, p.Rim, w.Write);
            w.Write((short)p.ClippedBy);
            w.Write((short)p.Opacity);
            List(w, p.Switches, s =>
            {
                w.Write((short)s.Parameter);
                Numbers(w, [s.From, s.To]);
            });
        });
        List(w, rig.Bends, b =>
        {
            w.Write((short)b.Parameter);
            w.Write((short)b.Node);
            w.Write((byte)b.Channel);
            List(w, b.At, w.Write);
            // Written without a count, since Read takes as many amounts as there were values in
            // At. Both arrays must be equally long, or everything after them is misread.
            Numbers(w, b.Amounts);
        });
        List(w, rig.Morphs, m =>
        {
            w.Write((short)m.Parameter);
            w.Write((short)m.Part);
            List(w, m.At, w.Write);
            // Again no count for the outer list: one entry per value in At. A missing entry is
            // written as an empty list, which Read turns back into null.
            foreach (var moves in m.Moves) List(w, moves ?? [], v => Place(w, v));
        });
        List(w, rig.Sways, s =>
        {
            w.Write((short)s.Parameter);
            Numbers(w, [s.Amount, s.Period, s.Phase]);
        });
        List(w, rig.Clips, c =>
        {
            w.Write(c.Name);
            w.Write(c.Length);
            List(w, c.Tracks, t =>
            {
                w.Write((short)t.Parameter);
                w.Write((short)t.Node);
                w.Write((byte)t.Channel);
                List(w, t.Keys, k =>
                {
                    Numbers(w, [k.Time, k.Value]);
                    w.Write((byte)k.Ease);
                });
            });
            List(w, c.Cues, q =>
            {
                w.Write(q.Name);
                w.Write(q.Time);
            });
        });
        // The length lets Read notice data that was cut short or has something appended.
        w.Write(atlas.Length);
        w.Write(atlas);
        return stream.ToArray();
    }

    public static unsafe Rig Read(ReadOnlySpan<byte> data)
    {
        // The stream works on a bare pointer, so the data must stay pinned until the reader is
        // done; nothing that Read returns refers to the stream.
        fixed (byte* start = data)
        {
            using var reader = new BinaryReader(new UnmanagedMemoryStream(start, data.Length), Encoding.UTF8);
            return Read(reader, data);
        }
    }

    /// <summary>
    /// Needs the data beside the reader, because the atlas is cut from it directly instead of being
    /// copied through the stream.
    /// </summary>
    static Rig Read(BinaryReader r, ReadOnlySpan<byte> data)
    {
        if (r.ReadUInt32() != Mark) throw new InvalidDataException("not a rig, or one of another version");
        var (origin, scale) = (Place(r), r.ReadSingle());
        // C# evaluates arguments from left to right, and the reads rely on it: the order of the
        // record's parameters is the order in the file. Reordering them, or naming arguments in
        // another order, would misread the data.
        var nodes = List(r, () => new RigNode(r.ReadString(), r.ReadInt16(), Place(r), r.ReadBoolean()
            ? new RigSpring(Place(r), r.ReadSingle(), r.ReadSingle(), r.ReadSingle(), r.ReadSingle(), r.ReadSingle()) : null));
        var parameters = List(r, () => new RigParameter(r.ReadString(), r.ReadSingle(), r.ReadSingle(), r.ReadSingle(), r.ReadBoolean(), r.ReadBoolean()));
        var parts = List(r, () => new RigPart(r.ReadString(),
            List(r, () => new RigPoint(Place(r), Place(r), r.ReadUInt16(), r.ReadUInt16(), r.ReadByte() / 255f)),
            List(r, r.ReadUInt16), List(r, r.ReadUInt16), r.ReadInt16(), r.ReadInt16())
        {
            // An initializer runs after the constructor's arguments, so the switches are read
            // last, just as Write puts them.
            Switches = List(r, () => new RigSwitch(r.ReadInt16(), r.ReadSingle(), r.ReadSingle())),
        });
        var bends = List(r, () =>
        {
            var (parameter, node, channel) = (r.ReadInt16(), r.ReadInt16(), (RigChannel)r.ReadByte());
            var at = List(r, r.ReadSingle);
            // The length of At stands in for the count that Write leaves out.
            return new RigBend(parameter, node, channel, at, Many(at.Length, r.ReadSingle));
        });
        var morphs = List(r, () =>
        {
            var (parameter, part) = (r.ReadInt16(), r.ReadInt16());
            var at = List(r, r.ReadSingle);
            // An empty list becomes null, the resting shape, so that whoever applies the moves can
            // skip it.
            return new RigMorph(parameter, part, at, Many(at.Length, () => List(r, () => Place(r)) is { Length: > 0 } moves ? moves : null));
        });
        var sways = List(r, () => new RigSway(r.ReadInt16(), r.ReadSingle(), r.ReadSingle(), r.ReadSingle()));
        var clips = List(r, () => new RigClip(r.ReadString(), r.ReadSingle(),
            List(r, () => new RigTrack(r.ReadInt16(), r.ReadInt16(), (RigChannel)r.ReadByte(),
                List(r, () => new RigKey(r.ReadSingle(), r.ReadSingle(), (RigEase)r.ReadByte())))),
            List(r, () => new RigCue(r.ReadString(), r.ReadSingle()))));
        var size = r.ReadInt32();
        // The reader takes no bytes ahead, so the stream's position is exactly where the atlas
        // begins.
        var atlas = data[(int)r.BaseStream.Position..];
        // Both a wrong length and bytes that cannot be decoded end as null, and so in the same
        // exception.
        var encoded = atlas.Length == size ? SKImage.FromEncodedData(atlas) : null;
        if (encoded == null) throw new InvalidDataException("the atlas of the rig is no whole picture");
        return new Rig(Pixels.Unpack(encoded))
        {
            Origin = origin, Scale = scale, Nodes = nodes, Parameters = parameters, Parts = parts, Bends = bends, Morphs = morphs, Sways = sways, Clips = clips,
        };
    }

    /// <summary>
    /// The count takes one byte below 128 and more above, which keeps the many short lists small.
    /// </summary>
    static void List<T>(BinaryWriter w, IReadOnlyCollection<T> list, Action<T> write)
    {
        w.Write7BitEncodedInt(list.Count);
        foreach (var one in list) write(one);
    }

    static T[] List<T>(BinaryReader r, Func<T> read) => Many(r.Read7BitEncodedInt(), read);

    /// <summary>
    /// For lists whose count is already known; the reads must happen in order, as each one moves
    /// the stream on.
    /// </summary>
    static T[] Many<T>(int count, Func<T> read)
    {
        var list = new T[count];
        for (var i = 0; i < count; i++) list[i] = read();
        return list;
    }

    static void Numbers(BinaryWriter w, ReadOnlySpan<float> numbers)
    {
        foreach (var number in numbers) w.Write(number);
    }

    static void Place(BinaryWriter w, Vector2 place)
    {
        // A place beyond the range throws here while writing, instead of wrapping round to a wrong
        // place unnoticed.
        w.Write(checked((short)MathF.Round(place.X * Fine)));
        w.Write(checked((short)MathF.Round(place.Y * Fine)));
    }

    static Vector2 Place(BinaryReader r) => new(r.ReadInt16() / Fine, r.ReadInt16() / Fine);
}
