using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The shopping street is proud of a number, and has written it on the board that stands before a shop.</summary>
static class ChalkBoard
{
    static readonly Shades _oak = Shades.Of(Tone.Hex("B87858"));

    static readonly SKColor _chalk = Tone.Hex("F4EEFF");

    /// <summary>As far away as those who stand beside it, and in their shade.</summary>
    public static void Draw(SKCanvas c) => c.Layer(SKBlendMode.SrcOver, () => c.Move(292, 738, () => Standing(c), turn: -2), .9f);

    /// <summary>The ground between its legs is at 0.</summary>
    static void Standing(SKCanvas c)
    {
        c.Ground(10, 0, 112, 14, Tone.Hex("4A2868"));
        foreach (var side in new[] { -1, 1 }) c.Part($"{side * 66},-50! {side * 82},-50! {side * 88},2! {side * 74},2!", _oak, .5f);
        using var frame = Geo.Round(new(-88, -238, 88, -26), 7);
        using var slate = Geo.Round(new(-74, -224, 74, -40), 3);
        c.Part(frame, _oak, 3, .4f);
        c.Wood(frame, _oak.Shade, 12);
        foreach (var x in new[] { -81, 81 })
            foreach (var y in new[] { -231, -33 }) c.Spot(x, y, 3, 3, _oak.Line, .8f);
        c.Fill(slate, Tone.Hex("3A5C68"), Tone.Hex("2C4058"));
        c.Inside(slate, () =>
        {
            Wiped(c);
            c.Layer(SKBlendMode.Multiply, () => c.Line(slate, Tone.Hex("5A4888"), 12), 4);
            c.Text("本日の", -64, -204, TextStyle.Note.At(22), _chalk);
            c.Text("落としもの", 0, -172, TextStyle.Note.At(28), _chalk, Align.Center);
            c.Text("0", -10, -104, TextStyle.Note.At(96), Tone.Hex("FFE07A"), Align.Center);
            c.Text("件", 44, -78, TextStyle.Note.At(30), _chalk, Align.Center);
            c.Trace($"-56,-50 -10,-54 58,-49", Tone.Hex("FF9CB4"), 3.4f);
        });
        c.Line(slate, _oak.Line, 3);
        c.Inside(frame, () => c.Wash(SKBlendMode.Multiply, new SKPoint(40, -238), new SKPoint(-40, -26), Tone.White, Tone.Hex("D8C8F0"), Tone.Hex("9A80C8")));
    }

    /// <summary>Yesterday's number has left its dust.</summary>
    static void Wiped(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        for (var i = 0; i < 7; i++)
            c.Stroke($"{-70 + i * 6},{-150 + i * 15} {i * 4 - 8},{-166 + i * 16} {70 - i * 3},{-146 + i * 14}", 15, _chalk.Fade(.13f), .5f, .3f);
    }, 3);
}
