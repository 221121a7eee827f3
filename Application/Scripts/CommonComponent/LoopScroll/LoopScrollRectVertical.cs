using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>A long list or grid with cells only for what is seen. Prepare it, set the callbacks, then initialize it.</summary>
public sealed partial class LoopScrollRectVertical : Component
{
    [Field] ListView _loopScrolllRect = null!;

    LoopScrollRectVerticalData? _verticalData;

    public enum ScrollRectType { Normal = 1, ReCreate = 2, ReCreateUseCancellation = 3 }

    /// <summary>Fills a cell with the entry of that place.</summary>
    public Action<SceneObject, int>? ActionCreateData { get; set; }

    /// <summary>The same where cancellation is used: the token ends when the cell is given up.</summary>
    public Action<SceneObject, int, CancellationToken>? ActionCreateDataWithToken { get; set; }

    /// <summary>Where cancellation is used: a cell has left the view. A refresh does not tell of the cells that it replaces.</summary>
    public Action<SceneObject, int>? ActionReleaseData { get; set; }

    public ListView List => _loopScrolllRect;

    LoopScrollRectVerticalData Data => _verticalData ?? throw new InvalidOperationException($"{Object.Path} has not been prepared");

    public void Prepare(ScrollRectType type) => _verticalData = type == ScrollRectType.ReCreateUseCancellation
        ? new LoopScrollRectVerticalReCreate(this)
        : new LoopScrollRectVerticalData(this);

    public void Init(Template cellTemplate)
    {
        Data.CellTemplate = cellTemplate;
        _loopScrolllRect.CellSource = Data;
        _loopScrolllRect.DataSource = Data;
    }

    public void InitializeWithoutRefresh(Template cellTemplate) => Init(cellTemplate);

    public void Initialize(int totalCount, Template cellTemplate)
    {
        Init(cellTemplate);
        Refresh(totalCount);
    }

    /// <summary>Shows the list anew from its top.</summary>
    public void Refresh(int totalCount)
    {
        Data.Refresh();
        _loopScrolllRect.TotalCount = totalCount;
        _loopScrolllRect.RefillCells();
        Data.RefreshAfter();
    }

    protected override void OnDestroyed() => _verticalData?.Refresh();
}
