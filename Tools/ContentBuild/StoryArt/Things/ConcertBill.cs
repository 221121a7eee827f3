using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The evening's programme sticks out of the seat before her, and her name in it is wrong.</summary>
static class ConcertBill
{
    static readonly Shades _paper = Shades.Of(Tone.Hex("FFE8C4"));

    public static void Draw(SKCanvas c) => c.Move(902, 760, () =>
    {
        using var behind = Curve.Closed("-74,20! -82,-70! 70,-84! 84,20!");
        using var sheet = Curve.Closed("-84,20! -84,-80! 56,-82! 82,-64! 84,20!");
        c.Throw(sheet, 7, 6);
        c.Part(behind, _paper, 2.4f, .4f);
        c.Part(sheet, _paper, 2.8f, .4f);
        c.Stone(sheet, Tone.Hex("E8C0A0"), 8);
        c.Part($"56,-82! 82,-64! 57,-61!", Shades.Of(Tone.Hex("F0BC94")), .3f);
        c.Text("今夜のゲスト", -10, -64, TextStyle.Button.At(19), Tone.Hex("8A2848"), Align.Center);
        c.Text("織田ミチヨ", 0, -38, TextStyle.Title.At(29), Tone.Ink, Align.Center);
        c.Stroke($"-76,-33 -20,-43 30,-34 78,-44", 6, Tone.Hex("E02848"), .6f, .4f);
    }, turn: -4);
}
