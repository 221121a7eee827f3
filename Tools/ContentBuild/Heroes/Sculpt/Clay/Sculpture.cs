using System.Numerics;
using System.Runtime.InteropServices;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A cross-section of a limb: where it is, and how far it reaches to its sides, its front and its back.</summary>
/// <param name="Square">2 is round, more has corners</param>
readonly record struct Ring(Vector3 At, float Wide, float Front, float Back, float Square = 2)
{
    public Ring(Vector3 at, float round) : this(at, round, round, round) { }
}

/// <summary>The forms of which a figure is built.</summary>
sealed partial class Sculpture
{
    public List<Form> Forms { get; } = [];

    /// <summary>What is added now is drawn over the head.</summary>
    public bool IsBefore { get; set; }

    /// <summary>What is added now throws no shadow.</summary>
    public bool IsLight { get; set; }

    /// <summary>Along the outline of what is added now runs no band of light.</summary>
    public bool IsFine { get; set; }

    /// <summary>By their side, -1 or 1.</summary>
    public Dictionary<int, ArmJoints> Arms { get; } = [];
    public Dictionary<int, (Vector3 Knee, Vector3 Ankle)> Legs { get; } = [];

    /// <summary>The ankles of those shoes that have been put on, with the toes in front.</summary>
    public List<Place> Feet { get; } = [];

    /// <summary>That of the figure, once its trunk is there.</summary>
    public StatueBody? Body { get; set; }

    /// <summary>What on the back of a suit nobody else has.</summary>
    public HashSet<Form> Pride { get; } = [];

    FigurePart _part;

    int _group = 1;

    /// <summary>What is added meanwhile belongs to a part that moves by itself.</summary>
    public void As(FigurePart part, Action build)
    {
        (var before, _part) = (_part, part);
        build();
        _part = before;
    }

    /// <summary>What is added meanwhile is the hero's pride.</summary>
    public void AsPride(Action build)
    {
        var before = Forms.Count;
        build();
        Pride.UnionWith(Forms[before..]);
    }

    /// <summary>What is added meanwhile becomes so many times larger, and stays where it stands.</summary>
    public void Sized(float by, Vector3 around, Action build)
    {
        var before = Forms.Count;
        build();
        foreach (var form in Forms[before..])
            for (var i = 0; i < form.Points.Count; i++) form.Points[i] = around + (form.Points[i] - around) * by;
    }

    public int NewGroup() => ++_group;

    readonly HashSet<int> _bodies = [];

    /// <summary>That of a body, of its clothes, and of what grows into them.</summary>
    public int NewBody()
    {
        _bodies.Add(++_group);
        return _group;
    }

    /// <summary>Takes the shape of another one, before anything is added.</summary>
    public void Copy(Sculpture other)
    {
        (_group, Body) = (other._group, other.Body);
        _bodies.UnionWith(other._bodies);
        foreach (var form in other.Forms)
        {
            Forms.Add(form.Copy());
            if (other.Pride.Contains(form)) Pride.Add(Forms[^1]);
        }
        foreach (var (side, arm) in other.Arms) Arms[side] = arm;
        foreach (var (side, leg) in other.Legs) Legs[side] = leg;
        Feet.AddRange(other.Feet);
    }

    static Func<Vector3, Stuff> Plain(Stuff stuff) => _ => stuff;

    /// <summary>A limb through rings.</summary>
    /// <param name="front">to where the fronts of its rings look</param>
    /// <param name="bumps">muscles and folds: centimetres to add at a place along (0 to 1) and around (0 right, .25 front, .5 left, .75 back)</param>
    public Form Tube(Func<Vector3, Stuff> look, Vector3 front, Ring[] rings, Func<float, float, float>? bumps = null, int group = 0, int along = 72,
        int around = 56) =>
        Tube(look, _ => front, rings, bumps, group, along, around);

    public Form Tube(Func<Vector3, Stuff> look, Func<float, Vector3> front, Ring[] rings, Func<float, float, float>? bumps = null, int group = 0,
        int along = 72, int around = 56)
    {
        return Skin(look, [.. Enumerable.Range(0, along + 1).Select(row => row / (float)along)], around, group, t =>
        {
            var (ring, place) = (Between(rings, t), Section(rings, t, front(t)));
            return turn => On(ring, place, turn, bumps?.Invoke(t, turn) ?? 0);
        });
    }

    /// <summary>Cloth that has come to rest round a limb.</summary>
    /// <param name="folds">centimetres to add at a place along and around</param>
    public Form Tube(Func<Vector3, Stuff> look, SlackCloth cloth, Func<float, float, float> folds, int group)
    {
        const int fine = 5, around = 96;
        return Skin(look, [.. Enumerable.Range(0, (cloth.Rows - 1) * fine + 1).Select(i => i / (float)fine)], around, group,
            row => turn => cloth.On(row, turn, folds(cloth.Mark(row), turn)), cloth.Mark);
    }

    /// <param name="along">each row</param>
    /// <param name="on">a point of a row, by its place around</param>
    /// <param name="mark">how far along a row is, from 0 to 1</param>
    Form Skin(Func<Vector3, Stuff> look, float[] along, int around, int group, Func<float, Func<float, Vector3>> on, Func<float, float>? mark = null)
    {
        var columns = around + 1;
        var form = New(look, group, along.Length * columns + 2);
        List<(Vector3 Middle, float Far)> middles = [];
        foreach (var row in along)
        {
            var (at, t, sum) = (on(row), mark?.Invoke(row) ?? row, Vector3.Zero);
            for (var column = 0; column <= around; column++)
            {
                var point = at(column % around / (float)around);
                if (column > 0) sum += point;
                form.Add(point, new(t, column / (float)around, 0));
            }
            var middle = sum / around;
            middles.Add((middle, middles.Count == 0 ? 0 : middles[^1].Far + Vector3.Distance(middles[^1].Middle, middle)));
        }
        for (var i = 0; i < form.Marks.Count; i++)
            form.Marks[i] = form.Marks[i] with { Z = MathF.Min(form.Marks[i].X, 1 - form.Marks[i].X) * middles[^1].Far };
        form.Grid(0, along.Length, columns);
        // both ends are shut
        foreach (var row in new[] { 0, along.Length - 1 })
        {
            var middle = form.Add(middles[row].Middle, form.Marks[row * columns]);
            for (var i = 0; i < around; i++)
                if (row == 0) form.Triangle(row * columns + i + 1, row * columns + i, middle);
                else form.Triangle(row * columns + i, row * columns + i + 1, middle);
        }
        return form.Smooth(columns);
    }

    /// <summary>The cross-section at a place along a limb, looking along it upwards.</summary>
    public static Place Section(Ring[] rings, float t, Vector3 front) =>
        Place.Along(Between(rings, t).At, Between(rings, MathF.Min(1, t + .02f)).At - Between(rings, MathF.Max(0, t - .02f)).At, front);

    /// <summary>A point on the skin of a limb, or so many centimetres off it.</summary>
    public static Vector3 On(Ring ring, Place place, float turn, float off)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return place.At(Bent(cos) * ring.Wide + cos * off, 0, Bent(sin) * (sin > 0 ? ring.Front : ring.Back) + sin * off);

        float Bent(float x) => MathF.Sign(x) * MathF.Pow(MathF.Abs(x), 2 / ring.Square);
    }

    public Form Tube(Stuff stuff, Vector3 front, Ring[] rings, Func<float, float, float>? bumps = null, int group = 0, int along = 72, int around = 56) =>
        Tube(Plain(stuff), front, rings, bumps, group, along, around);

    public static Ring Between(Ring[] rings, float t)
    {
        var at = Math.Clamp(t, 0, 1) * (rings.Length - 1);
        var i = Math.Min((int)at, rings.Length - 2);
        var f = at - i;
        var (a, b, c, d) = (rings[Math.Max(0, i - 1)], rings[i], rings[i + 1], rings[Math.Min(rings.Length - 1, i + 2)]);
        return new(new(Mix(r => r.At.X), Mix(r => r.At.Y), Mix(r => r.At.Z)), Mix(r => r.Wide), Mix(r => r.Front), Mix(r => r.Back), Mix(r => r.Square));

        float Mix(Func<Ring, float> of)
        {
            var (p, q, r, s) = (of(a), of(b), of(c), of(d));
            return q + .5f * f * (r - p + f * (2 * p - 5 * q + 4 * r - s + f * (3 * (q - r) + s - p)));
        }
    }

    /// <summary>Cloth or plate: a surface through a rule, with thickness.</summary>
    /// <param name="shape">by place from 0 to 1 along and across</param>
    public Form Sheet(Func<Vector3, Stuff> look, Func<float, float, Vector3> shape, float thick = .5f, Stuff? lining = null, int along = 48, int across = 48,
        int group = 0)
    {
        var form = New(look, group, (along + 1) * (across + 1));
        var points = new Vector3[along + 1, across + 1];
        for (var i = 0; i <= along; i++)
            for (var j = 0; j <= across; j++)
                points[i, j] = shape(i / (float)along, j / (float)across);
        var inside = Border(points);
        for (var i = 0; i <= along; i++)
            for (var j = 0; j <= across; j++)
                form.Add(points[i, j], new(i / (float)along, j / (float)across, inside[i, j]));
        form.Grid(0, along + 1, across + 1);
        form.Smooth();
        if (thick <= 0) return form;
        var (outer, size) = (form.Normals, form.Points.Count);
        // the inner side and the edge between both
        var back = lining == null ? look : Plain(lining);
        var inner = New(mark => mark.Z < -.5f ? look(mark with { Z = 0 }) : back(mark), form.Group, size);
        for (var i = 0; i < size; i++) inner.Add(form.Points[i] - outer[i] * thick, form.Marks[i]);
        inner.Grid(0, along + 1, across + 1);
        inner.Corners.Reverse();
        inner.Smooth();
        var edge = New(mark => look(mark), form.Group);
        List<int> border = [.. Enumerable.Range(0, across), .. Enumerable.Range(0, along).Select(i => i * (across + 1) + across),
            .. Enumerable.Range(0, across).Select(j => along * (across + 1) + across - j),
            .. Enumerable.Range(0, along).Select(i => (along - i) * (across + 1)), 0];
        foreach (var i in border)
        {
            edge.Add(form.Points[i], form.Marks[i]);
            edge.Add(inner.Points[i], form.Marks[i]);
        }
        edge.Grid(0, border.Count, 2);
        edge.Smooth();
        return form;
    }

    /// <summary>How far each point is from the border, along the surface.</summary>
    static float[,] Border(Vector3[,] points)
    {
        var (rows, columns) = (points.GetLength(0), points.GetLength(1));
        var border = new float[rows, columns];
        MemoryMarshal.CreateSpan(ref border[0, 0], border.Length).Fill(float.MaxValue);
        for (var i = 0; i < rows; i++)
        {
            Go(i, 0, 0, 1, columns);
            Go(i, columns - 1, 0, -1, columns);
        }
        for (var j = 0; j < columns; j++)
        {
            Go(0, j, 1, 0, rows);
            Go(rows - 1, j, -1, 0, rows);
        }
        return border;

        void Go(int i, int j, int down, int right, int count)
        {
            var far = 0f;
            for (var k = 0; k < count; k++, i += down, j += right)
            {
                if (k > 0) far += Vector3.Distance(points[i - down, j - right], points[i, j]);
                border[i, j] = MathF.Min(border[i, j], far);
            }
        }
    }

    /// <summary>One without any surface yet.</summary>
    /// <param name="points">how many it will have, if that is known</param>
    public Form New(Func<Vector3, Stuff> look, int group, int points = 0)
    {
        var form = new Form(look, group > 0 ? group : NewGroup(), points)
        {
            IsBefore = IsBefore, IsLight = IsLight, IsFine = IsFine, IsWorn = _bodies.Contains(group), Part = _part,
        };
        Forms.Add(form);
        return form;
    }
}
