namespace Pelso.Scene.Story.StorySelect;

/// <summary>A picture that leads to a list: of a shelf, a chapter, a hero, a team or an event.</summary>
public abstract class StorySelectPanel<TModel> : Component
{
    [Field] OskorButton _btn = null!;
    [Field] OskorImage _panelImage = null!;
    [Field] SceneObject _newBadge = null!, _lockObj = null!;
    Func<TModel, Task> _action = static _ => Task.CompletedTask;

    public TModel Model { get; private set; } = default!;

    protected abstract bool IsNew { get; }

    /// <summary>It looks so, and takes taps all the same.</summary>
    protected virtual bool IsLock => false;

    public virtual void Show(TModel model, Sprite? picture, Func<TModel, Task> action)
    {
        (Model, _panelImage.Sprite, _action) = (model, picture, action);
        _newBadge.SetActive(IsNew);
        _lockObj.SetActive(IsLock);
    }

    protected override void OnCreated() => _btn.OnClickAsObservable().Bind(ButtonAct, Object.Token);

    Task ButtonAct() => _action(Model);
}
