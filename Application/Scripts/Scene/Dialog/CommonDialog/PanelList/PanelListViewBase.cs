namespace Pelso.Scene.Dialog;

/// <summary>Panels that scroll, or a word where there are none.</summary>
public abstract class PanelListViewBase : ViewBase
{
    [Field] ScrollView _scrollRect = null!;
    [Field(Optional = true)] SceneObject? _noneText;

    public ScrollView ScrollRect => _scrollRect;
    public Transform ContentParent => _scrollRect.Content!;

    public void SetActiveNoneText(bool isActive) => _noneText?.SetActive(isActive);
}
