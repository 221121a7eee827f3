using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints what the raster has found, as a painter of cards would: few clear tones, and lines tinted by what lies beside them.</summary>
sealed partial class SculptLight(GloryLight light, Vector2 face, NearLens lens, Raster raster, CastShadows shadows)
{
    readonly Vector3 _toward = Toward(light);
    readonly Vector3 _sky = new Vector3(-MathF.Sign(light.Toward.X) * .9f, .5f, .35f).Unit();
    readonly Vector3 _ground = new Vector3(-Toward(light).X, -.5f, .1f).Unit();
    readonly Vector3 _key = light.Key.ToVector(), _dusk = light.Dusk.ToVector();
    readonly ClothTones _cloth = new(light);
    readonly ContactShade _contact = new(raster, lens, Toward(light), IsBare);
    readonly int _width = raster.Width, _height = raster.Height;

    public static Vector3 Toward(GloryLight light) => new Vector3(light.Toward.X * 1.05f, -light.Toward.Y * 1.15f, .72f).Unit();

    /// <summary>The whole figure, and what of it lies over the head.</summary>
    public (SKImage All, SKImage? Before) Paint()
    {
        using var colors = Colors(Hollows());
        var (lines, owners) = new SculptLines(raster, light).Draw();
        using (lines)
        using (owners)
            return (Shrink(colors, lines, owners, false), raster.Forms.Used.Any(form => form.IsBefore) ? Shrink(colors, lines, owners, true) : null);
    }

    /// <summary>Works out every other pixel of every other row; of the rest only those between which a tone ends.</summary>
    Sheet<Vector3> Colors(CoarseSheet hollows)
    {
        var broad = LightOnBody();
        using var fallen = new FallenShadow(raster, lens, light.Toward, IsBare);
        var colors = new Sheet<Vector3>(_width * _height);
        foreach (var isBetween in new[] { false, true })
            Raster.Bands(_height, (top, bottom) =>
            {
                for (var y = top; y < bottom; y++)
                {
                    if (y % 2 == 1 && !isBetween) continue;
                    var (from, to) = raster.Filled(y);
                    var step = y % 2 == 0 ? 2 : 1;
                    if (step == 2) from = (from & ~1) + (isBetween ? 1 : 0);
                    for (var x = from; x < to; x += step)
                        if (raster.Stuffs[y * _width + x] is { } stuff)
                            colors[y * _width + x] = (isBetween ? Between(colors, x, y) : null) ?? Color(stuff, x, y, hollows, broad, fallen.At(x, y));
                }
            });
        return colors;
    }

    /// <returns>none where its neighbours differ</returns>
    Vector3? Between(Sheet<Vector3> colors, int x, int y)
    {
        const float close = .02f;
        var (left, right, above, below) = (x & ~1, (x + 1) & ~1, (y & ~1) * _width, ((y + 1) & ~1) * _width);
        if (right >= _width || below >= _width * _height) return null;
        var (pixel, a, b, c, d) = (y * _width + x, above + left, above + right, below + left, below + right);
        var stuffs = raster.Stuffs;
        if (!stuffs.IsSame(pixel, a) || !stuffs.IsSame(pixel, b) || !stuffs.IsSame(pixel, c) || !stuffs.IsSame(pixel, d)) return null;
        var least = Vector3.Min(Vector3.Min(colors[a], colors[b]), Vector3.Min(colors[c], colors[d]));
        var most = Vector3.Max(Vector3.Max(colors[a], colors[b]), Vector3.Max(colors[c], colors[d]));
        return Vector3.LessThanAll(most - least, new(close)) ? (colors[a] + colors[b] + colors[c] + colors[d]) / 4 : null;
    }

    /// <summary>Over how many centimetres light is evened out. A skirt's or a cape's own folds are as large as limbs.</summary>
    float Soft(int pixel) => raster.Stuffs[pixel] is { Finish: Finish.Skin } ? 1.2f
        : raster.Stuffs[pixel] is { IsWoven: true, IsGlove: false } && raster.Forms[pixel] is { IsWorn: true, Part: not FigurePart.Loose } ? 2.6f : 0;

    BroadLight LightOnBody()
    {
        var there = Enumerable.Range(0, _width * _height / 64).Select(i => raster.Near[i * 64]).Where(static near => near > 0).DefaultIfEmpty(1).Average();
        return new(raster, lens.Size(there), Soft, pixel => Vector3.Dot(raster.Normals[pixel].Unit(), _toward), (pixel, facing) =>
        {
            var (x, y, stuff) = (pixel % _width, pixel / _width, raster.Stuffs[pixel]!);
            facing -= FarShade(x, pixel);
            return Lit(stuff, facing, OpenTo(stuff, lens.Back(x + .5f, y + .5f, raster.Near[pixel]), raster.Normals[pixel].Unit(), facing));
        });
    }

    Vector3 Color(Stuff stuff, int x, int y, CoarseSheet hollows, BroadLight broad, float fallen)
    {
        // what is all light lies in no shade
        if (stuff.Glow >= 1) return stuff.Light * Vector3.Lerp(Broad(x, y), Vector3.One, .65f);
        var i = y * _width + x;
        var (normal, point) = (raster.Normals[i].Unit(), lens.Back(x + .5f, y + .5f, raster.Near[i]));
        var (view, turned, hollow) = ((lens.Eye - point).Unit(), Vector3.Dot(normal, _toward), hollows.At(x, y));
        var far = FarSide(x, i) * (stuff.Finish == Finish.Skin ? .35f : 1);
        // a body has one large side in the shade
        var facing = turned - hollow * .3f - FarShade(x, i);
        float open, lit, border = 0;
        if (Soft(i) == 0 || broad.At(x, y, raster.Forms[i]!) is not { } limb)
        {
            open = OpenTo(stuff, point, normal, turned);
            lit = Lit(stuff, facing, open);
        }
        else if (stuff.Finish == Finish.Skin) (turned, open, lit) = (limb.Facing, limb.Lit, Vectors.Step(.4f, .6f, limb.Lit));
        else
        {
            // only folds that turn away from the lamp are seen in it
            var (off, fold) = (turned - limb.Facing, MathF.Min(0, turned - limb.Facing + .26f) * 1.3f);
            (facing, open, lit) = (facing - .6f * off + fold, limb.Lit, Vectors.Step(.46f - .4f * stuff.Soft, .54f + .4f * stuff.Soft, limb.Lit + fold));
            border = 1 - Vectors.Step(.54f, 1.05f, limb.Lit + fold);
        }
        (open, lit, border) = (open * (1 - fallen), lit * (1 - fallen), border * (1 - fallen));
        var tones = stuff.IsWoven ? _cloth.Of(stuff, facing, lit, Vector3.Dot(normal, _sky), Vector3.Dot(normal, _ground), border)
            : Tones(stuff, normal, turned, hollow, open, lit);
        var color = Finished(stuff, tones, point, normal, view, open, lit);
        color *= Vector3.Lerp(Vector3.One, _dusk * .45f + new Vector3(.52f), .5f * far * (1 - lit));
        // skin stays rosy in the dusk
        color = Vector3.Lerp(color, stuff.Light, stuff.Glow) * Vector3.Lerp(Broad(x, y), Vector3.One, IsBare(stuff) || IsGold(stuff) ? .8f : 0);
        color *= Vector3.Lerp(Vector3.One, Touched(stuff), (stuff.IsPaper ? .3f : .9f) * _contact.At(x, y));
        // what is dark already would sink into black
        color *= Vector3.Lerp(Vector3.One, new(.76f, .68f, .84f), fallen * (.15f + .85f * Vectors.Step(.1f, .4f, stuff.Pale)));
        return color * Sinking(i, (y - face.Y) / lens.Size(raster.Near[i]));
    }

    /// <summary>What lies beside a hand in its shade. White cloth would look dirty there.</summary>
    static Vector3 Touched(Stuff stuff) => stuff.Finish == Finish.Skin ? new(.85f, .68f, .72f)
        : Vector3.Lerp(new(.52f, .38f, .55f), new(.7f, .64f, .88f), Vectors.Step(.6f, .85f, stuff.Pale));

    static float Lit(Stuff stuff, float facing, float open) =>
        stuff.IsWoven ? ClothTones.Lit(stuff, facing, open) : Vectors.Step(.04f, .13f, facing) * open;

    float OpenTo(Stuff stuff, Vector3 point, Vector3 normal, float turned)
    {
        // neither fingers nor folds throw shadows on each other, which would fray at their borders
        var open = turned > -.1f ? shadows.Open(point + normal * .9f + _toward * (IsBare(stuff) ? 4 : 2), normal) : 0;
        // cloth takes some light from all round where only a shadow falls on it
        return stuff.Finish == Finish.Skin ? open : .15f + .85f * open;
    }

    float FarShade(int x, int pixel) =>
        (raster.Forms[pixel]!.Part == FigurePart.All ? .3f : .2f) * FarSide(x, pixel) * (raster.Stuffs[pixel]!.Finish == Finish.Skin ? .35f : 1);

    static bool IsGold(Stuff stuff) => stuff.Finish is Finish.Metal or Finish.Leather && stuff.Base.X > 2 * stuff.Base.Z && stuff.Base.Y > .45f * stuff.Base.X;

    /// <summary>Whether it is a face or a hand.</summary>
    static bool IsBare(Stuff stuff) => stuff.Finish == Finish.Skin || stuff.IsGlove;

    /// <summary>Beyond the middle of a figure each form has more shade, from 0 to 1. What the hero holds gleams there too.</summary>
    float FarSide(int x, int pixel)
    {
        const float turns = 10;
        var most = raster.Forms[pixel]!.Part switch { FigurePart.Ground => 0, FigurePart.Weapon => .5f, _ => 1 };
        return most * (1 - Vectors.Step(-turns, turns, (x - face.X) * MathF.Sign(light.Toward.X) / lens.Size(raster.Near[pixel])));
    }

    /// <summary>Light and shade with a hard border between them, as all has that is not cloth.</summary>
    Vector3 Tones(Stuff stuff, Vector3 normal, float turned, float hollow, float open, float lit)
    {
        var pale = stuff.Pale;
        var (isPale, isWhite, isDark) = (Vectors.Step(.5f, .9f, pale), Vectors.Step(.6f, .9f, pale), 1 - Vectors.Step(.1f, .35f, pale));

        // in much light of the air skin would turn violet
        var tinted = stuff.Finish == Finish.Skin ? .35f : 1 - (1 - light.Bounce) * isWhite;
        var shade = Vector3.Lerp(stuff.Shade, stuff.Shade * (_dusk * .7f + new Vector3(.32f)), .36f);
        shade = Vector3.Lerp(shade, stuff.Base * (stuff.Finish == Finish.Skin ? new Vector3(.88f, .77f, .82f) : new(.74f, .68f, .86f)), .55f * isWhite);
        shade *= 1 - .34f * Vectors.Step(-.1f, -.7f, turned) - .3f * hollow;
        shade *= Vector3.Lerp(Vector3.One, new(.8f, .77f, .98f), (1 - light.Bounce) * isWhite);
        // where light ends the shade is deepest
        shade *= 1 - .16f * Hill(turned, -.02f, .16f);
        // the chin's shadow is the darkest on skin
        if (stuff.Finish == Finish.Skin) shade *= Vector3.Lerp(new(.9f, .76f, .76f), Vector3.One, open);
        // and yet skin is as light there as on a face in the shade
        if (stuff.Finish == Finish.Skin) shade = Vector3.Max(shade, stuff.Shade * .96f);
        // light comes back from the ground, on the side that is turned away from the lamp
        shade += (_dusk * .5f + stuff.Base * .5f) * (.3f * tinted * Vectors.Step(.2f, 1, Vector3.Dot(normal, _ground)));

        // what is dark shows its form by a plane of light, what is pale by shade
        var high = MathF.Max((.34f - .2f * isPale) * Vectors.Step(.35f, 1, turned), isDark * .05f);
        // and everything has a lit side with a hard border
        high = MathF.Max(high, (.3f + .4f * isDark - .1f * isPale) * Vectors.Step(.64f, .7f, turned - hollow * .3f));
        // and in light it shows its colour rather than a haze
        var full = Vector3.Lerp(stuff.Light, stuff.Base * 2.7f + _key * .05f + _dusk * .07f, isDark);
        var bright = Vector3.Lerp(stuff.Base * (1 - .06f * Vectors.Step(.7f, 1, pale)), full, high);
        bright *= Vector3.Lerp(Vector3.One, _key, stuff.Finish == Finish.Skin ? .08f : .22f) * (1 - .22f * hollow);
        // a second border where a form begins to turn away
        var second = stuff.Finish == Finish.Skin ? .45f : .3f - .14f * isWhite;
        bright = Vector3.Lerp(bright, shade, second * (1 - Vectors.Step(.42f, .5f, turned - hollow * .3f)));

        if (stuff.Finish == Finish.Skin) bright *= new Vector3(1, .955f, .91f);
        var color = Vector3.Lerp(shade, bright, lit);
        // and a colour at its fullest
        var border = Hill(turned, .08f, .09f) * open;
        color = Vector3.Lerp(color, color * (stuff.Finish == Finish.Skin ? new Vector3(1, .76f, .66f) : stuff.Base * .4f + new Vector3(.55f)), .6f * border);
        // the sky draws a cool band along limbs, on the side that the lamp leaves alone
        var cool = Vectors.Step(.62f, .74f, Vector3.Dot(normal, _sky)) * (1 - hollow) * (1 - .5f * Vectors.Step(.12f, .4f, pale)) * (1 - lit) * tinted;
        return Vector3.Lerp(color, stuff.Light * .45f + Vector3.Lerp(_dusk, Vector3.One, .25f) * .5f, .46f * cool);
    }

    /// <summary>From the chest on a figure sinks into the dusk, so that its face is brightest; weapons still gleam, and hands belong to the face.</summary>
    Vector3 Sinking(int pixel, float below) => Vector3.Lerp(Vector3.One, _dusk * .6f + new Vector3(.12f),
        (raster.Forms[pixel]!.Part == FigurePart.Weapon || IsBare(raster.Stuffs[pixel]!) ? .14f : light.IsDeep ? .46f : .26f) * Vectors.Step(18, 125, below));

    /// <summary>Broad light lies over one side of the whole figure, and dusk over the other.</summary>
    Vector3 Broad(int x, int y)
    {
        var toLamp = ((x - face.X) * light.Toward.X + (y - face.Y - 500) * light.Toward.Y) / 960;
        var full = toLamp > 0 ? Vector3.Lerp(Vector3.One, _key, .4f) * 1.2f : _dusk * .5f + new Vector3(.36f);
        return Vector3.Lerp(Vector3.One, full, MathF.Min(MathF.Abs(toLamp), 1) * .8f * light.Depth);
    }

    /// <summary>What lies deeper than its surroundings, from 0 to 1.</summary>
    CoarseSheet Hollows()
    {
        CoarseSheet depth = new(raster, pixel => raster.Near[pixel] is > 0 and var near ? 1 / near : 0);
        CoarseSheet there = new(raster, pixel => raster.Near[pixel] > 0 ? 1 : 0);
        var hollows = there.With((_, _) => 0);
        foreach (var (radius, most) in new[] { (12, 1.6f), (56, 14f) })
        {
            var (blurred, weight) = (depth.Blurred(radius), there.Blurred(radius));
            hollows = hollows.With((i, sum) =>
                there[i] > 0 && weight[i] > .01f ? sum + .5f * Math.Clamp((depth[i] - blurred[i] / weight[i]) / most, 0, 1) : sum);
        }
        return hollows.Blurred(4);
    }

    /// <summary>From where to where a row may hold something, with the lines round what lies near it.</summary>
    (int Left, int Right) Around(int y)
    {
        const int line = 16;
        var (left, right) = (_width, 0);
        for (var row = Math.Max(0, y - line); row < Math.Min(_height, y + line); row++)
            if (raster.Filled(row) is { To: > 0 } filled) (left, right) = (Math.Min(left, filled.From), Math.Max(right, filled.To));
        return (Math.Max(0, left - line), Math.Min(_width, right + line));
    }

    SKImage Shrink(Sheet<Vector3> colors, Sheet<float> lines, Sheet<int> owners, bool before)
    {
        const int rows = 4;
        var (wide, high) = (_width / 2, _height / 2);
        var pixels = new SKColor[wide * high];
        Raster.Bands(high, (top, bottom) =>
        {
            using var inked = new Sheet<Vector4>(rows * _width);
            for (int y = top, known = Math.Max(0, 2 * top - 1); y < bottom; y++)
            {
                for (; known < Math.Min(_height, 2 * y + 3); known++) Ink(inked.From(known % rows * _width)[.._width], known);
                var (left, right) = Around(y * 2);
                for (var x = left / 2; x < right / 2; x++)
                {
                    var corner = y * 2 * _width + x * 2;
                    if (lines[corner] == 0 && raster.Stuffs[corner] == null && lines[corner + _width + 1] == 0
                        && raster.Stuffs[corner + _width + 1] == null) continue;
                    Vector4 sum = default;
                    for (var row = 0; row < rows; row++)
                    {
                        // neighbours share their pixels, so that borders are as soft as a brush leaves them
                        var from = inked.From(Math.Clamp(y * 2 + row - 1, 0, _height - 1) % rows * _width);
                        var share = (row is 1 or 2 ? 3 : 1) / 64f;
                        sum += from[Math.Max(0, x * 2 - 1)] * share;
                        sum += from[x * 2] * (3 * share);
                        sum += from[x * 2 + 1] * (3 * share);
                        sum += from[Math.Min(_width - 1, x * 2 + 2)] * share;
                    }
                    var alpha = MathF.Max(sum.W, 1e-4f);
                    pixels[y * wide + x] = new(Byte(sum.X / alpha), Byte(sum.Y / alpha), Byte(sum.Z / alpha), Byte(sum.W));
                }
            }
        });
        return Raster.Image(wide, high, pixels);

        static byte Byte(float x) => (byte)(Math.Clamp(x, 0, 1) * 255 + .5f);

        void Ink(Span<Vector4> row, int y)
        {
            row.Clear();
            var (left, right) = Around(y);
            for (int x = left, i = y * _width + left; x < right; x++, i++)
            {
                if (raster.Stuffs[i] is { } stuff && (!before || raster.Forms[i]!.IsBefore)) row[x] = new Vector4(colors[i], 1) * (1 - stuff.Clear);
                var (strength, owner) = (lines[i] * .92f, owners[i]);
                if (strength > 0 && owner > 0 && raster.Stuffs[owner]!.Clear < 1 && (!before || raster.Forms[owner]!.IsBefore))
                    row[x] = row[x] * (1 - strength) + new Vector4(Vector3.Lerp(raster.Stuffs[owner]!.Line, colors[owner] * .48f, .6f), 1) * strength;
            }
        }
    }

    static float Hill(float x, float at, float wide) => MathF.Exp(-(x - at) * (x - at) / (wide * wide));
}
