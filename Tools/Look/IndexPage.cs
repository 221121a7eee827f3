/*
 * Feeds a list view with cells that are reused while it scrolls. Show stores the names and makes
 * the page the list's source of both cells and data; the list then takes cells from GetObject, has
 * them filled by ProvideData and hands them back through ReturnObject.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.LookTool;

/// <summary>Lists all templates; a tap on one opens it.</summary>
public sealed class IndexPage : Component, ICellSource, ICellData
{
    [Field] ListView _list = null!;
    [Field] Template _cell = null!;

    readonly Stack<SceneObject> _idle = new();
    IReadOnlyList<string> _names = [];
    Action<string> _open = null!;

    public void Show(IReadOnlyList<string> names, Action<string> open)
    {
        (_names, _open) = (names, open);
        (_list.CellSource, _list.DataSource, _list.TotalCount) = (this, this, names.Count);
        LayoutQueue.Run();
        _list.RefillCells();
    }

    public SceneObject GetObject(int index)
    {
        // Idle cells lie here deactivated, so they must be switched on again; a new one is made
        // only when none is left.
        if (_idle.TryPop(out var idle))
        {
            idle.SetActive(true);
            return idle;
        }
        return _cell.Create(_list.Transform);
    }

    public void ReturnObject(Transform cell)
    {
        cell.Object.SetActive(false);
        _idle.Push(cell.Object);
    }

    /// <summary>
    /// A reused cell still carries its former name, so both name and action are set anew.
    /// </summary>
    public void ProvideData(Transform cell, int index) => cell.Object.GetComponent<IndexCell>()!.Show(_names[index], _open);
}
