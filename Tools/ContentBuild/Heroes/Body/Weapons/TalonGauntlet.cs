/*
 * Paints a clawed steel hand by supplying the steps that SteelHand leaves open. Draw passes Talon
 * to Hand, which runs it before the plates of the thumb and of each finger, and calls Knuckles
 * after the back of the hand. The cuff plates and the faceted stone follow, so they lie on top.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of plates with joints of gold, and a talon of fire on each finger.</summary>
sealed class TalonGauntlet(HeroLook look, Suit suit) : SteelHand(look, suit)
{
    public void Draw(SKCanvas c)
    {
        Hand(c, (talon, isRight) => talon.Move(0, 0, () => Talon(talon), mirror: isRight));
        Plate(c, $"-37,-106! -17,-94 0,-98 17,-94 37,-106! 44,-56! 0,-42 -44,-56!");
        Plate(c, $"-43,-66! 0,-52 43,-66! 38,-36! 0,-20 -38,-36!");
        c.Facets([new(0, -46), new(20, -23), new(0, 2), new(-20, -23)], Stone.Light, .4f, 1.6f);
    }

    /// <summary>A crown of flames, one for each finger.</summary>
    protected override void Knuckles(SKCanvas c)
    {
        Forge(c, $@"-56,-9! -14,5 14,4 56,-13! 61,2 50,29! 45,16 29,10! 28,24 17,44! 12,26 0,14! -4,28 -17,45! -19,27 -30,12!
            -38,20 -51,32! -50,18 -60,8!");
        foreach (var (x, y, turn) in new[] { (-45f, 5f, 12f), (-15, 13, 4), (15, 12, -4), (45, 2, -14) })
            c.Move(x, y, () => c.Fill(Ribbon.Stroke($"0,-6 1,4 0,18", 6, .3f, .1f), Metal.Shade), turn: turn);
    }

    void Talon(SKCanvas c)
    {
        // The root at y = 60 ends up under the finger's plates and ring, which are painted later.
        // The tip bends to x = -15, and Draw mirrors it for fingers right of the middle.
        using var talon = Curve.Closed($"-15,60! 15,60! 18,84 7,122 -15,162! -12,120 -18,86");
        Edge(c, talon, 5);
        c.Fill(talon, new SKPoint(0, 60), new SKPoint(0, 158), Stone.Base, Tone.Orange, Suit.Glow, Tone.White);
        c.Crescent(talon, new(-7, -3), Stone.Base.Fade(.6f));
    }
}
