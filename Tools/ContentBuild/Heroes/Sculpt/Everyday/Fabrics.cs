/*
 * Turns a hero's look and costume into one stuff for each part of the clothes. The stuffs are made
 * once, with the object, and only the two sleeve choices are picked anew at each read.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Of what a hero's everyday clothes are made.</summary>
sealed class Fabrics(HeroLook look, Costume wear)
{
    public Stuff Skin { get; } = new(look.Skin, Finish.Skin);
    public Stuff Top { get; } = new(wear.Top.Color);
    public Stuff TopTrim { get; } = new(wear.Top.Accent);
    public Stuff Bottom { get; } = new(wear.BottomColor);
    public Stuff Seam { get; } = new(wear.BottomColor.Mix(Tone.Ink, .3f));
    /// <summary>
    /// Without a jacket this holds the default colour in plain cloth instead of null, so it means
    /// something only if the costume has one.
    /// </summary>
    public Stuff Jacket { get; } = new(wear.Jacket?.Color ?? default, wear.Jacket?.Cloth == Cloth.Leather ? Finish.Leather : Finish.Cloth);
    public Stuff JacketTrim { get; } = new(wear.Jacket?.Accent ?? default);
    public Stuff Yoke { get; } = new(wear.Jacket?.Yoke ?? wear.Jacket?.Color ?? default);
    /// <summary>
    /// Without a jacket the lining is a darkened top.
    /// </summary>
    public Stuff Lining { get; } = new((wear.Jacket?.Color ?? wear.Top.Color).Mix(Tone.Ink, .34f));
    public Stuff Socks { get; } = new(wear.Socks ?? Tone.White);
    public Stuff Shoe { get; } = new(wear.ShoeColor, wear.Shoes == ShoeKind.Sneaker ? Finish.Cloth : Finish.Leather);
    public Stuff Sole { get; } = new(wear.Shoes == ShoeKind.Sneaker ? Tone.Hex("FFF6EA") : wear.ShoeColor.Mix(Tone.Ink, .5f), Finish.Leather);
    public Stuff Metal { get; } = new(wear.Metal, Finish.Metal);

    /// <summary>What the arms wear on the outside.</summary>
    public Stuff Sleeve => wear.Jacket is { Sleeves: not SleeveKind.None } ? Jacket : Top;
    /// <summary>
    /// Makes the same test as Sleeve, so that cloth and trim come from one garment: a sleeveless
    /// jacket gives Top and TopTrim.
    /// </summary>
    public Stuff SleeveTrim => wear.Jacket is { Sleeves: not SleeveKind.None } ? JacketTrim : TopTrim;
}
