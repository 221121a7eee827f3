/*
 * Paints the things of an office, each by a method that builds its paths, draws them from back to
 * front and disposes of them when it ends. Many shapes get their edge in layers: a broad white
 * line, a narrower dark one and then the fill, which covers the inner half of both. Switchboard
 * calls Lamps and Headset, which take their place from the caller and can be called alone. Nothing
 * is kept between calls but a few fixed colours.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What rings, and what is written down about it. Each is painted round the middle of its picture.</summary>
static class OfficeThings
{
    static readonly SKColor _black = Tone.Hex("2E2A3E"), _wood = Tone.Hex("B0683A"), _brass = Tone.Hex("E2B04A");

    /// <summary>A certificate in a frame that is worth more.</summary>
    public static void Award(SKCanvas c)
    {
        c.Sheet(new(-300, -206, 300, 206), 10, _wood.Light(), _wood.Shade());
        // Sheets laid one inside the other make the frame: 300 - 262 leaves 38 of wood to be seen,
        // and 262 - 248 leaves 14 of gold.
        c.Sheet(new(-262, -168, 262, 168), 4, Tone.Gold.Light(), Tone.Gold);
        using var sheet = Geo.Round(new(-248, -154, 248, 154), 2);
        c.Fill(sheet, Tone.White, Tone.Paper);
        c.Text("業務改善賞", 0, -104, TextStyle.Title.At(56), Tone.Ink, Align.Center);
        c.Text("落としもの課 殿", -216, -34, TextStyle.Button.At(32), Tone.Ink);
        c.Text("紛失物を、前の月の", -216, 16, TextStyle.Label.At(24), Tone.Dusk);
        c.Text("百分の一に減らした功により", -216, 48, TextStyle.Label.At(24), Tone.Dusk);
        c.Text("ペルソ市長", 78, 112, TextStyle.Label.At(24), Tone.Ink, Align.Center);
        using var stamp = Geo.Round(new(160, 80, 222, 142), 8);
        c.Line(stamp, Tone.Red, 6);
        // The middle of the stamp is (160 + 222) / 2 = 191 and (80 + 142) / 2 = 111, so this text
        // has to move with it.
        c.Text("市長", 191, 111, TextStyle.Button.At(25), Tone.Red, Align.Center);
    }

    /// <summary>With a dial, and heavy.</summary>
    public static void Telephone(SKCanvas c)
    {
        using var body = Geo.Svg("M-150 132 Q-152 60 -108 10 L-74 -44 H74 L108 10 Q152 60 150 132Z");
        using var handset = Geo.Svg("M-176 -60 Q-184 -128 -120 -132 H120 Q184 -128 176 -60 Q172 -36 134 -36 Q96 -36 94 -70 Q92 -86 72 -86 H-72 " +
            "Q-92 -86 -94 -70 Q-96 -36 -134 -36 Q-172 -36 -176 -60Z");
        using var foot = Geo.Round(new(-162, 120, 162, 148), 12);
        using var shine = Geo.Svg("M-126 -108 Q0 -122 126 -108");
        c.Spot(0, 150, 180, 22, Tone.Ink.Fade(.4f), .6f);
        // The white of all three goes down before the first ink. Done part by part, the white of
        // the handset would cross the ink of the body. Of its 16, 8 lie outside the shape, and the
        // ink takes 3 of those.
        foreach (var part in new[] { foot, body, handset }) c.Line(part, Tone.White, 16);
        foreach (var part in new[] { foot, body, handset })
        {
            c.Line(part, Tone.Ink, 6);
            c.Fill(part, _black.Mix(Tone.Lilac, .3f), _black);
        }
        c.Line(shine, Tone.White.Fade(.55f), 8);
        using var dial = Geo.Disc(0, 56, 64);
        using var middle = Geo.Disc(0, 56, 25);
        c.Line(dial, Tone.Ink, 5);
        c.Fill(dial, Tone.Mist, Tone.Lilac);
        for (var i = 0; i < 10; i++)
        {
            // An angle of 0 points up and grows clockwise, as sin goes to x and -cos to y. The
            // holes run from 36 to 288 degrees in steps of 28, which leaves 108 degrees free at
            // the upper left. They reach from 36 to 54 from the middle, clear of the inner disc at
            // 25 and the edge at 64.
            var (sin, cos) = MathF.SinCos((i * 28 + 36) * MathF.PI / 180);
            using var hole = Geo.Disc(sin * 45, 56 - cos * 45, 9);
            c.Fill(hole, _black);
        }
        c.Fill(middle, Tone.White, Tone.Paper);
    }

    /// <summary>Number 76: a bell, a clock and a glove on a spring.</summary>
    public static void Ringer(SKCanvas c)
    {
        using var tin = Geo.Round(new(-96, -20, 96, 158), 14);
        using var bell = Geo.Svg("M-84 -40 Q-84 -132 0 -136 Q84 -132 84 -40Z");
        using var rim = Geo.Round(new(-98, -46, 98, -26), 10);
        using var spring = Geo.Svg("M96 74 q24 -22 10 -40 q36 4 24 -34 q38 2 22 -40 q26 0 14 -30");
        using var glove = Geo.Svg("M132 -78 Q124 -118 156 -128 Q190 -130 190 -96 Q192 -66 164 -62 Q138 -60 132 -78Z " +
            "M132 -92 Q112 -108 118 -84 Q122 -72 136 -78Z");
        c.Spot(0, 160, 130, 20, Tone.Ink.Fade(.35f), .6f);
        foreach (var part in new[] { tin, bell, rim, glove }) c.Line(part, Tone.White, 16);
        c.Line(spring, Tone.White, 18);
        c.Line(spring, Tone.Dusk, 8);
        // The spring is down already, so the tin and the glove cover its ends at 96,74 and
        // 166,-70. The rim comes after the bell for the same reason: it hides the bell's straight
        // lower edge at -40.
        Piece(tin, Tone.Hex("1AC0B0").Light(), Tone.Hex("1AC0B0"));
        Piece(bell, _brass.Light(), _brass);
        Piece(rim, _brass, _brass.Shade());
        Piece(glove, Tone.White, Tone.Pink);
        using var clock = Geo.Disc(0, 60, 54);
        using var hands = Geo.Svg("M0 60 V22 M0 60 L-20 82");
        c.Line(clock, Tone.Ink, 6);
        c.Fill(clock, Tone.White, Tone.Paper);
        c.Line(hands, Tone.Ink, 7);
        c.Text("76", 0, 138, TextStyle.Title.At(34), Tone.Ink, Align.Center);
        c.Sparkle(-58, -104, 26);

        // Ink goes first, so that the fill hides its inner half and 3 of the 6 are left round the
        // shape. The white line has to be down before this is called.
        void Piece(SKPath shape, SKColor top, SKColor bottom)
        {
            c.Line(shape, Tone.Ink, 6);
            c.Fill(shape, top, bottom);
        }
    }

    /// <summary>A letter that asks for a fight, folded as it should be.</summary>
    public static void Challenge(SKCanvas c) => c.Move(0, 0, () =>
    {
        c.Sheet(new(-92, -180, 92, 180), 4, Tone.White, Tone.Paper);
        using var fold = Geo.Svg("M-92 -180 L30 -180 L92 -120 V180 H60 V-104Z");
        c.Fill(fold, Tone.Lilac.Fade(.35f));
        // The text is set as a column, one character at a time. The step of 76 is the size of the
        // type, which puts them at -112, -36, 40 and 116.
        foreach (var (i, letter) in new[] { "果", "た", "し", "状" }.Index()) c.Text(letter, -8, -112 + i * 76, TextStyle.Title.At(76), Tone.Ink, Align.Center);
    }, turn: 6);

    /// <summary>The right one of a child.</summary>
    public static void Shoe(SKCanvas c) => c.Move(0, 0, () =>
    {
        using var upper = Geo.Svg("M-112 52 V-46 Q-108 -70 -78 -66 Q-40 -58 -22 -66 L10 -22 Q40 2 92 8 Q124 18 122 52Z");
        using var sole = Geo.Round(new(-122, 44, 130, 78), 16);
        using var toe = Geo.Svg("M58 46 Q62 12 96 10 Q124 18 120 46Z");
        using var strap = Geo.Svg("M-64 -2 L4 -30 L22 -10 L-52 22Z");
        c.Spot(4, 84, 120, 16, Tone.Ink.Fade(.35f), .6f);
        c.Line(upper, Tone.White, 16);
        c.Line(sole, Tone.White, 16);
        c.Line(upper, Tone.Ink, 6);
        c.Fill(upper, Tone.Red.Light(), Tone.Red);
        c.Fill(toe, Tone.White, Tone.Mist);
        c.Line(strap, Tone.Ink, 5);
        c.Fill(strap, Tone.Yellow.Light(), Tone.Yellow);
        // The sole comes last, because its top at 44 has to cover the lower edges of the upper at
        // 52 and of the toe at 46.
        c.Line(sole, Tone.Ink, 6);
        c.Fill(sole, Tone.White, Tone.Mist);
        c.Text("ナナ", -104, 27, TextStyle.Button.At(20), Tone.White);
    }, turn: -8);

    /// <summary>Who has which phone. One name has been rubbed out.</summary>
    public static void Ledger(SKCanvas c)
    {
        c.Sheet(new(-300, -190, 300, 190), 10, Tone.Green.Shade(2), Tone.Green.Shade(3));
        using var page = Geo.Round(new(-282, -176, 282, 176), 4);
        c.Fill(page, Tone.White, Tone.Paper);
        c.Text("電話貸出簿", -256, -144, TextStyle.Button.At(34), Tone.Ink);
        c.Text("返却", 222, -142, TextStyle.Label.At(22), Tone.Dusk, Align.Center);
        foreach (var (i, (number, name, state)) in new[] { ("十五", "円城ロク", "済"), ("十六", "鳴瀬ジン・鴇田ネム", "済"), ("十七", "呼び出し係（臨時）", "済"), ("十八", "", "未") }
            .Index())
        {
            // The rows lie at -80, -16, 48 and 112, each with its rule 32 below. The last, i == 3,
            // is the one without a name, and it gets the blue stamp.
            var y = -80 + i * 64;
            using var rule = Geo.Svg($"M-256 {y + 32} H256");
            c.Line(rule, Tone.Lilac, 3);
            c.Text(number, -250, y, TextStyle.Button.At(28), Tone.Dusk);
            c.Text(name, -160, y, TextStyle.Button.At(28), Tone.Ink);
            using var stamp = Geo.Disc(222, y, 25);
            c.Line(stamp, i == 3 ? Tone.Blue : Tone.Red, 4);
            c.Text(state, 222, y, TextStyle.Button.At(26), i == 3 ? Tone.Blue : Tone.Red, Align.Center);
        }
        // The smudge lies on the fourth row, y = 112, where its name would stand. The spots are 48
        // apart but reach 40 to each side, so they run into one another. If the rows move, this
        // has to move too.
        for (var i = 0; i < 5; i++) c.Spot(-120 + i * 48, 112 + i % 2 * 6, 40, 17, Tone.Dusk.Fade(.4f), .5f);
    }

    /// <summary>A statement has three lines. Only the third differs.</summary>
    public static void Statement(SKCanvas c) => c.Move(0, 0, () =>
    {
        // Counts down so that the sheet furthest off, moved by 21,27 and turned by 4.5 degrees, is
        // painted first and the nearer ones lie on it.
        for (var i = 3; i > 0; i--) c.Move(i * 7, i * 9, () => c.Sheet(new(-190, -126, 190, 126), 4, Tone.Mist, Tone.Lilac), turn: i * 1.5f);
        c.Sheet(new(-190, -126, 190, 126), 4, Tone.White, Tone.Paper);
        c.Text("始末書", 0, -90, TextStyle.Button.At(36), Tone.Ink, Align.Center);
        foreach (var (i, line) in new[] { "「だいじょうぶです」と言った。", "相手の用件を、聞かなかった。", "二十三時四分、男の人。" }.Index())
        {
            // The rules fall at -12, 40 and 92, and each line of text is centred 20 above its own.
            using var rule = Geo.Svg($"M-170 {-12 + i * 52} H170");
            c.Line(rule, Tone.Pink, 2);
            c.Text(line, -166, -32 + i * 52, TextStyle.Label.At(23), Tone.Blue.Shade(3));
        }
    }, turn: -4);

    /// <summary>The eighteenth, which was never handed in.</summary>
    public static void OldPhone(SKCanvas c)
    {
        using var body = Geo.Round(new(-92, -176, 92, 186), 26);
        using var aerial = Geo.Round(new(48, -206, 72, -160), 8);
        using var screen = Geo.Round(new(-70, -146, 70, -28), 8);
        // The aerial goes first: it reaches down to -160, and the body, which begins at -176,
        // covers its foot.
        foreach (var part in new[] { aerial, body })
        {
            c.Line(part, Tone.White, 14);
            c.Line(part, Tone.Ink, 7);
            c.Fill(part, Tone.Gray.Light(), Tone.Gray.Shade());
        }
        c.Fill(screen, Tone.Hex("C8E8B0"), Tone.Hex("9CCB8A"));
        c.Text("未着", 0, -110, TextStyle.Label.At(24), Tone.Ink, Align.Center);
        c.Text("4112", 0, -68, TextStyle.Title.At(50), Tone.Ink, Align.Center);
        for (var i = 0; i < 12; i++)
        {
            // Three keys to a row: i % 3 gives the column and i / 3, in whole numbers, the row.
            // Key 7 is in column 1 of row 2, at -20,84.
            using var key = Geo.Round(Geo.Box(-68 + i % 3 * 48, 0 + i / 3 * 42, 40, 30), 9);
            c.Fill(key, Tone.White, Tone.Mist);
        }
    }

    /// <summary>Of the night exchange: a lamp for each call, all of them lit.</summary>
    public static void Switchboard(SKCanvas c)
    {
        c.Sheet(new(-290, -200, 290, 200), 12, _wood, _wood.Shade(2));
        // An area of 528 by 272 makes cells of 24 by 27.2.
        Lamps(c, new(-264, -176, 264, 96), 22, 10, static _ => true);
        using var ledge = Geo.Round(new(-290, 112, 290, 200), 10);
        c.Line(ledge, Tone.Ink, 5);
        c.Fill(ledge, _wood.Light(), _wood);
        foreach (var (i, x) in new[] { -200, -120, 130, 210 }.Index())
        {
            // The minus before the last number is part of the text, so what follows it must not be
            // negative. The cords end at -20, -44, -68 and -92, over the lamps.
            using var cord = Geo.Svg($"M{x} 150 C{x - 40} 60 {x + 60} 40 {x + 20} -{20 + i * 24}");
            using var plug = Geo.Round(Geo.Box(x - 9, 132, 18, 40), 5);
            // Only the first and the third plug have a cord that is seen. The plug is painted
            // after it and hides its start at 150.
            if (i % 2 == 0) c.Line(cord, Tone.Red.Shade(), 7);
            c.Fill(plug, _brass.Light(), _brass);
        }
        Headset(c, 0, 146, .62f);
    }

    /// <summary>Rows of sockets, with a lamp above each.</summary>
    public static void Lamps(SKCanvas c, SKRect area, int columns, int rows, Func<int, bool> isLit)
    {
        using var panel = Geo.Round(area, 6);
        c.Fill(panel, _black, Tone.Ink);
        // Cells are counted row by row from the upper left, and isLit gets that count. It is asked
        // twice for each cell, so it has to give the same answer both times. With no columns or no
        // rows the loop does not run, and only the panel is painted.
        var (width, height) = (area.Width / columns, area.Height / rows);
        for (var i = 0; i < columns * rows; i++)
        {
            var (x, y) = (area.Left + (i % columns + .5f) * width, area.Top + (i / columns + .5f) * height);
            using var socket = Geo.Disc(x, y + height * .2f, width * .16f);
            using var lamp = Geo.Disc(x, y - height * .16f, width * .2f);
            c.Fill(socket, Tone.Lilac.Fade(.5f));
            // The glow comes before its lamp, which stays crisp on top. At .7 of a cell's width it
            // reaches past the cell and brightens its neighbours.
            if (isLit(i)) c.Glow(x, y - height * .16f, width * .7f, Tone.Gold.Light().Fade(.7f));
            c.Fill(lamp, isLit(i) ? Tone.White.Mix(Tone.Gold, .35f) : Tone.Dusk);
        }
    }

    public static void Headset(SKCanvas c, float x, float y, float scale) => c.Move(x, y, () =>
    {
        using var band = Geo.Svg("M-92 20 Q-96 -92 0 -94 Q96 -92 92 20");
        using var boom = Geo.Svg("M-92 46 Q-86 92 -26 88");
        using var mouthpiece = Geo.Disc(-22, 88, 13);
        c.Line(band, Tone.White, 30);
        c.Line(boom, Tone.White, 18);
        c.Line(band, _black, 16);
        c.Line(boom, _black, 8);
        c.Fill(mouthpiece, _black);
        // The ears come last, to cover both ends of the band at y = 20 and the start of the boom
        // at -92,46.
        foreach (var side in new[] { -92, 92 })
        {
            using var ear = Geo.Round(new(side - 24, -6, side + 24, 66), 18);
            c.Line(ear, Tone.White, 12);
            c.Line(ear, Tone.Ink, 5);
            c.Fill(ear, _black.Mix(Tone.Lilac, .35f), _black);
        }
    }, scale);
}
