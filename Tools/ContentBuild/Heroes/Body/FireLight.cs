namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A weapon that burns shines on its wearer from the right: cheek and chest have a broad warm plane each, the arm one of embers and,
/// towards the edge, one of the flame's own colour. All have a clear border that follows the form. The side of the trunk that is turned away lies deeper.
/// </summary>
sealed class FireLight(Frame frame, SKColor flame)
{
    const float Beyond = 600;

    static readonly SKColor _dusk = new(0xC6, 0xB6, 0xDE), _ember = new(0xFF, 0x3C, 0x38), _orange = new(0xFF, 0x80, 0x20),
        _gold = new(0xFF, 0xB4, 0x30);

    static readonly string[] _trunk = ["body", "armhole"], _arm = ["armR", "foreR", "elbowRimR"];

    /// <summary>Yellow alone would make blue cloth green, and orange would make white cloth look like skin.</summary>
    readonly SKColorFilter _glow = Light(_ember, .26f), _shine = Light(flame.Mix(_orange, .4f), .5f), _lit = Light(_gold, .42f),
        _blush = Light(flame.Mix(_orange, .4f), .18f), _deep = ClearShade.Of(_dusk);

    /// <returns>how to paint a part in this light</returns>
    public Action<SKCanvas> On(string part, Action<SKCanvas> paint)
    {
        if (part == "face") return c => Draw(c, paint, (_blush, Cheek()));
        if (Begins(_trunk)) return c => Draw(c, paint, (_deep, Far()), (_lit, Chest()));
        return Begins(_arm) ? c => Draw(c, paint, (_glow, Arm(0)), (_shine, Arm(.5f))) : paint;

        bool Begins(string[] forms) => forms.Any(form => part.StartsWith(form, StringComparison.Ordinal));
    }

    static void Draw(SKCanvas c, Action<SKCanvas> paint, params (SKColorFilter Light, SKPath Plane)[] planes)
    {
        using var form = Painting.Record(paint);
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.DrawPicture(form);
            foreach (var (light, plane) in planes)
            {
                using var lit = new SKPaint { ColorFilter = light, BlendMode = SKBlendMode.SrcATop };
                c.Save();
                c.ClipPath(plane, SKClipOperation.Intersect, true);
                c.SaveLayer(lit);
                c.DrawPicture(form);
                c.Restore();
                c.Restore();
                plane.Dispose();
            }
        });
    }

    /// <summary>Every colour takes on some of the light's. Outlines take on less, as they have none of their own.</summary>
    static SKColorFilter Light(SKColor color, float strength)
    {
        return SKColorFilter.CreateColorMatrix([.. Row(color.Red, 0), .. Row(color.Green, 1), .. Row(color.Blue, 2), 0, 0, 0, 1, 0]);

        float[] Row(byte light, int channel)
        {
            var row = new float[5];
            row[channel] = 1 - strength * (1 - light / 255f);
            row[4] = strength * light / 255;
            return row;
        }
    }

    static SKPath Cheek() => Curve.Closed($"70,-6! 44,22 36,52 44,76 14,116! {Beyond},116! {Beyond},-6!");

    SKPath Chest()
    {
        var (s, w, h) = (frame.Chest, frame.Waist, frame.Hip);
        // of a body that turns to the fire one sees the lit half narrow
        var near = frame.Stance.Turned > 0 ? 0 : .26f;
        return Curve.Closed($@"{s * (near + .2f)},120! {s * (near + .16f)},190 {s * (near + .26f)},246 {s * (near + .64f)},296! {w * (near + .5f)},340
            {w * (near + .48f)},384 {h * (near + .6f)},440 {h * (near + .9f)},500! {Beyond},500! {Beyond},120!");
    }

    SKPath Far()
    {
        var (s, w, h) = (frame.Chest, frame.Waist, frame.Hip);
        return Curve.Closed($@"{-s * .5f},120! {-s * .56f},190 {-s * .5f},250 {-s * .24f},306! {-w * .5f},340 {-w * .42f},400 {-h * .3f},540! {-Beyond},540!
            {-Beyond},120!");
    }

    SKPath Arm(float near)
    {
        var (joint, elbow, wrist, r) = (frame.ArmJoint(1), frame.Elbow(1), frame.Wrist(1), frame.Build.Arm);
        near *= r;
        return Curve.Closed($@"{joint.X + r + near},{joint.Y + 10}! {joint.X + r * .3f + near},{joint.Y + 60} {elbow.X + near},{elbow.Y - 40}
            {elbow.X + r * .5f + near},{elbow.Y + 6}! {elbow.X + near},{elbow.Y + 50} {wrist.X - r * .1f + near * .5f},{wrist.Y}! {wrist.X},{wrist.Y + 60}!
            {Beyond},{wrist.Y + 60}! {Beyond},{joint.Y}!");
    }
}
