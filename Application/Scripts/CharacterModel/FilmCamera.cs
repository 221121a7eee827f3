using Pelso.Engine.Drawing;

namespace Pelso.Live2D;

/// <summary>Films one model for everyone who shows it, and rests while nobody does.</summary>
public sealed class FilmCamera(int positionId, Camera camera, RenderTexture picture)
{
    int _views;

    public int PositionId => positionId;
    public RenderTexture Picture => picture;

    /// <summary>None while the camera is free.</summary>
    public ModelKey? Model { get; private set; }

    public bool IsFilming => camera.Object.ActiveSelf;

    public void Claim(FilmedModel model) => (Model, picture.Subject) = (model.Key, model.Figure);

    public void AddView()
    {
        _views++;
        camera.Object.SetActive(true);
    }

    /// <returns>whether that was the last one, which frees the camera</returns>
    public bool RemoveView()
    {
        if (--_views > 0) return false;
        Free();
        return true;
    }

    public void Free()
    {
        _views = 0;
        (Model, picture.Subject) = (null, null);
        camera.Object.SetActive(false);
        picture.Dispose();
    }

    public void Release()
    {
        camera.Object.Destroy();
        picture.Dispose();
    }
}
