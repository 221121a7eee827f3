using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

enum MouthForm { Calm, Smile, Grin, Sad, Angry, Round, Wavy, Flat, Cat }

/// <summary>How the lips lie when a hero thinks of nothing; a slight smile keeps it.</summary>
enum RestingMouth { Gentle, Wide, Crooked, Firm, Pout, Still, Cat, Fang, Open, Grin, Toothy, Laugh, Painted, Tired, Bright }

/// <summary>Every form of the mouth, drawn closed and at three openings; speech goes through them like cels.</summary>
/// <param name="wide">1 is usual</param>
sealed class Mouths(Puppet puppet, HeroLook look, float wide)
{
    static readonly (float From, float Open)[] Cels = [(-1, 0), (.12f, .38f), (.45f, .70f), (.8f, 1)];

    static readonly SKColor Rouge = new(0xD6, 0x36, 0x56);

    readonly Shades _skin = Shades.Skin(look.Skin);
    readonly SKColor _line = Shades.Skin(look.Skin).Line.Mix(new SKColor(0x7A, 0x1F, 0x3D), .5f);

    public void Add(float x, float y)
    {
        puppet.Parameter("Mouth", 0, 8, 1, steps: true);
        puppet.Parameter("MouthOpen", 0, 1);
        foreach (var form in Enum.GetValues<MouthForm>())
            for (var i = 0; i < Cels.Length; i++)
            {
                var open = Cels[i].Open;
                puppet.Part($"mouth{form}{i}", 128, puppet.On("mouth"), c => c.Move(x, y, () => Draw(c, form, open)))
                    .In("Mouth", (float)form).While("MouthOpen", Cels[i].From, i + 1 < Cels.Length ? Cels[i + 1].From : 2);
            }
    }

    void Draw(SKCanvas c, MouthForm form, float open)
    {
        var (width, smile) = form switch
        {
            MouthForm.Calm => (14.5f, 3.2f),
            MouthForm.Smile => (16.5f, 5.5f),
            MouthForm.Grin => (23.5f, 8.5f),
            MouthForm.Sad => (15.5f, -6f),
            MouthForm.Angry => (18f, -6f),
            MouthForm.Round => (9f, 0),
            MouthForm.Wavy => (17f, 1),
            MouthForm.Cat => (14f, 3),
            _ => (11f, 0),
        };
        width *= wide;
        if (open > 0) Speaking(c, form, width * (.82f + .18f * open), smile, open * (form == MouthForm.Grin ? 23.5f : 20));
        else if (form == MouthForm.Grin) Speaking(c, form, width * .95f, smile, 11);
        else if (form == MouthForm.Smile && IsParted) Parted(c, width, smile);
        else Closed(c, form, width, smile);
    }

    /// <summary>Whether the teeth show in an idle smile. Calm forms are closed for everybody.</summary>
    bool IsParted => look.Mouth is RestingMouth.Open or RestingMouth.Bright or RestingMouth.Grin or RestingMouth.Toothy or RestingMouth.Laugh
        or RestingMouth.Fang;

    void Parted(SKCanvas c, float w, float s)
    {
        switch (look.Mouth)
        {
            case RestingMouth.Open: Speaking(c, MouthForm.Smile, w * 1.05f, s * 1.2f, 14); break;
            case RestingMouth.Bright: Part(c, MouthForm.Smile, w * .86f, s, 10); break;
            case RestingMouth.Laugh: Part(c, MouthForm.Smile, w * 1.38f, s * 1.5f, 17.5f); break;
            case RestingMouth.Grin:
                Teeth(c, Curve.Closed(
                    $"{-w * 1.2f},{-s * .5f}! {-w * .5f},1.5 {w * .4f},.6 {w * 1.5f},{-s * 1.6f}! {w * 1.1f},7 {w * .2f},13 {-w * .7f},8"), 5.5f);
                break;
            case RestingMouth.Toothy:
                Teeth(c, Curve.Closed($"{-w * 1.5f},{-s}! {-w * .6f},1 0,2 {w * .6f},1 {w * 1.5f},{-s}! {w * 1.02f},9 0,14 {-w * 1.02f},9"), 20);
                break;
            default:
                w *= 1.22f;
                s *= 1.3f;
                Teeth(c, Curve.Closed($"{-w * 1.1f},{s * .1f}! {-w * .3f},2.5 {w * .6f},0 {w * 1.6f},{-s * 1.7f}! {w * 1.25f},4 {w * .4f},9 {-w * .4f},7"), 20);
                using (var fang = Curve.Poly(w * .62f, -.5f, w * 1.16f, -4, w, 9))
                {
                    c.Line(fang, _line, 2);
                    c.Fill(fang, Tone.White);
                }
                break;
        }
    }

    /// <param name="upper">how far down the teeth reach; what is left is tongue</param>
    void Teeth(SKCanvas c, SKPath mouth, float upper)
    {
        c.Fill(mouth, new SKColor(0x8E, 0x27, 0x44));
        c.Inside(mouth, () =>
        {
            using var tongue = Curve.Oval(2, 14, 13, 6);
            c.Fill(tongue, new SKColor(0xFF, 0x7F, 0x8C));
            using var teeth = mouth.Moved(0, upper - 14);
            if (upper < 14) c.Fill(teeth, Tone.White);
            else c.Fill(mouth, Tone.White);
        });
        c.Line(mouth, _line, 2.4f);
        mouth.Dispose();
    }

    /// <summary>Painted lips round the line between them.</summary>
    void Lips(SKCanvas c, SKPoint[] arc)
    {
        var (l, r) = (arc[0], arc[^1]);
        SKPoint At(float t, float dy) => new(l.X + (r.X - l.X) * t, EyeShape.At(arc, l.X + (r.X - l.X) * t) + dy);
        var (peak, dip, other) = (At(.33f, -5.4f), At(.47f, -3.6f), At(.61f, -5f));
        var (low, full, high) = (At(.22f, 5.2f), At(.46f, 8.8f), At(.72f, 5.8f));
        using var lips = Curve.Closed(
            $"{l.X},{l.Y}! {peak.X},{peak.Y} {dip.X},{dip.Y} {other.X},{other.Y} {r.X},{r.Y}! {high.X},{high.Y} {full.X},{full.Y} {low.X},{low.Y}");
        c.Fill(lips, Rouge);
        using var line = new Ribbon(arc, Ribbon.Widths(.8f, 1.3f, 1.3f, .9f)).Outline;
        c.Fill(line, _line.Mix(Tone.Ink, .25f));
        using var gloss = Ribbon.Stroke($"{At(.34f, 0).X},{At(.34f, 3.2f).Y} {At(.58f, 0).X},{At(.58f, 3).Y}", 1.5f);
        c.Fill(gloss, Tone.White.Thin(.7f));
    }

    void Closed(SKCanvas c, MouthForm form, float w, float s)
    {
        var arc = form switch
        {
            MouthForm.Wavy => Curve.Points($"{-w},1.5 {-w * .62f},-3 {-w * .2f},2.6 {w * .22f},-2.6 {w * .6f},2.4 {w},-1.5"),
            MouthForm.Cat => Curve.Points($"{-w},-3 {-w * .62f},2 {-w * .3f},2.4 0,-2 {w * .3f},2.4 {w * .62f},2 {w},-3"),
            MouthForm.Calm or MouthForm.Smile => Resting(w, s),
            _ => Bow(w, s),
        };
        var isPainted = look.Mouth == RestingMouth.Painted;
        if (isPainted && form == MouthForm.Wavy)
        {
            using var pressed = new Ribbon(arc, Ribbon.Widths(1.4f, 3.6f, 4.2f, 3.6f, 1.4f)).Outline;
            c.Fill(pressed, Rouge);
        }
        using var line = new Ribbon(arc, Ribbon.Widths(.9f, 1.2f, 1.5f, 1.2f, .9f)).Outline;
        c.Fill(line, _line);
        if (isPainted && form != MouthForm.Wavy)
        {
            Lips(c, arc);
            return;
        }
        c.Spot(0, 7 + s * .5f, w * .62f, 4.6f, Rouge.Thin(look.Eyes.Lash < .9f ? .11f : .20f), .2f);
        c.Spot(-1, 5.2f + s * .5f, w * .34f, 1.6f, _skin.Light.Thin(.9f), .3f);
        using var lip = Ribbon.Stroke($"-6.5,{8 + s * .4f} 0,{9.4f + s * .5f} 6.5,{8 + s * .4f}", 1.7f);
        c.Fill(lip, _skin.Shade.Thin(.95f));
    }

    static SKPoint[] Bow(float w, float s) =>
        Curve.Points($"{-w},{-s * .75f} {-w * .58f},{s * .16f} 0,{s * .58f} {w * .58f},{s * .16f} {w},{-s * .75f}");

    SKPoint[] Resting(float w, float s) => look.Mouth switch
    {
        RestingMouth.Wide or RestingMouth.Toothy or RestingMouth.Laugh => Bow(w * 1.5f, s * 1.5f),
        RestingMouth.Painted => Curve.Points($"{-w * .8f},{s * .35f} {-w * .2f},{s * .5f} {w * .5f},{s * .1f} {w * 1.2f},{-s * 1.5f}"),
        RestingMouth.Tired => Curve.Points($"{-w * .9f},1.6 {-w * .3f},1.2 {w * .35f},1.2 {w * 1.05f},{-s * .9f}"),
        RestingMouth.Crooked or RestingMouth.Grin => Curve.Points($"{-w * .9f},{s * .5f} {-w * .3f},{s * .8f} {w * .5f},{s * .1f} {w * 1.25f},{-s * 1.7f}"),
        RestingMouth.Firm => Curve.Points($"{-w * 1.1f},{1.6f - s * .4f} {-w * .4f},0 {w * .4f},0 {w * 1.1f},{1.6f - s * .4f}"),
        RestingMouth.Pout => Curve.Points($"{-w * .82f},-.4 {-w * .1f},2.2 {w * .82f},-.4"),
        RestingMouth.Still => Curve.Points($"{-w * .9f},.2 {-w * .2f},1.9 {w * .95f},-1.8"),
        RestingMouth.Fang => Curve.Points($"{-w},{s * .2f} {-w * .35f},{s * .7f} {w * .5f},{s * .1f} {w * 1.3f},{-s * 1.4f}"),
        RestingMouth.Cat => Curve.Points($"{-w},{-s} {-w * .6f},2.2 {-w * .3f},2.6 0,-1.6 {w * .3f},2.6 {w * .6f},2.2 {w},{-s}"),
        _ => Bow(w, s),
    };

    /// <summary>An open mouth is as wide and as crooked as the closed one.</summary>
    void Speaking(SKCanvas c, MouthForm form, float w, float s, float open)
    {
        var (size, lean) = form is MouthForm.Round or MouthForm.Angry or MouthForm.Sad ? (1, 0) : look.Mouth switch
        {
            RestingMouth.Wide or RestingMouth.Open or RestingMouth.Toothy or RestingMouth.Laugh => (1.18f, 0f),
            RestingMouth.Painted => (.84f, -5),
            RestingMouth.Crooked or RestingMouth.Grin or RestingMouth.Fang => (1.04f, -8),
            RestingMouth.Pout or RestingMouth.Still => (.80f, 0),
            RestingMouth.Firm or RestingMouth.Tired => (.92f, 2),
            _ => (1, 0),
        };
        c.Move(0, 0, () => Part(c, form, w * size, s, open), turn: lean);
    }

    void Part(SKCanvas c, MouthForm form, float w, float s, float open)
    {
        var lip = look.Mouth == RestingMouth.Cat ? 3.5f : 0;
        using var mouth = form switch
        {
            MouthForm.Round => Curve.Oval(0, open * .36f, w * .7f + open * .16f, open * .58f),
            MouthForm.Angry => Curve.Closed($"{-w * .8f},{-2 - s * .3f} 0,-5 {w * .8f},{-2 - s * .3f} {w},{open * .72f} 0,{open * .84f} {-w},{open * .72f}"),
            _ => Curve.Closed(
                $"{-w},{-s * .8f}! {-w * .4f},{-1.5f + s * .12f + lip * .5f} 0,{-1 + s * .1f - lip} {w * .4f},{-1.5f + s * .12f + lip * .5f} {w},{-s * .8f}! "
                    + $"{w * .70f},{open * .64f} 0,{open} {-w * .70f},{open * .64f}"),
        };
        if (look.Mouth == RestingMouth.Painted) c.Line(mouth, Rouge, 5);
        c.Fill(mouth, new SKColor(0x8E, 0x27, 0x44));
        c.Inside(mouth, () =>
        {
            using var tongue = Curve.Oval(0, open * 1.02f, w * .70f, open * .46f);
            c.Fill(tongue, new SKColor(0xFF, 0x7F, 0x8C));
            if (form == MouthForm.Round) return;
            var teeth = form == MouthForm.Angry ? open * .34f : MathF.Min(5.2f, open * .32f);
            using var upper = Curve.Closed($"{-w},-14! {w},-14! {w * .8f},{teeth - 2} 0,{teeth} {-w * .8f},{teeth - 2}");
            c.Fill(upper, Tone.White);
            if (!look.Marks.HasFlag(Mark.Fang)) return;
            using var fang = Curve.Poly(w * .30f, 0, w * .62f, 0, w * .44f, teeth + 4.5f);
            c.Fill(fang, Tone.White);
        });
        c.Line(mouth, _line, 2.2f);
    }
}
