using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Breakfast for half the office fits in. Whoever holds it tosses one egg again and again.</summary>
sealed class FryingPan(Puppet puppet, Frame frame)
{
    const float Middle = 188, Half = 120, Deep = 54;

    /// <summary>It lies level when the hand points this far outwards.</summary>
    const float Level = 35;

    static readonly Shades Iron = Shades.Of(Tone.Hex("4A4A5E")), Wood = Shades.Of(Tone.Hex("A8703E"));

    /// <summary>Painted for a hand of the right side that points down, with the grip at 0,0.</summary>
    public static void Draw(SKCanvas c) => c.Move(0, 0, () =>
    {
        c.Part($"40,-13! 100,-16! 100,14! 40,12!", Iron, .5f);
        using var handle = Curve.Closed("-64,-12 -70,0 -64,12! 58,14! 58,-14!");
        c.Part(handle, Wood, 2.2f, .8f);
        c.Wood(handle, Tone.Hex("8A4A34"), 5);
        using var hole = Geo.Disc(-56, 0, 4.5f);
        c.Fill(hole, Wood.Line);
        using var wall = Geo.Oval(Middle, 26, Half - 10, Deep);
        c.Part(wall, Iron, 2.8f, 1);
        c.Stone(wall, Tone.Hex("A8A4BC"), 4);
        using var rim = Geo.Oval(Middle, 0, Half, Deep);
        c.Part(rim, Shades.Of(Iron.Light), 2.8f, 0);
        using var well = Geo.Oval(Middle, 4, Half - 13, Deep - 12);
        c.Fill(well, Iron.Line);
        // hot butter shines between the eggs
        c.Inside(well, () =>
        {
            c.Spot(Middle, 14, Half - 16, 34, Tone.Hex("C88A3A").Fade(.75f), .3f);
            c.Stroke($"{Middle - 84},-14 {Middle - 30},-34 {Middle + 40},-33", 6, Tone.Hex("FFE2A0").Fade(.9f));
        });
        foreach (var (x, y, wide) in new[] { (-60f, 12f, 45f), (22, 20, 44) })
        {
            c.Save();
            c.Translate(Middle + x, y);
            // seen from the side, as the pan is
            c.Scale(1, .72f);
            Egg(c, wide);
            c.Restore();
        }
    }, turn: Level);

    /// <summary>One egg flies straight up and comes back, and rests a moment before it flies again.</summary>
    public void Toss()
    {
        const float high = 190, beside = -6, front = 30;
        var grip = Frame.Down(frame.Wrist(1), 1, Hands.Grasp * frame.Build.Hand);
        var (sin, cos) = MathF.SinCos((Level - Frame.Hanging) * MathF.PI / 180);
        var (x, y) = (grip.X + (Middle + beside) * cos - front * sin, grip.Y + (Middle + beside) * sin + front * cos);
        puppet.Parameter("Toss", -1, 1);
        puppet.Sway("Toss", 1, 2.8f);
        puppet.Node("tossed", "handR", x, y);
        Frame.Plumb(puppet, "tossed", 1, "Arm", "Fore", "Wrist");
        puppet.Node("egg", "tossed", x, y);
        puppet.Bend("Toss", "egg", RigChannel.Y, [.. new[] { -1, -.93f, -.8f, -.6f, -.3f, 0, .3f, .6f, .8f, .93f, 1 }.Select(s => (s, -high * Flight(s)))]);
        puppet.Bend("Toss", "egg", RigChannel.Angle, (-.93f, 0), (0, 24), (.93f, 0));
        puppet.Part("egg", 81, puppet.On("egg"), c => c.Move(x, y, () => Egg(c, 48))).In("HandR", (float)HandShape.Carry);

        // thrown things slow down evenly on their way up; the parameter swings to and fro
        static float Flight(float swing)
        {
            var time = MathF.Asin(swing) / MathF.Asin(.93f);
            return MathF.Max(0, 1 - time * time);
        }
    }

    static void Egg(SKCanvas c, float half)
    {
        var (white, yolk) = (Shades.Of(Tone.Hex("FFFDF4")), Shades.Of(Tone.Hex("FFB52E")));
        using var round = Curve.Closed($@"{-half},2 {-half * .6f},-24 {half * .2f},-30 {half * .8f},-18 {half},6
            {half * .5f},27 {-half * .2f},24 {-half * .7f},26");
        c.Part(round, white, 1.8f, .8f);
        // fried crisp along its edge
        c.Inside(round, () =>
        {
            c.Line(round, Tone.Hex("E8A850").Fade(.55f), 9);
            c.Line(round, Tone.Hex("A85A28"), 3.6f);
        });
        c.Spot(3, 3, 27, 21, white.Shade.Fade(.9f), .5f);
        using var middle = Geo.Oval(0, -3, 20, 16);
        c.Rim(middle, yolk.Line.Mix(yolk.Base, .4f), 1.4f);
        c.Fill(middle, Tone.Hex("FFD24E"), yolk.Base, Tone.Hex("F07C1E"));
        c.Stroke($"-12,-6 -8,-12 1,-14", 5, Tone.White);
    }
}
