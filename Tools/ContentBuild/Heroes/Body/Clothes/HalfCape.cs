using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The night watch's cape: a lantern clasps it below the neck, it lies round one shoulder and flies behind the arm.</summary>
sealed class HalfCape(Puppet puppet, Frame frame, Shades cloth)
{
    public void Add(Trunk trunk)
    {
        var s = frame.Shoulder;
        puppet.Node("cape", "chest", s * .5f, 150, new RigSpring(new(s + 90, 466), 50, 7, .7f, .5f, 1.2f));
        puppet.Bend("ArmR", "cape", RigChannel.Angle, (15, 0), (130, -14));
        puppet.Part("capeBack", 13, puppet.Along(p => p.Y, (180, "chest"), (340, "cape")), Flying, 36);
        trunk.Round(puppet.Part("cape", 74, puppet.On("chest"), OnShoulder, 36), 8);
    }

    void OnShoulder(SKCanvas c)
    {
        var (s, n) = (frame.Shoulder, frame.Neck);
        using var cape = Curve.Closed(
            $@"{n + 2},{frame.Slope(n) - 10}! {s * .8f},{frame.Slope(s * .8f) - 14} {s + 16},194 {s + 30},246 {s + 26},300! {s * .96f},292
                {s * .68f},272 {s * .42f},236 {n - 6},208!");
        c.Throw(cape);
        c.Part(cape, cloth, 2.8f, 1.2f);
        c.Inside(cape, () =>
        {
            // all folds go to the clasp
            c.Hanging(cape, cloth, false, (44, $"{s * 1.2f},300 {s * .76f},232 {n + 6},200"), (34, $"{s * 1.22f},236 {s * .7f},206 {n + 6},196"),
                (30, $"{s * .8f},300 {s * .56f},232 {n + 6},204"));
            Stars(c, (.86f, 236, 8), (.6f, 198, 5), (1.08f, 216, 5));
            c.Stroke($"{s + 26},292 {s * .96f},285 {s * .68f},265 {s * .42f},229 {n - 6},201", 6, Tone.Gold, end: 1);
        });
        using var cord = new Ribbon(Curve.Points($"{-n - 18},{frame.Slope(n + 18) - 2} -6,206 {n + 9},200"), _ => 2.8f).Outline;
        c.Part(cord, Shades.Of(Tone.Gold), 1.6f, 0);
        using var button = Curve.Oval(-n - 18, frame.Slope(n + 18) - 1, 7.5f, 7.5f);
        c.Part(button, Shades.Of(Tone.Gold), 1.6f, .35f);
        c.Move(n + 8, 206, () =>
        {
            c.Spot(0, 6, 42, 42, Tone.Gold.Thin(.55f));
            using var lantern = Curve.Closed($"-10,-12! 10,-12! 15,4 9,20! -9,20! -15,4");
            c.Part(lantern, Shades.Of(Tone.Hex("FFE9A0")), 2, .4f);
            c.Move(0, 4, () => Emblems.Draw(c, Team.Lantern, Tone.Hex("C9782A")), .22f);
        });
    }

    /// <summary>From the shoulder down the back and out under the arm, to a corner in the wind.</summary>
    void Flying(SKCanvas c)
    {
        var (s, far) = (frame.Shoulder, cloth.Far);
        using var back = Curve.Closed(
            $@"0,150! {s * .7f},156 {s + 8},200 {s + 28},290 {s + 66},380 {s + 158},466! {s + 100},472 {s + 54},496 {s + 4},482 {s * .5f},506! 0,400!");
        c.Part(back, far, 3.2f, 0);
        c.Inside(back, () =>
        {
            c.Hanging(back, far, false, (70, $"{s + 100},504 {s + 12},364 {s * .9f},214"), (60, $"{s + 36},524 {s * .94f},364 {s * .8f},214"),
                (50, $"{s * .74f},536 {s * .7f},370 {s * .66f},240"));
            Stars(c, (1.14f, 354, 7), (1.38f, 418, 9), (1, 436, 6), (1.66f, 450, 5));
            c.Stroke($"{s + 158},460 {s + 100},465 {s + 54},489 {s + 4},475 {s * .5f},499", 7, Tone.Gold, end: 1);
        });
    }

    /// <param name="places">across by the shoulder's width, down, and how large</param>
    void Stars(SKCanvas c, params (float X, float Y, float R)[] places)
    {
        foreach (var (x, y, r) in places)
        {
            using var star = Geo.Star(frame.Shoulder * x, y, r, 4, .35f);
            c.Fill(star, Tone.Gold);
        }
    }
}
