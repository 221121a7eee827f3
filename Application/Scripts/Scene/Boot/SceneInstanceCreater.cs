/*
 * Finds the concrete scene classes of this assembly by reflection and creates them in metadata
 * order, so each needs a public parameterless constructor.
 */
namespace Pelso.Scene.Boot;

public static class SceneInstanceCreater
{
    /// <summary>One instance of every scene class there is.</summary>
    public static List<IScene> CreateAllSceneList() =>
    [
        .. typeof(SceneInstanceCreater).Assembly.GetTypes()
            .Where(static type => type is { IsAbstract: false, IsInterface: false } && type.IsAssignableTo(typeof(IScene)))
            .OrderBy(static type => type.MetadataToken)
            .Select(static type => (IScene)Activator.CreateInstance(type)!),
    ];
}
