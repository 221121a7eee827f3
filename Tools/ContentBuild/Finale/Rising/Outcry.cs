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

    /// <summary>How much nearer than on the poster.</summary>
    const float Closer = .96f;

    /// <summary>Of the head, which cries out at the enemy, in degrees.</summary>
    const float Tilt = 14;

    /// <summary>In the game's units the picture is as wide as the one that films it.</summary>
    const float Scale = 750f / Width;

    /// <summary>The screen keeps the place below the chin where it is.</summary>
    const float Chin = 64;

    static readonly SKPoint _face = new(392, 316);

    /// <summary>The weapon stands between hero and enemy, and the other forearm before the chest.</summary>
    static readonly Lunge _guarding = new(Place.World.Turned(-18, 4, -8), new(new(5, 2, 30), new(.1f, .98f, .1f)),
        new(new(-20, -12, 28), new(-.9f, .42f, .15f)));

    /// <summary>A hammer shows its star beside the head.</summary>
    static readonly Lunge _shouldered = new(Place.World, new(new(14, -14, 8), new(.3f, .7f, .65f)), _guarding.Free);

    /// <summary>So much farther to the left the hero stands, or the enemy's picture would cut the weapon in half.</summary>
    const float Room = 70;

    public SKImage Paint(CardLook card)
    {
        var shot = PosterShot.Of(book.Suit(card.Hero));
        var (crying, size, scale) = (card with { Face = Face, Turn = Tilt, Pose = FilmHero.Pose, Gaze = .8f }, new SKSizeI(Width, Height), shot.Scale * Closer);
        using var hero = PosterShot.Paint(book, studio, crying,
            (glory, suit) => new LungingStatue(ways.Statue(glory, suit),
                FilmHero.Broad(ways.Fit(suit.Hero, Moment.Guarding, suit.Weapon == Weapon.Hammer ? _shouldered : _guarding), suit.Weapon)), size, _face, scale);
        return Picture.Draw(Width, Height, c =>
        {
            c.Silhouette(hero, Tone.White, 9);
            c.Silhouette(hero, Tone.Ink, 3.5f);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default);
            c.Bloom(hero, .14f);
        });
    }

    Rig Rig(CardLook card)
    {
        using var picture = Paint(card);
        var puppet = new Puppet(1);
        puppet.Node("picture", null, 0, 0);
        puppet.Node("head", "picture", _face.X + Room - Width / 2f, _face.Y + Chin - Height / 2f);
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
