using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Open, wave, point and peace show the palm; relaxed, flat, grip, hold and fist show the back; a tray is seen from the side, and so is a loose hand,
/// of one in a pocket only the back, and one that carries closes round a thing. A haft lies in a closed hand whose palm faces us,
/// with the thumb over the fingers, or along the haft in a pinch; tips hold something thin between thumb and forefinger alone. A cup lies on
/// something round and shows the back, one that leans on something lies flat on it, and one that touches a thing points at it with the back up.
/// Round a thin ring the fingers close tightly. Round the edge of something flat they are clutched, and show their back as far as that edge.
/// One that aims points at us, and a claw bends all its fingers towards us.
/// One that is shaken in anger turns its closed fingers to us, and one that is hooked round a string turns its back.
/// One that offers something is a tray with its fingers apart. One that wields a tool shows its back, and the thumb closes behind the haft.
/// All before the pocket throw a shadow on the body.</summary>
enum HandShape
{
    Relaxed, Open, Point, Peace, Flat, Grip, Hold, Tray, Loose, Phone, Carry, Fist, Haft, Pinch, Tips, Cup, Lean, Touch, Ring, Clutch, Aim, Claw, Shaken,
    Hook, Offer, Wield, Wave, Pocket,
}

/// <summary>Hands in every shape. The wrist is at 0,0, the fingers point down, and the body is on the right.</summary>
/// <param name="pocket">the cloth into which a hand can slip; without one it rests on the hip</param>
/// <param name="cuffed">a sleeve ends at the wrist and throws its shadow on the hand</param>
/// <param name="underCuff">that sleeve is laid over the hand, which goes on in it</param>
/// <param name="pads">of a cat's paw, on a glove</param>
/// <param name="carrying">the shape that fits what the hero has along; one without a name of its own has the fingers behind that</param>
sealed class Hands(HeroLook look, Shades tone, Shades? pocket, bool cuffed, HandShape carrying = HandShape.Fist, bool underCuff = false, Shades? pads = null)
{
    /// <summary>How far from the wrist the fingers close round a thing.</summary>
    public const float Grasp = 46;

    /// <summary>Strong arms end in broad fingers.</summary>
    readonly float _broad = MathF.Round(Math.Clamp(.5f + look.Build.Arm * .0155f, .8f, 1.1f), 1);

    /// <summary>Whether all of the hand lies before what it holds, as a fist does, which shows its knuckles.</summary>
    public bool Closes(HandShape shape) => HandView.IsClosed(shape == HandShape.Carry ? carrying : shape);

    /// <summary>From where down a hand has an outline: on a bare arm that one runs on into it, however the wrist is bent.</summary>
    const float Outlined = -2;

    bool Gloved => tone.Base != look.Skin;

    /// <summary>Leather and linen have their own colour in the shade too; white is only a little cooler there.</summary>
    public static Shades Glove(SKColor color)
    {
        color.ToHsl(out var hue, out var full, out var light);
        var shade = light > 88 ? color.Times(Tone.Hex("B4C4EC")) : SKColor.FromHsl(hue, MathF.Min(100, full * 1.06f), light * (light > 80 ? .84f : .72f));
        return Shades.Of(color) with { Shade = shade };
    }

    public void Draw(SKCanvas c, HandShape shape)
    {
        if (shape == HandShape.Carry) shape = carrying;
        if (shape == HandShape.Pocket && pocket == null) shape = HandShape.Grip;
        var view = HandView.Of(shape, _broad);
        if (shape == HandShape.Pocket)
        {
            c.Above(30, () => Paint(c, view.Whole));
            Lip(c, pocket!);
            return;
        }
        Paint(c, view.Whole);
        if (shape == HandShape.Open && pads != null) Paw(c, pads);
        if (shape == HandShape.Claw && pads != null) c.Move(-7, 4, () => Paw(c, pads), .88f);
        if (shape is HandShape.Open or HandShape.Wave or HandShape.Offer) Palm(c);
        if (shape == HandShape.Claw && pads == null) c.Inside(view.Whole.Shape, () => c.Move(-5, 5, () => Palm(c)));
        if (shape == HandShape.Aim && !Gloved) c.Inside(view.Whole.Shape, () => Joints(c, view.Whole));
        if (shape == HandShape.Hook && Gloved) c.Inside(view.Whole.Shape, () => Seams(c));
        if (shape != HandShape.Phone) return;
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            Phone(c);
            using var shadow = view.Front!.Shape.Moved(5, 5);
            c.Layer(SKBlendMode.SrcATop, () => c.Fill(shadow, Tone.Night.Fade(.45f)));
        });
        Paint(c, view.Front!);
    }

    /// <summary>Those between whose thumb and fingers things lie.</summary>
    public static readonly HandShape[] Clasping = [HandShape.Carry, HandShape.Tips];

    /// <summary>The thumb of a hand that holds something, or its fingers round a ring: they lie on the near side of that.</summary>
    public void Clasp(SKCanvas c, HandShape shape) => Paint(c, HandView.Of(shape == HandShape.Carry ? carrying : shape, _broad).Front!);

    /// <summary>Covers whatever lies close to the hand that carries a thing.</summary>
    public void Press(SKCanvas c) => c.Line(HandView.Of(carrying, _broad).Whole.Shape, SKColors.Black, 10);

    void Paint(SKCanvas c, HandPicture hand)
    {
        if (!cuffed || underCuff)
        {
            Skin(c, hand);
            return;
        }
        // the near rim of the sleeve lies before the hand
        using var seen = Curve.Closed($"-90,-10! -24,4! -14,-1 0,-3.5 14,-1 24,4! 90,-10! 90,180! -90,180!");
        c.Inside(seen, () => Skin(c, hand));
    }

    void Skin(SKCanvas c, HandPicture hand)
    {
        hand.Fill(c, tone, !Gloved);
        if (cuffed) c.Inside(hand.Shape, () => c.Trace($"-24,4! -14,-1 0,-3.5 14,-1 24,4!", tone.Shade.Mix(tone.Line, .3f), 4.5f));
        c.Below(Outlined, () =>
        {
            c.Fill(hand.Lines, tone.Line);
            // the fingers of a glove have no nails to tell them by
            if (Gloved) c.Inside(hand.Shape, () => c.Line(hand.Lines, tone.Line, 1.3f));
        });
    }

    /// <summary>The creases round the ball of the thumb and below the fingers.</summary>
    void Palm(SKCanvas c)
    {
        var crease = tone.Shade.Mix(tone.Line, Gloved ? .4f : .25f);
        foreach (var way in new FormattableString[] { $"-15,32 -5,29 1,20 1,8", $"15,31 7,34 -2,36 -8,41" }) c.Stroke(way, 2, crease, .4f, .05f);
    }

    /// <summary>On the back of a glove one runs down to each knuckle.</summary>
    void Seams(SKCanvas c)
    {
        foreach (var x in new[] { -9, 1, 11 }) c.Stroke($"{x * .8f},27 {x * .9f},36 {x},45", 2.2f, tone.Shade.Mix(tone.Line, .3f), .3f, .8f);
    }

    /// <summary>
    /// Where the finger that points at us bends, and the soft shade of a form that is round; seen from so near, it would else be a smooth sausage.
    /// </summary>
    void Joints(SKCanvas c, HandPicture hand)
    {
        var (crease, none) = (tone.Shade.Mix(tone.Line, .35f), tone.Shade.WithAlpha(0));
        c.Below(5, () =>
        {
            c.Fill(hand.Shape, new SKPoint(-6, 40), new SKPoint(28, 28), none, tone.Shade.Thin(.4f));
            c.Fill(hand.Shape, new SKPoint(0, 4), new SKPoint(-3, 24), tone.Shade.Thin(.3f), none);
            c.Fill(hand.Lines, tone.Line);
        });
        foreach (var way in new FormattableString[] { $"-9,68.6 -13.5,70.9 -20,70", $"-9,72.2 -12.6,73.6 -16.3,73.6", $"-9,85.8 -13.5,87.7 -19,86.3" })
            c.Stroke(way, 1.3f, crease, .2f, .05f);
    }

    static void Paw(SKCanvas c, Shades tone)
    {
        c.Part($"0,26! 10,24 17,32 14,42 4,46 -7,45 -15,40 -15,30 -9,24", tone, .3f);
        foreach (var (x, y) in new[] { (-25, 74), (-9, 82), (8, 80), (25, 68) })
        {
            using var toe = Geo.Oval(x, y, 4.6f, 6.6f);
            c.Part(toe, tone, 1.6f, .2f);
        }
    }

    /// <summary>The edge under which a hand disappears, and its shadow on the cloth below.</summary>
    static void Lip(SKCanvas c, Shades cloth)
    {
        using var bag = Curve.Closed($"-25,28! 0,26 26,19! 27,44 20,66 2,76 -17,70 -26,48");
        c.Inside(bag, () => c.Stroke($"-30,38 0,36 30,29", 8, cloth.Shade.Mix(cloth.Line, .25f), .5f, .8f));
        using var lip = Ribbon.Stroke($"-23,31 0,28 21,22", 5.5f, .5f, .5f);
        c.Part(lip, cloth, 1.9f, 0);
    }

    void Phone(SKCanvas c) => c.Move(8, 48, () =>
    {
        var shell = Shades.Of(look.Accent);
        using var phone = Geo.Round(Geo.Box(-29, -54, 58, 112), 9);
        c.Part(phone, shell, 2.2f, 0);
        c.Inside(phone, () =>
        {
            // polished, with a bevelled edge
            using var sky = Curve.Poly(-40, 30, 40, -26, 40, -6, -40, 50);
            c.Fill(sky, Tone.White.Fade(.28f));
            c.Line(phone, shell.Light.Mix(Tone.White, .4f), 5);
        });
        using var plate = Geo.Round(Geo.Box(-23, 22, 25, 31), 7);
        c.Part(plate, Shades.Of(Tone.Night), 1.4f, 0);
        foreach (var y in new[] { 30, 45 })
        {
            using var lens = Geo.Disc(-10.5f, y, 5.6f);
            c.Line(lens, Tone.Silver, 2);
            c.Spot(-12, y + 1.6f, 3, 3, Tone.HoloCyan, .7f);
        }
        c.Spot(13, 45, 4, 4, Tone.Hex("FFF4C0"), .8f);
        c.Move(0, -39, () => Emblems.Draw(c, look.Team, Tone.White), .2f, 180);
    }, turn: -86);
}
