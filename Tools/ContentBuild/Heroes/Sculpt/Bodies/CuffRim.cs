using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The opening of a sleeve, through which a wrist comes.</summary>
/// <param name="place">its middle; up is the way out of it</param>
sealed class CuffRim(Place place, float wide, float deep)
{
    /// <summary>Draws the heel of a much bent hand together, which would else come through the cloth.</summary>
    public void Gather(Form skin)
    {
        for (var i = 0; i < skin.Points.Count; i++)
        {
            var from = place.From(skin.Points[i]);
            // a thumb may stand off as soon as it is out
            var more = from.Y > 0 ? from.Y * (.5f + .6f * from.Y) : 0;
            var far = new Vector2(from.X / (wide + more), from.Z / (deep + more)).Length();
            if (far > 1) skin.Points[i] = place.At(from.X / far, from.Y, from.Z / far);
        }
    }
}
