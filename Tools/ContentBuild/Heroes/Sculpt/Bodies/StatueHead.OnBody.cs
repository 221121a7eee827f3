using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class StatueHead
{
    static readonly SKColor Warm = Tone.Hex("FFF3E6"), Rosy = Tone.Hex("F6D0CA"), Scenic = Tone.Hex("F0C2BF"), Fallen = Tone.Hex("E09C9E"),
        Below = Tone.Hex("D2B4C3"), Throat = Tone.Hex("C8808E"), Deep = Tone.Hex("F2DAD8"), Hollow = Tone.Hex("F4D0C8").Fade(.55f), Lid = Tone.Hex("AA9AD6");

    SKMatrix Leaning => SKMatrix.CreateRotationDegrees(card.Turn);

    /// <summary>In the suit, each face is painted as finely as that.</summary>
    bool IsProud => card.Costume == Suit.Number;

    /// <summary>
    /// Puts the head on a body in the same lamp's light: skin is in the shade on the side that is turned away and where the hair throws it, and so is what
    /// lies below the chin.
    /// </summary>
    /// <param name="room">what the head's picture covers</param>
    /// <param name="neck">the outline of the body's skin, if that is seen</param>
    /// <param name="corner">where that lies</param>
    public void Draw(SKCanvas c, SKImage head, SKRectI room, SKImage? neck, SKPointI corner)
    {
        using var whole = studio.Pose(_rig, card);
        var middle = face - new SKPoint(room.Left, room.Top);
        using var layers = new FaceLayers(c, _rig.In(card).Combed(), shown => studio.Pose(shown, card), room.Size,
            Studio.View(whole, middle, scale, card.Turn), scale);
        // of a head that is turned from the lamp the far side is narrow, and a wide shade would end on the nose
        var turned = Math.Clamp(-whole[_rig.FindParameter("Turn")] * MathF.Sign(light.Toward.X), 0, 1);
        var wide = (IsProud ? 24 : 34) * (.5f + .5f * light.Depth) * (1 - .55f * turned);
        var aside = Leaning.MapPoint(MathF.Sign(light.Toward.X), 0).Times(wide * scale);

        ShadeBody(layers, head);
        if (neck != null) ShadeNeck(layers, neck, new(corner.X - room.Left, corner.Y - room.Top));
        c.DrawImage(head, 0, 0, SKSamplingOptions.Default);
        ShadeFace(layers, aside);
        if (IsProud) Model(layers, aside);
        else Shine(layers, middle);
        Tint(c, head, middle);
        Border(layers);
    }

    void ShadeBody(FaceLayers layers, SKImage head)
    {
        layers.Canvas.Layer(SKBlendMode.Modulate, () => Fall(head, new(-light.Toward.X * 10, 17), .6f));
        // dark cloth gets no lighter by it
        layers.OnFace(SKBlendMode.Modulate, () => Fall(layers.Chin, new(-light.Toward.X * 8, 24), 2.5f));

        void Fall(SKImage layer, SKPoint by, float soft)
        {
            layers.Canvas.Clear(Tone.White);
            layers.Flat(layer, by.Times(scale), Below, SKBlendMode.SrcOver, soft * scale);
        }
    }

    /// <summary>The jaw's shadow is one flat shape, whatever light was on the neck, whose outline stays.</summary>
    void ShadeNeck(FaceLayers layers, SKImage neck, SKPoint at)
    {
        Shade(SKBlendMode.Darken);
        Shade(SKBlendMode.SrcOver, -1.1f * scale, 1.1f * scale);

        void Shade(SKBlendMode mode, params float[] edges) => layers.OnFace(mode, () =>
        {
            layers.Canvas.DrawImage(neck, at, SKSamplingOptions.Default);
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            foreach (var edge in edges) layers.Canvas.DrawImage(neck, at + new SKPoint(edge, -MathF.Abs(edge)), SKSamplingOptions.Default, within);
            layers.Flat(layers.Chin, new SKPoint(-light.Toward.X * 12, 34).Times(scale), book.Hero(card).Skin.Times(Throat).Mix(light.Dusk, .08f),
                SKBlendMode.SrcIn, .5f * scale);
        });
    }

    /// <param name="aside">how far the light reaches round it</param>
    void ShadeFace(FaceLayers layers, SKPoint aside) => layers.OnFace(SKBlendMode.Multiply, () =>
    {
        var hero = book.Hero(card);
        // dark skin is not much darker in the shade
        hero.Skin.ToHsl(out _, out _, out var fair);
        var shade = (IsProud ? Rosy : Scenic).Mix(light.Dusk, .08f).Mix(Tone.White, Math.Clamp((88 - fair) / 34, 0, .4f));
        layers.Flat(layers.Skin, default, Warm, SKBlendMode.SrcOver, 0);
        layers.Canvas.Layer(SKBlendMode.SrcATop, () =>
        {
            layers.Flat(layers.Skin, default, shade, SKBlendMode.SrcOver, 0);
            layers.Flat(layers.Skin, aside - new SKPoint(0, 9 * scale), shade, SKBlendMode.DstOut, (IsProud ? 1.4f : 1.8f) * scale);
            // shorn hair lies close to the skin, and curls stand off it
            var far = scale * (!IsProud ? hero.Hair.IsShaven ? .4f : 1 : hero.Hair.Of(HairLayer.Fringe).Any(static one => one.End == LockEnd.Curl) ? 1.65f : 1);
            Planes.Join(layers.Canvas, layers.Fringe, Leaning.MapPoint(Planes.FromHair).Times(far), Fallen, 5 * far);
        });
        // eyes shine in the shade as well
        layers.Spare(layers.Eyes, layers.Hair);
    });

    /// <summary>In a scene the lamp colours the cheek that is next to it.</summary>
    void Shine(FaceLayers layers, SKPoint middle) => layers.OnFace(SKBlendMode.Multiply, () =>
    {
        layers.Flat(layers.Skin, default, Tone.White, SKBlendMode.SrcOver, 0);
        layers.Canvas.Wash(SKBlendMode.SrcIn, middle + light.Toward.Times(80 * scale), middle - light.Toward.Times(30 * scale),
            light.Key.Mix(Tone.White, .75f), Tone.White);
        layers.Spare(layers.Eyes, layers.Hair);
    });

    /// <summary>A second step of shade, hollows round the eyes, and the shadows of the lids on them.</summary>
    void Model(FaceLayers layers, SKPoint aside)
    {
        var down = Leaning.MapPoint(0, scale);
        layers.OnFace(SKBlendMode.Multiply, () =>
        {
            layers.Flat(layers.Skin, default, Deep, SKBlendMode.SrcOver, 0);
            layers.Flat(layers.Skin, aside.Times(.5f) - down.Times(6), Deep, SKBlendMode.DstOut, 4 * scale);
            layers.Flat(layers.Eyes, down.Times(-8), Hollow, SKBlendMode.SrcOver, 3.5f * scale);
            layers.Flat(layers.Skin, default, Deep, SKBlendMode.DstIn, 0);
            layers.Spare(layers.Eyes, layers.Hair);
        });
        layers.OnFace(SKBlendMode.Multiply, () =>
        {
            layers.Flat(layers.Eyes, default, Lid, SKBlendMode.SrcOver, 0);
            layers.Flat(layers.Eyes, down.Times(11), Lid, SKBlendMode.DstOut, 1.6f * scale);
            // what gleams lies on the eye, not under the shadow
            using var gleaming = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 25, 0, 0, -24]);
            using var gleams = new SKPaint { ColorFilter = gleaming, BlendMode = SKBlendMode.DstOut };
            layers.Canvas.DrawImage(layers.Eyes, 0, 0, SKSamplingOptions.Default, gleams);
            layers.Spare(layers.Hair);
        });
    }

    /// <summary>The lamp's colour lies on the near side of the whole head, and that of the air on the far one.</summary>
    void Tint(SKCanvas c, SKImage head, SKPoint middle) => c.Layer(SKBlendMode.Multiply, () =>
    {
        var reach = light.Toward.Times(230 * scale);
        c.DrawImage(head, 0, 0, SKSamplingOptions.Default);
        c.Wash(SKBlendMode.SrcIn, middle + reach, middle - reach, Tone.White.Mix(light.Key, .5f), Tone.White, Tone.White.Mix(light.Dusk, .34f));
    });

    /// <summary>Light runs along the cheek and the ear that are next to the lamp, on fair skin as well where the face is painted finely.</summary>
    void Border(FaceLayers layers) => layers.OnFace(IsProud ? SKBlendMode.SrcOver : SKBlendMode.Screen, () =>
    {
        Lighting.Rim(layers.Canvas, layers.Skin, light.Toward.Times(-scale), 4.4f, light.Key.Fade(.75f), 2, SKBlendMode.SrcOver);
        // beside eyes and hair only the outline is left
        foreach (var near in new[] { layers.Eyes, layers.Eyes, layers.Hair }) layers.Flat(near, default, Tone.White, SKBlendMode.DstOut, 4 * scale);
        layers.Spare(layers.Hair, layers.Shorn);
    });
}
