using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The head seen from the side by degrees: at 1 it looks aside by 40 of them, at most by 50.
/// What lies on its surface slides round it, what stands out goes further, and the far half grows narrow.
/// </summary>
static class HeadTurn
{
    public const float Most = 1.25f;
    const float Half = .6f;

    /// <summary>From the front ears stand off the cheeks, and leave the eyes their room.</summary>
    public const float EarFront = 3;

    /// <summary>How far an eye moves towards the nose for all its width.</summary>
    public const float Closer = 20;

    /// <summary>The skin that is left beside the lashes, between them and the outline of a cheek that turns away, and before the near ear.</summary>
    public const float Strip = 4, FarStrip = 4.5f, NearStrip = 9;

    /// <summary>The skin between both eyes of a turned face, where the nose begins.</summary>
    const float Ridge = 20;

    /// <summary>How wide the outline is there.</summary>
    const float Line = 2;

    /// <summary>Where the lenses of glasses begin and end.</summary>
    const float Bridge = 13, Hinge = 87;

    static readonly float[] Turns = [-Most, -Half, 0, Half, Most];

    /// <summary>How far something goes, and by what share it grows narrower, half-way and at most.</summary>
    /// <param name="Out">how much further from the nose it lies in a face that looks straight at us</param>
    /// <param name="ThinFront">by what share it is narrower there</param>
    readonly record struct Way(float Half, float Most, float ThinHalf = 0, float ThinMost = 0, float Out = 0, float ThinFront = 0);

    /// <summary>By what share an eye on the far side is narrower half-way and at most, and how far it goes.</summary>
    const float FarHalf = -.29f, FarMost = -.45f, Nearest = -14, Furthest = 28;

    /// <summary>What else happens to it there.</summary>
    /// <param name="Low">by what share it is less tall</param>
    /// <param name="Sinks">how far a tall slanting one sinks, or it would ride up on the cheek</param>
    /// <param name="Upright">how far it is turned back for the slant that it gains by being narrower: further, as the cheek falls away there</param>
    /// <param name="Wider">what share of its width a round one keeps half-way beyond that of others</param>
    readonly record struct FarEye(float Low, float Sinks, float Upright, float Wider = 0);

    static readonly Way NearEye = new(24, 37, .01f, -.06f), Nose = new(28.5f, 43.5f), Mouth = new(21.5f, 31, -.07f, -.18f),
        FarEar = new(-22, -34, -.3f, -.4f, EarFront), NearEar = new(12, 22, Out: EarFront), Occiput = new(-10, -17),
        FarCup = new(-8, -11, -.34f, -.55f), NearCup = new(9, 18, .16f, .40f);

    /// <summary>
    /// However wide an eye is, on the far side it ends at every height just before the outline of the face,
    /// and the near one leaves the bridge of the nose free beside it: it keeps further out, as far as its own cheek has room, and is narrower beyond that.
    /// </summary>
    /// <param name="at">how far from the middle it lies</param>
    /// <param name="ends">what of it and its lashes comes nearest to that outline, from there</param>
    /// <param name="thin">by what share it is narrower, and so much nearer to the nose, in a face that looks straight at us</param>
    public static void Eye(Puppet puppet, string node, int side, HeroLook look, float at, SKPoint[] ends, float thin)
    {
        var shape = new FaceShape(look);
        var (inner, outer) = (-new EyeShape(look.Eyes).Inner.X, ends.Max(static end => end.X));
        FarEye eye = look.Eyes switch
        {
            // fierce ones keep their slant
            { Kind: EyeKind.Cat, Tilt: > .5f } => new(.04f, 0, .7f),
            { Kind: EyeKind.Cat } => new(.15f, 3, 2.4f),
            { Kind: EyeKind.Round } => new(.02f, 0, 0, .1f),
            { Kind: EyeKind.Straight } => new(.11f, 0, 1.6f),
            _ => new(.07f, 0, 0),
        };
        var farHalf = FarHalf + eye.Wider;
        var (half, most) = (Outwards(Half, farHalf), Outwards(Most, FarMost));
        if (eye.Upright > 0) Lean();
        var (nearHalf, thinHalf) = Near(Half, NearEye.Half, NearEye.ThinHalf, half, farHalf);
        var (nearMost, thinMost) = Near(Most, NearEye.Most, NearEye.ThinMost, most, FarMost);
        Go(puppet, node, side, new(half, most, farHalf, FarMost, -Closer * thin, -thin), new(nearHalf, nearMost, thinHalf, thinMost, -Closer * thin, -thin));
        // and it is further off
        foreach (var (channel, more) in new[] { (RigChannel.ScaleY, -eye.Low), (RigChannel.Y, eye.Sinks) })
            puppet.Bend("Turn", node, channel, (-Half, side < 0 ? more : 0), (0, 0), (Half, side > 0 ? more : 0));

        // a slanting eye that only grew narrower would slant more than the other one
        void Lean()
        {
            var rest = new EyeShape(look.Eyes);
            var slope = (rest.Outer.Y - rest.Inner.Y) / (rest.Outer.X - rest.Inner.X);
            var (a, b) = (More(farHalf), More(FarMost));
            puppet.Bend("Turn", node, RigChannel.Angle, side < 0 ? [(-Most, b), (-Half, a), (0, 0)] : [(0, 0), (Half, a), (Most, b)]);

            float More(float thinner) => side * eye.Upright * (MathF.Atan(slope) - MathF.Atan(slope / (1 + thinner))) * 180 / MathF.PI;
        }

        float Outwards(float turn, float thinner)
        {
            var far = Far(shape, turn);
            return Math.Clamp(ends.Min(end =>
            {
                SKPoint cheek = new(shape.Wide(shape.Eyes + end.Y), shape.Eyes + end.Y);
                return far.Move(new(cheek.X + Skin(cheek, turn, shape), cheek.Y)).X - FarStrip - end.X * (1 + thinner) - at;
            }), Nearest, Furthest);
        }

        (float Out, float Thin) Near(float turn, float usual, float thinner, float far, float farThinner)
        {
            SKPoint cheek = new(-shape.Wide(shape.Eyes), shape.Eyes);
            var (from, to) = (cheek.X + Skin(cheek, turn, shape) + NearStrip, at + far - inner * (1 + farThinner) - Ridge);
            var wide = MathF.Min(1 + thinner, (to - from) / (inner + outer));
            return (MathF.Min(usual, to - inner * wide + at), wide - 1);
        }
    }

    public static void Ear(Puppet puppet, string node, int side)
    {
        Go(puppet, node, side, FarEar, NearEar);
        // the near one shows its whole height, which ends beside the nose
        foreach (var (channel, more) in new[] { (RigChannel.Y, 4f), (RigChannel.ScaleY, .15f) })
            puppet.Bend("Turn", node, channel, (-Half, side > 0 ? more : 0), (0, 0), (Half, side < 0 ? more : 0));
    }

    /// <summary>The face's outline stands out from it on the side that turns away.</summary>
    public static void OfEdge(Puppet puppet, string node)
    {
        puppet.Node(node, "face", 0, 0);
        puppet.Bend("Turn", node, RigChannel.X, (-Half, -Line), (0, 0), (Half, Line));
    }

    public static void OfNose(Puppet puppet, string node) => Go(puppet, node, 0, Nose, Nose);

    /// <summary>Where the nose of a turned head lies, from the middle of the face.</summary>
    public static float NoseAside(float turn)
    {
        var most = MathF.Min(Most, MathF.Abs(turn));
        return MathF.Sign(turn) * (most < Half ? Nose.Half * most / Half : Nose.Half + (Nose.Most - Nose.Half) * (most - Half) / (Most - Half));
    }

    public static void OfMouth(Puppet puppet, string node, HeroLook look)
    {
        var lean = new FaceShape(look).Lean;
        var way = Mouth with { Half = Mouth.Half - 6 * lean, Most = Mouth.Most - 13 * lean };
        Go(puppet, node, 0, way, way);
    }

    /// <summary>A head is deeper than it is wide: from the side more of it shows behind the ear.</summary>
    public static void Skull(Puppet puppet, string node) => Go(puppet, node, 0, Occiput, Occiput);

    /// <summary>What sits on an ear is seen from its front or its edge.</summary>
    public static void Beside(Puppet puppet, string node, int side) => Go(puppet, node, side, FarCup, NearCup);

    /// <param name="side">0 in the middle</param>
    static void Go(Puppet puppet, string node, int side, Way far, Way near)
    {
        var (left, right) = (side < 0 ? far : near, side > 0 ? far : near);
        puppet.Bend("Turn", node, RigChannel.X, (-Most, -left.Most), (-Half, -left.Half), (0, side * left.Out), (Half, right.Half), (Most, right.Most));
        puppet.Bend("Turn", node, RigChannel.ScaleX,
            (-Most, left.ThinMost), (-Half, left.ThinHalf), (0, left.ThinFront), (Half, right.ThinHalf), (Most, right.ThinMost));
    }

    /// <summary>Lets all that hangs on the head take part. Called when hats and the like are on it.</summary>
    public static void Apply(Puppet puppet, HeroLook look)
    {
        CrownHeight.Apply(puppet, look);
        var shape = new FaceShape(look);
        var far = Turns[3..].ToDictionary(static turn => turn, turn => Far(shape, turn));
        puppet.Warp(["face", "edge", "cheeks"], false, "Turn", 22, Keys((p, turn) =>
        {
            var at = far[turn].Move(new(p.X + Skin(p, turn, shape), p.Y));
            return new(at.X, at.Y + Sink(p, turn, shape.Full));
        }));
        puppet.Warp(["glasses"], false, "Turn", 4, Keys(Slid(Lenses)));
        // from the front they end before the ears
        if (look.Marks.HasFlag(Mark.Glasses)) puppet.Bend("Turn", "glasses", RigChannel.ScaleX, (-Half, 0), (0, -.07f), (Half, 0));
        puppet.Warp(["mouth"], false, "Turn", 9, Keys(Slid(Lips)));
        puppet.Warp(["hairFront"], true, "Turn", 40, Keys(Slid(Hair)));
        puppet.Warp(["hairBack"], true, "Turn", 60, Keys(Slid(Behind)));
        puppet.Warp(["face", "edge", "cheeks", "glasses"], false, "Nod", 22, (-1, p => Nodded(p, -1, 14)), (0, null), (1, p => Nodded(p, 1, 14)));
        puppet.Warp(["hairFront"], true, "Nod", 40, (-1, p => Nodded(p, -1, 19)), (0, null), (1, p => Nodded(p, 1, 19)));
    }

    /// <summary>The cheek of somebody young is one round line.</summary>
    static float Bone(FaceShape shape) => shape.IsYoung ? .4f : 1;

    /// <summary>A nod shows more of the crown and less of the chin, a look upwards the other way round.</summary>
    static SKPoint Nodded(SKPoint p, float nod, float depth)
    {
        var near = MathF.Sqrt(MathF.Max(0, 1 - p.X * p.X / 16900) * MathF.Max(0, 1 - MathF.Pow((p.Y + 36) / 156, 2)));
        return new(p.X, p.Y + nod * depth * near);
    }

    /// <param name="move">where a turn to the right brings a point</param>
    static (float, Func<SKPoint, SKPoint>?)[] Keys(Func<SKPoint, float, SKPoint> move)
    {
        return [.. Turns.Select(turn => (turn, turn == 0 ? null : Turned(MathF.Sign(turn), MathF.Abs(turn))))];

        Func<SKPoint, SKPoint>? Turned(int side, float turn) => p =>
        {
            var at = move(new(p.X * side, p.Y), turn);
            return new(at.X * side, at.Y);
        };
    }

    static Func<SKPoint, float, SKPoint> Slid(Func<SKPoint, float, float> slide) => (p, turn) => new(p.X + slide(p, turn), p.Y);

    /// <summary>The near jaw has its corner below the ear, and in front of it the chin stands out.</summary>
    /// <param name="full">1 in a face with full cheeks, and more where they stay round down to the chin</param>
    static float Sink(SKPoint p, float turn, float full)
    {
        var u = p.X / 91;
        var (corner, chin) = (Bump(u, -.74f, .24f) * Bump(p.Y, 66, 20), Bump(u, 0, .27f) * Math.Clamp((p.Y - 80) / 18, 0, 1));
        var cheek = Bump(u, -.5f, .36f) * Bump(p.Y, 76, 20);
        // between a full cheek and the chin no hollow is left
        var between = 4 * Math.Clamp(2 * full - 2, 0, 1) * Bump(u, -.36f, .26f) * Math.Clamp((p.Y - 70) / 20, 0, 1);
        return (turn < Most ? 1 : 1.5f) * (MathF.Min(1, full) * (4 * corner + 6 * chin) + 7f * MathF.Max(0, full - 1) * cheek + between);
    }

    /// <summary>Of the face, when it turns to the right: as if it were a ball with a chin.</summary>
    static float Skin(SKPoint p, float turn, FaceShape shape)
    {
        var (u, low) = (Across(p.X), Lower(p.Y));
        // the near jaw keeps its corner below the mouth
        var jaw = Bump(p.Y, 72, 18) * 3 * Math.Clamp(-u * 1.6f, 0, 1);
        // the chin lies further forward than the cheeks
        var chin = Bump(p.Y, 110, 16) * 3 * MathF.Max(0, 1 - u * u * 4);
        var back = low * 4 * (1 - .7f * Math.Clamp(u * 1.5f, 0, 1)) * (turn < Most ? 1 : 1.6f);
        return Slide(u, low, turn) - back + (chin - jaw * Bone(shape)) * (turn < Most ? 1 : 1.5f);
    }

    static FarCheek Far(FaceShape shape, float turn) => new(shape, p => new(p.X + Skin(p, turn, shape), p.Y));

    static float Across(float x) => Math.Clamp(x / 91, -1.1f, 1.1f);

    /// <summary>The chin stays below the middle of the face, or the near jaw would run flat to it.</summary>
    static float Lower(float y)
    {
        var low = Math.Clamp((y - 58) / 40, 0, 1);
        return low * low * (3 - 2 * low);
    }

    static float Slide(float u, float low, float turn)
    {
        var (middle, far, near) = turn < Most ? (29.5f - 10 * low, -.5f, 5f) : (41 - 9 * low, -1, 15);
        return middle + (far - near) / 2 * u + ((far + near) / 2 - middle) * u * u;
    }

    static float Bump(float at, float middle, float wide) => MathF.Exp(-MathF.Pow((at - middle) / wide, 2));

    /// <summary>
    /// They stand before the hollow of the eye, and so cross the edge of the face there; the far one keeps before its eye,
    /// whose inner corner lies close to the nose, and hides its temple. The bridge goes with it.
    /// </summary>
    static float Lenses(SKPoint p, float turn)
    {
        var hidden = MathF.Max(0, p.X - Hinge);
        var inwards = Math.Clamp((Hinge - MathF.Abs(p.X)) / (Hinge - Bridge), 0, 1);
        var (near, far, temple) = turn < Most ? (8, 17, 6) : (3, 8, 9);
        var closer = float.Lerp(near * inwards, temple + far * inwards, Math.Clamp((p.X / Bridge + 1) / 2, 0, 1));
        return Slide(Across(p.X - hidden), 0, turn) - closer - hidden;
    }

    /// <summary>They lie on the bow of the teeth: the corners stay behind the middle.</summary>
    static float Lips(SKPoint p, float turn) => (200 - p.X * p.X) * .014f * turn;

    /// <summary>Hair keeps its outline, and slides most where it is nearest to us.</summary>
    static float Hair(SKPoint p, float turn)
    {
        var u = Math.Clamp(p.X / 120, -1, 1);
        var height = p.Y < -70 ? MathF.Max(.1f, 1 - MathF.Pow((p.Y + 70) / 125, 2)) : p.Y > 50 ? MathF.Max(.3f, 1 - (p.Y - 50) / 150) : 1;
        return (turn < Most ? 31 : 49) * height * MathF.Pow(1 - u * u, 1.5f) - 5 * turn;
    }

    /// <summary>What hangs behind goes the other way, but leaves no gap beside the far cheek.</summary>
    static float Behind(SKPoint p, float turn) => -14.5f * turn * Math.Clamp(1 - p.X / 140, 0, 1);
}
