using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The second basement, seen straight on. Walls and floor meet at the same height in every picture, so that they can pass in a row.</summary>
sealed class DoorRooms(bool isNight)
{
    public const int Width = 1334, Height = 750, DoorWidth = 300, DoorHeight = 520;
    const int Floor = 640, Rail = 450;

    static readonly SKColor Wall = Tone.Hex("F3E9DC"), Panelling = Tone.Hex("7FC8BE"), Wood = Tone.Hex("C98A5B"), Leaf = Tone.Hex("5F58C4");
    static readonly SKColor[] Papers = [Tone.Pink, Tone.Yellow, Tone.Blue, Tone.Green, Tone.Orange, Tone.Lilac];

    public void Counter(SKCanvas c)
    {
        Room(c);
        Block(c, 330, 120, 674, 420, Wood);
        Block(c, 352, 142, 630, 398, Tone.Dusk);
        var dice = new Random(3);
        for (var y = 250; y < 540; y += 112)
        {
            for (var x = 366; x < 950; x += 34)
            {
                var height = dice.Next(62, 90);
                if (dice.Next(7) > 0) Block(c, x, y - height, 28, height, Papers[dice.Next(Papers.Length)].Mix(Tone.Dusk, .35f), 3);
            }
            Block(c, 352, y, 630, 12, Wood, 2);
        }
        Plate(c, 667, 60, "受付");
        Board(c, 50, 150, 230, 1);
        ClockFace(c, 1160, 200);
        Lamp(c, 170);
        Lamp(c, 1164);
        Block(c, -20, 590, Width + 40, 180, Wood.Shade(1.2f));
        for (var x = 30; x < Width; x += 260) Block(c, x, 640, 230, 130, Wood.Shade());
        Block(c, -20, 520, Width + 40, 84, Wood.Light());
    }

    public void CounterBlur(SKCanvas c)
    {
        using var blur = SKImageFilter.CreateBlur(14, 14, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        Counter(c);
        c.SaveLayer(paint);
        Counter(c);
        c.Restore();
    }

    public void PenAndBell(SKCanvas c)
    {
        for (var i = 0; i < 3; i++) c.Move(66 + i * 26, 170, () => Block(c, -8, -140, 16, 150, Papers[i], 6), turn: i * 14 - 12);
        Block(c, 40, 130, 104, 118, Tone.Mint, 14);
        Block(c, 254, 132, 16, 30, Tone.Silver, 5);
        Shape(c, Svg("M196 226 C196 130 328 130 328 226Z"), Tone.Gold);
        Block(c, 184, 224, 156, 24, Tone.Dusk);
    }

    public void Corridor(SKCanvas c, int stretch)
    {
        Room(c);
        Lamp(c, 330);
        Lamp(c, 1000);
        Board(c, stretch == 0 ? 130 : 760, 160, 420, 5 + stretch);
        var x = stretch == 0 ? 760 : 170;
        foreach (var leg in (int[])[30, 370]) Block(c, x + leg, 580, 20, 84, Tone.Gray, 3);
        Block(c, x, 470, 420, 70, Papers[stretch * 4]);
        Block(c, x - 10, 552, 440, 40, Papers[stretch * 4].Light());
        Plate(c, x + 210, 240, stretch == 0 ? "地下二階" : "この先 玄関");
        Plant(c, 650);
    }

    public void DoorWall(SKCanvas c)
    {
        Room(c);
        const int left = (Width - DoorWidth) / 2, top = Floor - DoorHeight;
        Block(c, left - 26, top - 26, DoorWidth + 52, DoorHeight + 26, Wood, 4);
        Block(c, left, top, DoorWidth, DoorHeight, Tone.Ink, 0);
        Shape(c, Poly(8, P(left - 10, Floor + 14), P(left + DoorWidth + 10, Floor + 14), P(left + DoorWidth + 70, 726), P(left - 70, 726)), Tone.Pink);
        Plate(c, 667, 34, "玄関");
        Board(c, 110, 170, 250, 9);
        ClockFace(c, 1090, 230);
        Lamp(c, 240);
        Lamp(c, 1094);
        Plant(c, 400);
        Plant(c, 934);
    }

    public void Door(SKCanvas c)
    {
        Block(c, 0, 0, DoorWidth, DoorHeight, Leaf, 0);
        Block(c, 44, 44, 212, 190, Tone.HoloCyan.Mix(Tone.White, .6f), 14);
        Shape(c, Star(150, 140, 62, 4, .36f, 4), Tone.Gold);
        Block(c, 44, 330, 212, 150, Leaf.Shade(), 10);
        Shape(c, Disc(262, 282, 17), Tone.Gold);
    }

    void Room(SKCanvas c)
    {
        using var all = Round(Box(0, 0, Width, Height), 0);
        c.Fill(all, Lit(Wall.Shade(.6f)), Lit(Wall), Lit(Wall));
        Block(c, -20, Rail, Width + 40, Floor - Rail, Panelling, 0);
        for (var x = 0f; x < Width; x += Width / 10f) Block(c, x + 14, Rail + 34, Width / 10f - 28, 124, Panelling.Light(), 4);
        Block(c, -20, Rail - 8, Width + 40, 20, Wood, 0);
        Block(c, -20, Floor, Width + 40, 130, Tone.Lilac.Mix(Tone.Gray, .5f), 0);
        for (var x = 0f; x < Width; x += Width / 10f)
        {
            using var joint = Poly(0, P(x + 80, Floor + 4), P(x + 84, Floor + 4), P(x + 24, Height), P(x + 18, Height));
            c.Fill(joint, Tone.Ink.Fade(.16f));
        }
    }

    void Board(SKCanvas c, float x, float y, float width, int seed)
    {
        Block(c, x, y, width, 220, Wood);
        Block(c, x + 12, y + 12, width - 24, 196, Tone.Green.Mix(Tone.Dusk, .4f), 4);
        var dice = new Random(seed);
        for (var left = x + 66; left < x + width - 50; left += 96)
            c.Move(left, y + dice.Next(86, 136), () =>
            {
                Block(c, -38, -52, 76, 104, Tone.Paper, 2);
                for (var line = 0; line < 4; line++)
                {
                    using var words = Round(Box(-26, -22 + line * 17, dice.Next(30, 54), 5), 2);
                    c.Fill(words, Lit(Tone.Gray));
                }
                Shape(c, Disc(0, -44, 6), Papers[dice.Next(Papers.Length)]);
            }, turn: dice.Next(-8, 9));
    }

    void ClockFace(SKCanvas c, float x, float y)
    {
        Shape(c, Disc(x, y, 70), Tone.Dusk);
        Shape(c, Disc(x, y, 58), Tone.Paper);
        c.Move(x, y, () => Block(c, -2, -46, 4, 48, Tone.Ink, 2));
        c.Move(x, y, () => Block(c, -3, -30, 6, 32, Tone.Ink, 2), turn: isNight ? 330 : 90);
    }

    void Plant(SKCanvas c, float x)
    {
        foreach (var turn in (int[])[-44, 44, -20, 20, 0]) c.Move(x, 590, () => Shape(c, Oval(0, -74, 20, 76), Tone.Green), turn: turn);
        Shape(c, Poly(6, P(x - 44, 580), P(x + 44, 580), P(x + 32, 668), P(x - 32, 668)), Tone.Orange);
    }

    void Lamp(SKCanvas c, float x)
    {
        c.Glow(x, 50, isNight ? 330 : 220, Tone.Hex("FFE9A8").Fade(isNight ? .5f : .6f));
        Shape(c, Poly(6, P(x - 26, -6), P(x + 26, -6), P(x + 66, 44), P(x - 66, 44)), Tone.Dusk);
    }

    void Plate(SKCanvas c, float x, float top, string words)
    {
        var width = 60 + words.Length * 34;
        Block(c, x - width / 2f, top, width, 54, Tone.Night);
        c.Text(words, x, top + 27, TextStyle.Button.At(32), Tone.White, Align.Center);
    }

    void Block(SKCanvas c, float x, float y, float width, float height, SKColor color, float radius = 8) =>
        Shape(c, Round(Box(x, y, width, height), radius), color);

    void Shape(SKCanvas c, SKPath path, SKColor color)
    {
        using var shape = path;
        c.Line(shape, Lit(color.Edge()), 5);
        c.Fill(shape, Lit(color.Mix(Tone.White, .12f)), Lit(color));
    }

    SKColor Lit(SKColor color) => isNight ? color.Mix(Tone.Hex("1B1760"), .66f) : color;
}
