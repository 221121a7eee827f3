using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of plates with joints of gold, and a talon of fire on each finger.</summary>
sealed class TalonGauntlet(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    static readonly (float X, float Y, float Turn, float Size)[] _fingers =
        [(-46, -16, 74, .84f), (-31, 4, 17, 1.06f), (32, 0, -25, .94f), (-11, 12, 5, 1.16f), (13, 11, -9, 1.1f)];

    public void Draw(SKCanvas c)
    {
        foreach (var (x, y, turn, size) in _fingers)
            c.Move(x, y, () =>
            {
                using var talon = Curve.Closed($"-15,60! 15,60! 18,84 7,122 -15,162! -12,120 -18,86");
                Edge(c, talon, 5);
                c.Fill(talon, new SKPoint(0, 60), new SKPoint(0, 158), Stone.Base, Tone.Orange, Suit.Glow, Tone.White);
                c.Crescent(talon, new(-7, -3), Stone.Base.Fade(.6f));
                Plated(c, $"-15,30! 15,30! 16,62! -16,62!");
                Plated(c, $"-14,-4! 14,-4! 16,32! -16,32!");
                // a ring holds the talon
                Forge(c, $"-19,53! 0,59 19,53! 19,65! 0,73 -19,65!");
            }, size, turn, x > 0);
        c.Part($"-26,-44! -48,-26 -57,4 -42,20! -20,10 -12,-30!", Shades.Of(Colour.Base.Mix(Tone.Night, .3f)), .8f);
        Plated(c, $"-27,-58! 0,-66 27,-58! 46,-26 49,10! 26,24 0,30 -26,24 -49,10! -46,-26");
        // the knuckles stand out where a finger begins
        foreach (var (x, y, turn, size) in _fingers.Skip(1))
            c.Move(x * 1.04f, y + 5, () => Forge(c, $"-13,-5! 0,-15 13,-5! 11,9! 0,15 -11,9!"), size * .92f, turn);
        Plated(c, $"-38,-84! 0,-94 38,-84! 28,-50! 0,-42 -28,-50!");
        foreach (var (y, half) in new[] { (-81f, 36f), (-51, 26) }) c.Stroke($"{-half},{y} 0,{y + (y < -60 ? -10 : 8)} {half},{y}", 6, Metal.Base, .5f, .8f);
        c.Facets([new(0, -44), new(22, -17), new(0, 14), new(-22, -17)], Stone.Light, .4f, 1.6f);
    }
}
