/*
 * Adds to a figure at a table the lamp-lined frame of a mirror, the pose of both arms and a jewel
 * on the table. Sit places frame, resting hand and gem from the table, but the raised hand from
 * the eyes, so that it stays at the face.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits before her mirror after the show, her cheek in one hand.</summary>
sealed class BackstageStatue(HeroLook look, Costume wear) : TableStatue(look, wear, -10)
{
    const float Half = 58, High = 118, Border = 6;

    static readonly Stuff _frame = Stuff.Of("C8486A"), _side = Stuff.Of("7A2A50"), _gold = Stuff.Of("FFC84A", Finish.Metal),
        _bulb = new(Tone.Hex("FFDC84"), Finish.Crystal, .9f), _ruby = Stuff.Of("F0386A", Finish.Crystal);

    protected override void Sit(Sculpture clay, DressedBody body, Place table)
    {
        clay.As(FigurePart.Ground, () => Frame(clay, table.To(0, -8, -46)));
        // The flag stays on the clay until it is cleared, so it covers just the raised arm.
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-10, -23, 8), View.Way(-.8f, -1, .4f), new(.3f, 1, .1f), new(-.75f, .25f, .5f)).Relax(34, 5);
        clay.IsBefore = false;
        var hand = table.To(6, 2.7f, 40);
        body.Arm(1, hand.Origin, View.Way(1, 0, .2f), View.Way(-.75f, 0, .6f), View.Way(.1f, 1, .1f)).Relax(9, 7);
        clay.Gem(_ruby, _gold, table.To(-18, 1.5f, 50).Turned(0, -80), 1.6f, 2.2f);
    }

    /// <summary>Round its border there are lamps.</summary>
    static void Frame(Sculpture clay, Place foot)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // An upright reaches from -6 to 124, past both rails, and so fills the corners.
            Board(foot.To(side * Half, High / 2, 0), Border, High / 2 + Border);
            // Heights 12, 36, 60, 84 and 108, all between the rails.
            for (var i = 0; i < 5; i++) Lamp(foot.To(side * Half, 12 + i * 24, 2));
        }
        // The rails end at 58 - 6 = 52, just where the uprights begin, so the boards meet without
        // overlapping.
        foreach (var y in new[] { 0, High }) Board(foot.To(0, y, 0), Half - Border, Border);
        for (var i = -1; i <= 1; i++) Lamp(foot.To(i * 28, High, 2));

        void Board(Place middle, float half, float high) =>
            clay.Plate(_ => _frame, _side, middle, [(-half, -high), (half, -high), (half, high), (-half, high)], 1.6f, .6f);
        void Lamp(Place at)
        {
            clay.Ball(_gold, at, 3.2f, 3.2f, 1.2f);
            clay.Ball(_bulb, at.To(0, 0, 2.2f), 2.7f, 2.7f, 2.7f);
        }
    }
}
