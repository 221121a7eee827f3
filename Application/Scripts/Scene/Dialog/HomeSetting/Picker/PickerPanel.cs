/*
 * Gives a picker the tap stream of one panel and the object that shows it as marked.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>One thing that can be picked.</summary>
public abstract class PickerPanel : ViewBase
{
    [Field] OskorButton _oskorButton = null!;
    [Field] SceneObject _selectedObj = null!;

    public Observable<Unit> Button => _oskorButton.OnClickAsObservable();
    public SceneObject SelectedObj => _selectedObj;
}
