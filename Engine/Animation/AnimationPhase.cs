namespace Pelso.Engine.Animation;

/// <summary>Who writes first when a frame is animated; later ones see and may overwrite what earlier ones wrote.</summary>
public enum AnimationOrder { Timelines, Animators, Figures, Particles }

/// <summary>Something that moves with the frame's time while it is active.</summary>
public interface IAnimated
{
    AnimationOrder AnimationOrder { get; }

    /// <param name="seconds">scaled; may be 0</param>
    void Animate(float seconds);
}

/// <summary>Moves everything animated on by one frame, in order. Components join when enabled and leave when disabled.</summary>
public static class AnimationPhase
{
    static readonly List<IAnimated?>[] Lists = [[], [], [], []];

    public static void Join(IAnimated item) => Lists[(int)item.AnimationOrder].Add(item);

    public static void Leave(IAnimated item)
    {
        var list = Lists[(int)item.AnimationOrder];
        var place = list.IndexOf(item);
        // The place stays until the run is over, since the list may be walked just now.
        if (place >= 0) list[place] = null;
    }

    internal static void Run()
    {
        foreach (var list in Lists)
        {
            var count = list.Count;
            for (var i = 0; i < count; i++)
            {
                try { list[i]?.Animate(Clock.Delta); }
                catch (Exception fault) { Log.Error($"{(list[i] as Component)?.Object.Path} animation", fault); }
            }
            list.RemoveAll(static item => item == null);
        }
    }
}
