using Pelso.Engine.Templates;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A strip or grid of pictures to choose from.</summary>
public sealed class PanelList : Component
{
    [Field] ListView _list = null!;
    [Field] Template _basePanel = null!;
    PanelContent[] _contents = [];

    public void Show(PanelContent[] contents)
    {
        _contents = contents;
        if (_list.CellSource == null)
            _list.Recycle(parent => _basePanel.Create(parent).GetComponent<StorySelectPanel>()!, (panel, i) => panel.Show(_contents[i]));
        _list.TotalCount = contents.Length;
        _list.RefillCells();
    }
}
