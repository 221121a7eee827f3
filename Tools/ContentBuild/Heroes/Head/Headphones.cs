namespace Pelso.ContentBuild.Heroes;

/// <summary>A bow over the head, and a cup on each ear: when the head turns, the nearer one shows its face and the other its edge.</summary>
static class Headphones
{
    public const float Ear = 114, Height = 22;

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
