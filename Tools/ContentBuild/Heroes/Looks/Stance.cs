namespace Pelso.ContentBuild.Heroes;

/// <summary>How a hero usually stands, by which clothes fall.</summary>
/// <param name="Free">the side of the leg that bears less weight, and so is bent</param>
/// <param name="IsAstride">the leg that bears the weight slants outwards too, and both feet point that way</param>
/// <param name="Pressed">the side on which the body is short, because the chest leans there</param>
/// <param name="Turned">the side to which the chest turns, on which one sees less of it</param>
/// <param name="Further">the side of the leg that is further from us; 0: both are as near</param>
/// <param name="Ahead">whether the right leg comes a whole step towards us</param>
sealed record Stance(int Free, bool IsAstride, int Pressed, Stance.Leg Left, Stance.Leg Right, int Turned = 0, int Further = 0,
    bool Ahead = false)
{
    public static readonly Stance Usual = new(1, false, -1, new(0, 0), new(0, 0));

    /// <summary>The side of the leg that lies before the other. One that is raised across the body does.</summary>
    public int Near => Ahead || Right.Raised < -60 ? 1 : -1;

    public Leg On(int side) => side < 0 ? Left : Right;

    /// <param name="Raised">degrees by which the thigh points outwards</param>
    /// <param name="Bent">the knee, below 0 for a shin that comes back inwards</param>
    public readonly record struct Leg(float Raised, float Bent)
    {
        /// <summary>Whether the thigh lies so flat that its outer side is the upper one, and gets the light.</summary>
        public bool IsFlat => Raised > 40;
    }
}
