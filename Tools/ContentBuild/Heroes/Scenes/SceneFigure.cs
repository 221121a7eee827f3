using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Somebody in a scene who has a pose of poses.tsv, and is painted from flat parts.</summary>
/// <param name="at">where the face is on the picture</param>
/// <param name="scale">pixels per unit</param>
/// <param name="turn">in degrees</param>
sealed class SceneFigure(LookBook book, Studio studio, Guest who, SceneLayer layer, string pose, string face, SceneView view, SKPoint at, float scale,
    float turn) : IDisposable
{
    /// <summary>All that tilts a head.</summary>
    static readonly string[] _spine = ["Lean", "Hips", "Chest", "Neck", "Tilt"];

    static readonly string[] _arm = ["armRim", "arm", "elbowRim", "stripes"];

    /// <summary>Beyond so many degrees somebody lies.</summary>
    const float Lying = 40;

    readonly Guest _who = who with { Look = who.Look.InScene() with { Build = who.Look.Build.Fuller() } };
    readonly Seen _seen = layer.Named<Seen>();
    readonly KeyValuePair<string, float>[] _own = [.. layer.Values];

    /// <summary>Of somebody whose hands lie on something that was painted after the body, nothing else is seen.</summary>
    readonly bool _isHands = layer.Has("hands");

    SKImage? _arms;

    /// <summary>Whether forearms go on into the upper arms that are seen beside them.</summary>
    bool HasArms => !_isHands || layer.Edge != null;

    /// <summary>The upper arms of the picture that was shot.</summary>
    public SKImage? Arms => HasArms ? _arms : null;

    public void Dispose() => _arms?.Dispose();

    /// <param name="camera">from where one sees it, if that is not straight ahead</param>
    /// <param name="isSeen">leaves out parts that are beyond the picture</param>
    public SKImage Shoot(SceneLight light, SKMatrix? camera = null, Func<string, bool>? isSeen = null)
    {
        var cast = light.Falling(at);
        var rig = Build(cast.Toward.X > 0 ? 1 : -1, isSeen);
        using var atlas = rig.Atlas;
        using var whole = Posed(rig);
        var matrix = Studio.View(whole, at, scale, turn);
        if (camera is { } seenFrom) matrix = matrix.PostConcat(seenFrom);
        var isJoined = HasArms && _who.Wear.Sleeve.Kind is SleeveKind.Long or SleeveKind.Wide;
        _arms = Planes.UpperArms(rig, whole, Posed, view.Size, matrix, isJoined);
        using var root = GloryLight.Small(_arms);
        if (_isHands) rig = rig.Only(i => IsInHands(rig.Parts[i].Name));
        // the arms' own shadows would fall upwards
        else if (MathF.Abs(turn) > Lying) rig = rig.Only(i => !rig.Parts[i].Name.StartsWith("shadow", StringComparison.Ordinal));
        var castOnArm = cast with { IsOnLimb = true, Depth = .85f, Root = root };
        var up = (GloryPainter.Place(whole, matrix, "face") - GloryPainter.Place(whole, matrix, "head")).Unit();
        var figure = Planes.Shoot(rig.Unshaded(), Posed, view.Size, matrix, scale, layer.Has("head"), light.Aside(at), isJoined ? _arms : null,
            (c, plane, isHead, isArm) => (isArm ? castOnArm : cast).Draw(c, plane, scale, isHead ? up : null));
        if (_isHands) return figure;
        if (_seen == default) figure = Over(figure, c => Planes.ShadeFace(c, rig, Posed, view.Size, matrix, up, scale));
        return _who.Worn == null ? figure : Hatted(figure, rig, whole);
    }

    /// <param name="side">on which the lamp is</param>
    Rig Build(int side, Func<string, bool>? isSeen)
    {
        var prop = layer.Named<PropKind>() is var kind and not PropKind.None ? new Prop(kind, view.Colour) : null;
        var still = new Dictionary<string, float>(book.Pose(pose).Values);
        foreach (var (name, value) in book.Face(face).Values.Concat(_own)) still[name] = value;
        return StillFigure.Of(_who.Look, _who.Wear, _seen, MathF.Max(.5f, scale * 1.5f), still, prop, side,
            (part, _) => _isHands ? IsInHands(part) || Planes.IsUpperArm(part) : isSeen?.Invoke(part) != false, HasArms)
            .WithLoudMouth().WithGlance().WithGrief();
    }

    RigPlayer Posed(Rig part)
    {
        var player = studio.Pose(part, pose, face, view.Wind);
        foreach (var (name, value) in _own)
            if (part.FindParameter(name) is >= 0 and var parameter) player[parameter] = value;
        player.Solve(0);
        return player;
    }

    /// <summary>Whether a row that paints hands alone, or some of them, shows a part of the figure.</summary>
    bool IsInHands(string part)
    {
        if (layer.Has("thumb")) return Begins("thumb");
        var (side, hasArm) = (layer.Has("right") ? "R" : "", !layer.Has("palm"));
        return Begins("weapon") || (hasArm || layer.Has("cuff")) && Begins("cuff" + side) || hasArm && (Begins("fore" + side) || Begins("elbowRim" + side))
            || layer.Edge != null && (side.Length == 0 || !Begins("armRimL")) && _arm.Any(limb => Begins(limb + side))
            || Enum.GetNames<HandShape>().Any(shape => Begins($"hand{shape}{side}") || Begins($"thumb{shape}{side}"));

        bool Begins(string name) => part.StartsWith(name, StringComparison.Ordinal);
    }

    /// <summary>It is the nose that stays where it is when a head tilts.</summary>
    SKImage Hatted(SKImage figure, Rig rig, RigPlayer whole)
    {
        var (tilt, size) = (turn + _spine.Sum(joint => whole[rig.FindParameter(joint)]), scale * _who.Look.Build.Head);
        var eyes = at + SKMatrix.CreateRotationDegrees(turn).MapPoint(0, Studio.NoseBelowEyes * scale)
            - SKMatrix.CreateRotationDegrees(tilt).MapPoint(0, Studio.NoseBelowEyes * size);
        var aside = new SKPoint(whole[rig.FindParameter("Turn")], whole[rig.FindParameter("Nod")]);
        return Over(figure, c => c.Move(eyes.X, eyes.Y, () => _who.Worn!(c, _seen, aside), size, tilt),
            c => { if (_who.Knot != null) c.Move(eyes.X, eyes.Y, () => _who.Knot(c), size, tilt); });
    }

    /// <summary>Takes the place of the figure, with something painted over it.</summary>
    SKImage Over(SKImage figure, Action<SKCanvas> above, Action<SKCanvas>? below = null)
    {
        using (figure)
            return Picture.Draw(view.Size.Width, view.Size.Height, c =>
            {
                below?.Invoke(c);
                c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
                above(c);
            });
    }
}
