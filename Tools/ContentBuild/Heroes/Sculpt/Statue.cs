using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hero's body, suit and weapon, posed for the rarest card.</summary>
abstract class Statue
{
    /// <summary>Where the face is on the card.</summary>
    public abstract Vector2 Face { get; }

    /// <summary>Pixels per centimetre at the face.</summary>
    public abstract float Scale { get; }

    /// <summary>From the lens to the face.</summary>
    public virtual float Away => 155;

    /// <summary>Of the head, to the right.</summary>
    public virtual float Tilt => 0;

    public abstract Vector3 Eyes { get; }
    public abstract void Build(Sculpture clay);

    /// <summary>Parts of the flat figure that lie far behind.</summary>
    public virtual bool KeepsFlat(string part) => false;

    public static bool Has(int hero) => hero is 2 or 3 or 4 or 8;

    public static Statue Of(int hero, Suit suit) => hero switch
    {
        2 => new ClawStatue(suit),
        3 => new ShearsStatue(suit),
        4 => new RulerStatue(suit),
        8 => new AnchorStatue(suit),
        _ => throw new NotSupportedException($"hero {hero} has no statue"),
    };
}
