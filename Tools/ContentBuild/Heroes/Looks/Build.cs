using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half widths and lengths of a body: a row of builds.tsv.</summary>
/// <param name="Thigh">how full it is beside that of others whose legs are as strong; the same for the calf</param>
/// <param name="Head">Heads are drawn large, for icons and small figures; on a grown body they are this much smaller</param>
/// <param name="Size">of the whole figure beside the others</param>
/// <param name="Face">how wide the head is for its height</param>
/// <param name="Glove">how large the hands are in the suit, beside those of others</param>
sealed record Build(float Shoulder, float Chest, float Waist, float Hip, float Neck, float Arm, float Leg, float Thigh, float Calf, float Height, float Head,
    float Size, float Face, float Glove)
{
    /// <summary>How large a head is in the suit, beside the same without. Mighty shoulders carry a smaller one.</summary>
    float SuitHead => 1.05f - Might * .2f;

    /// <summary>The same for the hands, which have to hold something large.</summary>
    const float SuitHand = 1.16f;

    /// <summary>Size of the hands; 1 is about a hundred units long.</summary>
    public float Hand => (.82f + Arm / 85) * Gloved;

    /// <summary>How much larger than usual the hands are.</summary>
    float Gloved { get; init; } = 1;

    /// <summary>The share of the usual depth to which a large head sits in the shoulders.</summary>
    public float Sunk { get; private init; } = 1;

    /// <summary>By how much of their width strong shoulders gain in the suit.</summary>
    float Might => MathF.Max(0, Arm - 30) * .015f;

    /// <summary>
    /// As it is in the suit: slight bodies gain, strong ones become mighty, no head is as large as a doll's, and no neck as wide as the jaw.
    /// </summary>
    public Build Heroic() => this with
    {
        Shoulder = Toward(Shoulder, 156, .24f) * (1 + Might), Chest = Toward(Chest, 122, .24f) * (1 + Might * .7f),
        Waist = Toward(Waist, 86, .2f), Neck = Toward(Neck, 36, Neck > 36 ? .7f : .3f),
        Thigh = Thigh * 1.07f, Calf = Calf * 1.2f,
        Arm = Toward(Arm, 38, .5f), Leg = Toward(Leg, 58, .36f), Head = Head * SuitHead, Gloved = SuitHand * Glove, Sunk = 0,
    };

    /// <summary>As it is in the clothes of every day: no belt draws it in as a suit does, and its calves show beside slender knees.</summary>
    /// <param name="wear">below a skirt or shorts they are seen</param>
    public Build Dressed(Costume wear) => this with
    {
        Waist = Toward(Waist, MathF.Min(Chest, Hip), .32f), Leg = Leg * .96f, Calf = Calf * (wear.HasTrousers ? 1.14f : 1.26f),
    };

    /// <summary>For a still in the suit that lives by its face: the head is as large as without the suit.</summary>
    public Build Facing() => this with { Head = Head / SuitHead };

    /// <summary>For a still without the suit, on which slight arms look like tubes.</summary>
    public Build Fuller() => this with { Neck = Toward(Neck, 36, .15f), Arm = Toward(Arm, 38, .3f), Leg = Toward(Leg, 58, .45f) };

    /// <summary>For a still where arms lie on a table right before the viewer, and mighty ones would look like thighs.</summary>
    public Build Near() => this with { Arm = MathF.Min(Arm, 30) };

    static float Toward(float width, float strong, float share) => width + (strong - width) * share;

    public static Build Read(TextRow row) => new(row.Float("shoulder"), row.Float("chest"), row.Float("waist"), row.Float("hip"), row.Float("neck"),
        row.Float("arm"), row.Float("leg"), row.Float("thigh", 1), row.Float("calf", 1), row.Float("legs", 1), row.Float("head"), row.Float("size", 1),
        row.Float("face", 1), row.Float("glove", 1));
}
