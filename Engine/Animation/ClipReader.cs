/*
 * Turns the XML of a motion into a Clip and reports each fault at the place where it lies. The
 * text version of Read goes through Top, which parses and also makes the error factory; the
 * element version gets both from its caller. The helpers throw whatever that factory returns. A
 * track's keys are passed on as words, so a key that does not fit its value only shows when the
 * clip is bound.
 */
using System.Xml;
using System.Xml.Linq;
using Pelso.Engine.Assets;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Animation;

/// <summary>
/// Reads a motion: <c>track on="body" set="scale" keys="0:0.9 0.2:1" ease="out-quad"</c> and
/// <c>event at="0.1" call="PlaySound" with="3"</c>, inside an element with a name, a length and perhaps loop="yes".
/// </summary>
public static class ClipReader
{
    /// <summary>A motion that is a file of its own.</summary>
    public static Clip Read(string file, string text) => Read(Top(file, text, "clip", out var wrong), wrong);

    /// <param name="wrong">makes the error for a place in the file</param>
    public static Clip Read(XElement element, Func<XObject, string, Exception> wrong)
    {
        var tracks = new List<ClipTrack>();
        var events = new List<ClipEvent>();
        foreach (var child in element.Elements())
        {
            if (child.Name == "track") tracks.Add(ReadTrack(child, wrong));
            else if (child.Name == "event")
            {
                Check(child, ["at", "call", "with"], wrong);
                // Without 'at' the event falls at 0; without 'with' its argument is null, which
                // differs from an empty one.
                events.Add(new(Seconds(child.Attribute("at"), wrong), Need(child, "call", wrong), child.Attribute("with")?.Value));
            }
            else throw wrong(child, $"'{child.Name}' is neither track nor event");
        }
        var loop = element.Attribute("loop") switch
        {
            null or { Value: "no" } => false,
            { Value: "yes" } => true,
            { } other => throw wrong(other, $"'{other.Value}' in 'loop' is neither yes nor no"),
        };
        return new(Need(element, "name", wrong), Seconds(element.Attribute("length"), wrong), loop, tracks, events);
    }

    /// <summary>
    /// The factory is assigned before the root's name is checked, since that check already throws
    /// through it.
    /// </summary>
    internal static XElement Top(string file, string text, string name, out Func<XObject, string, Exception> wrong)
    {
        XElement root;
        // SetLineInfo keeps the line numbers that later errors report; without it they would be 0.
        try { root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!; }
        catch (XmlException fault) { throw new TextFileException(file, fault.LineNumber, fault.Message); }
        wrong = (place, message) => new TextFileException(file, ((IXmlLineInfo)place).LineNumber, message);
        return root.Name == name ? root : throw wrong(root, $"'{root.Name}' in place of '{name}'");
    }

    internal static ClipTrack ReadTrack(XElement element, Func<XObject, string, Exception> wrong)
    {
        Check(element, ["on", "set", "keys", "ease", "delay"], wrong);
        // The delay shifts the keys: "0:0 0.2:1" with a delay of 0.5 runs from 0.5 to 0.7.
        return new(element.Attribute("on")?.Value ?? "", Need(element, "set", wrong), Need(element, "keys", wrong),
            ReadEase(element.Attribute("ease"), wrong), Seconds(element.Attribute("delay"), wrong));
    }

    internal static void Check(XElement element, ReadOnlySpan<string> words, Func<XObject, string, Exception> wrong)
    {
        // A misspelt 'eas' would otherwise go unnoticed and leave the track linear.
        foreach (var attribute in element.Attributes())
            if (!words.Contains(attribute.Name.LocalName)) throw wrong(attribute, $"'{element.Name}' has no '{attribute.Name}'");
    }

    internal static string Need(XElement element, string name, Func<XObject, string, Exception> wrong) =>
        element.Attribute(name)?.Value ?? throw wrong(element, $"'{element.Name}' needs '{name}'");

    /// <summary>
    /// Absent means 0, but a text that is there and can't be read is an error.
    /// </summary>
    internal static float Seconds(XAttribute? attribute, Func<XObject, string, Exception> wrong) =>
        attribute == null ? 0 : Values.Seconds(attribute.Value) ?? throw wrong(attribute, $"'{attribute.Value}' is no time");

    static Ease ReadEase(XAttribute? attribute, Func<XObject, string, Exception> wrong) =>
        attribute == null ? Ease.Linear : Ease.Find(attribute.Value) ?? throw wrong(attribute, $"no ease '{attribute.Value}'");
}
