using Pelso.Engine.Templates;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A strip or grid of pictures to choose from.</summary>
public sealed class PanelList : Component
{
    [Field] ListView _list = null!;
    [Field] Template _basePanel = null!;
    [Field] float _gap;
    Action<Component, int> _fill = null!;

    /// <param name="first">null leaves the list where it has been scrolled to</param>
    public void Show<TModel>(TModel[] models, Sprite?[] pictures, Func<TModel, Task> action, int? first = null)
    {
        _fill = (panel, i) => ((StorySelectPanel<TModel>)panel).Show(models[i], pictures[i], action);
        if (_list.CellSource == null)
            _list.Recycle(parent => _basePanel.Create(parent).GetComponent<StorySelectPanel<TModel>>()!, (panel, i) => _fill(panel, i));
        _list.TotalCount = models.Length;
        _list.RefillCells(first);
        if (first > 0) ShowGap(_list.Scroll);
    }

    /// <summary>The first panel in view has a rim, which lies outside its cell.</summary>
    void ShowGap(ScrollView strip) => strip.HorizontalNormalizedPosition -= _gap / Math.Max(_gap, strip.Content!.Size.X - strip.Viewport.Size.X);
}
