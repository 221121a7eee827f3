using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints a card as a still from a film: layer upon layer of a scene, all in one light.</summary>
sealed class ScenePainter(LookBook book, Studio studio, Scenery.Atlas places)
{
    const int Width = CardPainter.Width, Height = CardPainter.Height;

    /// <summary>Pixels per unit that show a hero from head to hips.</summary>
    const float HeadToHips = 1.9f;

    static readonly SKSizeI Whole = new(Width, Height);

    public Portrait Paint(CardLook card)
    {
        var layers = book.SceneOf(card);
        var light = SceneLight.Of(card.Hour, layers.FirstOrDefault(layer => layer.What == "light"));
        var (face, scale) = (new SKPoint(Width * (.5f + card.X), Height * (.33f + card.Y)), HeadToHips * card.Zoom);
        using var scene = Picture.Draw(Width, Height, c =>
        {
            foreach (var layer in layers) Add(c, layer, card, light, face, scale);
        });
        return new Portrait(Picture.Draw(Width, Height, c => Print(c, scene, card, light, face)), face, scale);
    }

    void Add(SKCanvas c, SceneLayer layer, CardLook card, SceneLight light, SKPoint face, float scale)
    {
        switch (layer.What)
        {
            case "light": break;
            case "place": Place(c, layer, card, light, face); break;
            case "drift":
                c.Layer(SKBlendMode.SrcOver, () => c.Drift(card.Drift, Width, Height, layer.Or(card.Colour.Color()), card.Seed + (int)layer.X, layer.Size), layer.Blur);
                break;
            case "me":
                var prop = card.Prop == PropKind.None ? null : new Prop(card.Prop, card.Colour.Color());
                using (var me = Shoot(book.Hero(card.Hero), book.Wear(card.Hero, card.Costume), SeenIn(layer), card.Pose, card.Face, card.Wind, prop, face, scale,
                    card.Turn, card.Camera, layer))
                    Put(c, me, layer, light, face, scale);
                break;
            case "someone": Someone(c, layer, card, light); break;
            default:
                var depth = layer.Has("lit") ? -1 : layer.Has("dark") ? .85f : .16f;
                c.Layer(SKBlendMode.SrcOver, () =>
                {
                    using var tint = depth < 0 ? null : light.OnThings(depth);
                    using var graded = new SKPaint { ColorFilter = tint };
                    c.SaveLayer(graded);
                    c.Move(layer.X, layer.Y, () => SetPieces.Draw(c, layer), layer.Size * HeadToHips, layer.Turn, layer.Has("mirrored"));
                    c.Restore();
                }, layer.Blur);
                break;
        }
    }

    static Seen SeenIn(SceneLayer layer) =>
        layer.Words.Select(word => RowWords.TryWord<Seen>(word, out var seen) ? seen : (Seen?)null).FirstOrDefault(seen => seen != null) ?? Seen.Front;

    /// <summary>Somebody else: "hero/costume pose face", or hair of another colour in the column for it.</summary>
    void Someone(SKCanvas c, SceneLayer layer, CardLook card, SceneLight light)
    {
        var who = layer.Words[0].Split('/');
        var (hero, costume) = (int.Parse(who[0]), who.Length > 1 ? int.Parse(who[1]) : 1);
        var look = book.Hero(hero);
        if (layer.Colour.Alpha > 0)
            look = look with { Hair = look.Hair with { Color = layer.Colour, Tip = layer.Colour.Mix(Tone.White, .14f), Streak = layer.Colour }, Marks = Mark.None, Team = Team.Guide };
        var (at, scale) = (new SKPoint(layer.X, layer.Y), HeadToHips * layer.Size);
        using var figure = Shoot(look, book.Wear(hero, costume), SeenIn(layer), layer.Words[1], layer.Words[2], card.Wind, null, at, scale, layer.Turn, 0, layer);
        Put(c, figure, layer, light, at, scale);
    }

    SKImage Shoot(HeroLook look, Costume wear, Seen seen, string pose, string face, float wind, Prop? prop, SKPoint at, float scale, float turn, float camera,
        SceneLayer layer)
    {
        if (layer.Has("phones")) wear = wear with { Trims = wear.Trims | Trim.Headphones };
        var rig = StillFigure.Of(book, look, wear, seen, MathF.Max(.5f, scale), prop);
        using var atlas = rig.Atlas;
        using var whole = Posed(rig);
        var view = Studio.View(whole, at, scale, turn);
        if (layer.Has("flipped")) view = view.PostConcat(SKMatrix.CreateScale(-1, 1, at.X, at.Y));
        if (camera != 0) view = view.PostConcat(CardPainter.Seen(at, camera));
        return Planes.Shoot(rig, Posed, Whole, view, scale, seen == Seen.Over, layer.Has("head"));

        RigPlayer Posed(Rig part)
        {
            var player = studio.Pose(part, pose, face, wind);
            foreach (var word in layer.Words.Select(word => word.Split('=')).Where(word => word.Length == 2))
                player[part.FindParameter(word[0])] = float.Parse(word[1], CultureInfo.InvariantCulture);
            player.Solve(0);
            return player;
        }
    }

    static void Put(SKCanvas c, SKImage figure, SceneLayer layer, SceneLight light, SKPoint face, float scale)
    {
        using var lit = light.On(figure, face, scale);
        using var dark = layer.Has("dark") ? light.OnThings(.9f) : null;
        using var soft = layer.Blur > 0 ? SKImageFilter.CreateBlur(layer.Blur, layer.Blur) : null;
        using var how = new SKPaint { ImageFilter = soft, ColorFilter = dark };
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default, how);
    }

    /// <summary>The place is sharp near the story, and soft elsewhere.</summary>
    void Place(SKCanvas c, SceneLayer layer, CardLook card, SceneLight light, SKPoint face)
    {
        var (number, hour) = (layer.Words.Select(w => int.TryParse(w, out var n) ? n : 0).FirstOrDefault(n => n > 0), card.Hour);
        var place = places.Picture(number > 0 ? number : card.Place);
        var fit = Height / Space.Height * 1.04f * layer.Size;
        using var view = Picture.Draw(Width, Height, scene =>
        {
            scene.Translate(Width / 2f, Height / 2f);
            scene.RotateDegrees(layer.Turn);
            scene.Scale(fit);
            scene.Translate(-Space.Width / 2 - place.Shift - layer.X, -Space.Height / 2 - layer.Y);
            place.Paint(scene, hour);
        });
        if (layer.Blur > 0) c.Layer(SKBlendMode.SrcOver, () => c.DrawImage(view, 0, 0, SKSamplingOptions.Default), layer.Blur);
        else c.DrawImage(view, 0, 0, SKSamplingOptions.Default);
        c.Wash(SKBlendMode.Multiply, light.Lamp, 1500, Tone.White, light.Air.Mix(Tone.White, .3f), light.Dusk.Mix(Tone.White, .35f));
        c.Wash(SKBlendMode.Screen, light.Lamp, 700 * light.Strength, light.Key.Fade(.5f), light.Key.Fade(.12f), light.Key.Fade(0));
    }

    /// <summary>What the film adds: depth in the shadows, light that spills over, and the lamp's haze in the air.</summary>
    static void Print(SKCanvas c, SKImage scene, CardLook card, SceneLight light, SKPoint face)
    {
        using var vivid = SKColorFilter.CreateCompose(SKColorFilter.CreateTable(CardPainter.Contrast), SKColorFilter.CreateColorMatrix(
            [1.16f, -.11f, -.04f, 0, 0, -.06f, 1.11f, -.04f, 0, 0, -.05f, -.1f, 1.17f, 0, 0, 0, 0, 0, 1, 0]));
        using var print = new SKPaint { ColorFilter = vivid };
        c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, print);
        var lit = Curve.Mix(face, light.Lamp, .3f);
        c.Wash(SKBlendMode.Multiply, lit, 1180, Tone.White, Tone.White, light.Dusk.Mix(Tone.White, 1 - light.Depth * .55f), light.Dusk.Mix(Tone.White, 1 - light.Depth));
        c.Wash(SKBlendMode.Screen, light.Lamp, 820 * light.Strength, light.Key.Fade(.34f * MathF.Min(1, light.Strength)), light.Key.Fade(.07f * light.Strength), light.Key.Fade(0));
        if (card.Rarity != Rarity.R) Shafts(c, light, card.Seed);
        c.Bloom(scene, card.Rarity == Rarity.R ? .07f : .13f);
    }

    /// <summary>Dust and rays that the lamp shows in the air.</summary>
    static void Shafts(SKCanvas c, SceneLight light, int seed) => c.Layer(SKBlendMode.Screen, () =>
    {
        if (light.Strength < .7f) return;
        var dice = new Random(seed);
        var way = new SKPoint(Width * .5f, Height * .72f) - light.Lamp;
        var turn = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
        for (var i = 0; i < 5; i++)
            c.Move(light.Lamp.X, light.Lamp.Y, () =>
            {
                var wide = 40 + dice.Next(90);
                using var ray = Curve.Poly(-14, 0, 14, 0, wide, 1300, -wide, 1300);
                c.Fill(ray, light.Key.Fade(.15f * light.Strength), light.Key.Fade(0));
            }, turn: turn - 36 + i * 18 + dice.Next(9));
        for (var i = 0; i < 26; i++)
        {
            var (near, size) = (dice.NextSingle(), 3 + dice.Next(7));
            var at = light.Lamp + way.Times(.25f + near) + new SKPoint(dice.Next(-420, 420), dice.Next(-300, 300));
            c.Spot(at.X, at.Y, size, size, light.Key.Mix(Tone.White, .4f).Fade(.75f), .45f);
        }
    }, 2.5f);
}
