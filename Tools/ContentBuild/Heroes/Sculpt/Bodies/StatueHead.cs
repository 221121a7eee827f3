using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The painted head for a body that is posed in space.</summary>
/// <param name="face">where it is on the picture</param>
/// <param name="scale">pixels per unit</param>
sealed partial class StatueHead(LookBook book, Studio studio, CardLook card, GloryLight light, SKPoint face, float scale)
{
    static readonly Kept<(LookBook Book, int Hero, int Costume, SKColor? Hair, float Density), Rig> _heads = new(Painted);

    static Rig Painted((LookBook Book, int Hero, int Costume, SKColor? Hair, float Density) head)
    {
        var hero = head.Book.Hero(head.Hero, head.Hair);
        if (head.Costume != Suit.Number) return Figure.Head(hero.InScene(), head.Book.Wear(head.Hero, head.Costume), head.Density).WithLoudMouth();
        // all of these are needed in the second size as well
        if (head.Density == _densities[0]) return _heads.Get(head with { Density = _densities[1] }).Shrunk(_densities[0] / _densities[1]);
        return Figure.Head(head.Book, hero with { Build = hero.Build.Facing(), Mouth = Proud(hero.Mouth), Laugh = Proud(hero) }, head.Density).WithGlance();
    }

    /// <summary>What is crooked at rest looks askew on a tilted head, and who hardly ever smiles does so now.</summary>
    static RestingMouth Proud(RestingMouth mouth) => mouth switch
    {
        RestingMouth.Crooked or RestingMouth.Still => RestingMouth.Proud,
        RestingMouth.Grin or RestingMouth.Cat => RestingMouth.Wide,
        _ => mouth,
    };

    /// <summary>Lips that hardly ever part would look startled.</summary>
    static LaughKind Proud(HeroLook hero) => hero.Mouth == RestingMouth.Parted ? LaughKind.Tilt : hero.Laugh;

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
}
