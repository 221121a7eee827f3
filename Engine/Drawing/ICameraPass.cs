namespace Pelso.Engine.Drawing;

/// <summary>Changes the picture so far before a camera with post effects adds its own.</summary>
public interface ICameraPass
{
    /// <param name="density">pixels for a pixel of the logical screen</param>
    /// <returns>none to leave the picture as it is; it belongs to the pass</returns>
    SKImageFilter? Filter(Camera camera, float density);
}
