/*
 * Supplies the list with cells and has the owner's callbacks fill them. The base class keeps
 * returned cells on a stack; the derived class also tracks a cancellation source for each filled
 * cell and ends it when the cell is refilled, returned or refreshed. Refresh and RefreshAfter
 * belong around a refill: between them, cells are given up without a call to ActionReleaseData.
 */
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

public sealed partial class LoopScrollRectVertical
{
    /// <summary>Keeps the cells that are out of sight for the next that are needed.</summary>
    class LoopScrollRectVerticalData(LoopScrollRectVertical owner) : ICellSource, ICellData
    {
        readonly Stack<SceneObject> _objectPool = [];

        public Template CellTemplate { get; set; } = null!;

        protected LoopScrollRectVertical Owner => owner;

        public SceneObject GetObject(int index)
        {
            // The cell returned last is reused first, and it still has its old content until
            // ProvideData fills it.
            var cell = _objectPool.TryPop(out var kept) ? kept : CellTemplate.Create(owner.Transform);
            cell.SetActive(true);
            return cell;
        }

        public virtual void ReturnObject(Transform cell)
        {
            cell.Object.SetActive(false);
            cell.SetParent(owner.Transform);
            _objectPool.Push(cell.Object);
        }

        public virtual void ProvideData(Transform cell, int index) => owner.ActionCreateData?.Invoke(cell.Object, index);
        public virtual void Refresh() { }
        public virtual void RefreshAfter() { }
    }

    /// <summary>Gives each filling a token of its own, so that what still loads for a cell ends when the cell is reused.</summary>
    sealed class LoopScrollRectVerticalReCreate(LoopScrollRectVertical owner) : LoopScrollRectVerticalData(owner)
    {
        readonly Dictionary<SceneObject, ObjectData> _objectDatas = [];
        bool _isLockReleaseAction;

        public override void ProvideData(Transform cell, int index)
        {
            // A cell can be filled again without having been returned. Its old source must be
            // cancelled before the next line replaces the entry, or nothing here could cancel it
            // any more.
            GiveUp(cell.Object);
            var data = _objectDatas[cell.Object] = new(index, new());
            Owner.ActionCreateDataWithToken?.Invoke(cell.Object, index, data.CancellationTokenSource.Token);
        }

        public override void ReturnObject(Transform cell)
        {
            base.ReturnObject(cell);
            GiveUp(cell.Object);
        }

        public override void Refresh()
        {
            _isLockReleaseAction = true;
            // Walks a copy of the keys, because GiveUp removes entries from the dictionary.
            foreach (var cell in _objectDatas.Keys.ToArray()) GiveUp(cell);
        }

        public override void RefreshAfter() => _isLockReleaseAction = false;

        void GiveUp(SceneObject cell)
        {
            // A cell given up by Refresh has no entry left, so its return during the refill
            // neither cancels nor reports it a second time.
            if (!_objectDatas.Remove(cell, out var data)) return;
            data.CancellationTokenSource.Cancel();
            if (!_isLockReleaseAction) Owner.ActionReleaseData?.Invoke(cell, data.Index);
        }

        readonly record struct ObjectData(int Index, CancellationTokenSource CancellationTokenSource);
    }
}
