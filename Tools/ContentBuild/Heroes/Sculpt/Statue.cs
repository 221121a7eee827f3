using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// A hero's body, suit and weapon as forms in space, posed for the rarest card. A pose places hips and chest, says where wrists and ankles are, and the
/// joints between follow. The head is painted as elsewhere; cards.tsv tells where the face is, how large the hero is and how the head tilts.
/// </summary>
abstract class Statue
{
    /// <summary>The place between the eyes.</summary>
    public abstract Vector3 Eyes { get; }

    /// <summary>From the lens to the face: the nearer it is, the more what comes at the viewer grows.</summary>
    public virtual float Away => 155;

    /// <summary>Beside a grown-up; the head is as large as theirs.</summary>
    public virtual float Tall => 1;

    /// <summary>On which the hero stands, if that belongs to the place behind and not to the forms.</summary>
    public virtual Place? StandsOn => null;

    /// <summary>The top of a table among the forms, which is darker round what touches it.</summary>
    public virtual Place? Table => null;

    /// <summary>Whether hair flies before the ground that belongs to the pose.</summary>
    public virtual bool IsGroundBehind => false;

    /// <summary>The shade round what touches the head, which falls on all that lies there.</summary>
    public virtual SKColor Contact => Tone.Hex("6A2048");

    /// <summary>What of the head would be in the way, such as hair across the throat, by the name of its part.</summary>
    public virtual bool Hides(string part) => false;

    /// <summary>Whether it belongs to the hands that lie on something which is painted after the body.</summary>
    public virtual bool IsHand(Form form) => form.IsBefore;

    public abstract void Build(Sculpture clay);

    Lazy<Sculpture>? _mould;

    /// <summary>It is changed in many ways, and from now on built for the first of them alone.</summary>
    public Statue Moulded()
    {
        _mould = new(() =>
        {
            var clay = new Sculpture();
            Build(clay);
            return clay;
        });
        return this;
    }

    /// <summary>For whoever changes it afterwards.</summary>
    public void Cast(Sculpture clay)
    {
        if (_mould == null) Build(clay);
        else clay.Copy(_mould.Value);
    }

    /// <summary>Pieces that are drawn in place of forms, from the rearmost on, as they lie on the hero's card.</summary>
    public virtual Action<SKCanvas>[] Drawn => [];
}
