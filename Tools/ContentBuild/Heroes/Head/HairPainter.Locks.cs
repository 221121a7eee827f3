namespace Pelso.ContentBuild.Heroes;

sealed partial class HairPainter
{
    void Lay(SKCanvas c, HairLock one, float top, float bottom, float light, SKPath behind)
    {
        var (part, band) = (one.Part, one.Band);
        var away = Away(one);
        var tone = part.End == LockEnd.Streak ? Shades.Hair(_look.Streak) : Turned(away);
        var tip = _look.Tip.Mix(tone.Shade, .5f * away);
        SKColor[] run = part.End == LockEnd.Streak ? [tone.Base, tone.Base.Mix(tone.Light, .3f)]
            : [tone.Base.Mix(tone.Shade, .12f), tone.Base, tone.Base.Mix(tip, .45f), tip];
        if (part.Layer == HairLayer.Fringe || part is { Layer: HairLayer.Side or HairLayer.Top, End: LockEnd.Plain or LockEnd.Soft })
            // a lock that hangs moves against the spikes that stand behind it
            c.Inside(part.Layer == HairLayer.Side ? _cut.OverFace : _cut.Crown, () =>
            {
                var isOuter = part.Layer == HairLayer.Side || part.Width >= 54;
                using var thrown = one.Thrown(isOuter ? new(5, 12) : new(3, 6));
                // where the outermost locks swing inwards no shadow may stay behind in the air
                if (_cut.Lit[0] is { } edge) c.ClipPath(edge, SKClipOperation.Difference, true);
                var deep = _tone.Shade.Mix(_tone.Line, .18f + .24f * away);
                c.Fill(thrown, part.Layer == HairLayer.Top ? deep : deep.Thin(isOuter ? .84f : .62f));
            });
        if (part.Layer == HairLayer.Back)
            c.Inside(behind, () =>
            {
                using var thrown = one.Thrown(new(6, 20));
                c.Fill(thrown, _fallen.Thin(.72f));
            });
        var painted = new HairStrokes(tone, run, top, bottom);
        foreach (var beneath in one.Beneath) painted.Strand(c, beneath, .1f, 1.2f);
        var start = part switch
        {
            { Layer: HairLayer.Back } => .5f,
            { End: LockEnd.Spike } => .3f,
            { Layer: HairLayer.Fringe } when !_look.Stands => .36f,
            // what is swept over the crown stands out from it
            { Layer: HairLayer.Top } when _look.IsSmooth => .04f,
            _ => .42f,
        };
        if (part is not { End: LockEnd.Curl, Layer: HairLayer.Side }) OuterEdge(c, one, painted, behind);
        if (part.End == LockEnd.Blunt) painted.Sheet(c, one);
        else if (part.End == LockEnd.Curl) painted.Curl(c, one);
        else if (part is { Layer: HairLayer.Fringe, End: not LockEnd.Spike })
        {
            painted.Clump(c, band, start);
            if (band.Length >= 1.4f * Long && part.End != LockEnd.Soft) painted.Parted(c, band, HairCrown.End(band, 0));
        }
        else
        {
            var isBroad = !one.IsTail && part is { Width: >= Broad, Layer: HairLayer.Side or HairLayer.Back } && band.Length >= Long && Shows(one);
            painted.Strand(c, band, start, HairStrokes.Outline, isBroad);
            if (one.IsTail) painted.LightSide(c, band);
            else if (part.Width >= 30)
            {
                if (!isBroad) painted.Furrows(c, band, part.Layer == HairLayer.Top || part.Width > 70);
                if (isBroad) painted.Parted(c, band);
                else if (band.Length >= 190) painted.LightSide(c, band);
                else if (part.Layer == HairLayer.Top) painted.Hairs(c, band);
                if (part.Layer == HairLayer.Back && _look.Of(HairLayer.Tie).Any()) painted.Gathered(c, band);
            }
        }
        // round the face it is deeper, so that the face stands out
        if (part is { End: not LockEnd.Streak, Layer: HairLayer.Fringe or HairLayer.Side })
            c.Inside(one.Outline, () => c.Spot(0, 30, 136, 136, tone.Shade.Mix(tone.Line, .2f).Thin(.62f - .3f * _dark), .55f));
        if (part.End != LockEnd.Streak) _shine.Draw(c, one, Over(one), light, away);
        Glow(c, one, _look.Tip.Mix(tone.Base, .3f * away));
        if (part.Layer != HairLayer.Back) Volume(c, one.Outline, part.End == LockEnd.Streak ? tone : _tone);
        else
        {
            Fallen(c, one.Outline);
            // the nape lies under the whole head
            if (Nape.Contains(band.End)) c.Fill(one.Outline, _fallen.Thin(.8f));
        }
        if (part.Layer == HairLayer.Back || part.End == LockEnd.Streak) return;
        var (root, rise) = (band.Beside(0, 0), band.Beside(MathF.Min(.5f, 62 / band.Length), 0));
        if (part.Layer == HairLayer.Side)
            c.Fill(one.Outline, root, rise, tone.Shade.Mix(tone.Line, .2f).Thin(.46f), tone.Shade.WithAlpha(0));
    }

    /// <summary>The shadow of the head on what hangs behind it: one calm shape through all locks, soft where it leaves the face.</summary>
    void Fallen(SKCanvas c, SKPath behind) => c.Inside(behind, () => c.Spot(8, 52, 168, 150, _fallen.Thin(.92f), .62f));

    /// <summary>Light shines through the ends of hair that stands up or hangs far down.</summary>
    static void Glow(SKCanvas c, HairLock one, SKColor tip)
    {
        var strength = (one.Part.End, one.Part.Layer) switch
        {
            (LockEnd.Spike, _) => .85f,
            (LockEnd.Plain or LockEnd.Soft, HairLayer.Side or HairLayer.Back) => .5f,
            _ => 0,
        };
        if (strength == 0) return;
        var (from, to) = (one.Band.Point(.28f, 0), one.Band.Point(.94f, 0));
        c.Fill(one.Outline, from, to, tip.WithAlpha(0), tip.Thin(.44f * strength), tip.Thin(strength));
    }

    /// <summary>The outline is heavier where the lock is the edge of the whole head: beside it, at the temples and above the crown.</summary>
    void OuterEdge(SKCanvas c, HairLock one, HairStrokes painted, SKPath behind)
    {
        c.Save();
        var hangs = one.Part.Layer is HairLayer.Side or HairLayer.Back;
        c.ClipPath(hangs ? behind : one.Part.Layer == HairLayer.Top ? _cut.Within : _cut.OverFace, SKClipOperation.Difference, true);
        if (!hangs && !_look.IsShaven) c.ClipRect(Forehead, SKClipOperation.Difference, true);
        if (one.Part.End == LockEnd.Curl) c.Rim(one.Outline, _tone.Line, HairStrokes.Silhouette);
        else painted.Strand(c, one.Band, .04f, HairStrokes.Silhouette);
        c.Restore();
    }

    /// <summary>
    /// How far a lock lies from the lamp, in two clean steps: so the dark side of the head ends where a lock does.
    /// A tail is round in itself, and only a little darker than the head.
    /// </summary>
    static float Away(HairLock one) => (one.Band.Point(.5f, 0).X, one.Part.Layer) switch
    {
        ( > 18, HairLayer.Back) => .25f,
        ( > 50, not HairLayer.Back) => 1,
        ( > 16, not HairLayer.Back) => .5f,
        _ => 0,
    };

    /// <summary>The colours of a lock that is turned from the lamp: each a step darker, so that it keeps its light and shade.</summary>
    Shades Turned(float away) => away == 0 ? _tone with { Base = _tone.Base.Mix(_tone.Light, .1f) }
        : new(_tone.Base.Mix(_tone.Shade, .82f * away), _tone.Shade.Mix(_deep, .84f * away), _tone.Light.Mix(_tone.Base, .6f * away), _tone.Line);

    /// <summary>Light from the upper left, dusk at the lower right, and the coloured rim of the whole head of hair.</summary>
    void Volume(SKCanvas c, SKPath within, Shades tone) => c.Inside(within, () =>
    {
        c.Spot(-58, -112, 122, 96, tone.Light.Thin(.2f), .05f);
        c.Spot(132, -10, 92, 180, tone.Shade.Mix(tone.Line, .1f).Thin(.4f), .05f);
        c.Save();
        // not beside the face, where no light comes from behind
        using var beside = _standsBeside ? Curve.Oval(20, -16, 130, 112) : Curve.Poly(-90, -104, 62, -104, 102, -50, 102, 70, -90, 70);
        c.ClipPath(beside, SKClipOperation.Difference, true);
        // it takes on the hair's own colour, or it would lie beside the outline like a second one
        var dark = tone == _tone ? _dark : 0;
        var glow = tone.Light.Mix(_rim, .35f).Mix(new SKColor(0x8E, 0xB8, 0xFF), .5f * dark).Thin(_pale);
        foreach (var (edge, strength) in _cut.Lit.Zip([.30f + .34f * dark, .42f + .5f * dark]))
        {
            if (edge == null) continue;
            // it ends where the hair is short
            if (_look.IsShaven) c.Fill(edge, new SKPoint(0, -180), new SKPoint(0, -128), glow.Thin(strength * .5f), glow.WithAlpha(0));
            else c.Fill(edge, new SKPoint(20, -160), new SKPoint(96, -100), glow.WithAlpha(0), glow.Thin(strength));
        }
        c.Restore();
    });
}
