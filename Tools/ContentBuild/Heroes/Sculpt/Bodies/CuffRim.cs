using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The opening of a sleeve, through which a wrist comes.</summary>
/// <param name="way">out of it</param>
sealed class CuffRim(Vector3 middle, Vector3 way, float wide)
{
    /// <summary>Draws the heel of a much bent hand together, which would else come through the cloth.</summary>
    public void Gather(Form skin)
    {
        for (var i = 0; i < skin.Points.Count; i++)
        {
            var from = skin.Points[i] - middle;
            var high = Vector3.Dot(from, way);
            var aside = from - way * high;
            // a thumb may stand off as soon as it is out
            var room = wide + MathF.Max(0, high + .6f * high * MathF.Abs(high));
            if (aside.Length() is var far && far > room) skin.Points[i] -= aside * (1 - room / far);
        }
    }
}
