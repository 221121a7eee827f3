using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

static class RigPieces
{
    static readonly RigSwitch[] Never = [new(0, 0, 0)];

    /// <summary>The same rig with some of its parts hidden, whatever it does.</summary>
    /// <param name="shows">by a part's number, from the rearmost</param>
    public static Rig Only(this Rig rig, Func<int, bool> shows) =>
        rig with { Parts = [.. rig.Parts.Select((part, i) => shows(i) ? part : part with { Switches = Never })] };

    /// <summary>The same rig with smaller pictures of its parts.</summary>
    public static Rig Shrunk(this Rig rig, float size)
    {
        var (width, height) = (rig.Atlas.Width * size, rig.Atlas.Height * size);
        return rig with
        {
            Atlas = Picture.Draw((int)MathF.Ceiling(width), (int)MathF.Ceiling(height),
                c => c.DrawImage(rig.Atlas, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear))),
            Parts = [.. rig.Parts.Select(part => part with { Points = Array.ConvertAll(part.Points, point => point with { Texture = point.Texture * size }) })],
        };
    }
}
