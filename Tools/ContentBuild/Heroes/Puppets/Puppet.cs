using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Tells which nodes carry a place of the resting figure, and how much the second one does.</summary>
delegate (int A, int B, float Share) Hold(SKPoint place);

/// <summary>Builds a rig: joints, parameters, and parts that are painted where they lie on the resting figure.</summary>
/// <param name="density">pixels of the atlas per unit</param>
/// <param name="isSeen">whether anybody will see a part of this name and depth; by default all are painted</param>
/// <param name="room">what will be seen of the resting figure; by default all</param>
/// <param name="still">the parameters of the only pose that it will take; by default it takes all</param>
sealed class Puppet(float density, Func<string, float, bool>? isSeen = null, SKRect? room = null, IReadOnlyDictionary<string, float>? still = null)
{
    /// <summary>The mesh of what never bends, and half the size of what lies on one place of the head.</summary>
    const float Whole = 400, Small = 70;

    /// <summary>A suit has a heavy outline; hands and what they hold keep their thin lines, and light and shadow have none.</summary>
    static readonly string[] _fine = ["hand", "carried", "coming", "weapon", ArmParts.Trail, "core", "shadow"];

    readonly List<RigNode> _nodes = [];
    readonly List<RigParameter> _parameters = [];
    readonly List<Piece> _pieces = [];
    readonly List<(Piece Piece, string Parameter, (float At, Func<SKPoint, SKPoint>? Move)[] Keys)> _morphs = [];
    readonly List<RigBend> _bends = [];
    readonly List<RigSway> _sways = [];
    readonly List<RigClip> _clips = [];

    /// <summary>Whether trunk and legs have a shaded side of their own.</summary>
    public bool IsLit { get; init; }

    /// <summary>How far from the middle of the body the arms begin.</summary>
    public float Sleeves { get; set; }

    /// <summary>The light of a lantern on whoever holds it.</summary>
    public SKColor? Glow { get; init; }

    /// <summary>The light on a fighter.</summary>
    public SuitLight? Light { get; init; }

    /// <summary>How much finer than the rest the thing in the right hand is painted, which comes nearer to the viewer than anything else.</summary>
    public float Fineness { get; init; } = 1;

    /// <summary>All that the paintings of the next parts depend on, where other puppets have the same.</summary>
    public string? Source { private get; set; }

    public void Node(string name, string? parent, float x, float y, RigSpring? spring = null) =>
        _nodes.Add(new RigNode(name, parent == null ? -1 : NodeOf(parent), new(x, y), spring));

    public void Parameter(string name, float min, float max, float rest = 0, bool steps = false, bool blinks = false) =>
        _parameters.Add(new RigParameter(name, min, max, rest, steps, blinks));

    public void Bend(string parameter, string node, RigChannel channel, params (float At, float Amount)[] keys) =>
        _bends.Add(new RigBend(ParameterOf(parameter), NodeOf(node), channel, [.. keys.Select(k => k.At)], [.. keys.Select(k => k.Amount)]));

    /// <summary>A node follows a parameter in proportion, over its whole range.</summary>
    public void Bend(string parameter, string node, RigChannel channel, float perUnit)
    {
        var p = _parameters[ParameterOf(parameter)];
        Bend(parameter, node, channel, (p.Min, p.Min * perUnit), (p.Max, p.Max * perUnit));
    }

    public void Sway(string parameter, float amount, float period, float phase = 0) =>
        _sways.Add(new RigSway(ParameterOf(parameter), amount, period, phase));

    public void Clips(IEnumerable<RigClip> clips) => _clips.AddRange(clips);

    /// <param name="depth">parts with a greater one are in front</param>
    /// <param name="cell">size of the mesh's cells: the smaller, the smoother it bends</param>
    /// <param name="detail">how many times the usual pixels it has, for what is only seen from near</param>
    public Piece Part(string name, float depth, Hold hold, Action<SKCanvas> paint, float cell = Whole, float detail = 1) =>
        Add(new Piece(name, depth, hold, Painted(name, depth, hold, paint, detail), cell));

    /// <summary>A part whose mesh ends exactly at an outline, so that others can be clipped by it.</summary>
    public Piece Shape(string name, float depth, Hold hold, SKPath outline, Action<SKCanvas> paint) =>
        Add(new Piece(name, depth, hold, Painted(name, depth, hold, paint), 0) { Outline = new SKPath(outline) });

    Painting Painted(string name, float depth, Hold hold, Action<SKCanvas> paint, float detail = 1)
    {
        var fine = density * detail * (name.StartsWith("weapon", StringComparison.Ordinal) ? Fineness : 1);
        if (isSeen?.Invoke(name, depth) == false) return Painting.Nothing;
        var lit = IsLit && FarShade.Covers(name, depth) ? c => FarShade.Draw(c, name, paint) : paint;
        if (IsLit && HeadShadow.Covers(name, depth)) lit = Shadowed(lit);
        var isBold = Light != null && !Array.Exists(_fine, form => name.StartsWith(form, StringComparison.Ordinal))
            && !Hangs(hold(default).A, [NodeOf("head")]);
        if (Light is { } light) lit = light.On(name, lit);
        if (Glow is { } glow && LanternLight.Covers(name)) return Painting.Of(c => LanternLight.Draw(c, name, glow, lit), fine, room, isBold);
        return Source is { } source && lit == paint ? SharedPaintings.Get(source, fine, room, (name, depth), paint)
            : Painting.Of(lit, fine, room, isBold);

        Action<SKCanvas> Shadowed(Action<SKCanvas> form) => c => HeadShadow.Draw(c, form, depth, Sleeves);
    }

    /// <summary>The same painting a second time at another depth, such as an arm that can lie behind the body.</summary>
    /// <param name="only">the places that this copy covers</param>
    public Piece Again(Piece piece, string name, float depth, Func<SKPoint, bool>? only = null)
    {
        var copy = Add(new Piece(name, depth, piece.Hold, piece.Painting, piece.Cell) { Outline = piece.Outline, Only = only });
        foreach (var (_, parameter, keys) in _morphs.Where(m => m.Piece == piece).ToList()) _morphs.Add((copy, parameter, keys));
        return copy;
    }

    public void Morph(Piece piece, string parameter, params (float At, Func<SKPoint, SKPoint>? Move)[] keys) => _morphs.Add((piece, parameter, keys));

    /// <summary>Moves all parts that hang on one of some nodes, whoever painted them.</summary>
    /// <param name="below">also those that hang on the nodes below</param>
    /// <param name="cell">the largest mesh that bends smoothly enough</param>
    public void Warp(string[] nodes, bool below, string parameter, float cell, params (float At, Func<SKPoint, SKPoint>? Move)[] keys)
    {
        var held = nodes.Where(name => _nodes.Exists(n => n.Name == name)).Select(NodeOf).ToHashSet();
        foreach (var piece in _pieces)
        {
            var (at, _, _) = piece.Hold(piece.Painting.Origin);
            if (!(below ? Hangs(at, held) : held.Contains(at))) continue;
            piece.Cell = MathF.Min(piece.Cell, cell);
            Morph(piece, parameter, keys);
        }
    }

    /// <summary>Gives all that hangs on a node another form than it was painted in, and moves the joints with it. Small hard things keep theirs.</summary>
    public void Reshape(string node, Func<SKPoint, SKPoint> move)
    {
        HashSet<int> held = [NodeOf(node)];
        foreach (var piece in _pieces.Where(piece => Hangs(piece.Hold(piece.Painting.Origin).A, held)))
        {
            var half = new SKPoint(piece.Painting.Picture.Width, piece.Painting.Picture.Height).Times(.5f / piece.Painting.Density);
            var middle = piece.Painting.Origin + half;
            piece.Form = piece.Cell < Whole || MathF.Max(half.X, half.Y) > Small ? move : p => p + move(middle) - middle;
        }
        for (var i = held.First() + 1; i < _nodes.Count; i++)
            if (Hangs(i, held))
                _nodes[i] = _nodes[i] with
                {
                    Pivot = Moved(_nodes[i].Pivot), Spring = _nodes[i].Spring is { } spring ? spring with { Tip = Moved(spring.Tip) } : null,
                };

        Vector2 Moved(Vector2 at) => Vector(move(new(at.X, at.Y)));
    }

    /// <summary>Whether a node is one of these or hangs below one.</summary>
    bool Hangs(int node, HashSet<int> held)
    {
        while (node >= 0 && !held.Contains(node)) node = _nodes[node].Parent;
        return node >= 0;
    }

    /// <summary>For a figure that is seen small: finer meshes would bend no smoother there, and each triangle takes time.</summary>
    /// <param name="cell">the smallest mesh's</param>
    public void Coarsen(float cell)
    {
        // Where a copy covers only some places, the cells are its border.
        foreach (var piece in _pieces.Where(static piece => piece.Only == null)) piece.Cell = MathF.Max(piece.Cell, cell);
    }

    public Hold On(string node)
    {
        var i = NodeOf(node);
        return _ => (i, i, 0);
    }

    /// <summary>Goes from node to node along a measure of the place, such as its height.</summary>
    public Hold Along(Func<SKPoint, float> measure, params (float At, string Node)[] stops)
    {
        var nodes = stops.Select(s => (s.At, Node: NodeOf(s.Node))).ToArray();
        return place =>
        {
            var at = measure(place);
            var next = Array.FindIndex(nodes, s => s.At >= at);
            if (next < 0) return (nodes[^1].Node, nodes[^1].Node, 0);
            if (next == 0) return (nodes[0].Node, nodes[0].Node, 0);
            var (a, b) = (nodes[next - 1], nodes[next]);
            return (a.Node, b.Node, (at - a.At) / (b.At - a.At));
        };
    }

    public Rig Build()
    {
        var ordered = _pieces.OrderBy(p => p.Depth).ToList();
        if (IsLit) CastShadow.Lay(ordered);
        var atlas = Atlas.Pack(ordered.Select(p => p.Painting).Distinct());
        var meshes = ordered.ToDictionary(p => p, Weave.Mesh);
        return new Rig(atlas.Picture)
        {
            Nodes = _nodes,
            Parameters = _parameters,
            Parts = [.. ordered.Select(Finish)],
            Bends = _bends,
            Morphs = [.. _morphs.Select(m => new RigMorph(ParameterOf(m.Parameter), ordered.IndexOf(m.Piece), [.. m.Keys.Select(k => k.At)],
                [.. m.Keys.Select(k => k.Move is { } move ? Array.ConvertAll(meshes[m.Piece].Places, p => Vector(move(p) - p)) : null)]))],
            Sways = _sways,
            Clips = _clips,
        };

        RigPart Finish(Piece piece)
        {
            var mesh = meshes[piece];
            var corner = atlas.Corners[piece.Painting];
            var points = Array.ConvertAll(mesh.Places, p =>
            {
                var (a, b, share) = piece.Hold(p);
                var drawn = (p - piece.Painting.Origin).Times(piece.Painting.Density) + corner;
                return new RigPoint(Vector(piece.Form?.Invoke(p) ?? p), Vector(drawn), (ushort)a, (ushort)b, share);
            });
            return new RigPart(piece.Name, points, mesh.Triangles, mesh.Rim,
                piece.Frame == null ? -1 : ordered.IndexOf(piece.Frame), piece.Opacity == null ? -1 : ParameterOf(piece.Opacity))
            {
                Switches = [.. piece.Switches.Select(s => new RigSwitch(ParameterOf(s.Parameter), s.From, s.To))],
            };
        }
    }

    /// <summary>Whether a parameter that goes in whole steps will ever be in this state.</summary>
    public bool Takes(string parameter, float state) => still == null || MathF.Abs(still.GetValueOrDefault(parameter, RestOf(parameter)) - state) <= .5f;

    public bool HasNode(string name) => _nodes.Exists(n => n.Name == name);
    public bool HasParameter(string name) => _parameters.Exists(p => p.Name == name);
    public bool Steps(string parameter) => _parameters[ParameterOf(parameter)].Steps;
    public float RestOf(string parameter) => _parameters[ParameterOf(parameter)].Rest;
    public int ParameterOf(string name) =>
        _parameters.FindIndex(p => p.Name == name) is >= 0 and var i ? i : throw new ArgumentException($"no parameter '{name}'");
    int NodeOf(string name) => _nodes.FindIndex(n => n.Name == name) is >= 0 and var i ? i : throw new ArgumentException($"no node '{name}'");

    Piece Add(Piece piece)
    {
        _pieces.Add(piece);
        return piece;
    }

    static Vector2 Vector(SKPoint p) => new(p.X, p.Y);
}

/// <summary>One part while the puppet is being built.</summary>
sealed class Piece(string name, float depth, Hold hold, Painting painting, float cell)
{
    public string Name => name;
    public float Depth => depth;
    public Hold Hold => hold;
    public Painting Painting { get; set; } = painting;
    public float Cell { get; set; } = cell;

    /// <summary>Where a place of the painting lies on the resting figure, if not where it was painted.</summary>
    public Func<SKPoint, SKPoint>? Form { get; set; }

    public SKPath? Outline { get; init; }

    public Func<SKPoint, bool>? Only { get; init; }
    public List<(string Parameter, float From, float To)> Switches { get; } = [];
    public string? Opacity { get; private set; }
    public Piece? Frame { get; private set; }

    /// <summary>Shows the part only while the parameter lies in this range.</summary>
    public Piece While(string parameter, float from, float to)
    {
        Switches.Add((parameter, from, to));
        return this;
    }

    /// <summary>Shows the part in one state of a parameter that goes in whole steps.</summary>
    public Piece In(string parameter, float state) => While(parameter, state - .5f, state + .5f);

    public Piece FadesBy(string parameter)
    {
        Opacity = parameter;
        return this;
    }

    public Piece Within(Piece frame)
    {
        Frame = frame;
        return this;
    }
}
