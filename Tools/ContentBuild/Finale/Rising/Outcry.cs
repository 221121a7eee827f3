using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero who has found the enemy: close by, crying out, with hair and cloth in the wind.</summary>
sealed class Outcry(LookBook book, Studio studio, OwnWays ways)
{
    /// <summary>Under which number the game knows it among the hero's suits, and the one motion of the model.</summary>
    public const int Suit = 2;
    public const string Motion = "cry";

    public const string Face = "cry";

    const int Width = 1280, Height = 760;

    /// <summary>How much nearer than others are seen close by; with a hammer beside the head there is less room.</summary>
    const float Closer = 1.12f, WithHammer = .96f;

    /// <summary>Of the head that looks past a hammer, in degrees.</summary>
    const float Tilt = 14;

    /// <summary>In the game's units the picture is as wide as the one that films it.</summary>
    const float Scale = 750f / Width;

    /// <summary>The screen keeps the place below the chin where it is.</summary>
    const float Chin = 64;

    static readonly SKPoint _face = new(392, 316);

    /// <summary>So much farther to the left the hero stands with it, or the enemy's picture would cut it in half.</summary>
    const float HammerRoom = 70;

    public SKImage Paint(CardLook card)
    {
        var (scale, crying) = (CloseShot.Of(book.Suit(card.Hero)).Scale, card with { Face = Face, Gaze = .8f });
        if (HasHammer(card)) crying = crying with { Turn = Tilt, Pose = FilmHero.Pose };
        using var hero = CloseShot.Paint(book, studio, crying, (glory, suit) => ways.Posed(glory, suit, Moment.Guarding), new(Width, Height), _face,
            scale * (HasHammer(card) ? WithHammer : Closer));
        return Picture.Draw(Width, Height, c =>
        {
            c.Silhouette(hero, Tone.White, 9);
            c.Silhouette(hero, Tone.Ink, 3.5f);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
            c.Bloom(hero, .14f);
        });
    }

    bool HasHammer(CardLook card) => book.Suit(card.Hero).Weapon == Weapon.Hammer;

    Rig Rig(CardLook card)
    {
        var aside = HasHammer(card) ? HammerRoom : 0;
        using var picture = Paint(card);
        var puppet = new Puppet(1);
        puppet.Node("picture", null, 0, 0);
        puppet.Node("head", "picture", _face.X + aside - Width / 2f, _face.Y + Chin - Height / 2f);
        puppet.Parameter("Wind", -1, 1);
        puppet.Sway("Wind", 1, 1.3f);
        var hero = puppet.Part("hero", 0, puppet.On("picture"), c => c.DrawImage(picture, -Width / 2f, -Height / 2f, SKSamplingOptions.Default), 64);
        puppet.Morph(hero, "Wind", (-1, place => Blown(place, -1)), (0, null), (1, place => Blown(place, 1)));
        puppet.Clips([new(Motion, 0, [], [])]);
        return puppet.Build() with { Scale = Scale };
    }

    public IEnumerable<Product> Model(CardLook card, string source)
    {
        var path = PelsoPathGetter.GetSuitLive2DLoadPath(card.Hero, Suit);
        yield return ModelMaker.Model($"{path}Rig.asset", source, () => Rig(card));
        yield return ModelMaker.Table($"{path}.prefab", ModelFiles.Template($"{path}Rig.asset", Motion));
        yield return ModelMaker.Table($"{path}Asset.asset", $"""
            kind	id	name	begin	end
            body	1	{Motion}	{Motion}	{Motion}
            face	1	{Motion}	{Motion}	{Motion}

            """);
    }

    /// <summary>What is far from the face moves more, in waves that run outwards. A weapon, which is at the right, hardly bends.</summary>
    static SKPoint Blown(SKPoint place, float wind)
    {
        var way = place + new SKPoint(Width / 2f, Height / 2f) - _face;
        var far = MathF.Max(0, way.Length - 190) / 500;
        var soft = Math.Clamp((160 - way.X) / 320, .3f, 1);
        return place + new SKPoint(MathF.Sin(way.Y / 90), MathF.Cos(way.X / 90)).Times(wind * 26 * far * soft);
    }
}
