using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The night watch's cape: a lantern clasps it below the neck, it lies round one shoulder and flies behind the arm.</summary>
sealed class HalfCape(Puppet puppet, Frame frame, Shades cloth)
{
    public void Add(Trunk trunk)
    {
        var s = frame.Shoulder;
        puppet.Node("cape", "chest", s * .5f, 150, new RigSpring(new(s + 120, 890), 50, 7, .7f, .5f, 1.2f));
        puppet.Bend("ArmR", "cape", RigChannel.Angle, (15, 0), (130, -6));
        puppet.Part("capeBack", 13, puppet.Along(p => p.Y, (180, "chest"), (340, "cape")), Flying, 36);
        trunk.Round(puppet.Part("cape", 74, puppet.On("chest"), OnShoulder, 36), 8);
        trunk.Round(puppet.Part("clasp", 74.1f, puppet.On("chest"), Clasp, 36), 8);
    }

    void OnShoulder(SKCanvas c)
    {
        var (s, n) = (frame.Shoulder, frame.Neck);
        using var cape = Curve.Closed(
            $@"{n + 2},{frame.Slope(n) - 10}! {s * .8f},{frame.Slope(s * .8f) - 14} {s + 34},190 {s + 62},236 {s + 58},296!
                {s * 1.04f},292 {s * .68f},272 {s * .42f},236 {n - 6},208!");
        c.Throw(cape);
        c.Part(cape, cloth, 2.8f, 1.2f);
        c.Inside(cape, () =>
        {
            // all folds go to the clasp
            c.Hanging(cape, cloth, false, (44, $"{s * 1.2f},300 {s * .76f},232 {n + 6},200"), (34, $"{s * 1.7f},264 {s * .7f},206 {n + 6},196"),
                (30, $"{s * .8f},300 {s * .56f},232 {n + 6},204"), (30, $"{s * .82f},{frame.Slope(s * .82f) - 8} {s * .56f},188 {n + 8},198"));
            Stars(c, (.86f, 236, 8), (.6f, 198, 5), (1.08f, 216, 5));
            c.Line(cape, Tone.Gold, 11);
        });
    }

    void Clasp(SKCanvas c)
    {
        var n = frame.Neck;
        using var cord = new Ribbon(Curve.Points($"{-n - 18},{frame.Slope(n + 18) - 2} -6,206 {n + 9},200"), _ => 2.8f).Outline;
        c.Part(cord, Shades.Of(Tone.Gold), 1.6f, 0);
        using var button = Curve.Oval(-n - 18, frame.Slope(n + 18) - 1, 7.5f, 7.5f);
        c.Part(button, Shades.Of(Tone.Gold), 1.6f, .35f);
        c.Move(n + 8, 206, () =>
        {
            using var lantern = Curve.Closed($"-10,-12! 10,-12! 15,4 9,20! -9,20! -15,4");
            c.Part(lantern, Shades.Of(Tone.Hex("FFE9A0")), 2, .4f);
            c.Move(0, 4, () => Emblems.Draw(c, Team.Lantern, Tone.Hex("C9782A")), .22f);
        });
    }

    /// <summary>From one shoulder down behind one leg to the calf, and out into the wind, where its hem rolls in waves. Its lining is the night sky.</summary>
    void Flying(SKCanvas c)
    {
        var (s, far) = (frame.Shoulder, Shades.Of(Tone.Hex("2E2A7C")));
        // where the hem turns away one sees the outside of the next wave
        using var behind = Curve.Closed($"{s + 300},700! {s + 398},736 {s + 330},806 {s + 248},846 {s + 158},908 {s + 72},910! {s + 60},760");
        c.Part(behind, cloth.Far, 3.2f, 0);
        using var back = Curve.Closed(
            $@"0,204! {s * .7f},214 {s},246 {s + 30},296 {s + 92},400 {s + 166},510 {s + 236},606 {s + 320},676 {s + 452},690!
                {s + 434},756 {s + 392},792 {s + 334},772! {s + 330},836 {s + 272},876 {s + 208},844! {s + 200},890 {s + 164},914 {s + 122},900!
                {s + 100},946 {s + 62},956 {s + 26},930! {s * 1.04f},790 {s * .7f},640 {s * .2f},520 {-s * .5f},400!");
        c.Part(back, far, 3.2f, 0);
        c.Inside(back, () =>
        {
            c.Down(back, 420, 930, far.Base, Tone.Hex("6A4CC8"));
            foreach (var (wide, way) in new (float, FormattableString)[] { (34, $"{s * .9f},250 {s + 196},590 {s + 372},812"),
                (30, $"{s * .8f},270 {s + 110},610 {s + 262},886"), (26, $"{s * .66f},300 {s + 34},640 {s + 144},950") })
            {
                // velvet is dark where a wave faces us, and glows where it turns away to both sides
                SKPath Beside(float aside, float share) => new Ribbon([.. Curve.Points(way).Select(p => p + new SKPoint(wide * aside, -wide * aside * .3f))],
                    t => wide * share * t * t + 1).Outline;
                using (var middle = Beside(0, .8f)) c.Fill(middle, far.Line.Thin(.4f));
                using (var deep = Beside(.36f, .4f)) c.Fill(deep, far.Line.Thin(.5f));
                using (var near = Beside(-1.3f, .26f)) c.Fill(near, far.Lit(16).Thin(.8f));
                using var turned = Beside(1.1f, .12f);
                c.Fill(turned, far.Lit(14).Thin(.8f));
            }
            Stars(c, (1.2f, 450, 9), (1.7f, 590, 14), (2.3f, 700, 12), (1.9f, 790, 16), (3.3f, 728, 10), (2.5f, 790, 9), (1.4f, 530, 6),
                (2.74f, 716, 7));
            c.Line(back, Tone.Gold, 17);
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
