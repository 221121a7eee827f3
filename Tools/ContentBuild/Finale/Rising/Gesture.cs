using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>What an empty hand does while the suit comes.</summary>
enum Gesture
{
    /// <summary>Stretched up to the light.</summary>
    High,
    /// <summary>Bent, with the hand above the shoulder.</summary>
    Raised,
    /// <summary>Carried by the light, beside the chest.</summary>
    Aside,
    /// <summary>Spread as a wing.</summary>
    Wide,
    /// <summary>Towards us.</summary>
    Ahead,
    /// <summary>Clenched before the shoulder.</summary>
    Fist,
}

static class Gestures
{
    public static Reach Reach(this Gesture gesture) => gesture switch
    {
        Gesture.High => new(new(16, 44, 4), new(.1f, 1, .1f)),
        Gesture.Raised => new(new(25, 30, 10), new(.25f, 1, .1f)),
        Gesture.Wide => new(new(44, 6, 6), new(1, .35f, .1f)),
        Gesture.Ahead => new(new(22, 6, 42), new(.2f, .8f, .6f), 0, 1.15f),
        Gesture.Fist => new(new(20, 4, 26), new(.15f, 1, .25f)),
        _ => new(new(31, 8, 14), new(.7f, .9f, .1f)),
    };
}
