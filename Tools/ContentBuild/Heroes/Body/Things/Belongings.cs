/*
 * Puts on the puppet the belonging that wear.Along names, as rig nodes and painted parts. Add is
 * the way in: its switch sends hip bags through Hang and packs through OnBack, and each of these
 * makes a node and then fixes the painting to it by the same name. Strap and Backpack paint bands
 * that the trunk holds instead. The remaining cases are left to classes of their own, which work
 * on the same puppet and frame.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The one large thing that only this hero has along, worn on the body or beside the feet. What is in hand stands in <see cref="Carried"/>.</summary>
sealed class Belongings(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    readonly Shades _accent = Shades.Of(look.Accent);

    /// <summary>
    /// Umbrella, Case and Gloves have no case here and add nothing, since Carried paints them in
    /// the hand. Roll, Duffel and Pan have a piece in both places.
    /// </summary>
    public void Add()
    {
        var bags = new Bags(_accent, frame.Free);
        var drapes = new Drapes(puppet, frame, look, wear);
        switch (wear.Along)
        {
            case Belonging.Satchel:
                // Depth 56.5 puts the satchel before its strap at 53.8, while the heart bag at
                // 48.5 lies behind its own. The strap ends 6 further in and 12 lower than the bag
                // is fastened.
                Hang("satchel", 56.5f, -frame.Hip - 4, 396, 560, bags.Satchel);
                Strap(Bags.Leather, -1, -2, 408);
                break;
            case Belonging.Heart:
                Hang("heartBag", 48.5f, frame.Free * (frame.Hip + 40), 400, 540, bags.HeartBag);
                Strap(_accent, frame.Free, 50, 410);
                break;
            case Belonging.Duffel:
                OnBack("duffel", c =>
                {
                    c.Cord($"{frame.Chest - 30},226 {frame.Chest + 24},300 {frame.Hip + 104},380", Shades.Of(Tone.Paper), 21, 16);
                    c.Move(frame.Hip - 6, 432, () => bags.Duffel(c));
                });
                Strap(Shades.Of(Tone.Paper), 1, 32, 418);
                break;
            case Belonging.Roll:
                Backpack();
                new Footrest(puppet, frame).Rock();
                break;
            case Belonging.Stole: drapes.Stole(); break;
            case Belonging.Blanket: drapes.Blanket(); break;
            case Belonging.Tails: drapes.Tails(); break;
            case Belonging.Sleeves:
                new WideSleeves(puppet, frame, Shades.Of(wear.Top.Color), _accent, wear.Sleeve.Print == PrintKind.Blossoms ? wear.Sleeve.Accent : null).Add();
                break;
            case Belonging.Toolbox: new Footrest(puppet, frame).Toolbox(); break;
            case Belonging.Pan:
                new FryingPan(puppet, frame).Toss();
                drapes.Towel();
                break;
            case Belonging.Cat: new StrayCat(puppet, frame, _accent).Add(); break;
        }
    }

    /// <summary>Painted with the place where it is fastened at 0,0.</summary>
    void Hang(string name, float depth, float x, float y, float end, Action<SKCanvas> paint)
    {
        // Node and painting take the same x and y, so the bag swings about the point where it is
        // fastened; moving just one would part them.
        puppet.Node(name, "hips", x, y, new RigSpring(new(x, end), 60, 6, .7f, .8f, .6f));
        puppet.Part(name, depth, puppet.On(name), c => c.Move(x, y, () => paint(c)));
    }

    /// <summary>
    /// Unlike Hang, this does not shift the canvas, so paint works in the coordinates of the whole
    /// figure.
    /// </summary>
    void OnBack(string name, Action<SKCanvas> paint)
    {
        puppet.Node(name, "chest", 0, 250, new RigSpring(new(0, 560), 80, 9, .4f, .2f, .3f));
        puppet.Part(name, 6, puppet.On(name), paint);
    }

    /// <summary>It runs from the other shoulder to what hangs at a hip.</summary>
    /// <param name="beside">how far from the hip it ends, and at what height</param>
    void Strap(Shades tone, int hip, float beside, float low)
    {
        var (x, hooded) = (frame.Shoulder * .56f, wear.Top.Kind == TopKind.Hoodie);
        var trunk = new Trunk(puppet, frame);
        // collars and hoods lie over it
        trunk.Round(puppet.Part("belongingStrap", 53.8f, trunk.Hold, c =>
        {
            // With hip at 1 and a Shoulder of 100, x is 56 and the band runs from -63 through
            // -16.8 and 44.8 to Hip + beside; with -1 each x changes sign. It starts 26 above the
            // slope of the shoulder.
            var band = new Ribbon(Curve.Points($"{-hip * (x + 7)},{frame.Slope(x) - 26} {-hip * x * .3f},234 {hip * x * .8f},336 "
                + $"{hip * (frame.Hip + beside)},{low}"), _ => 8);
            using var strap = band.Outline;
            c.Save();
            // it runs over the shoulder under a hood that lies there
            using var hood = TorsoParts.Collar(frame, -hip);
            // Cuts the hood out of what is painted until Restore, the strap's shadow included;
            // ring and buckle come later and stay whole.
            if (hooded) c.ClipPath(hood, SKClipOperation.Difference, true);
            trunk.OverShoulder(c, strap, tone, () =>
            {
                c.Throw(strap, 2, 5);
                c.Part(strap, tone, 2.2f, .2f);
            });
            c.Restore();
            // the lapels of a jacket hide more of it than a hood
            var buckle = hooded ? .3f : .5f;
            var (a, b) = (band.Point(buckle, 0), band.Point(buckle + .06f, 0));
            c.Move(band.End.X, band.End.Y, () =>
            {
                using var ring = Geo.Disc(0, 0, 9);
                c.Line(ring, Shades.Brass.Line, 9);
                c.Line(ring, Shades.Brass.Base, 5);
            });
            c.Trace($"{a.X},{a.Y} {b.X},{b.Y}", Shades.Brass.Line, 25);
            c.Trace($"{a.X},{a.Y} {b.X},{b.Y}", Shades.Brass.Base, 20);
            // From a quarter to three quarters of the way between a and b, in the strap's own
            // tone, so the brass reads as a frame around the band.
            c.Trace($"{(a.X * 3 + b.X) / 4},{(a.Y * 3 + b.Y) / 4} {(a.X + b.X * 3) / 4},{(a.Y + b.Y * 3) / 4}", tone.Base, 13);
        }, 40), hooded ? 12 : 16);
    }

    /// <summary>A traveller's pack, narrow enough for the arms to swing.</summary>
    void Backpack()
    {
        var (bag, canvas) = (Shades.Of(look.Accent.Mix(Tone.Night, .55f)), Shades.Of(Tone.Hex("C98A50")));
        OnBack("pack", c =>
        {
            var s = frame.Chest + 16;
            // The left half repeats the right with x negated, so points must be changed in pairs.
            // A Chest of 80 makes s 96 and this outline 200 wide.
            c.Part($"{-s + 20},196 0,176 {s - 20},196 {s + 2},270 {s + 4},380 {s - 20},426 {20 - s},426 {-s - 4},380 {-s - 2},270", canvas, 1.4f);
            foreach (var side in new[] { -1, 1 })
            {
                // a pocket on each side, closed with a strap
                c.Part($"{side * (s - 30)},316! {side * (s + 12)},312 {side * (s + 22)},350 {side * (s + 14)},398 {side * (s - 30)},402!", canvas, .9f);
                c.Part($"{side * (s - 30)},312! {side * (s + 14)},308 {side * (s + 22)},334! {side * (s - 30)},342!", bag, .5f);
            }
        });
        var trunk = new Trunk(puppet, frame);
        puppet.Part("packStraps", 55, trunk.Hold, c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                var x = frame.Neck + 26;
                var way = Curve.Points($"{side * (x - 3)},{frame.Slope(x) - 26} {side * (x + 4)},214 {side * (frame.Chest + 10)},304");
                using var strap = new Ribbon(way, _ => 8).Outline;
                trunk.OverShoulder(c, strap, bag, () => c.Part(strap, bag, 2.2f, .3f));
                // Only the middle of the buckle is multiplied by side; the 9 to its left and right
                // stay, so one outline serves both straps.
                c.Part($"{side * (x + 3) - 9},212! {side * (x + 3) + 9},212! {side * (x + 3) + 9},226! {side * (x + 3) - 9},226!", Shades.Brass, .3f);
            }
        }, 40);
    }
}
