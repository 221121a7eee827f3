/*
 * Poses a hero bent far forward who holds out a sheet with a line of writing and an empty field.
 * The sheet is placed from the chest and the wrists from the sheet, so it has to be there before
 * the arms. Its colour is chosen point by point.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bows and holds out a form with both hands, as one hands over a card.</summary>
sealed class BowingStatue(HeroLook look, Costume wear, Place view) : StoryStatue(look, wear, view)
{
    static readonly Stuff _paper = Stuff.Of("FFFCF4", glow: .2f) with { Kind = "form" }, _ink = Stuff.Of("4A4488") with { Kind = "form" },
        _field = Stuff.Of("FF7AA0", glow: .2f) with { Kind = "form" };
    static readonly Inscription _name = Inscription.Across(20, 8, 5, "おなまえ");

    protected override Place Hips => View.Turned(0, 16);
    protected override Place Chest => View.Turned(0, 48) with { Origin = Hips.At(0, 28, 8) };
    public override float Away => 190;
    public override Place? StandsOn => View with { Origin = Hips.Origin + View.Way(0, -97, 6) };

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + View.Way(side * 8, -86, 6), View.Front, View.Way(side * .2f, 0, 1));
        var form = View.Turned(0, -58) with { Origin = Chest.Origin + View.Way(0, -4, 54) };
        // Above 3 there is the name, moved up by 7. Below, only a frame one unit wide round (0,
        // -4) is coloured: (11.5, -4) is field, (5, -4) is paper.
        clay.Plate(at => at.Y > 3 ? _name.Shows(at.X, at.Y - 7) ? _ink : _paper : MathF.Abs(at.X) < 12 && MathF.Abs(at.Y + 4) < 6
            && (MathF.Abs(at.X) > 11 || MathF.Abs(at.Y + 4) > 5) ? _field : _paper, _paper, form, [(-14, -11), (14, -11), (14, 12), (-14, 12)], .3f, .1f);
        foreach (var side in new[] { -1, 1 })
            body.Arm(side, form.At(side * 14, 19, -2), View.Way(side, -.5f, 0), form.Way(side * -.25f, -1, 0), -form.Front).Carry(1.2f);
    }
}
