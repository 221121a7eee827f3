namespace Pelso.Scene.Dearness;

/// <summary>A message or a voice in its list.</summary>
public sealed class LockedRow : Component
{
    [Field] OskorButton _button = null!;
    [Field] Text _caption = null!;
    [Field] SceneObject _lockIcon = null!, _iconPlay = null!;

    public Task Show(string caption, bool isLocked, Func<Task> tapped, CancellationToken token)
    {
        _caption.Value = caption;
        _lockIcon.SetActive(isLocked);
        _iconPlay.SetActive(!isLocked);
        _button.OnClickAsObservable().Bind(tapped, token);
        return Task.CompletedTask;
    }
}
