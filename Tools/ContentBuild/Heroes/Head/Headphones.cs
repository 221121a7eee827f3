namespace Pelso.ContentBuild.Heroes;

/// <summary>A bow over the head, and a cup on each ear: when the head turns, the nearer one shows its face and the other its edge.</summary>
static class Headphones
{
    public const float Ear = 114, Height = 22;

    /// <summary>A bow presses the hair down, which rises again on both sides.</summary>
    public static void Press(SKCanvas c, Ribbon bow, HeroLook look)
    {
        const float from = .12f, to = .88f;
        var hair = Shades.Hair(look.Hair.Color);
        using var pressed = bow.Slice(from, to, t => -1 - .6f * Deep(t), t => 1 + 1.3f * Deep(t));
        using var dent = bow.Slice(from, to, t => -1 - .2f * Deep(t), t => 1 + .5f * Deep(t));
        c.Inside(new HairPainter(look.Hair, look.Skin, look.Rim).Cut.Crown, () =>
        {
            c.Fill(pressed, hair.Shade.Thin(.8f));
            c.Fill(dent, hair.Shade.Mix(hair.Line, .4f));
        });

        static float Deep(float t) => MathF.Sin((t - from) / (to - from) * MathF.PI);
    }

    /// <param name="bow">with all that is fixed to it</param>
    /// <param name="cup">around its middle; by its side</param>
    public static void Add(Puppet puppet, Action<SKCanvas> bow, Action<SKCanvas, int> cup)
    {
        puppet.Node("headset", "head", 0, Height);
        // loose locks fall over it
        puppet.Part("headset", 151, puppet.On("headset"), bow);
        foreach (var (side, name) in Frame.Sides)
        {
            puppet.Node("cup" + name, "headset", side * Ear, Height);
            HeadTurn.Beside(puppet, "cup" + name, side);
            puppet.Part("cup" + name, 167, puppet.On("cup" + name), c => c.Move(side * Ear, Height, () => cup(c, side)));
        }
    }
}
