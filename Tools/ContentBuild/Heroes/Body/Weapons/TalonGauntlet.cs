using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand of plates with joints of gold, and a talon of fire on each finger.</summary>
sealed class TalonGauntlet(HeroLook look, Suit suit) : SteelHand(look, suit)
{
    public void Draw(SKCanvas c)
    {
        Hand(c, (talon, isRight) => talon.Move(0, 0, () => Talon(talon), mirror: isRight));
        Plated(c, $"-38,-84! 0,-94 38,-84! 28,-50! 0,-42 -28,-50!");
        foreach (var (y, half) in new[] { (-81f, 36f), (-51, 26) }) c.Stroke($"{-half},{y} 0,{y + (y < -60 ? -10 : 8)} {half},{y}", 6, Metal.Base, .5f, .8f);
        c.Facets([new(0, -46), new(20, -23), new(0, 2), new(-20, -23)], Stone.Light, .4f, 1.6f);
    }

    void Talon(SKCanvas c)
    {
        using var talon = Curve.Closed($"-15,60! 15,60! 18,84 7,122 -15,162! -12,120 -18,86");
        Edge(c, talon, 5);
        c.Fill(talon, new SKPoint(0, 60), new SKPoint(0, 158), Stone.Base, Tone.Orange, Suit.Glow, Tone.White);
        c.Crescent(talon, new(-7, -3), Stone.Base.Fade(.6f));
    }
}
