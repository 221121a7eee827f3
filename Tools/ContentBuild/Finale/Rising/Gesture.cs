using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>What an empty hand does while the suit comes.</summary>
enum Gesture
{
    /// <summary>Stretched up to the light.</summary>
    High,
    /// <summary>Spread as a wing.</summary>
    Wide,
    /// <summary>The muscles of the arm, shown with pride.</summary>
    Flex,
    /// <summary>The fist on the hip.</summary>
    Hip,
    /// <summary>Beside the brow: a salute, the rim of a hat, the hinge of glasses.</summary>
    Brow,
    /// <summary>Round over the head, as dancers hold it.</summary>
    Arch,
    /// <summary>On the heart.</summary>
    Heart,
    /// <summary>Beside the ear, as one who listens or draws a bow.</summary>
    Ear,
    /// <summary>Below a cheek, which lies on it, and the other hand on the same one.</summary>
    Cheek,
    Pillow,
    /// <summary>Thrown down and back.</summary>
    Low,
}

static class Gestures
{
    public static bool IsFist(this Gesture gesture) => gesture is Gesture.Flex or Gesture.Hip;

    public static Reach Reach(this Gesture gesture) => gesture switch
    {
        Gesture.High => new(new(21, 44, 18), new(.2f, 1, .25f), Size: 1.12f, Elbow: new(1, -.3f, .1f)),
        Gesture.Wide => new(new(38, 0, 22), new(.8f, .45f, .3f)),
        Gesture.Flex => new(new(31, 19, 12), new(-.3f, 1, .1f), Elbow: new(1, -.5f, 0)),
        Gesture.Hip => new(new(5, -31, 8), new(-.8f, -.5f, .3f), Elbow: new(1, 0, -.3f)),
        Gesture.Brow => new(new(12, 16, 26), new(-.75f, .65f, -.1f), Elbow: new(1, -.1f, 0)),
        Gesture.Arch => new(new(21, 42, 18), new(-.8f, .55f, .1f), Elbow: new(1, .1f, 0)),
        Gesture.Heart => new(new(-8, -16, 20), new(-.9f, .4f, 0), Elbow: new(1, -.7f, 0)),
        Gesture.Ear => new(new(13, 9, 25), new(-.2f, 1, 0), Elbow: new(1, -.3f, 0)),
        Gesture.Cheek => new(new(1, 3, 25), new(-.1f, 1, -.1f)),
        Gesture.Pillow => new(new(-27, 3, 26), new(-.35f, 1, 0)),
        _ => new(new(30, -30, 24), new(.85f, -.35f, .4f), Size: 1.15f),
    };
}
