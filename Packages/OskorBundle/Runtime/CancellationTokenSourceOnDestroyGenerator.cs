/*
 * Ties cancellation sources to the life of a scene object through a component that is added on
 * first use. The static methods find or add that component and hand on to the instance methods.
 * Each source made here is kept in a list until it is ended, either by the caller or when the
 * component is destroyed.
 */
using Pelso.Engine;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Makes cancellation sources that end with a scene object at the latest.</summary>
public sealed class CancellationTokenSourceOnDestroyGenerator : Component
{
    readonly List<CancellationTokenSource> cancellationTokenSources = [];

    public static CancellationTokenSource CreateCancellationTokenSourceOnDestroy(SceneObject sceneObject) =>
        GetOrAddComponent(sceneObject).CreateCancellationTokenSource();

    /// <summary>
    /// The source is cancelled as soon as one of the tokens is, or at the latest with the object.
    /// </summary>
    public static CancellationTokenSource CreateLinkedTokenSourceOnDestroy(SceneObject sceneObject, params CancellationToken[] tokens) =>
        GetOrAddComponent(sceneObject).CreateLinkedTokenSource(tokens);

    public static void DestroyCancellationTokenSourceOnDestroy(SceneObject sceneObject, CancellationTokenSource? source) =>
        GetOrAddComponent(sceneObject).DestroyCancellationTokenSource(source);

    public static CancellationTokenSourceOnDestroyGenerator GetOrAddComponent(SceneObject sceneObject) =>
        sceneObject.GetComponent<CancellationTokenSourceOnDestroyGenerator>() ?? sceneObject.Add<CancellationTokenSourceOnDestroyGenerator>();

    public CancellationTokenSource CreateCancellationTokenSource() => Keep(new CancellationTokenSource());

    public CancellationTokenSource CreateLinkedTokenSource(params CancellationToken[] tokens) =>
        Keep(CancellationTokenSource.CreateLinkedTokenSource(tokens));

    public void DestroyCancellationTokenSource(CancellationTokenSource? source)
    {
        if (source == null) return;
        // Taken off the list first, so that OnDestroyed doesn't come to it again: Cancel throws on
        // a source that has been disposed.
        cancellationTokenSources.Remove(source);
        source.Cancel();
        source.Dispose();
    }

    protected override void OnDestroyed()
    {
        // Works on a copy, because each call removes its source from the list, and a list must not
        // change while it is being enumerated.
        foreach (var source in cancellationTokenSources.ToArray()) DestroyCancellationTokenSource(source);
    }

    CancellationTokenSource Keep(CancellationTokenSource source)
    {
        cancellationTokenSources.Add(source);
        return source;
    }
}
