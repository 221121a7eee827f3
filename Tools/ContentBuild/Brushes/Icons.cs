namespace Pelso.ContentBuild.Brushes;

/// <summary>Signs as solid shapes on a 48 x 48 grid; inner shapes are holes.</summary>
static class Icons
{
    const string Ring = "M24 3a21 21 0 1 1 0 42a21 21 0 1 1 0-42z";

    static readonly Dictionary<string, string> Data = new()
    {
        ["menu"] = "M7 9h34v7H7z M7 20.500h34v7H7z M7 32h34v7H7z",
        ["mission"] = "M12 8h5a7 6 0 0 1 14 0h5a4 4 0 0 1 4 4v28a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4V12a4 4 0 0 1 4-4z M21 37l15-15-4.500-4.500-10.500 10.500-5.500-5.500-4.500 4.500z",
        ["gift"] = "M5 15h38v8H5z M8 26h13.500v17H8z M26.500 26H40v17H26.500z M24 13c-4-11-15-11-14-4 0 4 8 5 14 4z M24 13c4-11 15-11 14-4 0 4-8 5-14 4z",
        ["shop"] = "M9 16h30l4 27H5z M14 16c0-15 20-15 20 0h-5c0-8-10-8-10 0z",
        ["bell"] = "M24 4c9 0 13 7 13 15 0 8 3 11 6 15H5c3-4 6-7 6-15C11 11 15 4 24 4z M17 37h14a7 7 0 0 1-14 0z",
        ["voice"] = "M4 17h9l13-10v34L13 31H4z M31 16c6 4 6 12 0 16z M35 8c13 7 13 25 0 32l-2-5c8-5 8-17 0-22z",
        ["book"] = "M3 10c8-3 14-2 19 2v29c-5-4-11-5-19-2z M45 10c-8-3-14-2-19 2v29c5-4 11-5 19-2z",
        ["blade"] = "M4 4l9 1 8 8-6 6-9-7z M44 4l-9 1-25 25-4-1-3 3 5 4-5 5 3 3 5-5 4 5 3-3-1-4 25-22z M27 33l6-6 5 5 4-1 3 3-5 4 5 5-3 3-5-5-4 5-3-3 1-4z",
        ["search"] = "M20 4a16 16 0 1 1 0 32a16 16 0 1 1 0-32z M20 11a9 9 0 1 0 0 18a9 9 0 1 0 0-18z M34 28l11 11-6 6-11-11z",
        ["gem"] = "M13 6h22l10 13-21 25L3 19z M14 18l10 17 10-17z",
        ["hero"] = "M24 4a9 9 0 1 1 0 18a9 9 0 1 1 0-18z M6 44c0-13 8-19 18-19s18 6 18 19z",
        ["heart"] = "M24 43C5 29 2 20 5 13c4-9 15-9 19 0 4-9 15-9 19 0 3 7 0 16-19 30z",
        ["bolt"] = "M29 2L8 27h12l-4 19 23-27H26z",
        ["shield"] = "M24 3l18 6v13c0 12-8 19-18 23C14 41 6 34 6 22V9z M24 10v28c7-3 12-8 12-16v-8z",
        ["left"] = "M30 5L11 24l19 19 7-7-12-12 12-12z",
        ["right"] = "M18 5l19 19-19 19-7-7 12-12-12-12z",
        ["close"] = "M12 5l12 12L36 5l7 7-12 12 12 12-7 7-12-12-12 12-7-7 12-12L5 12z",
        ["check"] = "M4 25l8-8 8 8L36 9l8 8-24 24z",
        ["plus"] = "M19.500 7h9v12.500H41v9H28.500V41h-9V28.500H7v-9h12.500z",
        ["play"] = "M11 5l31 19-31 19z",
        ["fast"] = "M3 8l20 16L3 40z M24 8l21 16-21 16z",
        ["skip"] = "M4 8l18 16L4 40z M21 8l17 16-17 16z M38 8h7v32h-7z",
        ["log"] = "M5 6h38v29H25l-10 9v-9H5z M12 13v5h24v-5z M12 23v5h16v-5z",
        ["lock"] = "M9 21h30v23H9z M14 18.500V15c0-14 20-14 20 0v3.500h-6V15c0-6-8-6-8 0v3.500z",
        ["star"] = "M24 2l6.800 14.200 15.200 2-11.200 10.800 2.800 15.500L24 37l-13.600 7.500 2.800-15.500L2 18.200l15.200-2z",
        ["sort"] = "M14 4l11 13h-7v27h-8V17H3z M34 44L23 31h7V4h8v27h7z",
        ["filter"] = "M4 6h40L29 25v18l-10-6V25z",
        ["moon"] = "M29 4a21 21 0 1 0 15 28C28 36 18 19 29 4z",
        ["chat"] = "M5 6h38v28H26l-11 10V34H5z M24 30c9-6 10-10 9-13-2-4-7-4-9 0-2-4-7-4-9 0-1 3 0 7 9 13z",
        ["back"] = "M20 6v10c17 0 25 8 25 26-6-10-13-12-25-12v11L3 24z",
        ["train"] = "M3 18h5v-6h8v8h16v-8h8v6h5v12h-5v6h-8v-8H16v8H8v-6H3z",
        ["cup"] = "M6 14h29v4h2c10 0 10 16-1 16h-3c-2 6-6 9-12 9-9 0-15-5-15-14z M35 23v6h2c4 0 4-6 0-6z M14 3h5v8h-5z M23 3h5v8h-5z",
        ["note"] = "M16 9l26-6v30a7 6.500 0 1 1-6-6.500V14l-14 3.300V38a7 6.500 0 1 1-6-6.500z",
        ["tree"] = "M24 2c9 0 14 7 12 13 8 2 9 17-3 18h-6v12h-6V33h-6C3 32 4 17 12 15 10 9 15 2 24 2z",
        ["pad"] = "M14 11h20c8 0 11 11 11 20 0 7-6 8-9 3l-4-5H16l-4 5c-3 5-9 4-9-3 0-9 3-20 11-20z M13 15v4H9v4h4v4h4v-4h4v-4h-4v-4z M33 16.500a3.500 3.500 0 1 0 .1 0z",
        ["flag"] = "M8 45V3h6l28 4-7 9 7 10H14v19z",
        ["clock"] = Ring + " M21.500 11v15l11 7 3-4.500-8-5V11z",
        ["phone"] = "M14 2h20a4 4 0 0 1 4 4v36a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4z M15 9v27h18V9z",
        ["smile"] = Ring + " M16 15a3.500 3.500 0 1 0 .1 0z M32 15a3.500 3.500 0 1 0 .1 0z M12 27c4 13 20 13 24 0z",
        ["info"] = Ring + " M20 21v16h8V21z M24 10a4.500 4.500 0 1 0 .1 0z",
        ["gear"] = "M20 3h8l1.500 6 4 2 6-2 4 7-4.500 4.500v5L43.500 30l-4 7-6-2-4 2L28 45h-8l-1.500-8-4-2-6 2-4-7L9 25.500v-5L4.500 16l4-7 6 2 4-2z M24 16a8 8 0 1 0 .1 0z",
        ["up"] = "M24 5l19 20H31v18H17V25H5z",
    };

    public static SKPath Shape(string name)
    {
        var p = Geo.Svg(Data[name]);
        p.FillType = SKPathFillType.EvenOdd;
        return p;
    }

    public static void Icon(this SKCanvas c, string name, float x, float y, float size, SKColor color, SKColor? edge = null, float edgeWidth = 7)
    {
        using var p = Shape(name);
        c.Move(x, y, () =>
        {
            c.Translate(-24, -24);
            if (edge is { } e) c.Line(p, e, edgeWidth);
            c.Fill(p, color);
        }, size / 48);
    }
}
