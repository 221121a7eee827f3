using System.Numerics;

namespace Pelso.Engine.Rigs;

/// <summary>
/// A jointed picture: parts painted once into an atlas, hung on a tree of nodes and moved as textured meshes.
/// All places are those of the resting figure, y down; parts are listed from back to front.
/// </summary>
public sealed record Rig(SKImage Atlas)
{
    /// <summary>The place of the resting figure that stands at the pivot of whatever shows it.</summary>
    public Vector2 Origin { get; init; }

    /// <summary>Units of the game per unit of the rig.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Parents stand before their children.</summary>
    public IReadOnlyList<RigNode> Nodes { get; init; } = [];
    public IReadOnlyList<RigParameter> Parameters { get; init; } = [];
    public IReadOnlyList<RigPart> Parts { get; init; } = [];
    public IReadOnlyList<RigBend> Bends { get; init; } = [];
    public IReadOnlyList<RigMorph> Morphs { get; init; } = [];
    public IReadOnlyList<RigSway> Sways { get; init; } = [];
    public IReadOnlyList<RigClip> Clips { get; init; } = [];

    public int FindNode(string name) => Find(Nodes, name, static node => node.Name);
    public int FindParameter(string name) => Find(Parameters, name, static parameter => parameter.Name);
    public RigClip? FindClip(string name) => Find(Clips, name, static clip => clip.Name) is >= 0 and var i ? Clips[i] : null;

    /// <summary>The first of the clips whose names begin with most of the same words; one that also ends alike goes before the others.</summary>
    public RigClip? NearestClip(string name)
    {
        var wanted = name.Split('_');
        return Clips.MaxBy(clip =>
        {
            var words = clip.Name.Split('_');
            return (words.AsSpan().CommonPrefixLength(wanted), words[^1] == wanted[^1]);
        });
    }

    /// <summary>The same rig with some of its parts hidden, whatever it does.</summary>
    /// <param name="shows">by a part's number, from the rearmost</param>
    public Rig Only(Func<int, bool> shows) =>
        this with { Parts = [.. Parts.Select((part, i) => shows(i) ? part : part with { Switches = RigSwitch.Never })] };

    static int Find<T>(IReadOnlyList<T> list, string name, Func<T, string> of)
    {
        for (var i = 0; i < list.Count; i++)
            if (of(list[i]) == name) return i;
        return -1;
    }
}

/// <param name="Parent">place in the list of nodes; -1 for the root</param>
public sealed record RigNode(string Name, int Parent, Vector2 Pivot, RigSpring? Spring = null);

/// <summary>Lets a node lag behind its parent like hair or cloth.</summary>
/// <param name="Tip">end of the hanging piece; with the pivot it gives length and direction</param>
/// <param name="Drag">how much of the parent's movement it resists, 0 to 1</param>
/// <param name="Hang">how far it keeps hanging straight while its parent leans, 0 to 1</param>
/// <param name="Wind">degrees that it drifts to and fro at rest</param>
public sealed record RigSpring(Vector2 Tip, float Stiffness = 60, float Damping = 7, float Drag = 1, float Hang = .5f, float Wind = 1.5f);

/// <param name="Steps">takes only whole states, such as the shape of a hand: never blended</param>
/// <param name="Blinks">falls to 0 and comes back when the figure blinks</param>
public sealed record RigParameter(string Name, float Min, float Max, float Rest, bool Steps = false, bool Blinks = false);

/// <summary>A mesh with its piece of the atlas.</summary>
/// <param name="Triangles">three places in the list of points each</param>
/// <param name="Rim">points along the outline, for parts that clip others</param>
/// <param name="ClippedBy">part within whose rim this one is shown; -1 for none</param>
/// <param name="Opacity">parameter that fades the part; -1 for none</param>
public sealed record RigPart(string Name, RigPoint[] Points, ushort[] Triangles, ushort[] Rim, int ClippedBy = -1, int Opacity = -1)
{
    /// <summary>Parameter ranges in which the part is shown; all of them must hold.</summary>
    public RigSwitch[] Switches { get; init; } = [];
}

/// <param name="Place">in the resting figure</param>
/// <param name="Texture">pixel in the atlas</param>
/// <param name="Share">how much of the movement comes from node B, 0 to 1</param>
public readonly record struct RigPoint(Vector2 Place, Vector2 Texture, ushort A, ushort B, float Share);

public readonly record struct RigSwitch(int Parameter, float From, float To)
{
    internal static readonly RigSwitch[] Never = [new(0, 0, 0)];
}

public enum RigChannel : byte { X, Y, Angle, ScaleX, ScaleY }

/// <summary>A parameter moves a node: amounts at some of its values, straight between them.</summary>
public sealed record RigBend(int Parameter, int Node, RigChannel Channel, float[] At, float[] Amounts);

/// <summary>A parameter moves the points of a part. No moves at a value: the resting shape.</summary>
public sealed record RigMorph(int Parameter, int Part, float[] At, Vector2[]?[] Moves);

/// <summary>A parameter swings by itself, for breathing and idle sway.</summary>
public sealed record RigSway(int Parameter, float Amount, float Period, float Phase);

public sealed record RigClip(string Name, float Length, RigTrack[] Tracks, RigCue[] Cues);

/// <summary>Values over time for a parameter, or for a node's channel when <paramref name="Node"/> is not -1.</summary>
public sealed record RigTrack(int Parameter, int Node, RigChannel Channel, RigKey[] Keys);

public enum RigEase : byte { Linear, Smooth, In, Out, Back, Step }

/// <param name="Ease">the way from this key to the next</param>
public readonly record struct RigKey(float Time, float Value, RigEase Ease);

/// <summary>Something that the game is told of when a clip passes it.</summary>
public sealed record RigCue(string Name, float Time);
