namespace Pelso.Scene.Story.StorySelect;

public sealed record PanelContent(Sprite? Picture, string Caption, bool IsNew, Action Choose)
{
    /// <summary>It looks so, and takes taps all the same.</summary>
    public bool IsLock { get; init; }
}

/// <summary>A picture that leads to a list: of a shelf, a chapter, a hero, a team or an event.</summary>
public sealed class StorySelectPanel : Component
{
    [Field] OskorButton _btn = null!;
    [Field] OskorImage _panelImage = null!;
    [Field] OskorText _caption = null!;
    [Field] SceneObject _captionPlate = null!, _newBadge = null!, _lockObj = null!;

    public PanelContent? Content { get; private set; }

    public void Show(PanelContent content)
    {
        Content = content;
        _panelImage.Sprite = content.Picture;
        _caption.Value = content.Caption;
        _captionPlate.SetActive(content.Caption != "");
        _newBadge.SetActive(content.IsNew);
        _lockObj.SetActive(content.IsLock);
    }

    protected override void OnCreated() => _btn.OnClickAsObservable().Bind(() => Content?.Choose(), Object.Token);
}
