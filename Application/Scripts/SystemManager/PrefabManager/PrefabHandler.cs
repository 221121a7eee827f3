using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

public interface IPrefabHandler
{
    SceneObject Create();
    SceneObject Create(Transform parent);
}

/// <summary>Loads one object template, makes instances of it and destroys them when it is unloaded.</summary>
public sealed class PrefabHandler(string prefabPath) : ResourceHandler<Template>(prefabPath), IPrefabHandler
{
    readonly List<SceneObject> _createdObjectList = [];

    public SceneObject Create() => OnAfterCreate(Template.Create());
    public SceneObject Create(Transform parent) => OnAfterCreate(Template.Create(parent));

    Template Template => GetResource() ?? throw new InvalidOperationException($"{ResourcePath} is not loaded");

    /// <summary>Every canvas is filmed by the camera of its own layer.</summary>
    SceneObject OnAfterCreate(SceneObject createdObject)
    {
        _createdObjectList.Add(createdObject);
        foreach (var canvas in createdObject.GetComponentsInChildren<Canvas>(true))
            canvas.Camera = CameraManager.GetCamera(canvas.Object.Layer);
        return createdObject;
    }

    protected override void Unload()
    {
        base.Unload();
        foreach (var created in _createdObjectList) created.Destroy();
    }
}
