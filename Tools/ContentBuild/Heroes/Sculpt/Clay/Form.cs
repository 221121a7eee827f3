using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A surface made of triangles.</summary>
/// <param name="look">what it is made of, by place on the surface: along, around, and centimetres from its border</param>
/// <param name="group">forms of one group grow into each other without a line</param>
/// <param name="points">how many it will have, if that is known</param>
sealed class Form(Func<Vector3, Stuff> look, int group, int points)
{
    public List<Vector3> Points { get; private init; } = new(points);
    public List<Vector3> Marks { get; private init; } = new(points);
    public List<int> Corners { get; private set; } = [];
    public Vector3[] Normals { get; private set; } = [];
    public Func<Vector3, Stuff> Look => look;
    public int Group => group;

    public FigurePart Part { get; init; }

    /// <summary>Drawn over the head.</summary>
    public bool IsBefore { get; init; }

    /// <summary>Clothes, or the body itself.</summary>
    public bool IsWorn { get; init; }

    /// <summary>Throws no shadow.</summary>
    public bool IsLight { get; init; }

    /// <summary>Too thin for the band of light along outlines, which would cover it.</summary>
    public bool IsFine { get; init; }

    /// <summary>The same surface, which can be moved by itself.</summary>
    public Form Copy() => new(look, group, 0)
    {
        Points = [.. Points], Normals = [.. Normals], Marks = Marks, Corners = Corners, Part = Part, IsBefore = IsBefore, IsWorn = IsWorn, IsLight = IsLight,
        IsFine = IsFine,
    };

    public int Add(Vector3 point, Vector3 mark)
    {
        Points.Add(point);
        Marks.Add(mark);
        return Points.Count - 1;
    }

    public void Triangle(int a, int b, int c)
    {
        Corners.Add(a);
        Corners.Add(b);
        Corners.Add(c);
    }

    public void Grid(int first, int rows, int columns)
    {
        Corners.EnsureCapacity(Corners.Count + 6 * rows * columns);
        for (var row = 0; row < rows - 1; row++)
            for (var column = 0; column < columns - 1; column++)
            {
                var a = first + row * columns + column;
                Triangle(a, a + 1, a + columns);
                Triangle(a + 1, a + columns + 1, a + columns);
            }
    }

    /// <param name="columns">of a grid that closes: joins its first and its last one</param>
    public Form Smooth(int columns = 0)
    {
        var normals = new Vector3[Points.Count];
        for (var i = 0; i < Corners.Count; i += 3)
        {
            var (a, b, c) = (Corners[i], Corners[i + 1], Corners[i + 2]);
            var normal = Vector3.Cross(Points[b] - Points[a], Points[c] - Points[a]);
            normals[a] += normal;
            normals[b] += normal;
            normals[c] += normal;
        }
        for (var row = 0; columns > 0 && row + columns <= normals.Length; row += columns)
            normals[row] = normals[row + columns - 1] = normals[row] + normals[row + columns - 1];
        for (var i = 0; i < normals.Length; i++) normals[i] = normals[i].Unit();
        Normals = normals;
        return this;
    }

    /// <summary>Light falls on a closed grid as on the large form below its folds and muscles, which would break its shade into patches.</summary>
    /// <param name="columns">with the last one, which is the first again</param>
    /// <param name="along">rows that each place is evened out with, to both sides</param>
    /// <param name="around">the same of columns</param>
    public Form Calm(int columns, int along, int around)
    {
        var rows = Normals.Length / columns;
        var old = new Vector3[Math.Max(rows, columns)];
        for (var pass = 0; pass < 2; pass++)
        {
            for (var column = 0; column < columns; column++) Even(column, columns, rows, along, i => Math.Clamp(i, 0, rows - 1));
            for (var row = 0; row < rows; row++) Even(row * columns, 1, columns, around, i => (i + columns - 1) % (columns - 1));
        }
        for (var i = 0; i < rows * columns; i++) Normals[i] = Normals[i].Unit();
        return this;

        // each becomes the middle of its neighbours in a row or column
        void Even(int first, int step, int count, int reach, Func<int, int> within)
        {
            for (var i = 0; i < count; i++) old[i] = Normals[first + i * step];
            var sum = Vector3.Zero;
            for (var i = -reach; i <= reach; i++) sum += old[within(i)];
            for (var i = 0; i < count; i++)
            {
                Normals[first + i * step] = sum / (2 * reach + 1);
                sum += old[within(i + reach + 1)] - old[within(i - reach)];
            }
        }
    }

    /// <summary>Light falls on it as on one round form with whatever else surrounds the hips, so that no border shows between them.</summary>
    /// <param name="wide">that form's half width, in centimetres</param>
    /// <param name="share">how much it does, by centimetres above the hips</param>
    public void Round(Place hips, float wide, Func<float, float> share)
    {
        const float deep = 10;
        for (var i = 0; i < Normals.Length; i++)
        {
            // the normals of a limb look inwards
            var at = hips.From(Points[i]);
            var round = -hips.Way(at.X / (wide * wide), 0, at.Z / (deep * deep)).Unit();
            Normals[i] = Vector3.Lerp(Normals[i], round, share(at.Y)).Unit();
        }
    }

    /// <summary>Light falls on it as if it were not bent along a way, so that it goes unseen between limbs that run there.</summary>
    public void Flatten(Vector3 way)
    {
        for (var i = 0; i < Normals.Length; i++) Normals[i] = (Normals[i] - way * Vector3.Dot(Normals[i], way)).Unit();
    }

    /// <summary>Parts it in two that look like one, of which the second lies behind the head.</summary>
    /// <param name="isBehind">by place on the surface</param>
    public Form Behind(Func<Vector3, bool> isBehind) => Split(corner => isBehind(Marks[corner]), false);

    /// <summary>The same, but the second is drawn over the head.</summary>
    /// <param name="isBefore">by place in the world</param>
    public Form Before(Func<Vector3, bool> isBefore) => Split(corner => isBefore(Points[corner]), true);

    Form Split(Func<int, bool> isOther, bool isBefore)
    {
        var other = new Form(look, group, 0)
        {
            Points = Points, Marks = Marks, Normals = Normals, Part = Part, IsLight = IsLight, IsWorn = IsWorn, IsFine = IsFine, IsBefore = isBefore,
        };
        int[][] triangles = [.. Corners.Chunk(3)];
        Corners.Clear();
        foreach (var triangle in triangles) (isOther(triangle[0]) ? other : this).Corners.AddRange(triangle);
        return other;
    }

    /// <param name="turn">how the world's axes lie afterwards</param>
    public void Turn(Vector3 around, Place turn)
    {
        for (var i = 0; i < Points.Count; i++)
        {
            var (way, normal) = (Points[i] - around, Normals[i]);
            (Points[i], Normals[i]) = (around + turn.Way(way.X, way.Y, way.Z), turn.Way(normal.X, normal.Y, normal.Z));
        }
    }

    /// <param name="across">from one side of the plane to the other</param>
    public void Mirror(Vector3 middle, Vector3 across)
    {
        for (var i = 0; i < Points.Count; i++)
            (Points[i], Normals[i]) = (Points[i].Mirrored(middle, across), Vector3.Reflect(Normals[i], across));
        // copies share them
        Corners = [.. Enumerable.Reverse(Corners)];
    }
}
