namespace Pelso.ContentBuild.Heroes;

/// <summary>Gives bent arms and legs their point: the bone stands out on the side from which the lower half turns away.</summary>
static class Elbows
{
    public static void Add(Puppet puppet, Frame frame, int side, string name, Piece[] upper, Piece[] fore) =>
        Add(puppet, "Fore" + name, frame.ArmJoint(side), frame.Elbow(side), side, frame.Build.Arm, [(70, .36f), (130, .52f)], upper, fore);

    public static void AddKnee(Puppet puppet, Frame frame, int side, string name, float half, Piece upper, Piece shin)
    {
        var knee = frame.KneeJoint(side);
        Add(puppet, "Shin" + name, knee - new SKPoint(0, 1), knee, side, half, [(50, .2f), (110, .34f)], [upper], [shin]);
    }

    /// <param name="points">how far the bone stands out at some angles, by the thickness of the limb</param>
    static void Add(Puppet puppet, string parameter, SKPoint from, SKPoint joint, int side, float thick, (float Bent, float Out)[] points,
        Piece[] upper, Piece[] lower)
    {
        var down = (joint - from).Unit();
        var aside = new SKPoint(side * down.Y, -side * down.X);
        foreach (var piece in upper) puppet.Morph(piece, parameter, Keys(isLower: false));
        foreach (var piece in lower) puppet.Morph(piece, parameter, Keys(isLower: true));

        (float, Func<SKPoint, SKPoint>?)[] Keys(bool isLower) =>
            [.. points.Reverse().Select(p => Key(-p.Bent, p.Out, isLower)), (0, null), .. points.Select(p => Key(p.Bent, p.Out, isLower))];

        (float, Func<SKPoint, SKPoint>?) Key(float bent, float reach, bool isLower)
        {
            var (sin, cos) = MathF.SinCos(bent * MathF.PI / 180);
            var way = (down.Times(isLower ? cos - 1 : 1 - cos) + aside.Times(-sin)).Unit();
            var point = joint + way.Times(thick * .8f);
            return (bent, place => place + way.Times(thick * reach * Math.Clamp(1.2f - SKPoint.Distance(place, point) / thick, 0, 1)));
        }
    }
}
