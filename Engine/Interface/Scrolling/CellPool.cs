namespace Pelso.Engine.Interface;

/// <summary>Keeps the cells that have left a list's view, hidden, for those that come into it.</summary>
sealed class CellPool<TCell>(Func<TCell> create, Action<TCell, int> fill) : ICellSource, ICellData where TCell : Component
{
    readonly Stack<SceneObject> _idle = [];

    public SceneObject GetObject(int index)
    {
        var cell = _idle.TryPop(out var idle) ? idle : create().Object;
        cell.SetActive(true);
        return cell;
    }

    public void ReturnObject(Transform cell)
    {
        cell.Object.SetActive(false);
        _idle.Push(cell.Object);
    }

    public void ProvideData(Transform cell, int index) => fill(cell.Object.GetComponent<TCell>()!, index);
}
