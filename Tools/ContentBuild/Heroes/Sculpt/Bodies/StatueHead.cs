using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The painted head for a body that is posed in space.</summary>
/// <param name="face">where it is on the picture</param>
/// <param name="scale">pixels per unit</param>
sealed class StatueHead(LookBook book, Studio studio, CardLook card, GloryLight light, SKPoint face, float scale)
{
    static readonly SKColor Warm = Tone.Hex("FFF3E6"), Rosy = Tone.Hex("F6D0CA"), Scenic = Tone.Hex("F0C2BF"), Fallen = Tone.Hex("D49CAA"),
        Below = Tone.Hex("D2B4C3"), Throat = Tone.Hex("C8808E"), Deep = Tone.Hex("F2DAD8"), Hollow = Tone.Hex("F4D0C8").Fade(.55f), Lid = Tone.Hex("AA9AD6");

    static readonly Kept<(LookBook Book, int Hero, int Costume, SKColor? Hair, float Density), Rig> _heads = new(Painted);

    static Rig Painted((LookBook Book, int Hero, int Costume, SKColor? Hair, float Density) head)
    {
        var hero = head.Book.Hero(head.Hero);
        if (head.Hair is { } hair) hero = hero.Dyed(hair);
        if (head.Costume != Suit.Number) return Figure.Head(hero.InScene(), head.Book.Wear(head.Hero, head.Costume), head.Density).WithLoudMouth();
        // all of these are needed in the second size as well
        if (head.Density == _densities[0]) return _heads.Get(head with { Density = _densities[1] }).Shrunk(_densities[0] / _densities[1]);
        return Figure.Head(head.Book, hero with { Build = hero.Build.Facing(), Mouth = Proud(hero.Mouth) }, head.Density);
    }

    /// <summary>What is crooked at rest looks askew on a tilted head, and who hardly ever smiles does so now.</summary>
    static RestingMouth Proud(RestingMouth mouth) => mouth switch
    {
        RestingMouth.Crooked or RestingMouth.Still => RestingMouth.Gentle,
        RestingMouth.Grin or RestingMouth.Cat => RestingMouth.Wide,
        _ => mouth,
    };

    /// <summary>In few sizes, so that pictures of nearly the same size share a head.</summary>
    static readonly float[] _densities = [1.6f, 2.2f, 2.8f];

    readonly Rig _rig = _heads.Get((book, card.Hero, card.Costume, card.Hair, _densities.FirstOrDefault(density => density >= scale * 1.15f, _densities[^1])));

    /// <summary>The part of a picture in which some parts of the head lie, with their light and shade.</summary>
    public SKRectI Around(SKRectI room, Func<Rig, int, bool> shows)
    {
        // light is worked out on a coarse copy, whose pixels must not move
        const int step = 2 * GloryLight.Coarse;
        using var player = studio.Pose(_rig.Only(i => shows(_rig, i)).In(card).Combed(), card);
        var box = Studio.View(player, face - new SKPoint(room.Left, room.Top), scale, card.Turn).MapRect(player.Bounds).Grow(30 * scale + step);
        var (left, top) = (Math.Clamp((int)box.Left, 0, room.Width - 1) / step * step, Math.Clamp((int)box.Top, 0, room.Height - 1) / step * step);
        var (width, height) = (((int)box.Right - left) / step * step + step, ((int)box.Bottom - top) / step * step + step);
        return SKRectI.Create(room.Left + left, room.Top + top, Math.Clamp(width, 1, room.Width - left), Math.Clamp(height, 1, room.Height - top));
    }

    /// <param name="room">what the layer covers of the picture</param>
    /// <param name="body">drawn between the hair behind and the face</param>
    public SKImage Paint(SKRectI room, Func<Rig, int, bool> shows, params Action<SKCanvas>[] body)
    {
        using var whole = studio.Pose(_rig, card);
        var at = face - new SKPoint(room.Left, room.Top);
        var view = Studio.View(whole, at, scale, card.Turn);
        // no comic signs, which would lie in the shade beside the head
        var rig = _rig.Only(i => shows(_rig, i) && !_rig.Parts[i].Name.StartsWith("sign", StringComparison.Ordinal) && !IsPaint(_rig.Parts[i].Name)).Unshaded()
            .In(card).Combed();
        var hair = new HairLight(light, book.Hero(card).Hair, at + SKMatrix.CreateRotationDegrees(card.Turn).MapPoint(0, -46).Times(scale), scale);
        return Picture.Draw(room.Width, room.Height, c =>
        {
            Head(c, true);
            foreach (var paint in body)
            {
                using var piece = Picture.Draw(room.Width, room.Height, paint);
                GloryLight.Around(c, piece, 14 * scale, small =>
                {
                    Planes.Throw(c, piece, scale);
                    light.Draw(c, piece, scale, null);
                    Roundness.Draw(c, small, light, scale);
                });
            }
            Head(c, false);
            // a head on a drawn body gets no other shade
            if (body.Length > 0) Planes.ShadeFace(c, rig, shown => studio.Pose(shown, card), room.Size, view,
                SKMatrix.CreateRotationDegrees(card.Turn).MapPoint(0, -1), scale);
        });

        // brows that are paler than the hair over them would look like paint on it
        bool IsPaint(string part) => part.EndsWith("Through", StringComparison.Ordinal) && book.Hero(card) is var hero
            && Light(hero.BrowColor) > Light(hero.Hair.Color) + 20;

        static float Light(SKColor color)
        {
            color.ToHsl(out _, out _, out var light);
            return light;
        }

        // hat and face lie between hair and hair
        void Head(SKCanvas c, bool isBehind)
        {
            int[] parts = [.. Enumerable.Range(0, rig.Parts.Count).Where(i => Planes.IsHairBehind(rig.Parts[i].Name) == isBehind)];
            for (int from = 0, to; from < parts.Length; from = to)
            {
                var isHair = IsHair(rig.Parts[parts[from]].Name);
                for (to = from + 1; to < parts.Length && IsHair(rig.Parts[parts[to]].Name) == isHair;) to++;
                var run = parts[from..to];
                using var plane = Plane(run.Contains);
                if (isHair) hair.Draw(c, plane, isBehind);
                else c.DrawImage(plane, 0, 0, SKSamplingOptions.Default);
            }
        }

        SKImage Plane(Func<int, bool> shown)
        {
            using var player = studio.Pose(rig.Only(shown), card);
            return Picture.Draw(room.Width, room.Height, sheet =>
            {
                sheet.Concat(view);
                player.Draw(sheet);
            });
        }
    }

    /// <summary>Not what a hat or a ribbon adds to it.</summary>
    public static bool IsHair(string part) => part is "mass" or "backScalp" or "cap" or "capRim" or "crownLine" or "crown"
        || new[] { "lock", "shaven", "back" }.Any(name => part.StartsWith(name, StringComparison.Ordinal) && char.IsDigit(part[name.Length]));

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
        var view = Studio.View(whole, face - new SKPoint(room.Left, room.Top), scale, card.Turn);
        var rig = _rig.In(card).Combed();
        var firstHair = rig.Parts.Index().Last(part => part.Item.Name.StartsWith("mouth", StringComparison.Ordinal)).Index + 1;
        // ears may lie under hair, which throws no shadow of theirs
        using var chin = Plane(i => rig.Parts[i].Name == "face");
        using var bare = studio.Pose(rig.Only(i => rig.Parts[i].Name is "face" or "earL" or "earR" or "earLNear" or "earRNear"), card);
        using var skin = Sheet(bare);
        using var hair = Plane(i => i >= firstHair);
        using var shorn = Plane(i => rig.Parts[i].Name.StartsWith("shaven", StringComparison.Ordinal));
        using var fringe = Plane(i => i >= firstHair && (IsHair(rig.Parts[i].Name) || rig.Parts[i].Name == "hat"));
        // eyes shine in the shade as well
        using var eyes = Plane(i => EyeParts.Looks(rig.Parts[i].Name));
        var aside = SKMatrix.CreateRotationDegrees(card.Turn).MapPoint(MathF.Sign(light.Toward.X), 0);
        // dark skin is not much darker in the shade
        book.Hero(card).Skin.ToHsl(out _, out _, out var fair);
        var isProud = card.Costume == Suit.Number;
        var shade = (isProud ? Rosy : Scenic).Mix(light.Dusk, .08f).Mix(Tone.White, Math.Clamp((88 - fair) / 34, 0, .4f));
        // of a head that is turned from the lamp the far side is narrow, and a wide shade would end on the nose
        var turned = Math.Clamp(-whole[_rig.FindParameter("Turn")] * MathF.Sign(light.Toward.X), 0, 1);
        var wide = (isProud ? 24 : 34) * (.5f + .5f * light.Depth) * (1 - .55f * turned);
        c.Layer(SKBlendMode.Modulate, () =>
        {
            c.Clear(Tone.White);
            Flat(head, new SKPoint(-light.Toward.X * 10, 17).Times(scale), Below, SKBlendMode.SrcOver, .6f * scale);
        });
        // dark cloth gets no lighter by it
        OnFace(SKBlendMode.Modulate, () =>
        {
            c.Clear(Tone.White);
            Flat(chin, new SKPoint(-light.Toward.X * 8, 24).Times(scale), Below, SKBlendMode.SrcOver, 2.5f * scale);
        });
        // the jaw's shadow is one flat shape, whatever light was on the neck, whose outline stays
        if (neck != null) foreach (var (mode, edge) in new[] { (SKBlendMode.Darken, 0), (SKBlendMode.SrcOver, 1.1f * scale) }) OnFace(mode, () =>
        {
            var at = new SKPoint(corner.X - room.Left, corner.Y - room.Top);
            c.DrawImage(neck, at, SKSamplingOptions.Default);
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            foreach (var side in edge > 0 ? new[] { -edge, edge } : []) c.DrawImage(neck, at + new SKPoint(side, -edge), SKSamplingOptions.Default, within);
            Flat(chin, new SKPoint(-light.Toward.X * 12, 34).Times(scale), book.Hero(card).Skin.Times(Throat).Mix(light.Dusk, .08f), SKBlendMode.SrcIn,
                .5f * scale);
        });
        c.DrawImage(head, 0, 0, SKSamplingOptions.Default);
        OnFace(SKBlendMode.Multiply, () =>
        {
            Flat(skin, default, Warm, SKBlendMode.SrcOver, 0);
            c.Layer(SKBlendMode.SrcATop, () =>
            {
                Flat(skin, default, shade, SKBlendMode.SrcOver, 0);
                Flat(skin, aside.Times(wide * scale) - new SKPoint(0, 9 * scale), shade, SKBlendMode.DstOut, (isProud ? 1.4f : 1.8f) * scale);
                // shorn hair lies close to the skin
                var far = book.Hero(card).Hair.IsShaven && !isProud ? .4f * scale : scale;
                Planes.Join(c, fringe, SKMatrix.CreateRotationDegrees(card.Turn).MapPoint(Planes.FromHair).Times(far), Fallen, 5 * far);
            });
            Flat(eyes, default, shade, SKBlendMode.DstOut, 0);
            Flat(hair, default, shade, SKBlendMode.DstOut, 0);
        });
        if (isProud) Model();
        else Shine();
        // the lamp's colour lies on the near side of the whole head, and that of the air on the far one
        c.Layer(SKBlendMode.Multiply, () =>
        {
            var (middle, reach) = (face - new SKPoint(room.Left, room.Top), light.Toward.Times(230 * scale));
            c.DrawImage(head, 0, 0, SKSamplingOptions.Default);
            c.Wash(SKBlendMode.SrcIn, middle + reach, middle - reach, Tone.White.Mix(light.Key, .5f), Tone.White, Tone.White.Mix(light.Dusk, .34f));
        });

        // and along the cheek and the ear that are next to it, on fair skin as well where each face is painted as finely as its suit
        OnFace(isProud ? SKBlendMode.SrcOver : SKBlendMode.Screen, () =>
        {
            Lighting.Rim(c, skin, light.Toward.Times(-scale), 4.4f, light.Key.Fade(.75f), 2, SKBlendMode.SrcOver);
            // beside eyes and hair only the outline is left
            foreach (var near in new[] { eyes, eyes, hair }) Flat(near, default, Tone.White, SKBlendMode.DstOut, 4 * scale);
            Flat(hair, default, Tone.White, SKBlendMode.DstOut, 0);
            Flat(shorn, default, Tone.White, SKBlendMode.DstOut, 0);
        });

        // in a scene the lamp colours the cheek that is next to it
        void Shine() => OnFace(SKBlendMode.Multiply, () =>
        {
            var middle = face - new SKPoint(room.Left, room.Top);
            Flat(skin, default, Tone.White, SKBlendMode.SrcOver, 0);
            c.Wash(SKBlendMode.SrcIn, middle + light.Toward.Times(80 * scale), middle - light.Toward.Times(30 * scale),
                light.Key.Mix(Tone.White, .75f), Tone.White);
            Flat(eyes, default, Tone.White, SKBlendMode.DstOut, 0);
            Flat(hair, default, Tone.White, SKBlendMode.DstOut, 0);
        });

        // a second step of shade, hollows round the eyes, and the shadows of the lids on them
        void Model()
        {
            var down = SKMatrix.CreateRotationDegrees(card.Turn).MapPoint(0, scale);
            OnFace(SKBlendMode.Multiply, () =>
            {
                Flat(skin, default, Deep, SKBlendMode.SrcOver, 0);
                Flat(skin, aside.Times(wide * .5f * scale) - down.Times(6), Deep, SKBlendMode.DstOut, 4 * scale);
                Flat(eyes, down.Times(-8), Hollow, SKBlendMode.SrcOver, 3.5f * scale);
                Flat(skin, default, Deep, SKBlendMode.DstIn, 0);
                Flat(eyes, default, Deep, SKBlendMode.DstOut, 0);
                Flat(hair, default, Deep, SKBlendMode.DstOut, 0);
            });
            OnFace(SKBlendMode.Multiply, () =>
            {
                Flat(eyes, default, Lid, SKBlendMode.SrcOver, 0);
                Flat(eyes, down.Times(11), Lid, SKBlendMode.DstOut, 1.6f * scale);
                // what gleams lies on the eye, not under the shadow
                using var gleaming = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 25, 0, 0, -24]);
                using var gleams = new SKPaint { ColorFilter = gleaming, BlendMode = SKBlendMode.DstOut };
                c.DrawImage(eyes, 0, 0, SKSamplingOptions.Default, gleams);
                Flat(hair, default, Lid, SKBlendMode.DstOut, 0);
            });
        }

        // most of the room is hair
        void OnFace(SKBlendMode mode, Action paint)
        {
            c.Save();
            c.ClipRect(view.MapRect(bare.Bounds).Grow(40 * scale));
            c.Layer(mode, paint);
            c.Restore();
        }

        SKImage Plane(Func<int, bool> shows)
        {
            using var player = studio.Pose(rig.Only(shows), card);
            return Sheet(player);
        }

        SKImage Sheet(RigPlayer player) => Picture.Draw(room.Width, room.Height, sheet =>
        {
            sheet.Concat(view);
            player.Draw(sheet);
        });

        void Flat(SKImage plane, SKPoint by, SKColor color, SKBlendMode mode, float soft)
        {
            using var tint = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
            using var blur = soft > 0 ? SKImageFilter.CreateBlur(soft, soft) : null;
            using var paint = new SKPaint { ColorFilter = tint, ImageFilter = blur, BlendMode = mode };
            c.DrawImage(plane, by, SKSamplingOptions.Default, paint);
        }
    }
}
