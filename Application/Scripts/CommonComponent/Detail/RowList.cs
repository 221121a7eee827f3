using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>Rows made when they are first needed and used again for the next list.</summary>
public sealed class RowList : Component
{
    [Field] Transform _content = null!;

    readonly List<(Template Template, SceneObject Row)> _rows = [];
    int _used;

    /// <summary>Hides every row; those that are added next take their places.</summary>
    public void Clear()
    {
        foreach (var (_, row) in _rows) row.SetActive(false);
        _used = 0;
    }

    public TRow Add<TRow>(Template template) where TRow : Component
    {
        var at = _rows.FindIndex(_used, row => row.Template == template);
        var row = at < 0 ? template.Create(_content) : _rows[at].Row;
        if (at >= 0) _rows.RemoveAt(at);
        _rows.Insert(_used, (template, row));
        row.Transform.SetSiblingIndex(_used++);
        row.SetActive(true);
        return row.GetComponent<TRow>()!;
    }
}
