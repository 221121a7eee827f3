/*
 * Paints a head's skin and features from a lasting look, a passing mood and a turn. The caller
 * orders the layers: Base lays ears, face and blush, Features puts nose, mouth, eyes and tears on
 * top, and Brows and OverHair are separate calls, the latter meant for after the hair. Eyes, brows
 * and ears are drawn for side -1 and 1 in a mirrored local space, so their shapes are written
 * once, with negative x towards the nose. The lid values Top, Bottom, Frown and Outer are shared
 * by the open eye, its lashes and its crease, which therefore move together.
 */
namespace Pelso.ContentBuild.Heroes;

/// Draws ears, face, eyes, brows, nose and mouth. Origin: the middle between the eyes; the chin is at y = 118.
/// Turn (-1..1) moves each feature by its depth: a slight three-quarter view, and later the head's swing.
sealed class FacePainter(SKCanvas c, FaceLook look, Expression mood, float turn)
{
    const float EyeX = 47, EyeY = 15, EyeSize = 1.22f;
    readonly Tone skin = Tone.Skin(look.Skin);
    readonly SKColor lash = Ink.Mix(SKColor.Parse(look.Eyes.Dark), Palette.Ink, 0.62f);

    /// <summary>
    /// The nearer a feature, the larger its depth: at turn 1 the nose moves 16, the eyes 11 and the
    /// chin 9, while the ears go 7 the other way.
    /// </summary>
    float Shift(float depth) => turn * depth;

    public SKPath FaceShape()
    {
        float jaw = look.Jaw, chin = Shift(9), near = Shift(3);
        float l = look.Long;
        // Only part of the turn and of Long reaches the upper contour, so the face stretches and
        // does not slide. With Long 10 the cheek drops 3, the jaw 7 and the chin the full 10; Jaw
        // scales only the x of the lower points.
        string s = $"{-96 + near},-70 {-98 + near},-8 {-93 + near},{34 + l * 0.3f} {-76 * jaw + chin * 0.4f},{70 + l * 0.7f} {-42 * jaw + chin},{101 + l} {-13 * jaw + chin},{117 + l} {chin},{119 + l} {13 * jaw + chin},{117 + l} {42 * jaw + chin},{101 + l} {76 * jaw + chin * 0.4f},{70 + l * 0.7f} {93 + near},{34 + l * 0.3f} {98 + near},-8 {96 + near},-70 60,-130 0,-146 -60,-130";
        return Curve.Closed(s);
    }

    public void Base()
    {
        // Ears go first, so that the face covers their inner ends.
        foreach (int side in new[] { -1, 1 }) Ear(side);
        SKPath face = FaceShape();
        Ink.Part(c, face, skin, line: 1.7f, shader: Ink.Vertical(-40, 120, Ink.Mix(skin.Base, skin.Shade, 0.10f), skin.Base, Ink.Mix(skin.Base, skin.Light, 0.35f)));
        Ink.Crescent(c, face, new SKPoint(-9, -5), Ink.Alpha(skin.Shade, 0.75f));
        Blush();
    }

    void Ear(int side) => Ink.At(c, side * 99 - Shift(7), 18, () =>
    {
        Ink.Part(c, Curve.Closed("-8,-22 6,-26 15,-12 12,10 2,26 -8,22"), skin, line: 2);
        Ink.Fill(c, Ribbon.Stroke("0,-15 8,-8 5,4 0,12", 4), Ink.Alpha(skin.Line, 0.45f));
    }, side, 1);

    void Blush()
    {
        if (mood.Blush <= 0) return;
        SKColor pink = SKColor.Parse("#FF6F7E");
        foreach (int side in new[] { -1, 1 })
        {
            float x = side * 60 + Shift(10), y = 50;
            Ink.Glow(c, x, y, 27, 15, Ink.Alpha(pink, 0.42f * mood.Blush));
            if (mood.Blush > 0.7f)
                for (int i = -1; i <= 1; i++)
                    Ink.Fill(c, Ribbon.Stroke($"{x + i * 9 + 3},{y - 5} {x + i * 9 - 3},{y + 5}", 2.6f), Ink.Alpha(SKColor.Parse("#E8415F"), 0.55f));
        }
    }

    public void Features()
    {
        Nose();
        Mouth();
        foreach (int side in new[] { -1, 1 }) Eye(side);
        if (mood.Tear) Tears();
    }

    /// Brows and lashes once more over the fringe, so that a mood stays readable.
    public void OverHair(float brows, float lashes)
    {
        Faint(brows, side => Brow(side, Ink.Mix(look.BrowColor, Palette.Ink, 0.55f)));
        Faint(lashes, side => InEye(side, UpperLash));
        if (mood.Sweat) Drop(92 + Shift(4), -40, 1.35f);
        Sign();
    }

    void Faint(float alpha, Action<int> draw)
    {
        // Both sides share one layer that is faded as a whole, so strokes that overlap do not show
        // darker where they cross. alpha must lie in 0 to 1, because it is cast to a byte: 0.5
        // gives 127.
        using var layer = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * alpha)) };
        c.SaveLayer(layer);
        foreach (int side in new[] { -1, 1 }) draw(side);
        c.Restore();
    }

    // ---- eyes

    void InEye(int side, Action draw)
    {
        // The eye on the side the head turns to is narrowed: at turn 1 the eye of side 1 shrinks
        // to 0.87 and the other keeps its width.
        float far = side * turn > 0 ? 1 - 0.13f * MathF.Abs(turn) : 1;
        // The sign of side in the x scale does the mirroring. Height follows Width by only 60
        // percent: Width 1.1 gives 1.06.
        Ink.At(c, side * EyeX + Shift(11), EyeY, draw, side * far * look.Eyes.Width * EyeSize, EyeSize * (0.4f + 0.6f * look.Eyes.Width));
    }

    /// <summary>
    /// How far the upper lid stands above the eye's centre. Any Shut above 0 flattens it almost to
    /// nothing, while Eye goes over to the closed arcs only above 0.9.
    /// </summary>
    float Top => 23.6f * look.Eyes.Height * mood.EyeOpen * (mood.Shut > 0 ? 0.001f : 1);
    /// <summary>
    /// LidUp 1 raises the lower lid by 55 percent. It follows EyeOpen less than the upper lid does:
    /// half open leaves 0.8 of it, and wide open is capped at 1.05.
    /// </summary>
    float Bottom => 22 * look.Eyes.Height * (1 - mood.LidUp * 0.55f) * MathF.Min(1.05f, 0.6f + 0.4f * mood.EyeOpen);
    /// Anger presses the inner end of the lid down, sorrow the outer one.
    float Frown => Math.Clamp(mood.BrowAngle, -1.2f, 1.2f);
    /// <summary>
    /// y grows downwards, so a positive Tilt lifts the outer corner: 0.5 gives -2.25.
    /// </summary>
    float Outer => 2 - look.Eyes.Tilt * 8.5f;

    SKPath EyeShape()
    {
        // The marked points are the two corners of the eye. Frown 1 presses the inner lid down by
        // 6 and lets the outer lid rise by 2.5; -1 does the reverse.
        string s = $"-26,{6 + look.Eyes.Tilt * 2}! -17,{-Top * 0.62f + Frown * 6} -2,{-Top + Frown * 4} 16,{-Top * 0.80f - Frown * 2.5f} 29,{Outer}! 22,{Bottom * 0.70f} 4,{Bottom} -14,{Bottom * 0.82f}";
        return Curve.Closed(s);
    }

    void Eye(int side)
    {
        if (mood.Shut > 0.9f) { InEye(side, ShutEye); return; }
        InEye(side, () =>
        {
            SKPath shape = EyeShape();
            Ink.Fill(c, shape, SKColors.White, Ink.Vertical(-Top, Bottom, SKColor.Parse("#C9C3EA"), SKColor.Parse("#FFFFFF"), SKColor.Parse("#FFF8F6")));
            // The iris is clipped to the eye, so the lids cut it off; the lashes come after and
            // cover that edge.
            Ink.Inside(c, shape, () => Iris(side));
            LowerLash();
            UpperLash();
            Crease();
        });
    }

    void Iris(int side)
    {
        EyeLook e = look.Eyes;
        SKColor dark = SKColor.Parse(e.Dark), mid = SKColor.Parse(e.Mid), glow = SKColor.Parse(e.Glow);
        // the canvas is mirrored for the left eye: gaze and highlights are turned back here
        float x = -1 + (mood.LookX * 6 - turn * 2) * side,   // a turned head still looks at the player
             y = -1 + mood.LookY * 5, rx = 17.4f * mood.Iris, ry = 24.5f * MathF.Max(0.80f, e.Height) * mood.Iris;
        SKPath iris = Curve.Oval(x, y, rx, ry);
        Ink.Fill(c, iris, mid, Ink.Vertical(y - ry, y + ry, Ink.Mix(dark, Palette.Ink, 0.35f), dark, mid, glow));
        Ink.Inside(c, iris, () =>
        {
            Ink.Fill(c, Curve.Oval(x, y + ry * 0.66f, rx * 0.78f, ry * 0.42f), Ink.Alpha(Ink.Mix(glow, SKColors.White, 0.35f), 0.75f));
            Ink.Fill(c, Curve.Oval(x, y + ry * 0.30f, rx * 0.62f, ry * 0.40f), Ink.Alpha(mid, 0.85f));
        });
        Ink.Fill(c, Curve.Oval(x, y - 1, rx * 0.44f, ry * 0.46f), Ink.Mix(dark, Palette.Ink, 0.72f));
        Ink.Stroke(c, iris, Ink.Mix(dark, Palette.Ink, 0.45f), 2.4f);
        // The lid's shadow falls over iris and white, but goes before the highlights so that these
        // stay bright.
        Ink.Fill(c, Curve.Closed($"-34,{-Top - 12}! 36,{-Top - 12}! 34,{-Top * 0.30f + 3} 0,{-Top * 0.62f + 3} -30,{-Top * 0.2f + 3}"), Ink.Alpha(Palette.Night, 0.30f));
        // Multiplying by side undoes the mirroring, so that this light sits to the left in both
        // eyes.
        Ink.Fill(c, Curve.Oval(x - 7.5f * side, y - ry * 0.40f, 6.6f, 7.8f), SKColors.White);
        Ink.Fill(c, Curve.Moved(Shard, x + 7.5f * side, y + ry * 0.42f), Ink.Alpha(SKColors.White, 0.95f));
        Ink.Fill(c, Curve.Oval(x - 9f * side, y + ry * 0.18f, 1.8f, 2.2f), Ink.Alpha(SKColors.White, 0.8f));
    }

    /// The second highlight has the shape of a small crystal: a mark of this cast.
    static readonly SKPath Shard = Curve.Closed("0,-6.4! 3.7,-0.6! 0.6,5.6! -3.6,0.8!");

    void UpperLash()
    {
        // Checked here as well, because OverHair calls this without going through Eye.
        if (mood.Shut > 0.9f) return;
        float thick = 4.4f * look.Eyes.Lash, tilt = look.Eyes.Tilt;
        var line = Curve.Points($"-27,{8 + tilt * 2} -20,{-Top * 0.58f + Frown * 6} -3,{-Top - 1 + Frown * 4} 15,{-Top * 0.86f - Frown * 2.5f} 27,{-Top * 0.30f - tilt * 5} 37,{-Top * 0.12f - tilt * 9}");
        // Six half widths for six points: the lash swells past the middle and runs out to a tip.
        // Thin lashes, with Lash below 0.9, do without the extra strand further down.
        Ink.Fill(c, new Ribbon(line, Ribbon.Widths(0.5f, thick * 0.60f, thick * 0.85f, thick, thick * 0.86f, 0f)).Outline, lash);
        Ink.Fill(c, Ribbon.Stroke($"26,{-Top * 0.34f} 29,{-Top * 0.05f} 28.5,{Outer + 3}", 3.4f, 0.2f, 0.02f), lash);
        if (look.Eyes.Lash < 0.9f) return;
        Ink.Fill(c, Ribbon.Stroke($"15,{-Top * 0.84f} 26,{-Top * 0.74f} 34,{-Top * 0.78f - 2}", 4.2f, 0.3f, 0.02f), lash);
    }

    void LowerLash()
    {
        Ink.Fill(c, Ribbon.Stroke($"27,{Outer + 1} 20,{Bottom * 0.75f} 5,{Bottom + 0.5f} -9,{Bottom * 0.93f}", 2.6f, 0.3f, 0.1f), Ink.Mix(lash, skin.Line, 0.35f));
    }

    void Crease() => Ink.Fill(c, Ribbon.Stroke($"-16,{-Top * 0.9f - 6 + Frown * 6} 0,{-Top - 9.5f + Frown * 4} 16,{-Top * 0.9f - 7} 26,{-Top * 0.45f - 5}", 1.9f), Ink.Alpha(skin.Line, 0.6f));

    /// Shut = 1: sleeping arc (down); Shut = 2: laughing arc (up); Shut = 3: pressed together in pain.
    void ShutEye()
    {
        if (mood.Shut > 2.5f)
        {
            // Two strokes meet at (-16, 5), so the wedge points to the nose in both eyes.
            Ink.Fill(c, new Ribbon(Curve.Points("27,-12 8,-4 -16,5"), Ribbon.Widths(1, 3.4f, 2.4f)).Outline, lash);
            Ink.Fill(c, new Ribbon(Curve.Points("27,20 8,13 -16,5"), Ribbon.Widths(1, 3.4f, 2.4f)).Outline, lash);
            return;
        }
        bool laugh = mood.Shut > 1.5f;
        string arc = laugh ? "-25,11 -14,-3 1,-8 16,-3 28,10" : "-25,3 -12,12 3,14.5 18,10 30,0";
        Ink.Fill(c, new Ribbon(Curve.Points(arc), Ribbon.Widths(0.8f, 2.4f, 3.0f, 3.2f, 0.6f)).Outline, lash);
        if (look.Eyes.Lash < 0.9f) return;
        string[] tips = laugh ? ["23,4 31,3 36,-1", "18,-2 26,-6 30,-11"] : ["20,10 27,14 31,19", "26,5 33,7 38,10"];
        foreach (string tip in tips) Ink.Fill(c, Ribbon.Stroke(tip, 3.2f, 0.25f), lash);
    }

    void Brow(int side, SKColor? color = null)
    {
        // With angle 1, a is 9: the inner end sinks from 3 to 12 and the outer one rises from 4 to
        // -1.4. Tall eyes push the whole brow up as well.
        float up = mood.BrowUp * 9, a = mood.BrowAngle * 9;   // angle > 0: inner ends down (anger)
        float y = -38 - up - 4 * (look.Eyes.Height - 1), w = look.Brow;
        Ink.At(c, side * EyeX + Shift(10), y, () => Ink.Fill(c,
            new Ribbon(Curve.Points($"-23,{3 + a} -4,{-4 + a * 0.25f} 14,{-4 - a * 0.4f} 29,{4 - a * 0.6f}"), Ribbon.Widths(0.9f * w, 2.9f * w, 2.5f * w, 0.3f)).Outline,
            color ?? look.BrowColor), side, 1);
    }

    public void Brows() { foreach (int side in new[] { -1, 1 }) Brow(side); }

    // ---- nose and mouth

    void Nose()
    {
        // dir puts the shadow on the side of the turn and the light on the other; turn 0 counts as
        // positive. Long moves the nose by 0.45 of its value, the mouth by 0.7 and the chin fully,
        // which spreads the stretch over the face.
        float x = Shift(16), dir = turn >= 0 ? 1 : -1, l = look.Long * 0.45f;
        Ink.Fill(c, Curve.Closed($"{x},{53 + l}! {x + 4.5f * dir},{59.5f + l} {x + 0.5f * dir},{61.5f + l}! {x - 1.5f * dir},{59.5f + l}"), Ink.Alpha(Ink.Mix(skin.Shade, skin.Line, 0.55f), 0.9f));
        Ink.Fill(c, Curve.Oval(x - 2.2f * dir, 51 + l, 1.7f, 2.8f), Ink.Alpha(SKColors.White, 0.75f));
    }

    void Mouth()
    {
        float x = Shift(13), y = 82 + look.Long * 0.7f, w = 17.5f * mood.MouthWidth, s = mood.Smile * 5;
        SKColor line = Ink.Mix(skin.Line, SKColor.Parse("#7A1F3D"), 0.5f);
        Ink.At(c, x, y, () =>
        {
            if (mood.MouthOpen > 0.02f) OpenMouth(w, s, mood.MouthOpen * 29, line);
            else ClosedMouth(w, s, line);
        });
    }

    void ClosedMouth(float w, float s, SKColor line)
    {
        // In the plain mouth a positive Smile lifts the ends above the middle: Smile 1 makes s 5,
        // so the ends lie at -3.75 and the middle at 2.75.
        string arc = mood.Mouth == MouthShape.Wave
            ? $"{-w},{1 - s * 0.5f} {-w * 0.5f},-2.5 0,1.5 {w * 0.5f},-2 {w},{1 - s * 0.5f}"
            : $"{-w},{-s * 0.75f} {-w * 0.5f},{s * 0.35f} 0,{s * 0.55f} {w * 0.5f},{s * 0.35f} {w},{-s * 0.75f}";
        Ink.Fill(c, new Ribbon(Curve.Points(arc), Ribbon.Widths(0.9f, 1.2f, 1.5f, 1.2f, 0.9f)).Outline, line);
        Ink.Fill(c, Ribbon.Stroke($"-5,{9 + s * 0.4f} 0,{10 + s * 0.5f} 5,{9 + s * 0.4f}", 2.2f), Ink.Alpha(skin.Shade, 0.95f));
    }

    void OpenMouth(float w, float s, float open, SKColor line)
    {
        string shape = mood.Mouth == MouthShape.Teeth
            ? $"{-w * 0.86f},{-2 - s * 0.3f} 0,{-5} {w * 0.86f},{-2 - s * 0.3f} {w},{open * 0.75f} 0,{open * 0.86f} {-w},{open * 0.75f}"
            : $"{-w},{-s * 0.8f}! {-w * 0.4f},{-1.5f + s * 0.12f} 0,{-1 + s * 0.1f} {w * 0.4f},{-1.5f + s * 0.12f} {w},{-s * 0.8f}! {w * 0.72f},{open * 0.66f} 0,{open} {-w * 0.72f},{open * 0.66f}";
        SKPath mouth = mood.Mouth == MouthShape.Round ? Curve.Oval(0, open * 0.36f, w, open * 0.56f) : Curve.Closed(shape);
        Ink.Fill(c, mouth, SKColor.Parse("#8E2744"));
        Ink.Inside(c, mouth, () =>
        {
            Ink.Fill(c, Curve.Oval(0, open * 1.0f, w * 0.72f, open * 0.48f), SKColor.Parse("#FF7F8C"));
            if (mood.Mouth == MouthShape.Round) return;
            // The row of teeth keeps growing with the opening only for Teeth: at an opening of 29
            // it is 9.86 deep, while the other shape stops at 5.5.
            float teeth = mood.Mouth == MouthShape.Teeth ? open * 0.34f : MathF.Min(5.5f, open * 0.3f);
            Ink.Fill(c, Curve.Closed($"{-w},-12! {w},-12! {w * 0.8f},{teeth - 2} 0,{teeth} {-w * 0.8f},{teeth - 2}"), SKColors.White);
        });
        // Drawn after the clipped inside, so that the line covers its edge.
        Ink.Stroke(c, mouth, line, 2.3f);
    }

    // ---- signs

    void Sign()
    {
        switch (mood.Sign)
        {
            case MoodSign.Vein:
                SKPath vein = Curve.Open("-16,-5! -6,-6 -5,-16!");
                // One corner is turned four times by a quarter. The white strokes all go before
                // the first red one, or the rim of one corner could cut into the red of the next.
                for (int i = 0; i < 4; i++) Ink.At(c, 96, -66, () => Ink.Stroke(c, vein, SKColors.White, 12), 1.15f, 1.15f, i * 90 + 8);
                for (int i = 0; i < 4; i++) Ink.At(c, 96, -66, () => Ink.Stroke(c, vein, Palette.Red, 6), 1.15f, 1.15f, i * 90 + 8);
                break;
            case MoodSign.Burst:
                for (int i = -1; i <= 1; i++) Ink.At(c, -106, -84, () => Ink.Part(c, Curve.Poly(-4, -20, 4, -20, 2, -52, -7, -52), Tone.Of("#FFC531"), 2), 1, 1, -48 + i * 30);
                break;
            case MoodSign.Sparkle:
                foreach ((float x, float y, float r) in new[] { (-128f, -66f, 20f), (-146f, -36f, 10f), (134f, 70f, 14f) })
                    Ink.Part(c, BadgePainter.StarShape(x, y, r, r * 0.34f, 4), Tone.Of("#FFE27A"), 1.8f);
                break;
        }
    }

    void Tears()
    {
        // The drops use the depth of the eyes, 11, so that they stay under them as the head turns.
        foreach (int side in new[] { -1, 1 }) Drop(side * (EyeX + 17) + Shift(11), EyeY + 26, 0.75f);
    }

    void Drop(float x, float y, float size) => Ink.At(c, x, y, () =>
    {
        SKPath drop = Curve.Closed("0,-15! 8,1 5,10 0,12 -5,10 -8,1");
        Ink.Part(c, drop, new Tone(SKColor.Parse("#BDEBFF"), SKColor.Parse("#7CC8F5"), SKColors.White, SKColor.Parse("#3C79B8")), line: 1.6f, shade: new(-3, -3));
        Ink.Fill(c, Curve.Oval(-2.5f, 2, 1.8f, 3), SKColors.White);
    }, size, size);
}

/// The data the face needs. Jaw below 1 is slimmer; Brow is the thickness; Long moves chin and mouth down (older, male).
sealed record FaceLook(string Skin, EyeLook Eyes, SKColor BrowColor, float Jaw = 1, float Brow = 1, float Long = 0);
