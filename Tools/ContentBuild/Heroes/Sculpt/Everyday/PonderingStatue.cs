/*
 * Poses a figure at a table that the base class hands to Sit. Paper slips, ink on its stone and a
 * brush are modelled there together with both arms. What belongs to the face is measured from
 * Eyes, what lies before her from the table. The brush and the raised arm are made while IsBefore
 * is set, the rest without it.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Has a slip before her that is still white, her cheek on a fist, and her brush between nose and lips.</summary>
sealed class PonderingStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -16, lean: 30, high: -10)
{
    static readonly Stuff _bamboo = Stuff.Of("C8583A", Finish.Leather), _gold = Stuff.Of("FFC84A", Finish.Leather), _hair = Stuff.Of("2A2440"),
        _paper = Stuff.Of("FFFCF4", glow: .5f) with { Kind = "paper" }, _border = Stuff.Of("F07AA0", glow: .3f) with { Kind = "paper" },
        _pink = Stuff.Of("FFC0D4"), _blue = Stuff.Of("BCE0FF"), _stone = Stuff.Of("6A66A4", Finish.Leather),
        _ink = Stuff.Of("1E1A34", Finish.Crystal);

    /// <summary>Her head rests heavily on it.</summary>
    public override Vector3 Eyes => base.Eyes - Vector3.UnitY * 3.5f;

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        // Adding 5 across makes one test serve both directions: the border runs at 8 to 8.7 across
        // and 13 to 13.7 along, inside edges at 10 and 15.
        Slip(clay, table.To(4, 0, 27).Turned(6), (x, z) => MathF.Max(MathF.Abs(x) + 5, MathF.Abs(z)) is > 13 and < 13.7f ? _border : _paper, 10, 15);
        Slip(clay, table.To(-50, 0, 36).Turned(30), (_, _) => _pink, 6, 17);
        Slip(clay, table.To(52, 0, 44).Turned(-24), (_, _) => _blue, 6, 17);
        clay.Plank(_stone, _stone, new(table.At(36, 1.4f, 20), table.Right, -table.Front, table.Up), 7, 10, 1.6f);
        clay.Ball(_ink, table.To(36, 3, 22), 5, .4f, 6.5f);

        // above pursed lips the brush waits as long as she does
        clay.IsBefore = true;
        var lip = Eyes + new Vector3(.6f, -9.1f, 12);
        var shaft = new Vector3(1, -.12f, 0).Unit();
        clay.Tube(at => at.X is < .04f or > .97f ? _gold : _bamboo, View.Front, [new(lip - shaft * 10, 1.05f), new(lip + shaft * 15, 1)], null, 0, 40, 48);
        clay.Tube(_hair, View.Front, [new(lip - shaft * 16, .05f), new(lip - shaft * 13.6f, .9f), new(lip - shaft * 10, 1)], null, 0, 16, 48);
        var elbow = table.At(25, 3.4f, 6);
        var cheek = (Eyes + new Vector3(12, -15, 8) - elbow).Unit();
        // The elbow is fixed on the table first, and the wrist follows one forearm away towards
        // the cheek. The bend is then given as the way from the middle between shoulder and wrist
        // to that elbow.
        var wrist = elbow + cheek * StatueBody.Forearm;
        body.Arm(1, wrist, elbow - Vector3.Lerp(body.Shoulder(1), wrist, .5f), cheek, new(.7f, .1f, .7f)).Fist();
        clay.IsBefore = false;
        body.Arm(-1, table.At(-13, 3, 17), View.Way(-1, -.2f, -.2f), View.Way(1, 0, .35f), View.Way(0, 1, .15f)).Relax(8);
    }

    /// <summary>
    /// Look and surface scale the sheet alike, so a look gets its point in the units of half and
    /// high, counted from the middle.
    /// </summary>
    static void Slip(Sculpture clay, Place at, Func<float, float, Stuff> look, float half, float high) =>
        clay.Sheet(mark => look((mark.Y - .5f) * 2 * half, (mark.X - .5f) * 2 * high),
            (u, v) => at.At((v - .5f) * 2 * half, .3f, (u - .5f) * 2 * high), 0, null, 6, 6);
}
