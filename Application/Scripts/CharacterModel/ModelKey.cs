namespace Pelso.Live2D;

/// <summary>Tells filmed models apart.</summary>
/// <param name="Path">of the template, from the resource folder on and without its extension</param>
/// <param name="InstanceId">lets one template be shown more than once</param>
/// <param name="Scene">the token of the scene with which the model goes; none for those that are released by hand</param>
public readonly record struct ModelKey(string Path, int InstanceId, CancellationToken Scene = default);
