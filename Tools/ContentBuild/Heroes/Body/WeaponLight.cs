using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light of the weapon, which is held up on the right: a band of its colour lies along the edges that are turned to it. On an arm it begins in a point
/// at the shoulder and grows towards the hand.
/// </summary>
static class WeaponLight
{
    /// <summary>The outline stays dark.</summary>
    const float Line = 3.2f;

    const float Wide = 8, Narrow = 4, Crisp = .7f;

    /// <summary>A flame lights a whole plane of cloth beside the edge, but on a thigh that would look like a stain.</summary>
    const float Plane = 30;

    const float Along = 15;

    /// <summary>The heights of the resting arm between which the light grows.</summary>
    const float Shoulder = 196, Wrist = 440;

    /// <summary>Below it a forearm has come out of the bend, whose round end would shine like a hook.</summary>
    const float Elbow = 362;

    /// <summary>From here on wool, frills and a stone would look stained.</summary>
    const float Cuff = 424;

    /// <summary>Between these heights the light of a flame swells on a thigh and runs out: over the round end of a joint it would lie like a hook.</summary>
    const float Hip = 505, Knee = 800;

    /// <summary>Of hands only those that can hold a weapon.</summary>
    static readonly string[] _forms = ["face", "hat", "Beret", "frockR", "armR", "foreR", "padR", "cape", "handHaftR", "handGripR"];

    /// <summary>What hangs from the waist on the side of the weapon.</summary>
    static readonly string[] _hems = ["gown", "curtainSide", "apron", "hakamaR", "coatR", "tailR", "skirt"];

    /// <summary>Trunk and near leg, and what hangs over them.</summary>
    static readonly string[] _body = ["body", "legR", "shortsR", .. _hems];

    /// <summary>Between these heights the light runs out on cloth that hangs.</summary>
    const float Waist = 470, Hem = 800;

    const string Hair = "lock";

    /// <summary>Between these places, right of the face, the light begins to edge the hair.</summary>
    const float Temple = 50, Beside = 110;

    public static bool Covers(string part, bool flames) =>
        _forms.Concat(_body).Any(form => Begins(part, form)) || IsHair(part) && (flames || !Begins(part, Hair));

    static bool IsHair(string part) => Begins(part, Hair) || Begins(part, "back") && char.IsDigit(part[^1]);

    static bool Begins(string part, string form) => part.StartsWith(form, StringComparison.Ordinal);

    /// <param name="isRuffled">the sleeve ends in wool or a frill</param>
    public static void Draw(SKCanvas c, string part, SKColor shine, bool flames, bool isRuffled, Action<SKCanvas> paint)
    {
        using var form = Painting.Record(paint);
        var (isFace, isArm, isBody) = (Begins(part, "face"), Begins(part, "arm") || Begins(part, "fore"), _body.Any(form => Begins(part, form)));
        var down = isFace ? 0 : isBody ? .3f : Begins(part, "fore") ? -.5f : .45f;
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            // a green cheek would look sick
            if (isFace) Lay(Wide * 1.3f, shine.Mix(Tone.White, .6f).Fade(.8f));
            else if (IsHair(part)) Edge(Wide * .8f, flames ? shine.Mix(Tone.Gold, .7f) : shine);
            else
            {
                if (flames && (Begins(part, "body") || Begins(part, "arm"))) Lay(Plane, shine.Mix(Tone.Orange, .5f).Fade(.8f), SKBlendMode.Screen);
                Edge(isBody ? Wide * 1.1f : isArm ? Wide : Begins(part, "hand") ? Narrow : Wide, shine);
            }
        });

        // a bright core shows on dark cloth, and its coloured border on white
        void Edge(float wide, SKColor light)
        {
            Lay(wide, light);
            Lay(wide * .55f, light.Mix(Tone.White, .6f));
        }

        void Lay(float wide, SKColor light, SKBlendMode blend = SKBlendMode.SrcATop) => c.Layer(blend, () =>
        {
            Flat(c, form, SKBlendMode.SrcOver, Away(Line), Crisp, light);
            Flat(c, form, SKBlendMode.DstOut, isArm ? Growing(wide) : Away(Line + wide), Crisp, SKColors.White);
            if (blend == SKBlendMode.Screen) c.Layer(SKBlendMode.DstIn, () => c.DrawPicture(form));
            if (IsHair(part)) c.Wash(SKBlendMode.DstIn, new SKPoint(Temple, 0), new SKPoint(Beside, 0), SKColors.Transparent, SKColors.White);
            if (Begins(part, "fore"))
            {
                c.Wash(SKBlendMode.DstIn, new SKPoint(0, Elbow), new SKPoint(0, Elbow + 34), SKColors.Transparent, SKColors.White);
                if (isRuffled) c.Wash(SKBlendMode.DstIn, new SKPoint(0, Cuff), new SKPoint(0, Cuff + 14), SKColors.White, SKColors.Transparent);
            }
            if (_hems.Any(hem => Begins(part, hem)))
                c.Wash(SKBlendMode.DstIn, new SKPoint(0, Waist), new SKPoint(0, Hem), SKColors.White, SKColors.Transparent);
            if (Begins(part, "leg") || Begins(part, "shorts"))
                c.Wash(SKBlendMode.DstIn, new SKPoint(0, Hip), new SKPoint(0, Knee),
                    SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent);
        });

        SKMatrix Away(float far) => SKMatrix.CreateTranslation(-far, far * down);

        SKMatrix Growing(float wide)
        {
            var slant = wide / (Wrist - Shoulder);
            // also moved along the arm, so that the band swells and shrinks with the folds of the sleeve
            return new(1, -slant, slant * Shoulder - Line, 0, 1, Line * down + Along, 0, 0, 1);
        }
    }

    /// <summary>The whole form in one colour, moved away from what shines on it.</summary>
    public static void Flat(SKCanvas c, SKPicture form, SKBlendMode blend, SKMatrix away, float soft, SKColor color)
    {
        using var flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var blur = SKImageFilter.CreateBlur(soft, soft);
        using var paint = new SKPaint { ColorFilter = flat, ImageFilter = blur, BlendMode = blend };
        c.SaveLayer(paint);
        c.Concat(away);
        c.DrawPicture(form);
        c.Restore();
    }
}
