namespace Pelso.ContentBuild.Heroes;

/// <summary>Gives a bent arm its point: the bone stands out on the side from which the forearm turns away.</summary>
static class Elbows
{
    static readonly (float Bent, float Out)[] _points = [(70, .36f), (130, .52f)];

    public static void Add(Puppet puppet, Frame frame, int side, string name, Piece[] upper, Piece[] fore)
    {
        var (elbow, thick) = (frame.Elbow(side), frame.Build.Arm);
        var down = (elbow - frame.ArmJoint(side)).Unit();
        var aside = new SKPoint(side * down.Y, -side * down.X);
        foreach (var piece in upper) puppet.Morph(piece, "Fore" + name, Keys(isFore: false));
        foreach (var piece in fore) puppet.Morph(piece, "Fore" + name, Keys(isFore: true));

        (float, Func<SKPoint, SKPoint>?)[] Keys(bool isFore) =>
            [.. _points.Reverse().Select(p => Key(-p.Bent, p.Out, isFore)), (0, null), .. _points.Select(p => Key(p.Bent, p.Out, isFore))];

        (float, Func<SKPoint, SKPoint>?) Key(float bent, float reach, bool isFore)
        {
            var (sin, cos) = MathF.SinCos(bent * MathF.PI / 180);
            var way = (down.Times(isFore ? cos - 1 : 1 - cos) + aside.Times(-sin)).Unit();
            var point = elbow + way.Times(thick * .8f);
            return (bent, place => place + way.Times(thick * reach * Math.Clamp(1.2f - SKPoint.Distance(place, point) / thick, 0, 1)));
        }
    }
}
