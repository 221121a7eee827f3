using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of what a hero's everyday clothes are made.</summary>
sealed class Fabrics(HeroLook look, Costume wear)
{
    public Stuff Skin { get; } = new(look.Skin, Finish.Skin);
    public Stuff Top => TopChecks[0];
    public Stuff TopTrim { get; } = new(wear.Top.Accent);

    /// <summary>Of a shirt that goes with a tie.</summary>
    public Stuff Pinstripe { get; } = Stitches.On(Sewn(wear.Top.Color, wear.Top.Cloth), wear.Top.Accent);
    public Stuff Bottom { get; } = new(wear.BottomColor) { IsDull = true };
    public Stuff Seam { get; } = new(wear.BottomColor.Mix(Tone.Ink, .3f));

    /// <summary>The paler side of that cloth, where it is turned up.</summary>
    public Stuff TurnUp { get; } = new(wear.BottomColor.Mix(Tone.Hex("FFE8C0"), .3f)) { Kind = "turnUp" };
    public Stuff BottomThread { get; } = Stitches.On(new(wear.BottomColor) { IsDull = true }, Tone.Hex("FFD08A"));
    public Stuff Jacket { get; } = Sewn(wear.Jacket?.Color ?? default, wear.Jacket?.Cloth);
    public Stuff JacketThread { get; } = Stitches.On(Sewn(wear.Jacket?.Color ?? default, wear.Jacket?.Cloth), wear.Jacket?.Accent ?? default);
    public Stuff JacketTrim { get; } = new(wear.Jacket?.Accent ?? default);

    /// <summary>Along the borders of a jacket. A white edge would look as if the hero were cut out of paper.</summary>
    public Stuff JacketEdge { get; } = wear.Jacket is { } jacket ? jacket.Accent.ToVector() is { X: > .9f, Y: > .9f, Z: > .9f }
        ? new(jacket.Color.Mix(Tone.Ink, .16f)) : new(jacket.Accent) : new(default);
    public Stuff Ivory { get; } = Stuff.Of("FBF8FF");
    public Stuff Ebony { get; } = new(Tone.Night);
    public Stuff Yoke => _yoke[0];

    /// <summary>White shoulders would burn out in the sun if they did not turn softly into shade.</summary>
    readonly Stuff[] _yoke = [.. Enumerable.Range(0, 16).Select(step => new Stuff((wear.Jacket?.Yoke ?? wear.Jacket?.Color ?? default)
        .Mix(Tone.Hex("7C90D4"), .16f + .02f * step)) { Kind = "yoke", IsMatt = true, IsDull = true })];

    /// <param name="down">how far down the shoulder, from 0 to 1</param>
    public Stuff YokeAt(float down) => Stuff.Of(_yoke, down);
    public Stuff Lining { get; } = new(Shades.Of(wear.Jacket?.Color ?? wear.Top.Color).Shade, Finish.Cloth, .35f);
    public Stuff Socks { get; } = new(wear.Socks ?? Tone.White);
    public Stuff Shoe { get; } = new(wear.ShoeColor, wear.HasHeels ? Finish.Leather : Finish.Cloth);
    public Stuff Sole { get; } = new(wear.HasHeels ? wear.ShoeColor.Mix(Tone.Ink, .5f) : Tone.Hex("FFF6EA"), Finish.Leather);

    /// <summary>On pale shoes nothing pale would be seen.</summary>
    public Stuff Lace => Shoe.Pale > .75f ? Stripe : Sole;
    public Stuff Stripe { get; } = new(new Stuff(wear.ShoeColor).Pale > .75f ? look.Accent : wear.ShoeColor.Mix(Tone.Ink, .24f));
    public Stuff Metal { get; } = new(Shades.Brass.Base, Finish.Metal);

    /// <summary>What the arms wear on the outside. It is of a kind of its own, so that a seam runs round the shoulder.</summary>
    public Stuff Sleeve => SleeveChecks[0];

    public Stuff SleeveThread { get; } = Stitches.On(Sewn(wear.Sleeve.Color, wear.Sleeve.Cloth) with { Kind = "sleeve" }, wear.Sleeve.Accent);

    /// <summary>A sleeve above its seam, where it runs on from the trunk.</summary>
    public Stuff Shoulder { get; } = Sewn(wear.Sleeve.Color, wear.Sleeve.Cloth);

    /// <summary>Checks of the top and of the sleeves, by how many threads of the other colour cross there.</summary>
    public Stuff[] TopChecks { get; } = Woven(Sewn(wear.Top.Color, wear.Top.Cloth), wear.Top.Accent);
    public Stuff[] SleeveChecks { get; } = Woven(Sewn(wear.Sleeve.Color, wear.Sleeve.Cloth) with { Kind = "sleeve" }, wear.Sleeve.Accent);

    /// <summary>Light ends at once on leather, and slowly on wool.</summary>
    static Stuff Sewn(SKColor colour, Cloth? cloth) => new(colour, cloth == Cloth.Leather ? Finish.Leather : Finish.Cloth)
        { IsMatt = true, Soft = cloth switch { Cloth.Knit => 1, Cloth.Cotton => .4f, _ => 0 } };

    static Stuff[] Woven(Stuff ground, SKColor thread) =>
        [ground, .. new[] { .42f, .7f }.Select(share =>
            new Stuff(ground.Colour.Mix(thread, share), ground.Finish) { Kind = ground.Kind, IsMatt = ground.IsMatt, Soft = ground.Soft })];

    public Stuff SleeveTrim => wear.Jacket is { Sleeves: not SleeveKind.None } ? JacketTrim : TopTrim;
}
