namespace Pelso.Scene.Dearness;

/// <summary>A picture that is tapped and marked, with what is written beside it.</summary>
public sealed class HeroCell : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _picture = null!;
    [Field] SceneObject _mark = null!;
    [Field(Optional = true)] Text? _caption, _note;

    readonly LatestLoad _load = new();

    /// <summary>Set anew whenever the cell is used for another entry.</summary>
    public Func<Task>? Tapped { get; set; }

    public void SetMarked(bool isMarked) => _mark.SetActive(isMarked);

    public Task Show(string picturePath, string caption = "", string note = "")
    {
        if (_caption != null) _caption.Value = caption;
        if (_note != null) _note.Value = note;
        return _load.Show(this, picturePath, sprite => _picture.Sprite = sprite, Object.Token);
    }

    protected override void OnCreated() => _button.OnClickAsObservable().Bind(() => Tapped?.Invoke() ?? Task.CompletedTask, Object.Token);
}
