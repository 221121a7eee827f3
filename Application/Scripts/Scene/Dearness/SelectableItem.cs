namespace Pelso.Scene.Dearness;

/// <summary>One of several pictures, of which the chosen one has a frame.</summary>
public abstract class SelectableItem : Component
{
    [Field] OskorButton _button = null!;
    [Field] SceneObject _selectObj = null!;

    public bool IsSelect { get => _selectObj.ActiveSelf; set => _selectObj.SetActive(value); }

    /// <summary>The chosen one takes no tap.</summary>
    public Observable<Unit> OnSelect => _button.OnClickAsObservable().Where(_ => !IsSelect);
}
