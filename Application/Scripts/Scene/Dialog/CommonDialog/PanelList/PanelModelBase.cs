using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog;

/// <summary>Holds the template of the one kind of panel that a dialog lists.</summary>
public abstract class PanelModelBase<TPanel> : ResourceModel where TPanel : Component
{
    readonly string _path;

    protected PanelModelBase(string path) => Resources.Add<Template>(_path = path);

    protected TPanel CreatePanel(Transform parent) => Resources.Create<TPanel>(_path, parent);
}
