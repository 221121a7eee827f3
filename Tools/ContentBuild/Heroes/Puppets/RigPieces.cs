using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

static class RigPieces
{
    static readonly RigSwitch[] Never = [new(0, 0, 0)];

    /// <summary>The same rig with some of its parts hidden, whatever it does.</summary>
    /// <param name="shows">by a part's number, from the rearmost</param>
    public static Rig Only(this Rig rig, Func<int, bool> shows) =>
        rig with { Parts = [.. rig.Parts.Select((part, i) => shows(i) ? part : part with { Switches = Never })] };
}
