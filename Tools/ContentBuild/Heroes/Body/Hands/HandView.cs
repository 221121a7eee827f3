/*
 * Turns the shape of a hand into paths that are ready to be painted. HandView.Of looks up the pose
 * of a shape, decides which bones lie before a held thing and how large the hand is drawn, and has
 * HandRelief draw it as a whole and, where needed, once more with those bones alone. The result
 * stays in a static cache and is shared by whoever asks for it, so its paths must not be changed
 * or disposed. HandPicture.Fill lays down the colours but not the lines, which Hands adds over
 * them.
 */
using System.Collections.Concurrent;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A hand as one sees it, without colours.</summary>
sealed record HandPicture(SKPath Shape, SKPath Shade, SKPath Nails, SKPath Lines)
{
    public void Fill(SKCanvas c, Shades tone, bool isBare)
    {
        c.Fill(Shape, tone.Base);
        c.Fill(Shade, tone.Shade.Thin(.85f));
        if (!isBare) return;
        // The line comes first and the fill covers its inner part, so that only a thin rim stays
        // round each nail.
        c.Line(Nails, tone.Shade, 1.4f);
        c.Fill(Nails, tone.Light.Mix(tone.Shade, .2f));
    }
}

/// <summary>Each shape of a hand is worked out once for all heroes.</summary>
/// <param name="Front">what lies before a thing that it holds</param>
sealed record HandView(HandPicture Whole, HandPicture? Front)
{
    /// <summary>
    /// The width is compared exactly. Hands rounds it to one decimal between .8 and 1.1, so a pose
    /// is worked out for four widths at most: an Arm of 30 gives .5 + .465 = .965, and so 1. When
    /// two threads ask at once, GetOrAdd may make a second Lazy, but both get the one that was
    /// stored, and that does its work once.
    /// </summary>
    static readonly ConcurrentDictionary<(HandPose Pose, float Broad), Lazy<HandView>> _known = [];

    /// <summary>How large what is closed has to be drawn, as the eye takes it for smaller than it is.</summary>
    const float Fist = 1.2f;

    /// <summary>The same for one that comes at us, and how heavy its lines are: they grow with the hand.</summary>
    const float Coming = 1.04f, Thin = .62f;

    /// <summary>
    /// Each HandShape needs an entry, or Of throws when it looks the shape up. No two poses may be
    /// equal, as the cache and the test for Aim go by the pose and not by the shape.
    /// </summary>
    static readonly Dictionary<HandShape, HandPose> _poses = new()
    {
        [HandShape.Relaxed] = HandPose.Of("140 8 | -2 16 22 12 | 0 22 28 14 | 2 28 32 16 | 5 34 34 16 | 40 28 22 24 12 18"),
        [HandShape.Open] = HandPose.Of("0 0 | -12 6 12 8 | -3 6 10 8 | 5 18 26 14 | 16 24 32 18 | 50 25 40 14 28 4"),
        [HandShape.Point] = HandPose.Of("20 12 | -2 2 4 3 | 1 70 88 50 | 2 76 86 50 | 4 84 84 50 | 24 66 -18 66 -56 26"),
        [HandShape.Peace] = HandPose.Of("16 8 | -12 4 6 4 | 6 4 6 4 | -1 80 100 60 | -3 82 100 60 | 16 66 -38 66 -70 36"),
        [HandShape.Flat] = HandPose.Of("180 0 | -4 12 14 10 | -1 10 14 10 | 2 12 14 10 | 6 16 18 12 | 42 18 30 8 22 4"),
        [HandShape.Grip] = HandPose.Of("170 10 | -8 24 36 22 | -1 28 38 24 | 6 32 38 24 | 14 34 38 26 | -30 74 -30 78 -30 78"),
        [HandShape.Hold] = HandPose.Of("180 0 | -8 20 30 20 | -2 24 36 22 | 4 28 36 22 | 12 32 38 22 | 58 30 46 20 40 10"),
        [HandShape.Phone] = HandPose.Of("0 0 | -6 0 40 120 | -1 0 40 120 | 4 0 40 120 | 9 -8 10 90 | 44 50 0 40 -30 14"),
        [HandShape.Pocket] = HandPose.Of("180 0 | 0 10 10 10 | 4 10 0 10 0 10"),
        [HandShape.Tray] = HandPose.Of("-50 0 | -3 8 12 8 | 0 12 14 8 | 2 16 16 8 | 4 20 18 8 | 50 20 40 10 30 4"),
        [HandShape.Loose] = HandPose.Of("95 0 | -3 18 26 14 | 0 26 30 14 | 2 34 32 16 | 4 40 34 16 | 36 24 16 18 6 14"),
        [HandShape.Fist] = HandPose.Of("128 46 | 1 80 92 50 | 0 80 92 50 | -1 80 92 50 | -2 80 90 50 | 4 56 -22 50 -78 8"),
        [HandShape.Haft] = HandPose.Of("-10 6 | -4 64 90 40 | -1 64 90 40 | 2 66 90 40 | 5 70 90 40 | 40 50 0 60 -60 20"),
        [HandShape.Pinch] = HandPose.Of("20 10 | -6 62 84 60 | 0 68 88 60 | 1 72 88 60 | 2 78 86 60 | 31 33 47 28 62 16"),
        [HandShape.Tips] = HandPose.Of("-40 0 | -6 40 60 30 | -2 24 34 16 | 4 16 26 14 | 12 10 18 10 | 30 40 10 50 -10 40"),
        [HandShape.Cup] = HandPose.Of("200 4 | -1 18 32 30 | 0 22 34 30 | 1 23 32 28 | 2 22 26 22 | 44 16 30 10 14 8"),
        [HandShape.Lean] = HandPose.Of("124 0 | -7 36 66 44 | -2 42 68 46 | 4 46 70 46 | 9 50 72 48 | 14 26 8 20 -4 18"),
        [HandShape.Touch] = HandPose.Of("190 8 | -2 6 8 6 | 1 58 80 50 | 2 64 80 50 | 4 70 80 50 | 30 46 10 40 -8 20"),
        [HandShape.Ring] = HandPose.Of("6 14 | -2 66 88 60 | 0 68 88 60 | 1 72 88 60 | 2 78 86 60 | 39 33 -16 50 -47 24"),
        [HandShape.Clutch] = HandPose.Of("180 0 | -8 28 76 50 | -2 30 78 50 | 4 30 78 50 | 12 30 78 50 | 58 30 46 20 40 10"),
        [HandShape.Aim] = HandPose.Of("20 41 300 | 0 4 14 12 | 1 70 88 50 | 2 76 86 50 | 4 84 84 50 | 30 22 6 30 -34 22"),
        [HandShape.Claw] = HandPose.Of("-30 -14 | -18 -6 52 44 | -6 -8 56 46 | 7 -6 58 46 | 22 0 56 44 | 56 20 40 34 14 40"),
        [HandShape.Shaken] = HandPose.Of("-4 12 300 | -1 84 100 64 | 0 84 100 64 | 0 83 100 64 | -1 78 100 64 | 26 60 -42 46 -78 18"),
        [HandShape.Hook] = HandPose.Of("206 8 | -6 46 88 50 | -1 50 90 50 | 4 58 90 50 | 8 74 90 50 | -30 74 -30 78 -30 78"),
        [HandShape.Offer] = HandPose.Of("-34 0 | -9 6 10 8 | -1 10 12 8 | 7 12 14 8 | 16 14 16 8 | 44 20 36 10 24 4"),
        [HandShape.Wield] = HandPose.Of("190 50 | 0 72 90 50 | 0 72 90 50 | 0 72 90 50 | 0 74 90 50 | 43 52 20 60 -40 50"),
        [HandShape.Wave] = HandPose.Of("-18 0 | -14 0 8 6 | -4 4 10 6 | 6 8 14 10 | 21 10 18 12 | 40 30 30 20 16 12"),
        [HandShape.Carry] = HandPose.Of("0 0 | -2 10 12 8 | 0 10 14 8 | 2 12 14 8 | 4 14 14 8 | 38 40 2 34 -34 24"),
    };

    /// <param name="broad">how thick the fingers are</param>
    public static HandView Of(HandShape shape, float broad) => Of(_poses[shape], broad, BeforeThing(shape),
        shape == HandShape.Aim ? Coming : IsClosed(shape) && shape != HandShape.Hook ? Fist : 1);

    /// <summary>
    /// This decides two things: Of draws these shapes at 1.2, except for the hook, which stays at
    /// 1, and Hands.Closes tells by it whether the whole hand lies before what it holds.
    /// </summary>
    public static bool IsClosed(HandShape shape) => shape is HandShape.Fist or HandShape.Haft or HandShape.Pinch or HandShape.Ring or HandShape.Shaken
        or HandShape.Hook or HandShape.Wield;

    /// <summary>The thumb lies on what it holds, and all fingers lie on a ring. The longer fingers come round the far edge of a phone.</summary>
    static Func<int, int, bool>? BeforeThing(HandShape shape) => shape switch
    {
        HandShape.Ring => static (digit, bone) => digit > 1 || digit == 1 && bone > 0,
        HandShape.Carry or HandShape.Tips => static (digit, _) => digit == 1,
        HandShape.Phone => static (digit, bone) => digit == 1 || digit is > 1 and < 5 && bone > 0,
        _ => null,
    };

    /// <summary>
    /// Neither front nor size is part of the key, so both have to follow from the pose; otherwise
    /// the choice of the first caller would serve later ones too. Without a front function Front
    /// stays null. Clasp and the phone in Hands rely on it being there, so a shape that is used in
    /// that way needs a case in BeforeThing.
    /// </summary>
    static HandView Of(HandPose pose, float broad, Func<int, int, bool>? front, float size) => _known.GetOrAdd((pose, broad), _ => new(() =>
    {
        // The shape itself is not handed on, so Aim is known by its pose. Both pictures come from
        // one relief with the same size and line weight, so the front part fits exactly over the
        // whole.
        var relief = new HandRelief(new HandModel(pose, broad), size, pose == _poses[HandShape.Aim] ? Thin : 1);
        return new(relief.Draw(), front == null ? null : relief.Draw(front));
    })).Value;
}
