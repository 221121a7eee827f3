using Pelso.Engine.Templates;

namespace Pelso.Scene;

/// <summary>Holds a screen's template, and those of the parts that it makes while it runs.</summary>
public abstract class PrefabModel : ResourceModel
{
    readonly SceneObject _root;
    readonly string _path;

    protected PrefabModel(SceneObject root, string path, params string[] partPaths)
    {
        (_root, _path) = (root, path);
        Resources.Add<Template>([path, .. partPaths]);
    }

    public ViewRoot CreateViewRoot() => Resources.Create<ViewRoot>(_path, _root.Transform);

    /// <summary>What was made of the templates is gone a frame later.</summary>
    public override async Task Unload(CancellationToken cancellationToken)
    {
        await base.Unload(cancellationToken);
        await Frames.Next(cancellationToken);
    }
}
