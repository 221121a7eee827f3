using System.Xml.Linq;

namespace Pelso.Engine.Animation;

public enum TrackKind
{
    /// <summary>Plays motions on an object.</summary>
    Animation,
    /// <summary>Shows its object during its clips and hides it between them.</summary>
    Activation,
    /// <summary>Sends signals to a receiver.</summary>
    Signal,
    /// <summary>Calls operations of the components beside the director.</summary>
    Calls,
    /// <summary>Lets particles fly during its clips.</summary>
    Particles,
}

/// <param name="ClipIn">seconds of the motion that are left out at its start</param>
public sealed record TimelineClip(float Start, float Length, Clip? Motion = null, float ClipIn = 0, float Speed = 1)
{
    public float End => Start + Length;
}

/// <param name="Name">a signal, or the operation to call</param>
public sealed record TimelineMarker(float Time, string Name, string? Argument = null);

/// <param name="On">the node it is bound to unless code binds it; may be empty</param>
public sealed record TimelineTrack(string Name, TrackKind Kind, string On, IReadOnlyList<TimelineClip> Clips, IReadOnlyList<TimelineMarker> Markers);

/// <summary>What happens when, on several tracks, for a <see cref="Director"/>.</summary>
public sealed record Timeline(string Name, float FrameRate, float Duration, IReadOnlyList<TimelineTrack> Tracks)
{
    public static Timeline Read(string file, string text) =>
        Read(Path.GetFileNameWithoutExtension(file), ClipReader.Top(file, text, "timeline", out var wrong), wrong);

    /// <summary>
    /// Tracks are elements named after their kind, with <c>clip start="1" length="2"</c> elements that hold a motion's tracks,
    /// or <c>mark at="1.5" call="Name"</c>.
    /// </summary>
    internal static Timeline Read(string name, XElement root, Func<XObject, string, Exception> wrong)
    {
        ClipReader.Check(root, ["rate", "length"], wrong);
        var tracks = new List<TimelineTrack>();
        foreach (var element in root.Elements())
        {
            if (!Enum.TryParse<TrackKind>(element.Name.LocalName, true, out var kind)) throw wrong(element, $"no kind of track '{element.Name}'");
            ClipReader.Check(element, ["name", "on"], wrong);
            tracks.Add(new(element.Attribute("name")?.Value ?? "", kind, element.Attribute("on")?.Value ?? "",
                [.. element.Elements("clip").Select(clip => ReadClip(clip, kind, wrong)).OrderBy(static clip => clip.Start)],
                [.. element.Elements("mark").Select(mark => ReadMarker(mark, wrong)).OrderBy(static mark => mark.Time)]));
            if (element.Elements().FirstOrDefault(static item => item.Name != "clip" && item.Name != "mark") is { } other)
                throw wrong(other, $"'{other.Name}' is neither clip nor mark");
        }
        var end = tracks.SelectMany(static track => track.Clips.Select(static clip => clip.End).Concat(track.Markers.Select(static mark => mark.Time)));
        var rate = ClipReader.Seconds(root.Attribute("rate"), wrong);
        return new(name, rate > 0 ? rate : 60, root.Attribute("length") is { } length ? ClipReader.Seconds(length, wrong) : end.DefaultIfEmpty().Max(), tracks);
    }

    static TimelineClip ReadClip(XElement element, TrackKind kind, Func<XObject, string, Exception> wrong)
    {
        ClipReader.Check(element, ["name", "start", "length", "in", "speed", "loop", "motion"], wrong);
        var length = ClipReader.Seconds(element.Attribute("length"), wrong);
        var speed = element.Attribute("speed") == null ? 1 : ClipReader.Seconds(element.Attribute("speed"), wrong);
        var motion = kind == TrackKind.Animation ? ReadMotion(element, wrong) : null;
        return new(ClipReader.Seconds(element.Attribute("start"), wrong), length, motion, ClipReader.Seconds(element.Attribute("in"), wrong), speed);
    }

    static Clip ReadMotion(XElement element, Func<XObject, string, Exception> wrong)
    {
        if (element.Attribute("motion") is not { } motion) return ClipReader.Read(element, wrong);
        return Clip.Shared.TryGetValue(motion.Value, out var clip) ? clip : throw wrong(motion, $"no motion '{motion.Value}'");
    }

    static TimelineMarker ReadMarker(XElement element, Func<XObject, string, Exception> wrong)
    {
        ClipReader.Check(element, ["at", "call", "with"], wrong);
        return new(ClipReader.Seconds(element.Attribute("at"), wrong), ClipReader.Need(element, "call", wrong), element.Attribute("with")?.Value);
    }
}
