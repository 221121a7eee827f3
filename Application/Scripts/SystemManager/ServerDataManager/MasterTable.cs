/*
 * Holds one table's rows, null until the first Set; the untyped Set accepts only an actual List of
 * TRow.
 */
using System.Collections;

namespace Pelso.SystemManager;

interface IMasterTable
{
    void Set(IList rows);
}

sealed class MasterTable<TRow> : IDataTable<TRow>, IMasterTable
{
    public IReadOnlyList<TRow>? Rows { get; private set; }

    /// <summary>
    /// AsReadOnly wraps the list without copying it, so the caller must not change it afterwards.
    /// </summary>
    public void Set(List<TRow> rows) => Rows = rows.AsReadOnly();

    void IMasterTable.Set(IList rows) => Set((List<TRow>)rows);
}
