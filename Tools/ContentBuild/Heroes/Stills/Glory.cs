using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What surrounds a hero at the height of power: night turned to the stone's colour, a seal of light, crystals and a whirl.</summary>
sealed class Glory(CardLook card, Team team, SKPoint face)
{
    const int Width = CardPainter.Width, Height = CardPainter.Height;

    readonly SKColor _own = card.Colour.Color(), _partner = Partner(card.Colour), _pale = card.Colour.Color().Mix(Tone.White, .7f);
    readonly SKColor _deep = Deep(card.Colour);
    readonly int _side = card.Turn < 0 ? -1 : 1;

    int Points => 3 + (int)team;

    /// <summary>The second colour, which keeps a picture from drowning in the first.</summary>
    public static SKColor Partner(Attr stone) => stone switch
    {
        Attr.Red => Tone.Hex("FFB84A"),
        Attr.Blue => Tone.Hex("E08CFF"),
        Attr.Yellow => Tone.HoloPink,
        _ => Tone.HoloCyan,
    };

    /// <summary>What a stone's light turns into where it grows dim; mixed with night alone it would turn gray.</summary>
    public static SKColor Deep(Attr stone) => Tone.Hex(stone switch { Attr.Red => "B0207E", Attr.Blue => "6A3AE8", Attr.Yellow => "E8484A", _ => "2A62D8" });

    public void Behind(SKCanvas c)
    {
        c.Wash(SKBlendMode.Multiply, face, 900, _deep, _deep.Mix(Tone.Dusk, .5f), Tone.Dusk.Mix(Tone.Lilac, .2f));
        c.Wash(SKBlendMode.Screen, face, 640, Tone.White, _pale, _own.Fade(.9f), _deep.Fade(.5f), _deep.Fade(0));
        var dice = new Random(card.Seed);
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < 26; i++) Ray(c, i * 360f / 26 + dice.Next(9), 14 + dice.Next(70), i % 3 == 0 ? _partner : _deep);
            c.Move(face.X, face.Y - 20, () => Seal(c), turn: card.Seed);
            Whirl(c, 180);
        });
        for (var i = 0; i < 12; i++)
        {
            var side = i % 2 * 2 - 1;
            c.Move(Width * (.5f + side * (.56f - i * .018f)), Height * (.9f + i * .016f),
                () => Crystal(c, 380 - i * 10 + dice.Next(170), i % 3 == 0 ? _partner : _own), turn: side * (dice.Next(34) - 18));
        }
    }

    public void Before(SKCanvas c)
    {
        c.Layer(SKBlendMode.Screen, () => Whirl(c, 0));
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Move(Width * (.5f - _side * .5f), Height + 70, () => Crystal(c, 380, _own), turn: _side * 24);
            c.Move(Width * (.5f + _side * .54f), Height + 40, () => Crystal(c, 280, _partner), turn: -_side * 34);
        }, 5);
        c.Wash(SKBlendMode.SoftLight, default, new SKPoint(Width, Height), Tone.Gold.Fade(.2f), Tone.HoloPink.Fade(.05f), Tone.HoloCyan.Fade(.2f),
            Tone.HoloPink.Fade(.35f));
        var dice = new Random(card.Seed);
        for (var i = 0; i < 34; i++)
        {
            var at = new SKPoint(dice.Next(Width), dice.Next(Height));
            if (MathF.Abs(at.X - face.X) > 260) c.Sparkle(at.X, at.Y, i < 6 ? 28 + dice.Next(30) : 4 + dice.Next(9));
        }
    }

    void Ray(SKCanvas c, float turn, float width, SKColor color) => c.Move(face.X, face.Y, () =>
    {
        using var ray = Curve.Poly(0, 0, width, -1300, -width, -1300);
        c.Fill(ray, new SKPoint(0, -200), new SKPoint(0, -1200), color.Fade(.5f), color.Fade(0));
    }, turn: turn);

    /// <summary>Rings about the head, with the team's sign going round between them.</summary>
    void Seal(SKCanvas c)
    {
        foreach (var (radius, width) in new[] { (318f, 9f), (338f, 2.5f), (418f, 2.5f), (432f, 6f), (560f, 2f) })
        {
            using var ring = Geo.Disc(0, 0, radius);
            c.Line(ring, _own.Fade(.3f), width * 4);
            c.Line(ring, _pale, width);
        }
        foreach (var turn in new[] { 0, 180f / Points })
        {
            using var star = Geo.Star(0, 0, 700, Points, .62f, 0, turn);
            c.Line(star, _partner.Fade(.6f), 3);
        }
        for (var i = 0; i < 24; i++)
            c.Move(0, 0, () =>
            {
                if (i % 2 == 0) c.Move(0, -378, () => Emblems.Draw(c, team, _pale), .56f);
                else c.Sparkle(0, -378, 14);
                var tip = i % 2 == 0 ? -548 : -494;
                c.Facets([new(0, tip), new(13, -468), new(0, -444), new(-13, -468)], i % 2 == 0 ? _pale : _partner, .3f, 0);
            }, turn: i * 15);
    }

    /// <summary>Half a turn of the bands of light that circle the hips.</summary>
    /// <param name="from">0 for the half before the figure, 180 for the one behind</param>
    void Whirl(SKCanvas c, float from) => c.Move(Width * .5f, Height * .84f, () =>
    {
        foreach (var (wide, deep, thick, color) in new[] { (520f, 170f, 26f, _own), (570f, 222f, 9f, _partner), (470f, 128f, 5f, _pale) })
        {
            var way = Enumerable.Range(0, 13).Select(i => (from + i * 15) * MathF.PI / 180)
                .Select(a => new SKPoint(MathF.Cos(a) * wide * _side, MathF.Sin(a) * deep)).ToArray();
            foreach (var (share, tone) in new[] { (2.2f, color.Fade(.22f)), (1f, color.Fade(.8f)), (.36f, Tone.White) })
            {
                using var band = new Ribbon(way, t => thick * share * MathF.Sin(t * t * MathF.PI)).Outline;
                c.Fill(band, tone);
            }
        }
    }, turn: _side * 19);

    static void Crystal(SKCanvas c, float height, SKColor color)
    {
        var w = height * .15f;
        SKPoint tip = new(w * .1f, -height), left = new(-w, -height * .7f), ridge = new(w * .15f, -height * .64f), right = new(w, -height * .76f);
        Face(color.Mix(Tone.White, .25f), new(-w * .6f, 0), left, ridge, default);
        Face(color.Mix(Tone.Dusk, .35f), default, ridge, right, new(w * .6f, 0));
        Face(Tone.White, left, tip, ridge);
        Face(color.Mix(Tone.White, .4f), ridge, tip, right);

        void Face(SKColor top, params SKPoint[] corners)
        {
            using var facet = Geo.Poly(0, corners);
            c.Fill(facet, tip, default, top, top.Mix(color, .5f), Tone.Dusk);
            c.Line(facet, color.Mix(Tone.White, .7f).Fade(.7f), 2);
        }
    }
}
