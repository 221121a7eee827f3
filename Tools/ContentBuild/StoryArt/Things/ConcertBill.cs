/*
 * Paints a printed programme of two sheets, with the shadow first and the writing last, all tilted
 * together around the point that Draw moves to.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The evening's programme sticks out of the seat before her, and her name in it is wrong.</summary>
static class ConcertBill
{
    static readonly Shades _paper = Shades.Of(Tone.Hex("FFE8C4"));

    public static void Draw(SKCanvas c) => c.Move(902, 757, () =>
    {
        using var behind = Curve.Closed("-74,20! -82,-70! 70,-84! 84,20!");
        using var sheet = Curve.Closed("-84,20! -84,-80! 56,-82! 82,-64! 84,20!");
        c.Throw(sheet, 7, 6);
        c.Part(behind, _paper, 2.4f, .4f);
        c.Part(sheet, _paper, 2.8f, .4f);
        c.Stone(sheet, Tone.Hex("E8C0A0"), 8);
        // The sheet is cut off between 56,-82 and 82,-64, and this flap begins on that very edge,
        // so both have to change together.
        c.Part($"56,-82! 82,-64! 57,-61!", Shades.Of(Tone.Hex("F0BC94")), .3f);
        c.Text("今夜のゲスト", -10, -65, TextStyle.Button.At(18), Tone.Hex("8A2848"), Align.Center);
        c.Text("織田ミチヨ", 0, -43, TextStyle.Title.At(27), Tone.Ink, Align.Center);
        // Last, because it crosses out the name: it sways between -38 and -49, around the name's
        // -43.
        c.Stroke($"-74,-38 -20,-48 30,-39 76,-49", 6, Tone.Hex("E02848"), .6f, .4f);
    }, turn: -4);
}
