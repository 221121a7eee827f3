/*
 * Adds to the puppet the one large accessory that wear.Along selects, with the springs that let it
 * swing. Add picks the method for it, which makes a puppet node first, then binds a part to that
 * node by name and hands over the callback that paints it. Hang serves what dangles at the hip,
 * OnBack what sits behind the body, and Strap lays a band over the trunk to go with them. Measures
 * come from the shared frame, so pieces follow the hero's build, and frame.Free, used as a sign,
 * picks the side and mirrors the drawing.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The one large thing that only this hero has along, worn on the body or beside the feet. What is in hand stands in <see cref="Carried"/>.</summary>
sealed class Belongings(Puppet puppet, Frame frame, HeroLook look, Costume wear)
{
    static readonly Shades Leather = Shades.Of(Tone.Hex("9A5E36")), Linen = Shades.Of(Tone.Hex("FBF3E6"));

    /// <summary>
    /// Made once for each hero, because the paint callbacks below keep hold of them and use them
    /// whenever a part is drawn.
    /// </summary>
    readonly Shades _accent = Shades.Of(look.Accent), _metal = Shades.Of(wear.Metal);

    /// <summary>
    /// Adds nodes and parts for a single case. A value of wear.Along without a case here adds
    /// nothing, so a new Belonging needs its own line.
    /// </summary>
    public void Add()
    {
        switch (wear.Along)
        {
            // The last two numbers are heights in the figure's own coordinates, not lengths:
            // fastened at 446 with the spring's end at 590, the gloves get a spring 144 long.
            case Belonging.Gloves: Hang("gloves", 48, frame.Free * (frame.Hip + 2), 446, 590, Gloves); break;
            case Belonging.Roll: Backpack(); break;
            // Stays on the negative side whatever Free is, unlike the gloves and the heart bag.
            case Belonging.Satchel: Hang("satchel", 48.5f, -frame.Hip - 4, 396, 560, Satchel); break;
            case Belonging.Heart:
                Hang("heartBag", 48.5f, frame.Free * (frame.Hip + 6), 400, 540, HeartBag);
                // Shoulder and hip get the same sign, so this strap falls down one side instead of
                // crossing the chest.
                Strap(_accent, frame.Free, frame.Free);
                break;
            case Belonging.Duffel:
                OnBack("duffel", Duffel);
                // The signs are fixed because Duffel paints its bag at a positive x whatever Free
                // is; the strap has to end on that side.
                Strap(Shades.Of(Tone.Paper), -1, 1);
                break;
            case Belonging.Case:
                OnBack("case", Case);
                // Crosses the chest towards the free side. The tilt in Case also takes its sign
                // from Free, so the two have to flip together.
                Strap(Shades.Of(Tone.Hex("4A3A78")), -frame.Free, frame.Free);
                break;
            case Belonging.Stole: Stole(); break;
            case Belonging.Blanket: Blanket(); break;
            case Belonging.Cat: Cat(); break;
            case Belonging.Tails: Tails(); break;
            case Belonging.Sleeves: Sleeves(); break;
        }
    }

    /// <summary>Painted with the place where it is fastened at 0,0.</summary>
    void Hang(string name, float depth, float x, float y, float end, Action<SKCanvas> paint)
    {
        // The node has to exist before On(name) binds the part to it. The spring ends straight
        // below the fastening, at the same x.
        puppet.Node(name, "hips", x, y, new RigSpring(new(x, end), 60, 6, .7f, .8f, .6f));
        // Moves the drawing to the node's own place, so that 0,0 in the painter is the point about
        // which the thing swings.
        puppet.Part(name, depth, puppet.On(name), c => c.Move(x, y, () => paint(c)));
    }

    /// <summary>
    /// Unlike Hang, it does not move the canvas: the painter works in the figure's coordinates and
    /// has to find its own place. Depth 6 puts it far below the hip pieces at 48, since a greater
    /// depth lies further in front.
    /// </summary>
    void OnBack(string name, Action<SKCanvas> paint)
    {
        puppet.Node(name, "chest", 0, 250, new RigSpring(new(0, 560), 80, 9, .4f, .2f, .3f));
        puppet.Part(name, 6, puppet.On(name), paint);
    }

    /// <summary>It runs from a shoulder to what hangs at the hip on the same or the other side.</summary>
    void Strap(Shades tone, int shoulder, int hip)
    {
        // The strap starts a little over halfway out from the middle to the shoulder, and Slope
        // gives the height of the body at that same x.
        var x = frame.Shoulder * .56f;
        var trunk = new Trunk(puppet, frame);
        // Held by the trunk and not by the node of the bag, so the strap stays on the body while
        // the bag swings by itself.
        trunk.Round(puppet.Part("belongingStrap", 56, trunk.Hold, c =>
        {
            // The two middle points blend the shoulder's side into the hip's. With x at 56, a
            // strap from -1 to 1 passes -56, -28 and 22.4 before it reaches the waist; with equal
            // signs it keeps to 56 until the last point.
            var band = new Ribbon(Curve.Points($"{shoulder * x},{frame.Slope(x) - 9} {shoulder * x * .75f + hip * x * .25f},240 {hip * x * .7f + shoulder * x * .3f},330 {hip * (frame.Waist + 29)},388"),
                _ => 8);
            using var strap = band.Outline;
            // The shadow comes before the strap, which then covers the part of it that would lie
            // on the strap itself.
            c.Below(176, () => c.Throw(strap));
            c.Part(strap, tone, 2.2f, .4f);
            // Two points on the middle line of the band, so the buckle follows the strap's slant
            // at whatever build the frame has.
            var (a, b) = (band.Point(.3f, 0), band.Point(.36f, 0));
            // The buckle is three strokes on top of each other: 25 wide in the line colour, then
            // 20 in metal, which leaves a rim of 2.5 on either side.
            c.Trace($"{a.X},{a.Y} {b.X},{b.Y}", _metal.Line, 25);
            c.Trace($"{a.X},{a.Y} {b.X},{b.Y}", _metal.Base, 20);
            // The window of the buckle, from a quarter to three quarters of its length, in the
            // strap's own colour so that the strap seems to run through.
            c.Trace($"{(a.X * 3 + b.X) / 4},{(a.Y * 3 + b.Y) / 4} {(a.X + b.X * 3) / 4},{(a.Y + b.Y * 3) / 4}", tone.Base, 13);
        }, 40), 16);
    }

    /// <summary>Boxing gloves, tied together by their laces.</summary>
    void Gloves(SKCanvas c)
    {
        var (glove, cuff) = (Shades.Of(Tone.Hex("E2323F")), Shades.Of(Tone.Paper));
        // Both laces start at the knot and end where the gloves are placed below; they are painted
        // first so that the cuffs cover their ends.
        c.Cord($"0,-6 {-14 * frame.Free},26 {-16 * frame.Free},52", cuff, 7, 3.6f);
        c.Cord($"0,-6 {16 * frame.Free},20 {34 * frame.Free},40", cuff, 7, 3.6f);
        // The places repeat the ends of the laces, so move them together. Place, turn and mirror
        // each depend on Free, which makes the whole pair flip as one. The float suffixes in the
        // first tuple give the array its type, and the whole numbers after it are converted.
        foreach (var (x, y, turn) in new[] { (-16f, 52f, 10f), (34, 38, -16) })
            c.Move(x * frame.Free, y, () =>
            {
                c.Part($"-24,-6! 24,-6! 27,34! -27,34!", cuff, .6f);
                c.Trace($"-16,6! 12,16!", glove.Line, 2.4f);
                c.Trace($"12,6! -16,16!", glove.Line, 2.4f);
                using var mitt = Curve.Closed($"-28,32! 28,32! 42,62 42,104 16,130 -20,126 -38,98 -36,60");
                c.Part(mitt, glove, 3.0f, 1.5f);
                using var thumb = Curve.Closed($"-30,40! -50,58 -50,90 -34,100 -20,86 -18,56");
                c.Part(thumb, glove, 2.2f, .8f);
                c.Spot(8, 70, 16, 11, Tone.White.Thin(.75f), .3f);
            }, turn: turn * frame.Free, mirror: frame.Free < 0);
    }

    /// <summary>A traveller's pack with a rolled map of all lines across it.</summary>
    void Backpack()
    {
        var (bag, map) = (Shades.Of(look.Accent.Mix(Tone.Night, .55f)), Shades.Of(Tone.Hex("FFF3D8")));
        OnBack("pack", c =>
        {
            // Half the width of the pack. With a chest of 100 it is 134: the top corners lie at
            // 120, the widest point at 138 and the bottom at 134.
            var s = frame.Chest + 34;
            c.Part($"{-s + 14},196 0,176 {s - 14},196 {s + 4},290 {s},420! {-s},420! {-s - 4},290", bag, 1.4f);
            // The side pockets start 8 inside that half width and reach 24 beyond it, so no gap
            // opens between pocket and pack.
            foreach (var side in new[] { -1, 1 }) c.Part($"{side * (s - 8)},300! {side * (s + 24)},306 {side * (s + 24)},372 {side * (s - 8)},376!", bag, .7f);
            c.Move(0, 424, () =>
            {
                // Half the length of the map. It is fixed, so the roll does not grow with the
                // chest as the pack does.
                const float half = 204;
                using var roll = Curve.Closed($"{-half},-34! {half},-34! {half + 14},0 {half},36! {-half},36! {-half - 14},0");
                c.Part(roll, map, 3.0f, 1.6f);
                foreach (var side in new[] { -1, 1 })
                {
                    using var end = Curve.Oval(side * half, 1, 15, 35);
                    c.Part(end, map, 2, .4f);
                    // Two smaller ovals in the same proportions, 9.9 by 23.1 and 5.4 by 12.6, make
                    // the end look like wound paper.
                    foreach (var r in new[] { .66f, .36f })
                    {
                        using var turn = Curve.Oval(side * half, 1, 15 * r, 35 * r);
                        c.Line(turn, map.Line.Thin(.7f), 2);
                    }
                    // From -37 to 39 the strap stands 3 over the roll's edges at -34 and 36, so
                    // that it seems to go round it.
                    c.Part($"{side * 132},-37! {side * 150},-37! {side * 150},39! {side * 132},39!", Leather, .3f);
                }
            }, turn: -5);
        });
        // The pack lies behind the body at depth 6, so its shoulder straps need a part of their
        // own in front. They are held by the trunk and do not swing with the pack.
        puppet.Part("packStraps", 55, new Trunk(puppet, frame).Hold, c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                var x = frame.Neck + 26;
                c.Cord($"{side * x},{frame.Slope(x) - 6} {side * (x + 4)},214 {side * (frame.Chest - 12)},284", bag, 19, 14);
                // The buckle is 18 wide and sits where the cord passes 214, almost as wide as the
                // cord's 19; shift both if the strap is moved.
                c.Part($"{side * (x + 3) - 9},212! {side * (x + 3) + 9},212! {side * (x + 3) + 9},226! {side * (x + 3) - 9},226!", _metal, .3f);
            }
        }, 40);
    }

    /// <summary>A case for finds, large for whoever bears it.</summary>
    void Satchel(SKCanvas c)
    {
        // The cord runs through the fastening at 0,0 and ends at 40, which is 10 below the top of
        // the box, so the box hides its end.
        c.Cord($"10,-40 0,0 -4,40", Leather, 15, 10);
        c.Move(0, 30, () =>
        {
            using var box = Geo.Round(Geo.Box(-78, 0, 150, 124), 14);
            c.Throw(box, 4, 8);
            c.Part(box, Leather, 3.2f, 1.4f);
            // The flap reaches from -82 to 76 and the box from -78 to 72, so it hangs over by 4 at
            // each side.
            using var flap = Curve.Closed($"-82,-6! 76,-6! 74,52 40,76 -46,76 -80,52");
            c.Throw(flap, 1, 6);
            c.Part(flap, Shades.Of(Tone.Hex("C07A44")), 3.0f, 1);
            // Painted after the flap, since the straps have to run across its lower edge and on
            // down to 98 on the box.
            foreach (var x in new[] { -46, 32 })
            {
                c.Part($"{x - 8},40! {x + 8},40! {x + 8},98! {x - 8},98!", Leather, .3f);
                c.Part($"{x - 10},70! {x + 10},70! {x + 10},86! {x - 10},86!", _metal, .4f);
            }
            foreach (var (x, y, tint) in new[] { (-14f, 18f, Tone.Paper), (4, 34, _accent.Base), (-22, 44, Tone.HoloCyan) })
            {
                using var button = Geo.Disc(x, y, 8);
                c.Part(button, Shades.Of(tint), 1.6f, .2f);
                foreach (var hole in new[] { -2.4f, 2.4f }) c.Spot(x + hole, y, 1.6f, 1.6f, Tone.Ink, .9f);
            }
        }, turn: 7);
    }

    /// <summary>It bounces with every step.</summary>
    void HeartBag(SKCanvas c)
    {
        // The end at 30 lies between the lobes of the heart, which is painted afterwards and set
        // 74 down.
        c.Cord($"{-10 * frame.Free},-30 0,4 0,30", _accent, 9, 5);
        c.Move(4 * frame.Free, 74, () =>
        {
            using var heart = Curve.Closed($"0,-34! 26,-62 66,-52 74,-12 46,34 0,74! -46,34 -74,-12 -66,-52 -26,-62");
            c.Throw(heart, 3, 7);
            c.Part(heart, Shades.Of(Tone.Hex("FF8FB8")), 3.4f, 1.8f);
            // The same ten points as the outline, drawn inwards. A change to the heart's shape
            // needs the same change here, or the seam runs out of line.
            using var seam = Curve.Closed($"0,-20! 24,-46 54,-40 60,-10 38,24 0,56! -38,24 -60,-10 -54,-40 -24,-46");
            c.Line(seam, Tone.White.Thin(.8f), 3);
            foreach (var side in new[] { -1, 1 }) c.Spot(side * 20, -4, 7, 9, Tone.Night, .9f);
            c.Stroke($"-10,14 0,22 10,14", 4, Tone.Night, .5f, .5f);
            c.Spot(-36, -30, 14, 9, Tone.White.Thin(.8f), .3f);
        }, turn: 12 * frame.Free);
    }

    /// <summary>A sports bag that never closes over the lunch in it; one sandal dangles from it.</summary>
    void Duffel(SKCanvas c) => c.Move(frame.Hip + 6, 440, () =>
    {
        var bag = Shades.Of(Tone.Hex("2E7FA0"));
        var crust = Shades.Of(Tone.Hex("E0A25A"));
        // The loaves go before the bag. They start at -30 and -20, below its top edge at -62, so
        // the body covers their lower ends and they seem to stick out of it.
        foreach (var (x, top, turn) in new[] { (96f, -30f, -66f), (134, -20, -42) })
            c.Move(x, top, () =>
            {
                c.Part($"-6,-24 46,-28 112,-22 138,0 112,22 46,26 -6,24", crust, .9f);
                foreach (var cut in new[] { 44, 74, 102 }) c.Stroke($"{cut},-15 {cut + 13},11", 6.5f, Tone.Hex("FFF0C8"), .5f, .3f);
            }, turn: turn);
        using var body = Curve.Closed($"-150,-62! 134,-62! 160,0 134,68! -150,68! -178,0");
        c.Part(body, bag, 3.4f, 1.8f);
        foreach (var x in new[] { -90f, 62 }) c.Part($"{x},-64! {x + 28},-64! {x + 28},70! {x},70!", Shades.Of(Tone.Paper), .4f);
        // With its middle at 136 and a half width of 24, the end face just reaches 160, the tip of
        // the body.
        using var end = Curve.Oval(136, 3, 24, 65);
        c.Part(end, Shades.Of(bag.Base.Mix(Tone.White, .12f)), 2.2f, .7f);
        // one sandal, the other is at home
        c.Cord($"112,60 118,84 112,104", Shades.Of(Tone.Paper), 7, 3.6f);
        // The sandal's top at 94 covers the end of the cord at 104, so it has to be painted after
        // the cord.
        c.Part($"96,100 112,94 128,102 130,140 124,176 108,182 94,172 92,140", Shades.Of(Tone.Yellow), .8f);
        c.Trace($"94,132 111,114 128,132", Tone.Hex("E2323F"), 7);
    }, turn: -9);

    /// <summary>For a guitar: its neck looks over the shoulder.</summary>
    void Case(SKCanvas c) => c.Move(0, 330, () =>
    {
        // The strap for the case in Add names this colour again; change both to keep them alike.
        var shell = Shades.Of(Tone.Hex("4A3A78"));
        using var shape = Curve.Closed(
            $"-26,-330! 26,-330! 30,-250 26,-120 58,-96 96,-60 98,-10 78,26 92,64 132,120 128,196 84,244 0,256 -84,244 -128,196 -132,120 -92,64 -78,26 -98,-10 -96,-60 -58,-96 -26,-120 -30,-250");
        c.Part(shape, shell, 3.5f, 2);
        // Clipped to the shell, so the broad stroke of light cannot spill over the outline.
        c.Inside(shape, () => c.Stroke($"-104,190 -60,60 -74,-40", 12, shell.Light.Thin(.5f), .5f));
        // Follows the outline a little further in, at the foot for instance 240 against 256, and
        // has to be redrawn along with it.
        using var seam = Curve.Closed(
            $"-14,-316! 14,-316! 17,-250 14,-112 48,-84 82,-52 84,-12 64,26 78,72 116,126 112,188 74,230 0,240 -74,230 -112,188 -116,126 -78,72 -64,26 -84,-12 -82,-52 -48,-84 -14,-112 -17,-250");
        c.Line(seam, _accent.Base, 3.4f);
        c.Part($"96,36! 122,40! 124,70! 98,66!", _metal, .4f);
        c.Icon("note", 40, 150, 70, Tone.Paper, shell.Line, 4);
    }, turn: 31 * -frame.Free);

    /// <summary>A stage star's stole: behind the back, over both elbows, and down from there.</summary>
    void Stole()
    {
        var cloth = Shades.Of(Tone.Hex("FFE7B8"));
        foreach (var (side, name) in Frame.Sides)
        {
            var elbow = frame.Elbow(side);
            // Hangs from the elbow's node, so the end goes where the arm goes and swings from
            // there.
            puppet.Node("stole" + name, "elbow" + name, elbow.X, elbow.Y, new RigSpring(new(elbow.X, elbow.Y + 460), 34, 4, .3f, 0, 2.2f));
            Frame.Plumb(puppet, "stole" + name, side, "Arm");
            // The hold passes from the elbow to the swinging node over 110 units of height, so the
            // cloth bends at the elbow instead of breaking.
            puppet.Part("stole" + name, 81.5f, puppet.Along(p => p.Y, (elbow.Y - 40, "elbow" + name), (elbow.Y + 70, "stole" + name)),
                c => c.Move(elbow.X, elbow.Y, () => End(c, side == frame.Free ? 470 : 380), mirror: side < 0), 40);
        }
        // One elbow serves for both, since the back piece is drawn evenly about the middle with
        // -low.X and low.X.
        var low = frame.Elbow(1);
        // Held by the chest between -40 and 40 and by the elbows at its ends, so it stays joined
        // to the two hanging parts when the arms move.
        puppet.Part("stoleBack", 7, puppet.Along(p => p.X, (-low.X, "elbowL"), (-40, "chest"), (40, "chest"), (low.X, "elbowR")), c =>
        {
            using var back = new Ribbon([new(-low.X, low.Y - 12), new(-low.X * .55f, low.Y + 42), new(0, low.Y + 58), new(low.X * .55f, low.Y + 42),
                new(low.X, low.Y - 12)], _ => 40).Outline;
            c.Part(back, cloth.Far, 3.0f, 1);
        }, 30);

        // Paints one hanging end with the elbow at 0,0. The lower points scale with length: 470
        // puts them at about 169, 329 and 470, while 380 gives 137, 266 and 380.
        void End(SKCanvas c, float length)
        {
            var band = new Ribbon(Curve.Points($"2,-22 18,2 26,50 8,{length * .36f} 30,{length * .7f} 16,{length}"), Ribbon.Widths(28, 32, 32, 38, 46, 52));
            using var body = band.Outline;
            using var bend = Curve.Closed($"-34,-4 -26,-34 2,-50 28,-38 38,-6 30,30 -8,26");
            // Op gives null when the paths cannot be joined. The copy then stands in without the
            // bend, and being a copy it can be disposed of apart from body.
            using var shape = body.Op(bend, SKPathOp.Union) ?? new SKPath(body);
            c.Throw(shape, 3, 6);
            c.Part(shape, cloth, 3.0f, 1.2f);
            // Each fold starts at .6 of its distance from the middle and ends at the full
            // distance, so the folds spread downwards: .55 begins at .33.
            foreach (var (from, to, u) in new[] { (.12f, .55f, .35f), (.3f, .96f, -.25f), (.55f, .98f, .55f) })
            {
                var (a, b, e) = (band.Point(from, u * .6f), band.Point((from + to) / 2, u), band.Point(to, u));
                c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", 12, cloth.Shade, .7f);
            }
            using var hem = band.Slice(.9f, .95f, _ => -1, _ => 1);
            c.Fill(hem, Tone.Hex("E2A83A"));
            // Nine threads from -.96 to .96, just inside the edges of the band at -1 and 1.
            for (var i = -4; i <= 4; i++)
            {
                var at = band.Point(1, i * .24f);
                c.Trace($"{at.X},{at.Y - 2} {at.X - 1},{at.Y + 26}", cloth.Line, 7);
                c.Trace($"{at.X},{at.Y - 2} {at.X - 1},{at.Y + 25}", Tone.Hex("E2A83A"), 4);
            }
        }
    }

    /// <summary>Round the shoulders and almost to the ground, wider all the way.</summary>
    void Blanket()
    {
        var cloth = Shades.Of(Tone.Hex("7F6CC8"));
        var (s, low) = (frame.Shoulder, frame.Low(1010));
        puppet.Node("blanket", "hips", 0, 420, new RigSpring(new(0, low), 60, 9, .6f, .7f, .5f));
        // Back and fronts share this hold, so their edges move alike from the shoulders down to
        // the hem.
        var hold = puppet.Along(p => p.Y, (260, "chest"), (430, "hips"), (low, "blanket"));
        puppet.Part("blanketBack", 5, hold, c =>
        {
            using var inside = Curve.Both($"0,150 {s + 26},190 {s + 70},420 {s + 118},700 {s + 122},{low - 90} {s + 60},{low - 6} 30,{low}! 0,{low - 16}");
            c.Part(inside, Shades.Of(Tone.Hex("F6D9E8")).Far, 3.6f, 2.4f);
            // Each fold keeps its share of the growing width. With s at 100, the one at .52 runs
            // from 52 through about 83 to 104.
            foreach (var x in new[] { -.7f, -.34f, .1f, .52f, .84f })
                c.Stroke($"{x * s},430 {x * (s + 60)},700 {x * (s + 100)},{low - 20}", 17, cloth.Shade.Thin(.45f), .7f);
        }, 60);
        // The small addition gives the fronts depths of 76.9 and 77.1, so it is settled which one
        // lies on top where they meet.
        foreach (var (side, name) in Frame.Sides)
            puppet.Part("blanket" + name, 77 + side * .1f, hold, c => c.Move(0, 0, () =>
            {
                // On the free side the inner edge comes 10 nearer the middle at 700. The hem below
                // asks the same question and has to agree.
                var far = side == frame.Free;
                using var front = Curve.Closed($@"{frame.Neck + 10},150! {s * .7f},158 {s + 26},200 {s + 56},320 {s + 90},520 {s + 132},740 {s + 140},{low - 70}
                    {s + 84},{low + 8}! {s + 46},{low - 60} {s + (far ? 20 : 30)},700 {s + 6},520 {s - 4},380 {s - 20},290 {s * .5f},214 {frame.Neck},188!");
                c.Throw(front, -6, 9);
                c.Part(front, cloth, 3.6f, 1.8f);
                c.Inside(front, () =>
                {
                    foreach (var (x, y, r) in new[] { (40f, 300f, 11f), (72, 420, 8), (66, 560, 13), (106, 650, 8), (88, 760, 11), (30, 218, 7), (118, 800, 8) })
                    {
                        using var star = Geo.Star(s - 14 + x, y, r, 5, .46f);
                        c.Fill(star, Tone.Hex("FFE9B8"));
                    }
                    c.Stroke($"{s - 6},260 {s + 34},480 {s + 74},{low - 30}", 20, cloth.Shade.Thin(.8f), .6f);
                });
                // Runs along the inner edge of the front, nearly point for point in the opposite
                // direction; if that edge changes, this has to follow.
                using var hem = new Ribbon([new(frame.Neck + 4, 178), new(s * .5f, 212), new(s - 20, 288), new(s - 4, 380), new(s + 6, 520),
                    new(s + (far ? 20 : 30), 700), new(s + 80, low)], _ => 7).Outline;
                c.Part(hem, Shades.Of(Tone.Hex("FFE9B8")), 2, .3f);
            }, mirror: side < 0), 50);
    }

    /// <summary>A stray that knows whom to follow.</summary>
    void Cat()
    {
        var (x, y) = (frame.Free * (frame.Hip + 92), frame.Sole);
        // The cat belongs to the ground where the puppet has such a node, and otherwise gets no
        // parent, so it does not sway with the hips.
        puppet.Node("cat", puppet.HasNode("ground") ? "ground" : null, x, y);
        // A child of the cat's node, which therefore has to be made first. The spring ends above
        // its start, since this tail stands up.
        puppet.Node("catTail", "cat", x + frame.Free * 42, y - 40, new RigSpring(new(x + frame.Free * 62, y - 170), 30, 3, .2f, 0, 7));
        // Half a step of depth below the cat, so the body hides the root of the tail.
        puppet.Part("catTail", 24.5f, puppet.On("catTail"), c => c.Move(x, y, () =>
            c.Cord($"34,-26 66,-44 72,-92 50,-128 64,-162", Fur, 25, 19), mirror: frame.Free < 0), 30);
        puppet.Part("cat", 25, puppet.On("cat"), c => c.Move(x, y, () => Sitting(c), mirror: frame.Free < 0));
    }

    static readonly Shades Fur = Shades.Of(Tone.Hex("F4EDE6"));

    /// <summary>
    /// Drawn facing one way with the ground at 0 and up as negative; Cat mirrors it. Later shapes
    /// cover earlier ones, so body, paws, head and face must keep this order.
    /// </summary>
    void Sitting(SKCanvas c)
    {
        var (dark, tan) = (Tone.Hex("4A3F4E"), Tone.Hex("E59A4E"));
        using var body = Curve.Closed($"-30,-112 4,-118 34,-84 54,-36 48,-4 20,2 -36,2 -44,-6 -36,-40");
        c.Part(body, Fur, 3.4f, 1.4f);
        c.Inside(body, () =>
        {
            c.Spot(40, -70, 34, 34, tan, .8f);
            c.Spot(50, -16, 26, 24, dark, .8f);
        });
        foreach (var paw in new[] { -32, -10 }) c.Part($"{paw - 10},-46! {paw + 10},-46! {paw + 11},-8 {paw + 8},3 {paw - 12},3 {paw - 13},-8", Fur, .3f);
        using var head = Curve.Closed($"-62,-132 -58,-158 -54,-188! -34,-170 -6,-170 14,-188! 20,-158 24,-130 6,-106 -42,-106");
        c.Part(head, Fur, 3.4f, 1.1f);
        c.Inside(head, () =>
        {
            c.Spot(12, -168, 26, 30, dark, .85f);
            c.Spot(-56, -172, 22, 24, tan, .85f);
        });
        foreach (var eye in new[] { -36, -4 })
        {
            c.Spot(eye, -138, 7.5f, 9, Tone.Hex("FFC531"), .9f);
            c.Spot(eye, -138, 3, 8, Tone.Ink, .9f);
        }
        c.Spot(-20, -125, 4, 3, Tone.Pink, .9f);
        c.Trace($"-29,-120 -24,-117 -20,-120 -16,-117 -11,-120", Fur.Line, 2);
        // Comes last, to cover the place where the head at -106 overlaps the body.
        c.Part($"-48,-108! -20,-98 8,-108! 4,-96 -20,-88 -44,-96", _accent, .3f);
    }

    /// <summary>Tails of a coat that float as if there were no air.</summary>
    void Tails()
    {
        // A costume without a jacket takes the colour of what is worn below.
        var (cloth, light) = (Shades.Of(wear.Jacket?.Color ?? wear.BottomColor), Shades.Of(look.Accent));
        foreach (var (side, name) in Frame.Sides)
        {
            var (x, length) = (side * frame.Waist * .7f, side == frame.Free ? 560f : 440);
            // The spring leans 120 outwards and ends at 960 on the free side, where the tail is
            // 560 long, and at 840 on the other.
            puppet.Node("tail" + name, "hips", x, 400, new RigSpring(new(x + side * 120, 400 + length), 30, 5, .7f, .6f, 2.6f));
            puppet.Part("tail" + name, 8 + side * .1f, puppet.Along(p => p.Y, (400, "hips"), (560, "tail" + name)), c => c.Move(x, 390, () =>
            {
                var band = new Ribbon(Curve.Points($"0,0 44,{length * .25f} 70,{length * .5f} 130,{length * .78f} 236,{length * .96f}"), Ribbon.Widths(46, 60, 66, 54, 3));
                using var shape = band.Outline;
                c.Part(shape, cloth, 3.4f, 1.6f);
                using var lining = band.Slice(.12f, 1, _ => .1f, _ => .98f);
                c.Fill(lining, light.Base.Mix(cloth.Base, .25f));
                // Laid over the lining, whose edge at .1 falls within this strip from .06 to .14
                // and is covered by it.
                using var trim = band.Slice(0, 1, _ => .06f, _ => .14f);
                c.Fill(trim, Tone.Paper);
                c.Stroke($"30,40 80,{length * .46f} 150,{length * .8f}", 15, light.Shade.Thin(.7f), .6f);
            }, mirror: side < 0), 40);
        }
    }

    /// <summary>Sleeves in which forty cards have room.</summary>
    void Sleeves()
    {
        var (cloth, lining) = (Shades.Of(wear.Top.Color), Shades.Of(look.Accent));
        foreach (var (side, name) in Frame.Sides)
        {
            var wrist = frame.Wrist(side);
            var (x, y) = (wrist.X, wrist.Y - 26);
            puppet.Node("sleeve" + name, "fore" + name, x, y, new RigSpring(new(x, y + 250), 44, 6, .3f, 0, 1.4f));
            // The forearm carries this node, so both "Arm" and "Fore" are named here, where the
            // stole at the elbow names "Arm" alone.
            Frame.Plumb(puppet, "sleeve" + name, side, "Arm", "Fore");
            var piece = puppet.Part("sleeve" + name, 79.5f, puppet.On("sleeve" + name), c => c.Move(x, y, () =>
            {
                using var bag = Curve.Closed($"-34,-30 0,-38 34,-30 50,60 62,170 70,246! 0,262 -66,240! -58,150 -46,60");
                c.Throw(bag, 3, 6);
                c.Part(bag, cloth, 3.2f, 1.7f);
                c.Inside(bag, () =>
                {
                    // Starts from the cloth's colour with no opacity, so the lining fades in from
                    // 120 without an edge and is strongest at the sleeve's lowest point, 262.
                    c.Down(bag, 120, 262, cloth.Base.WithAlpha(0), lining.Base.Mix(cloth.Base, .35f));
                    foreach (var (sx, sy, r) in new[] { (-24f, 196f, 10f), (18, 160, 7), (34, 214, 11), (-4, 228, 6) })
                    {
                        using var star = Geo.Star(sx, sy, r, 4, .34f);
                        c.Fill(star, Tone.Gold);
                    }
                    c.Stroke($"-8,0 -14,100 -22,250", 13, cloth.Shade.Thin(.8f), .6f);
                    c.Stroke($"20,10 30,120 40,240", 10, cloth.Shade.Thin(.8f), .6f);
                });
            }, mirror: side < 0));
            // The sleeve is there twice, each tied to one value of this side's place: at depth
            // 79.5 for an arm beside the body, and at 170 for one before it.
            piece.In("Place" + name, (float)ArmPlace.Beside);
            puppet.Again(piece, $"sleeve{name}Before", 170).In("Place" + name, (float)ArmPlace.Before);
        }
    }
}
