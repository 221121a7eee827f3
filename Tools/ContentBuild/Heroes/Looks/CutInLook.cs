using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How a hero comes at the viewer when it is that one's turn: a row of cutins.tsv or finishers.tsv.</summary>
/// <param name="Pose">of the head; none: as on the card</param>
/// <param name="X">where the face is, as a share of the picture</param>
/// <param name="Size">pixels per unit of the head</param>
/// <param name="Tilt">of the head, in degrees</param>
/// <param name="Yaw">turns the body around its face; so do the next two</param>
/// <param name="Away">centimetres from the lens to the face</param>
sealed record CutInLook(int Hero, string? Pose, string Face, float X, float Y, float Size, float Tilt, float Yaw, float Pitch, float Roll,
    float Away, string Source)
{
    public static CutInLook Read(TextRow row, string source) => new(row.Int("hero"), row["pose"] is { Length: > 0 } pose ? pose : null, row["face"],
        row.Float("x"), row.Float("y"), row.Float("size"), row.Float("tilt"), row.Float("yaw"), row.Float("pitch"), row.Float("roll"), row.Float("away"),
        source);
}
