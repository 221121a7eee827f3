namespace Pelso.ContentBuild.Heroes;

/// <summary>How the lips part when a hero smiles, laughs, shouts or talks.</summary>
enum LaughKind { Bowl, Wedge, Moon, Shell, Gate, Pip, Tilt, Roar }

/// <summary>The two lips of a mouth that smiles, from corner to corner. Less far open it keeps its form.</summary>
/// <param name="Teeth">how far down the upper ones reach</param>
sealed record OpenMouth(SKPoint[] Upper, SKPoint[] Lower, float Teeth)
{
    /// <summary>Teeth that fill the mouth.</summary>
    const float Clenched = 20;

    /// <summary>At its widest: x in tenths of half the usual width, y in units of the figure; the lower lip between the corners.</summary>
    static readonly Dictionary<LaughKind, OpenMouth> Forms = new()
    {
        [LaughKind.Bowl] = Of("-10,-7 -5.4,-2.2 0,-.4 5.4,-2.2 10,-7", "-8.2,3.6 -4.8,14.2 0,18 4.8,14.2 8.2,3.6", 6.6f),
        // nearly three-cornered, as children draw it
        [LaughKind.Wedge] = Of("-9.6,-6.6 -5,-4 0,-3.4 5,-4 9.6,-6.6", "-7.4,4 -3.6,13.4 0,16.4 3.6,13.4 7.4,4", 4.6f),
        // a broad sickle full of teeth
        [LaughKind.Moon] = Of("-11.4,-8.6 -6.4,-2.2 0,.4 6.4,-2.2 11.4,-8.6", "-10,-.2 -6.2,11.4 0,16.8 6.2,11.4 10,-.2", 7),
        // rows of large teeth between corners that are drawn up
        [LaughKind.Shell] = Of("-10.6,-9.4 -6,-3.8 0,-1.6 6,-3.8 10.6,-9.4", "-8.8,1.8 -5.2,12 0,16 5.2,12 8.8,1.8", 9.4f),
        // with the whole jaw: from the nose nearly down to the chin
        [LaughKind.Gate] = Of("-11.4,-10.4 -6.2,-5.4 0,-3.6 6.2,-5.4 11.4,-10.4", "-9.5,4 -5.7,17.6 0,23 5.7,17.6 9.5,4", 7.4f),
        [LaughKind.Pip] = Of("-6.6,-4.2 -3.4,-3.1 0,-2.7 3.4,-3.1 6.6,-4.2", "-5.8,4.6 -3.2,11 0,12.6 3.2,11 5.8,4.6", 3.4f),
        // bares the teeth on one side only
        [LaughKind.Tilt] = Of("-11.6,-9.4 -6.4,-2.8 -.6,0 4.4,.6 8.6,-1", "-9.9,-.6 -6.4,9.8 -.9,14.8 4.4,11 7.2,4.6", 7),
        // from a whole belly: up to both cheeks, and over the teeth one looks into the throat
        [LaughKind.Roar] = Of("-12.4,-12.4 -7,-4.8 0,-1.6 7,-4.8 12.4,-12.4", "-10.8,1 -6.6,17 0,22.8 6.6,17 10.8,1", 8.6f),
    };

    static OpenMouth Of(string upper, string lower, float teeth) => new(Curve.Points(upper), Curve.Points(lower), teeth);

    /// <param name="wide">half the usual width</param>
    /// <param name="lift">1 pulls the corners up as far as in a grin</param>
    /// <param name="open">1 is as far as they part</param>
    public static OpenMouth Of(LaughKind kind, float wide, float lift, float open)
    {
        var form = Forms[kind];
        SKPoint[] upper = [.. form.Upper.Select(p => new SKPoint(p.X * wide / 10, p.Y * lift))];
        var between = form.Lower.Select((p, i) =>
        {
            var x = p.X * wide / 10;
            var closed = EyeShape.At(upper, x);
            // lips part in the middle first, and their corners stay pointed
            var parted = i == 0 || i == form.Lower.Length - 1 ? open * open : open;
            return new SKPoint(x, closed + (p.Y - closed) * parted);
        });
        var teeth = kind switch
        {
            _ when open < .4f => 0,
            // behind a small mouth they show only in a call
            LaughKind.Pip when open < .75f => 0,
            LaughKind.Moon or LaughKind.Tilt when open < .9f => Clenched,
            _ => form.Teeth,
        };
        return new(upper, [upper[0], .. between, upper[^1]], teeth);
    }
}
