using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A cannon that lies on the shoulder and looks at us. The fist under its barrel is at 0,0, and it is upright as painted.</summary>
sealed class ShoulderCannon(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    const int Slices = 150;

    /// <summary>Half the widths of its far and near end; what is near looks larger.</summary>
    const float Far = 60, Near = 108;

    static readonly SKPoint _far = new(-186, -40), _near = new(172, -184);

    /// <summary>So much of the handle is seen between the fist and the barrel.</summary>
    const float Above = 26;

    public static SKPoint Muzzle => _near - new SKPoint(0, Above);

    /// <summary>By how much its mouth is turned away from us.</summary>
    const float Turned = .6f;

    static readonly float _way = MathF.Atan2(_near.Y - _far.Y, _near.X - _far.X) * 180 / MathF.PI;

    public void Draw(SKCanvas c) => c.Move(0, -Above, () =>
    {
        c.Spot(_near.X, _near.Y, Near * 2.1f, Near * 2.1f, Suit.Glow.Fade(.5f), .02f);
        Pad(c);
        Handle(c, new(-36, -34));
        foreach (var outlined in new[] { true, false })
            for (var i = 0; i <= Slices; i++)
            {
                var along = i / (float)Slices;
                using var slice = Slice(along, Profile(along));
                if (outlined) c.Rim(slice, Dark.Line, 3);
                else Shine(c, slice, Stuff(along));
            }
        Leather(c);
        foreach (var along in new[] { .04f, .075f, .915f, .935f, .955f }) Groove(c, along);
        Bracket(c);
        Sight(c);
        c.Move(-22, -134, () => Emblem(c, 0, 28), turn: -16);
        Mouth(c);
    });

    /// <summary>It lies across the shoulders: this end comes out behind the neck, and flares.</summary>
    public void Breech(SKCanvas c) => c.Move(0, -Above, () =>
    {
        const int slices = Slices * 2;
        const float thinner = .16f, bell = .8f;
        var way = new SKPoint(-372, 158);
        Rail(c);
        foreach (var outlined in new[] { true, false })
            for (var i = slices; i >= 0; i--)
            {
                var back = i / (float)slices;
                using var slice = Ring(_far + way.Times(back), Wide(back));
                if (outlined) c.Rim(slice, Dark.Line, 3);
                else Shine(c, slice, back is > .7f and < .74f or > bell and < .82f or > .93f and < .94f ? Dark : back > bell ? Metal : Colour);
            }
        foreach (var (from, to) in new[] { (.45f, .68f), (.84f, .97f) })
            c.Stroke($"{Lit(from).X},{Lit(from).Y} {Lit(to).X},{Lit(to).Y}", 9, Tone.White.Fade(.75f), .3f, .3f);

        float Wide(float back) => Far * (1 - thinner * back) * (back > bell ? .92f + 1.7f * (back - bell) : .8f);
        SKPoint Lit(float back) => _far + way.Times(back) - new SKPoint(0, Wide(back) * .56f);
    });

    /// <summary>By this her other hand carries the weight.</summary>
    void Rail(SKCanvas c)
    {
        using var rail = new Ribbon(Curve.Points("-234,13 -216,62 -232,84 -300,116 -400,157 -446,166 -468,150 -472,110"), _ => 10).Outline;
        c.Part(rail, Dark, 2.8f, .5f);
    }

    /// <summary>A handle below the barrel, long enough for a fist.</summary>
    void Handle(SKCanvas c, SKPoint at) => c.Move(at.X, at.Y, () =>
    {
        c.Part($"-11,-30! 13,-30! 12,136! -10,136!", Dark, .5f);
        Forge(c, $"-15,130! 17,130! 15,144! -13,144!");
    }, turn: -19);

    /// <summary>The weight presses a cushion on the shoulder flat.</summary>
    void Pad(SKCanvas c)
    {
        var hide = Shades.Of(Tone.Hex("6A2C62"));
        using var cushion = Curve.Closed($"-256,-28! -252,30 -200,54 -122,56 -66,48 -36,4! -120,-40");
        c.Rim(cushion, hide.Line, 2.6f);
        c.Fill(cushion, hide.Base);
        c.Inside(cushion, () => new PuppetRelief(cushion, .8f).Light(c, hide, Cloth.Leather));
        c.Inside(cushion, () =>
        {
            // it sinks into it
            for (var along = 0f; along < .6f; along += .05f)
                using (var slice = Slice(along, Profile(along)))
                using (var shadow = slice.Moved(-4, 17)) c.Fill(shadow, hide.Shade.Mix(hide.Line, .55f));
            c.Line(cushion, Metal.Base, 9);
        });
        using var seam = Curve.Open($"-228,12 -186,40 -124,40 -74,16");
        c.Sew(seam, Metal.Light, 2.6f, 8, 5);
    }

    /// <summary>Holds the handle to the barrel.</summary>
    void Bracket(SKCanvas c)
    {
        Forge(c, $"-70,-84! -4,-106! 16,-52! 6,-28! -46,-22! -56,-40!");
        foreach (var (x, y) in new[] { (-50, -72), (-6, -86) })
        {
            using var bolt = Geo.Disc(x, y, 7);
            c.Part(bolt, Dark, 2, .3f);
        }
    }

    /// <summary>A short tube on top, through which she aims.</summary>
    void Sight(SKCanvas c) => c.Move(-76, -196, () =>
    {
        Forge(c, $"-12,8! 12,8! 18,42! -18,42!");
        c.Part($"-56,-15! 44,-20! 44,20! -56,13!", Dark, .7f);
        Forge(c, $"30,-25! 50,-26! 50,26! 30,25!");
        using var lens = Geo.Oval(50, 0, 9, 25);
        c.Part(lens, Shades.Of(Suit.Glow), 2.4f, .4f);
    }, turn: -20);

    /// <summary>How thick it is from its far end, 0, to its mouth, 1.</summary>
    static float Profile(float along) => along switch
    {
        < .08f => .7f + .3f * MathF.Sqrt(along / .08f),
        < .7f => 1 - .1f * (along - .08f),
        < .92f => .94f + .16f * MathF.Pow((along - .7f) / .22f, 2),
        _ => 1.12f,
    };

    Shades Stuff(float along) => along switch
    {
        < .1f or > .9f => Metal,
        < .2f => Dark,
        > .62f and < .67f or > .72f and < .77f => Shades.Of(Suit.Glow.Mix(Metal.Base, .5f)),
        _ => Colour,
    };

    /// <summary>A place on the tube that one sees, from its upper edge, 0, to the lower one, 1.</summary>
    static SKPoint Around(float along, float down)
    {
        var (middle, radius) = Seen(along);
        var (sin, cos) = MathF.SinCos((270 - 180 * down) * MathF.PI / 180);
        return middle + SKMatrix.CreateRotationDegrees(_way).MapPoint(cos * radius * Profile(along) * Turned, sin * radius * Profile(along));
    }

    /// <summary>The tube is covered with leather, sewn along its side and to the brass.</summary>
    void Leather(SKCanvas c)
    {
        for (var along = .25f; along < .59f; along += .04f) Stitch(c, Around(along, .7f), Around(along + .022f, .7f));
        foreach (var along in new[] { .225f, .6f, .79f, .875f })
            for (var down = .06f; down < .94f; down += .062f) Stitch(c, Around(along, down), Around(along, down + .034f));
    }

    void Stitch(SKCanvas c, SKPoint from, SKPoint to)
    {
        c.Trace($"{from.X + 1},{from.Y + 2}! {to.X + 1},{to.Y + 2}!", Colour.Line, 4.2f);
        c.Trace($"{from.X},{from.Y}! {to.X},{to.Y}!", Metal.Light, 2.6f);
    }

    /// <summary>Turned into the brass.</summary>
    static void Groove(SKCanvas c, float along)
    {
        foreach (var (shift, tone) in new[] { (.006f, Metal.Light.Mix(Tone.White, .5f)), (0, Metal.Line.Fade(.75f)) })
        {
            using var line = new Ribbon([.. Enumerable.Range(0, 13).Select(i => Around(along + shift, .02f + .96f * i / 12))], _ => 1.1f).Outline;
            c.Fill(line, tone);
        }
    }

    /// <summary>Of two equal lengths, the nearer one looks longer.</summary>
    static (SKPoint Middle, float Radius) Seen(float along)
    {
        var size = Far / (1 - along * (1 - Far / Near));
        return (Curve.Mix(_far, _near, (size - Far) / (Near - Far)), size);
    }

    static SKPath Slice(float along, float wide)
    {
        var (middle, radius) = Seen(along);
        return Ring(middle, radius * wide);
    }

    static SKPath Ring(SKPoint middle, float radius)
    {
        using var ring = Geo.Oval(0, 0, radius * Turned, radius);
        using var turned = ring.Moved(SKMatrix.CreateRotationDegrees(_way));
        return turned.Moved(middle.X, middle.Y);
    }

    static void Shine(SKCanvas c, SKPath slice, Shades tone)
    {
        var box = slice.Bounds;
        c.Fill(slice, new SKPoint(box.MidX - box.Width * .2f, box.Top), new SKPoint(box.MidX + box.Width * .2f, box.Bottom),
            tone.Base.Mix(tone.Light, .5f), tone.Light.Mix(Tone.White, .35f), tone.Base, tone.Base, tone.Shade, tone.Shade.Mix(tone.Line, .5f));
    }

    /// <summary>Deep in the open barrel shines what it is about to fire.</summary>
    void Mouth(SKCanvas c)
    {
        using var rim = Slice(1, 1.12f);
        c.Rim(rim, Metal.Line, 3);
        c.Metal(rim, Metal);
        c.Crescent(rim, new(4, 4), Tone.White.Thin(.8f));
        using var bore = Slice(1, .87f);
        c.Rim(bore, Metal.Line, 2.4f);
        c.Fill(bore, Colour.Line.Mix(Tone.Ink, .3f), Colour.Shade, Colour.Base);
        c.Inside(bore, () =>
        {
            foreach (var (deep, size, tone) in new[] { (-5f, .8f, Metal.Shade), (-6, .77f, Colour.Shade.Mix(Tone.Ink, .3f)), (-13, .58f, Tone.Ink) })
                using (var depth = Ring(_near + new SKPoint(deep, -deep * .6f), Near * size)) c.Fill(depth, tone);
            c.Layer(SKBlendMode.Screen, () =>
            {
                foreach (var (size, light) in new[] { (.7f, Tone.Hex("FF9A2E")), (.3f, Tone.White) })
                    c.Spot(_near.X - 13, _near.Y + 8, Near * size, Near * size, light, .1f);
            });
        });
        c.Save();
        c.Translate(_near.X - 13, _near.Y + 8);
        c.RotateDegrees(_way);
        c.Scale(Turned, 1);
        c.Facets([.. Enumerable.Range(0, 8).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            var far = i % 2 == 0 ? 46f : 13;
            return new SKPoint(sin * far, cos * far);
        })], Stone.Base.Mix(Tone.White, .5f), .3f, 1.6f);
        c.Restore();
    }
}
