using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hair, lock by lock, so that each can swing.</summary>
sealed class HairParts
{
    const float LongLock = 170;

    /// <summary>Degrees by which the wind takes long hair to the left.</summary>
    const string Blown = "Blown";

    /// <summary>The colour of the shadow that hair throws on skin.</summary>
    public static readonly SKColor Falling = new SKColor(0x9A, 0x50, 0x92).Thin(.34f);

    static readonly SKColor Away = new(0xD4, 0xB6, 0xDC);

    /// <summary>The strands of a lock on which a shadow ends, from its lit edge to its dark one, and how far it runs out on each.</summary>
    static readonly (float From, float To, float Further)[] _shaded = [(-1.4f, -.5f, 40), (-.52f, .1f, 120), (.08f, .56f, 70), (.54f, 1.4f, 180)];

    readonly Puppet _puppet;
    readonly HairLook _look;
    readonly HairPainter _painter;
    readonly Haircut _cut;
    readonly string _source;

    /// <param name="rim">colour of the light that falls on the right edge</param>
    public HairParts(Puppet puppet, HairLook look, SKColor skin, SKColor rim)
    {
        (_puppet, _look, _painter) = (puppet, look, new(look, skin, rim));
        _cut = _painter.Cut;
        _source = $"{look}{string.Join('\n', look.Parts)}{rim}{(look.IsShaven ? skin : null)}";
    }

    public void Add()
    {
        // every costume leaves it as it is
        _puppet.Source = _source;
        _puppet.Node("hairBack", "head", 0, -60);
        _puppet.Node("hairFront", "head", 0, -100);
        _puppet.Parameter(Blown, -120, 120);
        Behind();
        foreach (var (part, i) in _look.Of(HairLayer.Shaven).Select((part, i) => (part, i)))
            _puppet.Part($"shaven{i}", 117, _puppet.On("face"), c => _painter.Shaven(c, part));
        _puppet.Part("capRim", 139, _puppet.On("hairFront"), _painter.CapRim);
        var standing = _cut.Front.Count(l => l.Part.Layer == HairLayer.Side && l.Band.End.Y < -150);
        if (standing > 2) _puppet.Part("crownLine", 141.5f, _puppet.On("hairFront"), c => _painter.CrownLine(c, 104));
        _puppet.Part("cap", 142, _puppet.On("hairFront"), _painter.Cap, 60);
        var depth = new Dictionary<HairLayer, float> { [HairLayer.Side] = 140, [HairLayer.Fringe] = 144, [HairLayer.Top] = 152 };
        for (var i = 0; i < _cut.Front.Length; i++)
        {
            var (part, band, one) = (_cut.Front[i].Part, _cut.Front[i].Band, _cut.Front[i]);
            var hangs = part.Layer == HairLayer.Side && band.End.Y > band.Beside(0, 0).Y;
            var low = part.Layer switch { HairLayer.Side => MathF.Max(90, band.End.Y), HairLayer.Top => 170, _ => 90 };
            Lock($"lock{i}", (part.IsOver ? 168 : depth[part.Layer]) + i * .02f, "hairFront", band, hangs,
                c => _painter.Lock(c, one, -150, low, part.Layer == HairLayer.Side ? .55f : 1, _cut.Scalp));
        }
        if (_look.Of(HairLayer.Furrow).Any()) _puppet.Part("furrows", 154, _puppet.On("hairFront"), _painter.Furrows, 40);
        if (_look.IsSmooth) _puppet.Part("crown", 148.5f, _puppet.On("hairFront"), _painter.Crown, 40);
        if (_look.IsShaven) _puppet.Part("crown", 153, _puppet.On("hairFront"), _painter.Hairline, 40);
        _puppet.Source = null;
    }

    void Behind()
    {
        var mass = _look.Of(HairLayer.Mass).FirstOrDefault();
        var end = _cut.Back.Select(l => l.Band.End.Y).Append(mass == null ? 0 : Curve.Points(mass.Line).Max(p => p.Y)).Max();
        if (_cut.Mass == null)
        {
            _puppet.Node("skull", "hairBack", 0, -20);
            // under longer hair it is not seen
            if (_look.IsShaven)
            {
                HeadTurn.Skull(_puppet, "skull");
                _puppet.Bend("Nod", "skull", RigChannel.Y, 9);
            }
            _puppet.Part("backScalp", 9, _puppet.On("skull"), _painter.Scalp);
        }
        else
        {
            _puppet.Node("massA", "hairBack", 0, -20, new RigSpring(new(0, MathF.Max(120, end)), 70, 9, .6f, .6f, .5f));
            _puppet.Node("massB", "massA", 0, end * .45f, new RigSpring(new(0, MathF.Max(200, end)), 50, 7, .8f, .7f, 1f));
            foreach (var node in new[] { "massA", "massB" }) _puppet.Bend(Blown, node, RigChannel.Angle, .5f);
            _puppet.Part("mass", 10, _puppet.Along(p => p.Y, (-20, "hairBack"), (end * .5f, "massA"), (end, "massB")),
                c => _painter.Mass(c, _cut.Mass, end), 45);
        }
        var tone = Shades.Hair(_look.Color);
        var deep = tone.Shade.Mix(tone.Line, .18f).Thin(.8f);
        var hasTwoTails = _cut.Back.Where(static one => one.IsTail).Select(static one => MathF.Sign(one.Band.Beside(0, 0).X)).Distinct().Count() > 1;
        for (var i = 0; i < _cut.Back.Length; i++)
        {
            var (one, behind) = (_cut.Back[i], _cut.Behind[i]);
            Lock($"back{i}", 12 + i * .02f, "hairBack", one.Band, true, c => c.Layer(SKBlendMode.SrcOver, () =>
            {
                _painter.Lock(c, one, -80, end, .6f, behind);
                // shoulders stand out from the hair that falls behind them
                c.Layer(SKBlendMode.SrcATop, () =>
                {
                    c.Spot(0, 250, 190, 270, deep, .5f);
                    using var head = HeadShadow(one.Band);
                    // a tail keeps its strands in it
                    c.Fill(head, one.IsTail ? tone.Shade.Mix(tone.Line, .06f).Thin(.6f) : tone.Shade.Mix(tone.Line, .42f).Thin(.85f));
                });
                // of two tails the one that is further from the lamp lies in the shade
                if (hasTwoTails && one.IsTail && one.Band.End.X > 0) c.DrawColor(Away, SKBlendMode.Modulate);
            }));
        }
    }

    /// <summary>
    /// The lamp stands on the left, so the head throws its shadow to the right on the hair behind it; on each strand of a lock it runs out in a point.
    /// </summary>
    static SKPath HeadShadow(Ribbon band)
    {
        const float reach = 132, steps = 40;
        var middle = new SKPoint(26, -24);
        return _shaded.Select(strand =>
        {
            var (from, to, further) = strand;
            var (half, at) = ((to - from) / 2, (to + from) / 2);
            var whole = 0f;
            for (var t = 0f; t <= 1; t += 1 / steps)
                if (SKPoint.Distance(band.Point(t, at * band.DarkEdge), middle) < reach) whole = t;
            var tip = MathF.Min(1, whole + further / band.Length);
            return band.Slice(0, tip, t => band.DarkEdge * (at - half * Left(t)), t => band.DarkEdge * (at + half * Left(t)));

            float Left(float t) => 1 - MathF.Pow(MathF.Max(0, t - whole) / MathF.Max(.01f, tip - whole), .9f);
        }).United();
    }

    /// <param name="hangs">false for what lies on the head or stands up from it, however long it is</param>
    void Lock(string name, float depth, string parent, Ribbon band, bool hangs, Action<SKCanvas> paint)
    {
        var (root, middle, tip) = (band.Beside(.1f, 0), band.Beside(.5f, 0), band.End);
        // what ends beside the face must not swing across eyes or mouth
        var frames = parent == "hairFront" && MathF.Abs(tip.X) < 116 && tip.Y is > -20 and < 120;
        var free = hangs && !frames && band.Length > LongLock;
        var (drag, hang) = frames ? (.2f, .08f) : free ? (.55f, .45f) : hangs ? (.42f, .45f) : (.26f, .15f);
        _puppet.Node(name, parent, root.X, root.Y, new RigSpring(new(tip.X, tip.Y), 70, 7.5f, drag, hang, free ? 1.1f : frames ? .15f : .8f));
        var stops = new List<(float, string)> { (.05f, parent), (free ? .6f : 1, name) };
        if (free)
        {
            _puppet.Node(name + "b", name, middle.X, middle.Y, new RigSpring(new(tip.X, tip.Y), 48, 6.5f, .8f, .5f, 1.4f));
            stops.Add((1, name + "b"));
            // what falls before the shoulders would cross the face
            if (parent == "hairBack")
                foreach (var node in new[] { name, name + "b" }) _puppet.Bend(Blown, node, RigChannel.Angle, .5f);
        }
        _puppet.Part(name, depth, _puppet.Along(band.Along, [.. stops]), paint, MathF.Max(14, band.Length / 7));
    }

    /// <summary>The shadow that the hair throws on the face; shorn hair lies close.</summary>
    public SKPath Shadow() => _look.IsShaven ? _cut.OverFace.Moved(1, 5) : _cut.OverFace.Moved(6, 17);
}
