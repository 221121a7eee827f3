using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Chaos: the face of a large figure that a stone has taken hold of.</summary>
enum RigKind { Small, Large, Chaos }

/// <summary>A moment of a motion: a row of motions.tsv.</summary>
/// <param name="Only">the heroes for whom it is; none: for all</param>
sealed record Moment(string Motion, int Id, RigKind Rig, float Time, string Pose, string Face, string Ease, string[] Cues, int[] Only, string Source)
{
    public bool IsTransformation => Motion.StartsWith("t_e", StringComparison.Ordinal);

    public static Moment Read(TextRow row, string source) =>
        new(row["motion"], row.Int("id"), row.Word<RigKind>("rig"), row.Float("time"), row["pose"], row["face"],
        row["ease"], row.Words("cues"),
        [.. row.Words("only").Select(word => int.TryParse(word, out var hero) ? hero : throw row.Wrong($"'{word}' in column 'only' is no hero"))],
        source);
}
