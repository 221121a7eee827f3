using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One of old blocks, on which one can sit: 0 is the middle of its top's far edge.</summary>
static class SeaWall
{
    const int Deep = 66, Wide = 196;

    static readonly SKColor _gap = Tone.Hex("7A6C9C"), _worn = Tone.Hex("C8B4BC"), _stain = Tone.Hex("A898B4"), _moss = Tone.Hex("5C9A6A");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var stone = layer.Or(Tone.Hex("DCCFD4"));
        c.Fill(Geo.Round(new(-700, 5, 700, 400), 0), _gap);
        for (var i = -3; i < 3; i++) Block(c, i, stone);
    }

    /// <summary>Its corners are worn round, and the edge between them by all who have sat there.</summary>
    static void Block(SKCanvas c, int number, SKColor stone)
    {
        var dice = new Random(number + 40);
        float Off(int most) => dice.NextSingle() * most;
        var (left, right) = (number * Wide + 2, (number + 1) * Wide - 2);
        // they are seen from above, and become wider towards us
        float At(float x, float y) => x * (.93f + .07f * y / Deep);
        using var top = Curve.Closed($@"{At(left + 1, 0)},{4 + Off(2)} {At(left + 6, 0)},{Off(1)}! {At(left + 52, 0)},{Off(3)} {At(left + 100, 0)},{1 + Off(5)}
            {At(left + 148, 0)},{Off(3)} {At(right - 6, 0)},{Off(1)}! {At(right - 1, 0)},{4 + Off(2)} {right},{Deep - 5}! {right - 5},{Deep + Off(2)}!
            {right - 58},{Deep - Off(3)} {left + 88},{Deep + Off(2)} {left + 40},{Deep - 2 - Off(5)} {left + 5},{Deep + Off(2)}! {left},{Deep - 5}!");
        using var front = Geo.Round(new(left, Deep - 8, right, 400), 8);
        c.Down(front, Deep, 150, stone, stone.Mix(Tone.Dusk, .34f));
        c.Stone(front, _stain, number + 20);
        c.Down(top, 0, Deep, Tone.Hex("FBF0E2"), Tone.Hex("FFF9EA"));
        c.Stone(top, _worn, number + 5);
        c.Inside(top, () =>
        {
            c.Line(top, Tone.White.Fade(.85f), 5);
            // what has broken off has left a hollow
            if (number % 2 == 0) c.Crack(At(left + 118, 0), 2, 1);
            else c.Crack(left + 62, Deep, -1);
        });
        c.Line(top, _gap.Fade(.7f), 1.4f);
        for (var i = 0; i < 7; i++)
        {
            var (y, size) = (8 + Off(Deep), 2 + Off(5));
            c.Spot(At(right + 1, y), y, size * .8f, size, _moss.Mix(Tone.Yellow, Off(1) * .3f).Fade(.85f), .6f);
        }
    }

    /// <param name="way">1 runs towards us</param>
    static void Crack(this SKCanvas c, float x, float y, int way)
    {
        c.Trace($"{x},{y}! {x - 5},{y + way * 9}! {x + 3},{y + way * 17}! {x - 2},{y + way * 29}!", _gap.Fade(.7f), 1.8f);
        c.Trace($"{x + 3},{y + way * 17}! {x + 13},{y + way * 24}!", _gap.Fade(.6f), 1.4f);
        c.Trace($"{x + 1.6f},{y}! {x - 3.4f},{y + way * 9}! {x + 4.6f},{y + way * 17}!", Tone.White.Fade(.9f), 1.2f);
    }
}
