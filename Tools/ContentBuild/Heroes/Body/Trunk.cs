namespace Pelso.ContentBuild.Heroes;

/// <summary>What all garments round the upper body share: its outline, its light and its way of bending and turning.</summary>
sealed class Trunk(Puppet puppet, Frame frame)
{
    /// <summary>How much of half the width is squeezed or stretched: outlines lie beyond it, and keep their strength.</summary>
    const float Reach = .92f;

    public Hold Hold => puppet.Along(p => p.Y, (290, "chest"), (430, "hips"));

    /// <summary>
    /// Turns a flat part as if it lay round the body: its middle goes further than its edges, the far half grows narrow, and the far shoulder comes closer.
    /// </summary>
    /// <param name="depth">how far from the middle of the body it lies</param>
    /// <param name="line">where the piece lies at each height, if it is a line: that turns as a whole, and keeps its width</param>
    /// <param name="carried">the share by which a place goes with a leg, which turns by itself</param>
    public void Round(Piece piece, float depth, Func<float, float>? line = null, Func<SKPoint, float>? carried = null)
    {
        puppet.Morph(piece, "BodyTurn", [.. Frame.Turns.Select(turn => (turn, turn == 0 ? null : (Func<SKPoint, SKPoint>)(p => Moved(p, turn, Turned))))]);
        puppet.Morph(piece, "HipTurn", (-1, p => Moved(p, -1, Narrowed)), (0, null), (1, p => Moved(p, 1, Narrowed)));

        SKPoint Moved(SKPoint p, float turn, Func<SKPoint, float, SKPoint> move)
        {
            if (line == null) return move(p, turn);
            var at = new SKPoint(line(p.Y), p.Y);
            return p + move(at, turn) - at;
        }

        SKPoint Narrowed(SKPoint p, float turn)
        {
            var u = Math.Clamp(p.X / Half(p.Y), -Reach, Reach);
            var share = Math.Clamp((p.Y - 380) / 70, 0, 1) * (1 - (carried?.Invoke(p) ?? 0));
            return new(p.X - Even(u) * frame.HipNarrowing(MathF.Sign(p.X), turn) * share, p.Y);
        }

        SKPoint Turned(SKPoint p, float turn)
        {
            var half = Half(p.Y);
            var u = Math.Clamp(p.X / half, -Reach, Reach);
            var belowNeck = Math.Clamp((p.Y - 130) / 110, .1f, 1) * Math.Clamp((540 - p.Y) / 170, .22f, 1);
            // the chest is round: the further it turns, the less its middle moves
            var aside = MathF.Sign(turn) * MathF.Pow(MathF.Abs(turn), .75f) * (.23f + depth * .009f) * half * (1 - Even(u)) * belowNeck;
            return new(p.X + aside - Even(u) * frame.Narrowing(MathF.Sign(p.X), turn) * Math.Clamp((380 - p.Y) / 150, 0, 1), p.Y);
        }
    }

    /// <summary>How far aside a line that runs down is at a height.</summary>
    public static float Along(SKPoint[] way, float y)
    {
        var below = Array.FindIndex(way, p => p.Y >= y);
        var next = below < 0 ? way.Length - 1 : Math.Max(1, below);
        var (from, to) = (way[next - 1], way[next]);
        return from.X + (to.X - from.X) * Math.Clamp((y - from.Y) / (to.Y - from.Y), 0, 1);
    }

    /// <summary>From 0 in the middle to 1 at both sides, rising evenly, so that nothing is squeezed more than the rest.</summary>
    static float Even(float across)
    {
        const float round = .2f;
        return (MathF.Sqrt(across * across + round * round) - round) / (MathF.Sqrt(1 + round * round) - round);
    }

    /// <summary>Half the width of the body, from the shoulders down.</summary>
    float Half(float y)
    {
        (float Y, float Half)[] places = [(205, frame.Shoulder), (275, frame.Chest), (Frame.WaistY, frame.Waist), (Frame.HipY, frame.Hip)];
        var next = Array.FindIndex(places, place => place.Y >= y);
        if (next <= 0) return places[next < 0 ? ^1 : 0].Half;
        var (upper, lower) = (places[next - 1], places[next]);
        return upper.Half + (lower.Half - upper.Half) * (y - upper.Y) / (lower.Y - upper.Y);
    }

    /// <summary>Half the width of a garment at a height below the chest.</summary>
    /// <param name="ease">how loosely it sits; loose cloth hangs past the waist</param>
    public float Width(float y, float ease)
    {
        var waist = frame.Waist + ease * .75f;
        var share = Math.Clamp((y - Frame.WaistY) / (Frame.HipY + 14 - Frame.WaistY), 0, 1);
        return waist + (frame.Hip + ease * .7f - waist) * MathF.Sin(share * MathF.PI / 2) + MathF.Max(0, y - Frame.HipY) * .13f;
    }

    /// <summary>The points of the right outline, from the top of the shoulder to the corner of the hem.</summary>
    /// <param name="hangs">how far it stands off the waist, where nothing ties it</param>
    /// <param name="isSleeved">then its shoulder runs on into the bow of the sleeve, without a notch between them</param>
    public string Flank(float ease, float hem, float hangs = 0, bool isSleeved = true)
    {
        var (s, lift) = (frame.Shoulder, 2 + ease * .25f);
        var (end, sunk, beside) = isSleeved ? (s - 5, 6.5f, s - 4) : (s - 14, 2, s - 6);
        float[] heights = [Frame.WaistY - 8, 420, 480];
        var below = heights.Where(y => y < hem - 24).Select(y => $"{Width(y, ease) + (y < 470 ? hangs : 0)},{y}");
        return $"{s * .6f},{frame.Slope(s * .6f) - lift} {end},{frame.Slope(end) - lift + sunk} {beside},214 "
            + $"{frame.Chest + ease * .6f},268 {frame.Chest * .7f + frame.Waist * .3f + ease * .7f + 1 + hangs * .6f},312 "
            + $"{string.Join(' ', below)} {Width(hem, ease)},{hem}!";
    }

    /// <summary>Light and folds. The right side lies in the shade.</summary>
    /// <param name="covered">by a jacket, between whose edges one sees smooth cloth alone</param>
    public void Drape(SKCanvas c, Shades tone, float ease, Cloth cloth, SKPath outline, bool covered = false)
    {
        var s = frame.Chest + ease * .6f;
        var relief = new PuppetRelief(outline, .9f, from: 214, to: outline.Bounds.Bottom - 24);
        // no island of shade where the waist draws in on the side of the lamp
        if (!covered) relief.Swell(new(-frame.Waist * .7f, Frame.WaistY - 4), frame.Waist * .8f, 74, (s - frame.Waist) * .6f);
        // between the edges of a jacket only what lies close to the right one is in its shade
        relief.Light(c, tone.Deep, cloth, covered ? .08f : .17f, begins: 178, within: 100);
        if (!covered) new PulledCloth(s, Width(Frame.WaistY, ease), tone.Deep).Draw(c, frame.Stance.Pressed);
        c.Cool(new(-s, 180), new(s * .9f, 860));
    }

    /// <summary>A strap that begins above the shoulder runs on over it to the back.</summary>
    public void OverShoulder(SKCanvas c, SKPath strap, Shades tone, Action paint)
    {
        // below the shoulders it may run further out than those
        const float beside = 800;
        SKPoint[] ridge = [.. Enumerable.Range(-12, 25).Select(i => frame.Shoulder * i / 10f).Select(x => new SKPoint(x, frame.Slope(x) - 6))];
        using var front = new SKPathBuilder();
        front.AddPoly([.. ridge, new(beside, ridge[^1].Y + 40), new(beside, 1000), new(-beside, 1000), new(-beside, ridge[0].Y + 40)], true);
        using var below = front.Detach();
        c.Inside(below, () =>
        {
            paint();
            using var edge = new Ribbon(ridge, _ => 2.2f).Outline;
            c.Inside(strap, () => c.Fill(edge, tone.Line));
        });
    }

    /// <summary>A high neck of cloth, which goes with the head.</summary>
    public void AddRoll(Action<SKCanvas> paint) =>
        puppet.Part("roll", 42, puppet.Along(p => p.Y, (118, "head"), (150, "neck"), (176, "chest")), paint, 26);

    /// <summary>A collar goes round behind the neck, where its inner side is seen.</summary>
    /// <param name="n">half the width of the neck with what is round it</param>
    /// <param name="top">the height behind the neck</param>
    public void AddNape(float n, Shades cloth, float top) => Round(puppet.Part("nape", 33, Hold, c =>
    {
        using var band = new Ribbon(Curve.Points($"{-n - 13},{top + 38} {-n - 7},{top + 14} 0,{top} {n + 7},{top + 14} {n + 13},{top + 38}"), _ => 9).Outline;
        c.Rim(band, cloth.Line, 2.2f);
        c.Down(band, top - 9, top + 40, cloth.Shade.Mix(cloth.Line, .15f), cloth.Shade.Mix(cloth.Line, .45f));
    }, 40), 14);

    /// <param name="isGrown">whether one sees the muscle that holds the head</param>
    public void AddNeck(Shades skin, bool isGrown) =>
        puppet.Part("neckSkin", 34, puppet.Along(p => p.Y, (104, "head"), (140, "neck"), (176, "chest")), c => Neck(c, skin, isGrown), 13);

    void Neck(SKCanvas c, Shades skin, bool isGrown)
    {
        var n = frame.Neck;
        using var neck = Curve.Both($"0,62! {n + 2},62! {n - 1.5f},100 {n},122 {n + 6},141 {n + 20},{frame.Slope(n + 20) + 2}! {n * .4f},172 0,174");
        c.Fill(neck, new SKPoint(0, 110), new SKPoint(0, 172), FaceParts.Lit(skin.Base).Mix(skin.Shade, .2f), skin.Base);
        c.Inside(neck, () =>
        {
            // the chin's shadow is round as the chin is, and falls to the right
            var low = MathF.Max(0, frame.Sunk - 14);
            using var chin = Curve.Closed($@"{-n - 20},40! {-n - 6},{104 + low} {-n * .55f},{128 + low} {n * .1f},{147 + low}
                {n * .7f},{150 + low} {n + 14},{138 + low}! {n + 20},40!");
            c.Soft(chin, new SKColor(0xFF, 0x6A, 0x58).Thin(.26f), 3.4f);
            c.Fill(chin, new SKPoint(0, 96), new SKPoint(0, 150 + low), skin.Shade.Mix(skin.Line, .42f), skin.Shade.Mix(skin.Line, .26f));
        });
        if (isGrown) c.Stroke($"{-n * .5f},142 {-n * .34f},156 {-n * .1f},172", 3, skin.Shade.Mix(skin.Line, .25f), .7f, .02f);
        foreach (var side in new[] { -1, 1 })
            c.Stroke($"{side * (n + 1)},70 {side * (n - 2)},102 {side * n},122 {side * (n + 6)},141 {side * (n + 20)},{frame.Slope(n + 20) + 1}",
                2.8f, skin.Line, end: .4f);
    }
}
