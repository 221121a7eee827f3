using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Utility;

public static class HandyToolForUGUI
{
    public static Canvas? SearchForRootCanvas(Transform? startTarget) => startTarget?.Object.GetComponentInParent<Canvas>()?.Root;

    /// <summary>The stored canvas while it is a root, or else the one above an object, which is stored then.</summary>
    public static Canvas? KeepRootCanvas(ref Canvas? stored, Transform place) =>
        stored is { IsDestroyed: false, IsRoot: true } ? stored : stored = SearchForRootCanvas(place.Parent);
}
