using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The evening round a fighter: below the knees and on the far side all is darker and cooler, so that the eye goes to the face first, and then to the weapon,
/// which shines on the near side.
/// </summary>
sealed class SuitLight(Frame frame, Suit suit)
{
    static readonly SKColor _ground = Tone.Hex("CDB6E2"), _far = Tone.Hex("EAD8EE"), _leather = Tone.Hex("E6DAEC");

    /// <summary>What is white would become grey in the evening.</summary>
    static readonly SKColor _white = Tone.Hex("F6F2FC");

    /// <summary>Both hands wear one pair of gloves, so the far one is darker but of the same colour.</summary>
    static readonly SKColor _glove = Tone.Hex("F9F9FC");

    /// <summary>Bare hands would look bruised.</summary>
    static readonly SKColor _skin = Tone.Hex("F8EBE8");

    static readonly string[] _low =
        ["leg", "knee", "shin", "shoe", "kicked", "heelWing", "gown", "hakama", "coat", "frock", "curtain", "tailL", "tailR", "apron", "boatCloak", "cloak"],
        _limbs = ["armL", "foreL", "armRimL", "elbowRimL"];

    static readonly string[] _boots = ["shin", "shoe", "kicked"], _thighs = ["leg", "knee", "shorts"];

    readonly bool _hasWhiteBoots = IsPale(suit.Boots), _hasWhiteSleeves = IsPale(suit.Sleeves);

    readonly FireLight? _fire = suit.Weapon is Weapon.Blade or Weapon.Gauntlet or Weapon.Claw ? new(frame) : null;

    readonly bool _flames = suit.Weapon is Weapon.Blade or Weapon.Gauntlet;

    /// <returns>how to paint a part in this light</returns>
    public Action<SKCanvas> On(string part, Action<SKCanvas> paint)
    {
        var dim = InEvening(part, _fire?.On(part, paint) ?? paint);
        if (IsFurther(part))
        {
            var lit = dim;
            dim = c => FarLeg.DrawTrousers(c, frame, frame.Stance.Further, () => lit(c), FarLeg.Wool);
        }
        var isRuffled = suit.Arm is SuitArm.Frill or SuitArm.Wide;
        // on a long white glove it would be a stripe
        var isWhiteGlove = part == "foreR" && suit is { Arm: SuitArm.LongGlove, Gloves: { } gloves } && IsPale(gloves);
        // little of trunk, arm and back hair is seen beside a sleeve that hangs, and it would be a scrap
        var isCovered = suit.Arm == SuitArm.Hanging && new[] { "body", "arm", "back" }.Any(form => part.StartsWith(form, StringComparison.Ordinal));
        return WeaponLight.Covers(part, _flames) && !isWhiteGlove && !isCovered ? c => WeaponLight.Draw(c, part, suit.Shine, _flames, isRuffled, dim) : dim;
    }

    bool IsFurther(string part) => frame.Stance.Further != 0 && part.EndsWith(frame.Stance.Further < 0 ? 'L' : 'R')
        && _thighs.Concat(_boots).Any(form => part.StartsWith(form, StringComparison.Ordinal));

    Action<SKCanvas> InEvening(string part, Action<SKCanvas> paint)
    {
        var isHand = Begins("hand");
        var isGloved = suit.Gloves != null && (isHand || suit.Arm == SuitArm.LongGlove && part is "foreL" or "elbowRimL");
        var isWhite = _hasWhiteSleeves && _limbs.Contains(part) || _hasWhiteBoots && _boots.Any(Begins)
            || Begins("heelWing") || suit.Below == SuitBelow.LabCoat && Begins("coat");
        // the arm that draws a bow lies before the body
        var isFar = suit.Weapon != Weapon.Bow && (_limbs.Contains(part) || isHand && part.EndsWith('L'));
        if (!isFar && !_low.Any(Begins)) return paint;
        // yellow boots would turn brown
        var ground = _boots.Any(Begins) ? _leather : _ground;
        return c => c.Layer(SKBlendMode.SrcOver, () =>
        {
            paint(c);
            if (isFar) c.DrawColor(isGloved ? _glove : isHand ? _skin : isWhite ? _white : _far, SKBlendMode.Modulate);
            else
                c.Wash(SKBlendMode.Modulate, new SKPoint(0, frame.Low(720)), new SKPoint(0, frame.Low(1010)), SKColors.White,
                    isWhite ? _white : part.EndsWith('L') ? ground.Times(_far) : ground);
        });

        bool Begins(string name) => part.StartsWith(name, StringComparison.Ordinal);
    }

    static bool IsPale(SKColor color)
    {
        color.ToHsl(out _, out _, out var light);
        return light > 90;
    }
}
