using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A glove of steel plates as large as a boxer's, clenched for a straight punch, with burning stones on the knuckles.</summary>
sealed class BurningFist(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    /// <summary>Dark, so that the fire is the brighter.</summary>
    readonly Shades _steel = Shades.Of(suit.Cloth);

    /// <summary>It is painted as one sees it from the side of the thumb, striking to the right.</summary>
    public void Draw(SKCanvas c) => c.Move(0, 0, () =>
    {
        Cuff(c);
        // the other fingers lie beyond the first one
        foreach (var x in new[] { 24, 12 })
            c.Move(x, 0, () => Bent(c, $"46,-62! 78,-70 100,-54! 108,-16 102,22! 96,54 76,68! 50,60!", .9f));
        Bent(c, $"-58,-38! -24,-62 20,-72 62,-68! 84,-20 74,30! 40,66 -14,60 -58,38!", 1.5f);
        Bent(c, $"44,-62! 74,-70 98,-54! 106,-18 98,20! 76,28 54,20! 42,-20", 1);
        Bent(c, $"98,18! 102,44 88,64 62,70! 24,70 2,62! -4,42 8,26! 40,26 58,16!", .9f);
        Forge(c, $"52,10! 78,20 102,9! 103,21! 80,32 52,23!");
        Bent(c, $"-52,0! -26,-14 4,-6 24,12! 20,38 2,50! -26,48 -52,34!", .9f);
        Bent(c, $"14,6! 42,2 68,14 76,30! 66,46 42,50 12,44!", .8f);
        Forge(c, $"10,2! 22,4! 29,25 20,50! 8,50! 15,26");
        foreach (var (x, y, size) in new[] { (112f, -54f, .7f), (74, -64, 1f) }) c.Move(x, y, () => Knuckle(c), size, 24);
        c.Facets([new(-22, -56), new(6, -38), new(-22, -18), new(-48, -36)], Suit.Shine, .4f, 2);
    }, turn: 90);

    /// <summary>Red as a boxing glove; the arm goes into it.</summary>
    void Cuff(SKCanvas c)
    {
        using var cuff = Curve.Closed($"-124,-40! -90,-42 -50,-42! -40,0 -50,42! -90,42 -124,40! -114,0");
        c.Part(cuff, Colour, 2.4f, 0);
        c.Inside(cuff, () =>
        {
            using var below = Curve.Closed($"-150,12! -92,8 -30,14! -30,80! -150,80!");
            c.Fill(below, Colour.Shade);
            c.Stroke($"-116,-26 -90,-28 -60,-26", 7, Colour.Light, .5f, .2f);
        });
        Forge(c, $"-130,-45! -114,-44! -104,0 -114,44! -130,45! -120,0");
        Forge(c, $"-62,-46! -48,-45! -38,0 -48,45! -62,46! -52,0");
    }

    /// <summary>A plate that is bent round a finger: its upper side lies in the light, its lower one in the shade, and its edge shines.</summary>
    void Bent(SKCanvas c, FormattableString outline, float size)
    {
        using var plate = Curve.Closed(outline);
        c.Rim(plate, _steel.Line, 2.6f);
        c.Fill(plate, _steel.Base.Mix(Suit.Colour, .12f));
        c.Crescent(plate, new(-7 * size, -15 * size), _steel.Shade.Mix(Tone.Night, .4f));
        c.Crescent(plate, new(5 * size, 9 * size), _steel.Lit(20));
        c.Crescent(plate, new(1.6f, 2.4f), Suit.Glow);
    }

    /// <summary>A ring of gold, out of which a stone stands that burns.</summary>
    void Knuckle(SKCanvas c)
    {
        Forge(c, $"-26,10! -20,-10 0,-18 20,-10 28,12! 0,4");
        c.Facets([new(-13, -8), new(2, -36), new(16, -7), new(2, 2)], Suit.Shine, .3f, 1.8f);
    }
}
