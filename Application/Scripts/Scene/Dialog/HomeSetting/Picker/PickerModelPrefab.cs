/*
 * Registers one template path under the home setting folder when constructed, and Create makes
 * each panel from that same path, under the given parent.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>The template of a picker's panels.</summary>
public abstract class PickerModelPrefab<TPanel> : ResourceModel where TPanel : PickerPanel
{
    readonly string _prefabPath;

    protected PickerModelPrefab(string file) => Resources.Add<Template>(_prefabPath = HomeSettingDialog.Folder + file);

    public TPanel Create(Transform parent) => Resources.Create<TPanel>(_prefabPath, parent);
}
