namespace Pelso.ContentBuild.Heroes;

/// <summary>Gives bent arms and legs their point: the bone stands out on the side from which the lower half turns away.</summary>
static class Elbows
{
    public static void Add(Puppet puppet, Frame frame, int side, string name, Piece[] upper, Piece[] fore)
    {
        var elbow = new Joint(frame.Elbow(side), frame.ArmJoint(side), side, frame.Build.Arm, [(70, .36f), (130, .52f), (170, .95f)]);
        foreach (var piece in upper) puppet.Morph(piece, "Fore" + name, elbow.Keys(0));
        foreach (var piece in fore) puppet.Morph(piece, "Fore" + name, elbow.Keys(1));
    }

    /// <param name="half">the width of the leg there</param>
    /// <param name="cap">lies behind both halves and takes half of the bend</param>
    public static void AddKnee(Puppet puppet, Frame frame, int side, string name, float half, Piece thigh, Piece cap, Piece shin)
    {
        var at = frame.KneeJoint(side);
        var knee = new Joint(at, at - new SKPoint(0, 1), side, half, [(50, .03f), (110, .08f)], 1.7f);
        foreach (var (piece, turned) in new[] { (thigh, 0), (cap, .5f), (shin, 1) }) puppet.Morph(piece, "Shin" + name, knee.Keys(turned));
    }

    /// <param name="From">where the upper half begins</param>
    /// <param name="Points">how far the bone stands out at some angles, by the thickness of the limb</param>
    /// <param name="Reach">how far round its point the limb goes with it, by the same</param>
    readonly record struct Joint(SKPoint At, SKPoint From, int Side, float Thick, (float Bent, float Out)[] Points, float Reach = 1.2f)
    {
        /// <param name="turned">how much of the bend a piece takes</param>
        public (float, Func<SKPoint, SKPoint>?)[] Keys(float turned)
        {
            var joint = this;
            return [.. Points.Reverse().Select(p => joint.Key(-p.Bent, p.Out, turned)), (0, null), .. Points.Select(p => joint.Key(p.Bent, p.Out, turned))];
        }

        (float, Func<SKPoint, SKPoint>?) Key(float bent, float reach, float turned)
        {
            var (joint, thick, wide, down) = (At, Thick, Reach, (At - From).Unit());
            var aside = new SKPoint(Side * down.Y, -Side * down.X);
            var (sin, cos) = MathF.SinCos(bent * (.5f - turned) * MathF.PI / 180);
            var way = (down.Times(sin) - aside.Times(cos)).Times(MathF.Sign(bent));
            var point = joint + way.Times(thick * .8f);
            return (bent, place => place + way.Times(thick * reach * Math.Clamp(wide - SKPoint.Distance(place, point) / thick, 0, 1)));
        }
    }
}
