using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hero who has not yet drawn the weapon.</summary>
sealed class UnarmedStatue(Statue statue) : Statue
{
    public override Vector3 Eyes => statue.Eyes;
    public override float Away => statue.Away;
    public override float Tall => statue.Tall;

    public override void Build(Sculpture clay)
    {
        statue.Build(clay);
        clay.Forms.RemoveAll(static form => form.Part == FigurePart.Weapon);
    }
}
