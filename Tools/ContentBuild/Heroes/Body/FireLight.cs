using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A weapon that burns shines on its wearer from the right: cheek, chest, arm and leg have a broad warm plane each, with a clear border
/// that follows the form. The side of the trunk that is turned away lies deeper.
/// </summary>
/// <param name="isBroad">a flame's light; lightning's is thin, and reaches no more than the edges</param>
sealed class FireLight(Frame frame, bool isBroad)
{
    const float Beyond = 600;

    static readonly string[] _trunk = ["body", "armhole"], _arm = ["armR", "foreR", "elbowRimR"], _leg = ["legR", "kneeR", "shinR", "shortsR"];

    static readonly SKColorFilter _blush = Light("2E1A09", "FFF8E2"), _ember = Light("8E3212", "FFE89C"), _deep = ClearShade.Of(Tone.Hex("C6B6DE"));

    /// <returns>how to paint a part in this light</returns>
    public Action<SKCanvas> On(string part, Action<SKCanvas> paint)
    {
        if (part == "face") return c => Draw(c, paint, (_blush, Cheek()));
        if (Begins(_trunk)) return c => Draw(c, paint, isBroad ? [(_deep, Far()), (_ember, Chest())] : [(_deep, Far())]);
        if (!isBroad) return paint;
        if (Begins(_arm)) return c => Draw(c, paint, (_ember, Arm()));
        return Begins(_leg) ? c => Draw(c, paint, (_ember, Leg())) : paint;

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

    /// <summary>One colour of light would make blue cloth green or white cloth look like skin, so black and white each tell what becomes of them.</summary>
    static SKColorFilter Light(string black, string white)
    {
        var (dark, light) = (Tone.Hex(black), Tone.Hex(white));
        return SKColorFilter.CreateColorMatrix(
            [.. Row(dark.Red, light.Red, 0), .. Row(dark.Green, light.Green, 1), .. Row(dark.Blue, light.Blue, 2), 0, 0, 0, 1, 0]);

        static float[] Row(byte from, byte to, int channel)
        {
            var row = new float[5];
            row[channel] = (to - from) / 255f;
            row[4] = from / 255f;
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

    SKPath Arm()
    {
        var (joint, elbow, wrist, r) = (frame.ArmJoint(1), frame.Elbow(1), frame.Wrist(1), frame.Build.Arm);
        return Curve.Closed($@"{joint.X + r},{joint.Y + 10}! {joint.X + r * .3f},{joint.Y + 60} {elbow.X},{elbow.Y - 40}
            {elbow.X + r * .5f},{elbow.Y + 6}! {elbow.X},{elbow.Y + 50} {wrist.X - r * .1f},{wrist.Y}! {wrist.X},{wrist.Y + 60}!
            {Beyond},{wrist.Y + 60}! {Beyond},{joint.Y}!");
    }

    SKPath Leg()
    {
        var (joint, knee, r) = (frame.LegJoint(1), frame.KneeJoint(1), frame.Build.Leg);
        // narrow along thigh and knee, and gone before the foot, which is far from the flame
        return Curve.Closed($@"{joint.X + r * 1.5f},{joint.Y + 50}! {joint.X + r * .98f},{joint.Y + 120} {knee.X + r * .68f},{knee.Y - 90}
            {knee.X + r * .74f},{knee.Y}! {knee.X + r * .56f},{knee.Y + 40} {knee.X + r * .7f},{knee.Y + 90} {knee.X + r * 1.3f},{knee.Y + 140}!
            {Beyond},{knee.Y + 140}! {Beyond},{joint.Y}!");
    }
}
