using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A purse in the shape of a cloud that smiles, from which drops of glass hang.</summary>
static class CloudPurse
{
    static readonly Shades Felt = new(Tone.Hex("F8FBFF"), Tone.Hex("B4CDF2"), Tone.White, Tone.Hex("2C3F86"));

    public static void Draw(SKCanvas c)
    {
        c.Cord($"0,-10 -20,14 -26,34", Shades.Brass, 7, 4);
        c.Cord($"4,-10 22,14 26,34", Shades.Brass, 7, 4);
        foreach (var (x, low, tone) in new[] { (-28f, 118f, "5CC8F4"), (0, 134, "FFD25A"), (28, 118, "5CC8F4") })
        {
            c.Trace($"{x},70! {x},{low - 16}!", Felt.Line, 2.6f);
            c.Part($"{x},{low - 20}! {x + 9},{low - 4} {x + 7},{low + 8} {x},{low + 11} {x - 7},{low + 8} {x - 9},{low - 4}", Shades.Of(Tone.Hex(tone)), .7f);
            c.Spot(x - 3, low, 2.4f, 3.4f, Tone.White, .6f);
        }
        using var cloud = Curve.Closed($"-44,86 -60,78 -62,60 -48,50! -46,30 -26,24 -14,32! -4,14 22,14 30,34! 46,30 56,44 50,56! 64,64 60,84 44,86");
        c.Throw(cloud, 4, 7);
        c.Part(cloud, Felt, 2.8f, .9f);
        c.Inside(cloud, () => c.Stroke($"-58,60 -20,56 20,56 60,60", 3, Shades.Brass.Base, .8f, .8f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Spot(side * 15, 67, 3.8f, 4.8f, Felt.Line, .9f);
            c.Spot(side * 26, 74, 6, 4, Tone.Hex("FF8CA8").Thin(.7f), .4f);
        }
        c.Stroke($"-6,72 0,77 6,72", 3, Felt.Line, .5f, .5f);
    }
}
