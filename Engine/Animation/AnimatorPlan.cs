/*
 * Reads an animator's element into layers of named clips and throws the exception made by the
 * wrong delegate at the first mistake. Animator.ReadContent calls Read once for an element and
 * keeps the plan there as an annotation. Each instance then builds its own layers from Layers,
 * while the first one also walks Elements to bind and check every clip.
 */
using System.Xml.Linq;

namespace Pelso.Engine.Animation;

/// <summary>The layers and states of an animator as its template describes them, shared by all instances.</summary>
sealed class AnimatorPlan
{
    public const string FirstLayer = "Base Layer";

    public List<(string Name, string Entry, float Weight, Dictionary<string, Clip> States)> Layers { get; } = [];
    /// <summary>
    /// Keeps each clip's element, so that a mistake found while binding can be reported at its
    /// place.
    /// </summary>
    public List<(Clip Clip, XElement Element)> Elements { get; } = [];

    public static AnimatorPlan Read(XElement content, Func<XObject, string, Exception> wrong)
    {
        var plan = new AnimatorPlan();
        // States outside a layer element form layer 0, even if they are written after the layer
        // elements.
        if (content.Elements("state").Any()) plan.AddLayer(content, FirstLayer, "", 1, wrong);
        foreach (var element in content.Elements())
        {
            if (element.Name == "state") continue;
            if (element.Name != "layer") throw wrong(element, $"'{element.Name}' is neither state nor layer");
            ClipReader.Check(element, ["name", "default", "weight"], wrong);
            var weight = element.Attribute("weight") is { } written
                ? Templates.Values.Numbers(written.Value, 1)?[0] ?? throw wrong(written, $"'{written.Value}' is no weight")
                : 1;
            plan.AddLayer(element, ClipReader.Need(element, "name", wrong), element.Attribute("default")?.Value ?? "", weight, wrong);
        }
        return plan;
    }

    void AddLayer(XElement element, string name, string entry, float weight, Func<XObject, string, Exception> wrong)
    {
        var states = new Dictionary<string, Clip>();
        foreach (var state in element.Elements("state"))
        {
            ClipReader.Check(state, ["name", "length", "loop", "motion"], wrong);
            var clip = ReadState(state, wrong);
            // Names need to be unique only within their layer.
            if (!states.TryAdd(ClipReader.Need(state, "name", wrong), clip)) throw wrong(state, $"two states '{clip.Name}'");
            Elements.Add((clip, state));
        }
        // Checked after all states are read, so the default may name any of them.
        if (entry.Length > 0 && !states.ContainsKey(entry)) throw wrong(element, $"no state '{entry}'");
        // Without a default the first state written is the entry. A layer with no states gets an
        // empty one, which Animator starts without a warning.
        Layers.Add((name, entry.Length > 0 ? entry : states.Keys.FirstOrDefault() ?? "", weight, states));
    }

    /// <summary>A state of its own, or one that is a motion of the look.</summary>
    static Clip ReadState(XElement state, Func<XObject, string, Exception> wrong)
    {
        if (state.Attribute("motion") is not { } motion) return ClipReader.Read(state, wrong);
        if (state.HasElements) throw wrong(state, "a state has either a motion or tracks");
        // The shared clip keeps its own name, which may differ from the state's; Animator.Override
        // goes by the clip's. It must be in Shared before the template is read.
        return Clip.Shared.TryGetValue(motion.Value, out var clip) ? clip : throw wrong(motion, $"no motion '{motion.Value}'");
    }
}
