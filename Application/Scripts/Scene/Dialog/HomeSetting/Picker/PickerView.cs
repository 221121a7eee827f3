namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Where the panels of a picker lie.</summary>
public abstract class PickerView : ViewBase
{
    [Field] SceneObject _linkObj = null!;
    [Field(Optional = true)] SceneObject? _noneTextObj;

    public Transform LinkObj => _linkObj.Transform;
    public SceneObject? NoneTextObj => _noneTextObj;
}
