namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The cheek that turns away, on the right: beside the eye it lies deep, and from the bone below one even line runs to the chin.
/// What lies within it follows its outline.
/// </summary>
sealed class FarCheek
{
    const int Steps = 60;

    readonly float _eyes, _bone, _chin, _deep, _run, _from, _to;

    /// <summary>By what share the outline lies closer to the middle, from the bone round to the chin, and how far from there it was.</summary>
    readonly (float Share, float Far)[] _around = new (float, float)[Steps + 1];

    /// <param name="ball">where the turn alone brings a point of the face</param>
    public FarCheek(FaceShape shape, Func<SKPoint, SKPoint> ball)
    {
        (_eyes, _bone, _chin) = (shape.Eyes, shape.Eyes + 16, shape.Chin);
        (_deep, _run) = (shape.Hollow, shape.Run);
        (_from, _to) = (ball(new(shape.Wide(_bone), _bone)).X, ball(new(0, _chin)).X);
        SKPoint[] outline = [.. shape.Cheek(_bone).Select(p => Within(ball(p)))];
        for (var i = 0; i <= Steps; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 / Steps);
            var far = Reach(outline, new(cos, sin));
            _around[i] = (Even(cos, sin) / far, far);
        }
    }

    public SKPoint Move(SKPoint p)
    {
        var hollow = _deep * MathF.Exp(-MathF.Pow((p.Y - _eyes + 12) / 19, 2)) * MathF.Pow(Math.Clamp((p.X - _to) / (_from - _to), 0, 1), 3);
        var at = Within(p);
        if (at.X > 0 && at.Y > 0)
        {
            var along = MathF.Atan2(at.Y, at.X) / (MathF.PI / 2) * Steps;
            var i = Math.Min((int)along, Steps - 1);
            var (share, far) = (Mix(_around[i].Share, _around[i + 1].Share, along - i), Mix(_around[i].Far, _around[i + 1].Far, along - i));
            at = at.Times(1 + (share - 1) * MathF.Pow(MathF.Min(1.1f, at.Length / far), 1.5f));
            p = new(_to + at.X * (_from - _to), _bone + at.Y * (_chin - _bone));
        }
        return new(p.X - hollow, p.Y);
    }

    static float Mix(float a, float b, float t) => a + (b - a) * t;

    /// <summary>With 1 from the chin out to the bone, and from there down to the chin.</summary>
    SKPoint Within(SKPoint p) => new((p.X - _to) / (_from - _to), (p.Y - _bone) / (_chin - _bone));

    /// <summary>How far the even line is in some direction.</summary>
    float Even(float x, float y)
    {
        var (near, far) = (.5f, 1.5f);
        for (var i = 0; i < 16; i++)
        {
            var middle = (near + far) / 2;
            if (MathF.Pow(middle * x, 2) + MathF.Pow(middle * y, _run) < 1) near = middle;
            else far = middle;
        }
        return near;
    }

    static float Reach(SKPoint[] outline, SKPoint way)
    {
        // towards the chin the outline comes closer to the way until it crosses it
        var i = Math.Clamp(Array.FindIndex(outline, p => way.X * p.Y - way.Y * p.X >= 0), 1, outline.Length - 1);
        var (a, b) = (outline[i - 1], outline[i]);
        var (before, after) = (way.X * a.Y - way.Y * a.X, way.X * b.Y - way.Y * b.X);
        var t = after - before < 1e-6f ? 0 : Math.Clamp(-before / (after - before), 0, 1);
        return new SKPoint(Mix(a.X, b.X, t), Mix(a.Y, b.Y, t)).Length;
    }
}
