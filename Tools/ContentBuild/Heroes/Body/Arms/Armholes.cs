namespace Pelso.ContentBuild.Heroes;

/// <summary>Where a sleeve is sewn on. An arm that is raised pulls the cloth of the chest together in its armpit.</summary>
static class Armholes
{
    /// <summary>From when on the cloth is pulled, and when it is pulled most, in degrees of the arm.</summary>
    const float Slack = 38, Taut = 84, Most = 190;

    public static void Add(Puppet puppet, Frame frame, Trunk trunk, Shades cloth)
    {
        var (s, armpit) = (frame.Shoulder, new SKPoint(frame.Chest + 2, 250));
        foreach (var (side, name) in Frame.Sides)
        {
            var pulled = puppet.Part("armpit" + name, 52.7f, trunk.Hold, c => c.Move(0, 0, () =>
            {
                foreach (var (x, y, bend, wide) in new[] { (.46f, 236f, 6f, 10f), (.66f, 312, -4, 9) })
                {
                    var to = new SKPoint(frame.Chest * x, y);
                    var over = Curve.Mix(armpit, to, .5f) + new SKPoint(0, bend);
                    using var fold = new Ribbon([armpit, over, to], t => wide / 2 * (1 - t) * (.7f + t)).Outline;
                    c.Fill(fold, cloth.Line.Thin(.34f));
                }
                c.Stroke($"{s * .78f},{frame.Slope(s * .78f) + 3} {s * .71f},204 {s * .75f},232 {armpit.X},{armpit.Y}", 2.8f, cloth.Line.Thin(.7f), .6f, .3f);
            }, mirror: side < 0), 16);
            trunk.Round(pulled, 15);
            var held = new SKPoint(side * armpit.X, armpit.Y);
            puppet.Morph(pulled, "Arm" + name, (Slack, _ => held), (Taut, null));
            pulled.While("Arm" + name, Slack, Most + 1).While("BodyTurn", side > 0 ? -2 : -.5f, side > 0 ? .5f : 2);
        }
    }
}
