using System.Numerics;

namespace Pelso.Live2D;

/// <summary>Shows a model that lives by itself and stays until it is released by hand.</summary>
public abstract class StillController : FilmController
{
    /// <param name="offset">from where the model usually stands</param>
    public void SetPosition(Vector3 offset)
    {
        if (Model != null) Model.Object.Transform.LocalPosition = Stage.GetPosition(Model.PositionId) + offset;
    }

    /// <summary>Lets go of the model, which stays as long as someone else shows it.</summary>
    public void ReleaseData(bool dropTemplates)
    {
        Live2DHide();
        if (IsInitialized && Stage.CameraOf(Key) == null)
        {
            Stage.Remove(key => key == Key, false);
            if (dropTemplates && Stage.Models.All(model => model.Key.Path != Key.Path)) Stage.Remove(key => key.Path == Key.Path, true);
        }
        Unbind();
    }
}
