using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Inks the borders of depth, crease and material.</summary>
sealed class SculptLines(Raster raster, GloryLight light)
{
    static readonly Vector<float> _lanes = Vector.ConvertToSingle(Vector<int>.Indices);

    readonly int _width = raster.Width, _height = raster.Height;

    /// <summary>How strong the line is at each pixel, and to which pixel it belongs.</summary>
    public (Sheet<float> Strength, Sheet<int> Owner) Draw()
    {
        var (lines, owners) = (new Sheet<float>(_width * _height, isBlank: true), new Sheet<int>(_width * _height, isBlank: true));
        List<(int At, float Width)> found = [];
        using var isFound = new Sheet<bool>(_width * _height, isBlank: true);
        for (var y = 2; y < _height - 2; y++)
        {
            var ((from, to), (fromBelow, toBelow)) = (raster.Filled(y), raster.Filled(y + 1));
            for (var x = Math.Max(2, Math.Min(from, fromBelow) - 1); x < Math.Min(Math.Max(to, toBelow), _width - 2); x++)
            {
                var i = y * _width + x;
                if (!GoesOn(i, i + 1, 1)) Test(i, i + 1, 1);
                if (!GoesOn(i, i + _width, _width)) Test(i, i + _width, _width);
            }
        }
        foreach (var (at, width) in found)
            if (!IsSpeck(isFound, at)) Stamp(lines, owners, at, width);
        SoftBorder.Draw(lines, _width, _height, .25f, .5f);
        return (lines, owners);

        void Test(int a, int b, int step)
        {
            if (raster.Near[a] == 0 && raster.Near[b] == 0) return;
            // what shows two pixels wide between other things has no border in its midst
            if (raster.Forms.IsSame(a, b) && !raster.Forms.IsSame(a - step, a) && !raster.Forms.IsSame(b, b + step)) return;
            var width = Width(a, b, step);
            if (width <= 0) return;
            var owner = Owner(a, b);
            if (raster.Stuffs[owner]!.Glow >= 1) return;
            // hands are drawn as finely as faces
            var isContour = width > 1.5f && raster.Stuffs[owner]!.Finish != Finish.Skin;
            // thin towards the lamp, thick below and in the shade; a thinner one would break into dashes
            var normal = raster.Normals[owner];
            var lit = normal.X * light.Toward.X - normal.Y * light.Toward.Y;
            width *= 1 - .5f * Math.Clamp(lit, -.6f, 1);
            width = MathF.Max(1, isContour ? width * light.Contour : IsBetweenFingers(a, b) ? width * 1.5f : width);
            found.Add((owner, width));
            isFound[owner] = true;
        }
    }

    /// <summary>On a small picture a hand is its fingers.</summary>
    bool IsBetweenFingers(int a, int b) => IsBare(raster.Stuffs[a]) && IsBare(raster.Stuffs[b]);

    static bool IsBare(Stuff? stuff) => stuff is { Finish: Finish.Skin } or { IsGlove: true };

    /// <summary>Whether a line would be no more than a dot, as where one form just touches the skin of another.</summary>
    bool IsSpeck(Sheet<bool> isFound, int at)
    {
        const int speck = 6, around = 10;
        var (x, y) = (at % _width, at / _width);
        for (var row = Math.Max(0, y - around); row <= Math.Min(_height - 1, y + around); row++)
            for (var column = Math.Max(0, x - around); column <= Math.Min(_width - 1, x + around); column++)
                if (isFound[row * _width + column] && Math.Max(Math.Abs(row - y), Math.Abs(column - x)) > speck) return false;
        return true;
    }

    /// <summary>Whether one surface runs on without a line, as it does nearly everywhere.</summary>
    bool GoesOn(int a, int b, int step)
    {
        var near = raster.Near;
        var (na, nb) = (near[a], near[b]);
        if (na == 0) return nb == 0;
        return MathF.Min(MathF.Abs(2 * na - near[a - step] - nb), MathF.Abs(2 * nb - near[b + step] - na)) < MathF.Min(na, nb) * na
            && raster.Stuffs.IsSame(a, b) && raster.Forms.IsSame(a, b) && Vector3.Dot(raster.Normals[a], raster.Normals[b]) >= .35f;
    }

    /// <summary>The nearer one. Where two surfaces meet that would change from pixel to pixel, so there it is the one with the darker line.</summary>
    int Owner(int a, int b)
    {
        const float touching = .003f;
        var (na, nb) = (raster.Near[a], raster.Near[b]);
        var isA = MathF.Abs(na - nb) > touching * MathF.Max(na, nb) ? na >= nb
            : raster.Stuffs[a]!.Line.LengthSquared() <= raster.Stuffs[b]!.Line.LengthSquared();
        return isA ? a : b;
    }

    float Width(int a, int b, int step)
    {
        const float inner = 1.2f;
        var (na, nb) = (raster.Near[a], raster.Near[b]);
        if (na == 0 || nb == 0) return 3;
        // where a surface ends, neither side goes on as it was
        var (fromA, fromB) = (MathF.Abs(2 * na - raster.Near[a - step] - nb), MathF.Abs(2 * nb - raster.Near[b + step] - na));
        var jump = MathF.Min(fromA, fromB) / (MathF.Min(na, nb) * na);
        if (jump > 1.2f) return 1.5f + MathF.Min(1.9f, jump * .16f);
        if (jump > .3f && !raster.Forms.IsSame(a, b) && IsBetweenFingers(a, b)) return inner;
        if (!raster.Stuffs.IsSame(a, b) && raster.Stuffs[a]!.Kind != raster.Stuffs[b]!.Kind) return inner;
        var bend = Vector3.Dot(raster.Normals[a], raster.Normals[b]);
        // skin runs on from one form into the next, as at a wrist, and fingers that touch have their lines painted on them
        if (!raster.Forms.IsSame(a, b) && raster.Forms[a]!.Group != raster.Forms[b]!.Group)
            return !IsBetweenFingers(a, b) && bend < .95f ? inner : 0;
        // and young skin has no wrinkles
        return bend < .35f && raster.Stuffs[a]!.Finish != Finish.Skin ? inner : 0;
    }

    void Stamp(Sheet<float> lines, Sheet<int> owners, int at, float radius)
    {
        // its smooth border may reach a little further
        const float faint = .001f;
        var (x, y, reach) = (at % _width, at / _width, (int)MathF.Ceiling(radius) + 1);
        for (var row = Math.Max(0, y - reach); row <= Math.Min(_height - 1, y + reach); row++)
            for (var from = Math.Max(0, x - reach); from <= Math.Min(_width - 1, x + reach); from += Vector<float>.Count)
            {
                // several pixels at once, and none beyond the end of the row
                var left = Math.Min(from, _width - Vector<float>.Count);
                var across = new Vector<float>(left - x) + _lanes;
                var strength = Vector.Min(Vector.Max(
                    new Vector<float>(radius + .5f) - Vector.SquareRoot(across * across + new Vector<float>((row - y) * (row - y))), new(faint)),
                    Vector<float>.One);
                ref var line = ref lines[row * _width + left];
                ref var owner = ref owners[row * _width + left];
                var (known, owned) = (Vector.LoadUnsafe(ref line), Vector.LoadUnsafe(ref owner));
                var isStronger = Vector.GreaterThan(strength, known) & Vector.LessThanOrEqual(Vector.Abs(across), new(reach));
                Vector.ConditionalSelect(isStronger, strength, known).StoreUnsafe(ref line);
                Vector.ConditionalSelect(isStronger, new Vector<int>(at), owned).StoreUnsafe(ref owner);
            }
    }
}
