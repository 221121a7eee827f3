/*
 * Paints the rooms a draw passes through and the loose parts laid over them: pen and bell, door
 * leaf, wall thickness and wedge of light. Whole rooms go through Paint, which sets up the stage,
 * runs a drawing callback and finishes the stage. Corridor hands it the walls, floor, ceiling and
 * furniture, all placed by their distance from the door, so that the pictures from different
 * distances show the same corridor. Door and Reveal share one size, and Front leaves a dark
 * opening of matching proportions in the end wall.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Scenery.Lighting;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// The way of a draw: from the counter down the dark corridor of the second basement to the front door. The corridor is painted from
/// three distances; twice as near is twice as large round the vanishing point, so that the game walks by making each picture larger.
/// </summary>
sealed class DoorRooms(bool isNight)
{
    public const int Width = 1334, Height = 750;

    /// <summary>The door as it is seen from four metres, where the way ends.</summary>
    public const int DoorWidth = 300, DoorHeight = 525;

    /// <summary>How far away the door is in each picture.</summary>
    public const float Far = 1600, Middle = 800, Close = 400;

    /// <summary>
    /// In units of the room: half the corridor's width, its height, and the door's width and
    /// height. The door's picture has 2.5 pixels to a unit, so 300 by 525 becomes 120 by 210. On
    /// the walls y runs downward, with the floor at Ceiling.
    /// </summary>
    const float Half = 232, Ceiling = 292, Leaf = DoorWidth / 2.5f, Top = DoorHeight / 2.5f;

    static readonly SKColor Wall = Tone.Hex("8E97D8"), Panelling = Tone.Hex("5D8FB8"), Wood = Tone.Hex("B4785F");
    /// <summary>
    /// Front indexes this directly with 0 to 5, so it needs at least six colours; Notices and Thing
    /// go by its length.
    /// </summary>
    static readonly SKColor[] Papers = [Tone.Pink, Tone.Yellow, Tone.Blue, Tone.Green, Tone.Orange, Tone.Lilac];

    public void Counter(SKCanvas c) => Paint(c, isNight ? Light.Night : Light.Evening, Kind.Open, 5, Scenery.Places.Counter.Paint);

    public void CounterBlur(SKCanvas c)
    {
        using var blur = SKImageFilter.CreateBlur(12, 12, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        // The sharp counter goes underneath, so wherever the blurred layer is not opaque the
        // counter shows through and not an empty canvas. The scene is therefore painted twice.
        Counter(c);
        c.SaveLayer(paint);
        Counter(c);
        c.Restore();
        using var all = Round(Box(0, 0, Width, Height), 0);
        c.Fill(all, Tone.Night.Fade(.25f), Tone.Night.Fade(.6f));
    }

    /// <summary>They stand so near that they are not quite sharp.</summary>
    public void PenAndBell(SKCanvas c)
    {
        using var blur = SKImageFilter.CreateBlur(1.6f, 1.6f);
        using var paint = new SKPaint { ImageFilter = blur };
        // The blur belongs to the layer and takes effect at Restore, so pens, cup and bell are
        // softened together as one picture.
        c.SaveLayer(paint);
        var s = new Stage(c, isNight ? Light.Night : Light.Evening, Kind.Open, 3);
        // The pens fan out with turns of -15, -4, 7 and 18 degrees. They come before the cup,
        // whose body then hides their lower ends.
        for (var i = 0; i < 4; i++)
            s.Move(78 + i * 22, 190, () =>
            {
                s.Panel(-8, -152 + i * 9, 16, 150, Papers[i], 7, 2.4f);
                s.Part(Svg($"M-8 {-146 + i * 9} L0 {-172 + i * 9} L8 {-146 + i * 9}Z"), Hue.Cream, 2.4f);
            }, turn: i * 11 - 15);
        s.Part(Svg("M48 150 H172 L162 296 H58Z"), Tone.Hex("4F6FE0"), 3.4f);
        s.Wash(60, 176, 102, 16, Tone.White.Fade(.7f), Tone.White.Fade(.35f));
        s.Part(Disc(310, 146, 12), Hue.Brass, 3);
        s.Part(Svg("M226 262 C226 128 394 128 394 262Z"), Hue.Brass, 3.4f, .34f);
        s.Fill(Svg("M246 246 C250 176 286 160 306 160 C276 176 266 206 264 246Z"), Tone.White.Fade(.7f));
        s.Panel(210, 262, 200, 32, Hue.Walnut, 8, 3.4f);
        c.Restore();
    }

    /// <summary>Nobody has switched on a lamp. What little light there is comes from the sign over the door and the machine beside it.</summary>
    public void Corridor(SKCanvas c, float door)
    {
        // The "with" binds only to the evening light; the night light is used unchanged. The seed
        // stays 11 for each distance.
        Paint(c, isNight ? Light.Night : Light.Evening with { RoomTint = Tone.Hex("8E80B8"), Lamps = .9f }, Kind.Closed, 11, s => Corridor(s, door));
        using var all = Round(Box(0, 0, Width, Height), 0);
        var (near, far) = isNight ? ("B4B0F4", "4B4494") : ("E2D2EC", "947CC0");
        // Multiplying by white changes nothing, so the picture keeps its brightness round the
        // middle and darkens outward: the nearer tone is reached at 440 pixels, and the farther at
        // 800, just beyond the corners, which lie about 778 away.
        using var dim = SKShader.CreateRadialGradient(P(Width / 2f, 400), 800, [Tone.White, Tone.Hex(near), Tone.Hex(far)], [0, .55f, 1],
            SKShaderTileMode.Clamp);
        using var veil = new SKPaint { Shader = dim, BlendMode = SKBlendMode.Multiply };
        c.DrawPath(all, veil);
    }

    static void Paint(SKCanvas c, Light light, Kind kind, int seed, Action<Stage> draw)
    {
        // The tracing must outlive the stage's work: it is disposed when the method returns, after
        // draw and Finish.
        using var tracing = new Tracing(c, Width / 2f, Light.RoomFall);
        var stage = new Stage(c, light, kind, seed) { Tracing = tracing, Gloss = .34f };
        draw(stage);
        stage.Finish();
    }

    static void Corridor(Stage s, float door)
    {
        // The stretch of floor, walls and ceiling that is painted, from Building.Near to the door.
        var length = door - Building.Near;
        s.Room(Half, Ceiling, door, Wall, Tone.Hex("7F78B4"), Tone.Hex("6C70B4"),
            back: () => Front(s),
            left: () => Side(s, length, x => x),
            right: () => Side(s, length, x => length - x),
            ground: () =>
            {
                s.Checks(Half * 2, length, 58, Tone.Hex("4A4488").Fade(.55f));
                s.Rect(Half - 74, 0, 148, length, Tone.Hex("A8436A"));
                // Each strip is 4 wide, so starting at -68 and 64 puts both between 64 and 68 from
                // the middle of the carpet.
                foreach (var x in new[] { -68f, 64 }) s.Rect(Half + x, 0, 4, length, Hue.Brass);
            },
            above: () =>
            {
                for (var y = 90f; y < length; y += 240) s.Panel(Half - 62, length - y, 124, 46, Tone.Hex("8E90C4"), 4, 2, 0);
            });
        // Things stand every 240 from the door, and none at 330 or nearer to the viewer. From 1600
        // that gives 1460, 1220, 980, 740 and 500; from 800 it gives 660 and 420; from 400 none.
        for (var z = door - 140; z > 330; z -= 240)
        {
            // The step is counted from the door, not from the viewer, so a thing keeps its kind
            // and its side in each picture. At 1600 the thing at 1220 has 380 / 240, which is step
            // 1: a bench on the right.
            var (at, step) = (z, (int)((door - z) / 240));
            s.Stand(step % 2 == 0 ? -188 : 188, at, 40, () => Thing(s, step));
        }
    }

    /// <summary>The wall with the door; its leaf is a picture of its own.</summary>
    static void Front(Stage s)
    {
        var floor = Ceiling;
        Dado(s, Half * 2);
        s.Panel(Half - Leaf / 2 - 14, floor - Top - 14, Leaf + 28, Top + 14, Wood, 2, 2.4f, .12f);
        // The opening is filled with ink and has exactly the proportions of the door's own
        // picture.
        s.Rect(Half - Leaf / 2, floor - Top, Leaf, Top, Tone.Ink);
        s.Lit(() => s.Board(Half - 46, floor - Top - 52, 92, 30, "玄関", Tone.Hex("35C98C"), 21));
        Notices(s, -6, 9);
        s.Clock(Half + 142, 92, 25, 8, 30, Wood);
        s.Panel(Half + 84, floor - 92, 118, 92, Tone.Hex("7C5A86"), 2, 2.4f, .12f);
        for (var i = 0; i < 6; i++)
        {
            // Six compartments in two rows of three; i = 5 lands in the third column of the second
            // row. Number 4 stays empty.
            var (x, y) = (Half + 91 + i % 3 * 37, floor - 84 + i / 3 * 42);
            s.Rect(x, y, 31, 34, Tone.Hex("2C2652"));
            if (i != 4) s.Part(Svg($"M{x + 4} {y + 33} v-12 q8 2 11 6 q12 -2 13 6Z"), Papers[i], 1.2f, 0);
        }
        s.Part(Svg($"M44 {floor} l-5 -46 h42 l-5 46Z"), Tone.Hex("4F6FA8"), 2);
        foreach (var (x, color) in new[] { (50f, Tone.Pink), (61, Tone.Yellow), (70, Tone.Mint) })
            s.Part(Svg($"M{x} {floor - 44} l-3 -52 q0 -8 7 -8 M{x - 5} {floor - 44} l3 -44 l6 0 l3 44Z"), color, 1.6f, 0);
    }

    static void Side(Stage s, float length, Func<float, float> across)
    {
        Dado(s, length);
        // Doors and notice boards alternate every 240, a door first. The offsets of 44 and 78 are
        // half their widths, which centres them on the spot.
        for (var (z, i) = (length - 150, 0); z > 20; z -= 240, i++)
        {
            var x = across(z);
            if (i % 2 == 0) Door(s, x - 44, i);
            else Notices(s, x - 78, i);
        }
    }

    static void Dado(Stage s, float width)
    {
        s.Rect(0, Ceiling - 104, width, 104, Panelling);
        s.Tiles(width, 0, 48, 0, Tone.Night.Fade(.22f), 2);
        s.Rect(0, Ceiling - 110, width, 9, Wood);
        s.Rect(0, Ceiling - 14, width, 14, Tone.Hex("3E4A80"));
    }

    static void Door(Stage s, float x, int number)
    {
        s.Panel(x, Ceiling - 200, 88, 200, Tone.Hex("6E5F9E"), 2, 2.4f, .14f);
        s.Panel(x + 22, Ceiling - 178, 44, 54, Tone.Hex("39406E"), 2, 1.6f, 0);
        // Only even numbers arrive here from Side, so the doors read 14, 16, 18 and so on.
        s.Text((number + 14).ToString(), x + 44, Ceiling - 216, 20, Tone.Paper);
        s.Dot(x + 76, Ceiling - 96, 4, Hue.Brass);
    }

    static void Notices(Stage s, float x, int seed)
    {
        s.Panel(x, Ceiling - 214, 156, 90, Tone.Hex("3E7C78"), 2, 3, .1f);
        // The fixed seed gives a board the same papers in each picture. Any added or reordered
        // call to dice changes all that follow it.
        var dice = new Random(seed);
        for (var i = 0; i < 4; i++)
            s.Move(x + 22 + i * 37, Ceiling - 172 + dice.Next(-8, 8), () =>
            {
                s.Panel(-14, -20, 28, 40, Tone.Paper, 1, 1, 0);
                for (var line = 0; line < 4; line++) s.Rect(-9, -10 + line * 7, dice.Next(8, 19), 2.4f, Tone.Gray);
                s.Dot(0, -18, 3, Papers[dice.Next(Papers.Length)]);
            }, turn: dice.Next(-7, 8));
    }

    static void Thing(Stage s, int step)
    {
        switch (step % 4)
        {
            case 0: s.Rubber(92, Hue.Leaf, Tone.Orange); break;
            case 1: s.Bench(Papers[step % Papers.Length], 96); break;
            case 2: s.Crate(70, 44, Hue.Wood, "忘れもの"); break;
            default: s.Plant(70, Hue.Leaf, Tone.Hex("8C78D8")); break;
        }
    }

    /// <summary>Light that comes out under the door and runs along the floor; white, to be given its colour.</summary>
    public static void Wedge(SKCanvas c)
    {
        // Five fans lie on one another, each narrower and shorter: the first ends 450 wide at 672,
        // the last 82 wide and faded out at 392. The light is thus strongest along the middle and
        // near the door.
        for (var i = 0; i < 5; i++)
        {
            using var fan = Poly(0, P(76 + i * 6, 0), P(374 - i * 6, 0), P(450 - i * 46, 672), P(i * 46, 672));
            using var shader = SKShader.CreateLinearGradient(P(0, 0), P(0, 672 - i * 70), [Tone.White.Fade(.34f), Tone.White.Fade(.1f), Tone.White.Fade(0)],
                [0, .3f, 1], SKShaderTileMode.Clamp);
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
            using var paint = new SKPaint { Shader = shader, IsAntialias = true, MaskFilter = blur };
            c.DrawPath(fan, paint);
        }
    }

    /// <summary>How thick the wall is that one passes in the door: its sides and the sill, lit by what comes from behind.</summary>
    public static void Reveal(SKCanvas c)
    {
        // The sides and the top are 14 pixels thick and the sill 30. Four slanted pieces meet at
        // the corners and leave the middle transparent.
        var (left, top, right, low) = (14f, 14f, DoorWidth - 14f, DoorHeight - 30f);
        var (near, far) = (Tone.Hex("6A4AB0"), Tone.Hex("F4D8FF"));
        Side(P(left, 0), P(0, 0), P(0, 0), P(left, top), P(left, low), P(0, DoorHeight));
        Side(P(right, 0), P(DoorWidth, 0), P(DoorWidth, 0), P(right, top), P(right, low), P(DoorWidth, DoorHeight));
        Side(P(0, top), P(0, 0), P(0, 0), P(left, top), P(right, top), P(DoorWidth, 0));
        Side(P(0, low), P(0, DoorHeight), P(0, DoorHeight), P(left, low), P(right, low), P(DoorWidth, DoorHeight));
        using var sill = Poly(0, P(0, DoorHeight - 5), P(DoorWidth, DoorHeight - 5), P(DoorWidth, DoorHeight), P(0, DoorHeight));
        c.Fill(sill, Hue.Brass.Mix(Tone.White, .6f), Hue.Brass);

        // Hides the corridor's Side within this method. The gradient runs from the bright inner
        // edge, nearest the light, to the dark outer one.
        void Side(SKPoint from, SKPoint to, params SKPoint[] corners)
        {
            using var side = Poly(0, corners);
            c.Fill(side, from, to, far, near);
        }
    }

    /// <summary>Seen against whatever is behind it: the pane stays clear, for the light and the guest.</summary>
    public void Door(SKCanvas c)
    {
        var leaf = Tone.Hex(isNight ? "3B3794" : "5A4BB4");
        using var shape = Round(Box(0, 0, DoorWidth, DoorHeight), 0);
        using var pane = Round(Box(38, 34, DoorWidth - 76, 318), 10);
        c.Save();
        // Until Restore nothing can be painted inside the pane, so it stays transparent, and of
        // the brass strokes round it only the outer part remains.
        c.ClipPath(pane, SKClipOperation.Difference, true);
        c.Fill(shape, leaf.Mix(Tone.White, .1f), leaf.Mix(Tone.Night, .35f));
        using var grain = new SKPaint { Color = Tone.Night.Fade(.12f), StrokeWidth = 2, IsAntialias = true };
        for (var x = 14; x < DoorWidth; x += 19) c.DrawLine(x, 0, x + 3, DoorHeight, grain);
        using var kick = Round(Box(38, 384, DoorWidth - 76, 108), 6);
        c.Line(kick, leaf.Edge(), 5);
        c.Fill(kick, leaf.Mix(Tone.Night, .4f), leaf.Mix(Tone.Night, .15f));
        using var edge = Round(Box(3, 3, DoorWidth - 6, DoorHeight - 6), 0);
        c.Line(edge, leaf.Edge(), 6);
        using var gloss = Poly(0, P(0, 0), P(16, 0), P(8, DoorHeight), P(0, DoorHeight));
        c.Fill(gloss, Tone.White.Fade(.3f));
        c.Line(pane, Hue.Brass.Edge(), 16);
        c.Line(pane, Hue.Brass, 10);
        c.Restore();
        using var plate = Round(Box(DoorWidth - 30, 356, 20, 64), 8);
        c.Line(plate, Hue.Brass.Edge(), 5);
        c.Fill(plate, Hue.Brass.Mix(Tone.White, .5f), Hue.Brass);
        using var handle = Round(Box(DoorWidth - 66, 374, 52, 15), 7);
        c.Line(handle, Hue.Brass.Edge(), 5);
        c.Fill(handle, Tone.White, Hue.Brass);
    }
}
