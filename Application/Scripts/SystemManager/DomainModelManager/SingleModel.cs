namespace Pelso.SystemManager;

/// <summary>A kind of which there is one model, or none.</summary>
internal sealed class SingleModel<TModel>(Func<ModelRows, TModel?> build, Action<ModelStore, TModel>? link = null) : IModelSet
    where TModel : DomainModelBase<TModel>
{
    public bool IsOfRun => false;
    public bool IsPresent => Current != null;
    public TModel? Current { get; private set; }
    public TModel Model => Current ?? throw new InvalidOperationException($"There is no {typeof(TModel).Name}.");

    public void Build(ModelRows rows) => Current = build(rows) ?? Current;

    /// <summary>An empty list leaves the row as it was.</summary>
    public void Give<TRow>(IReadOnlyList<TRow> rows, Action<TModel, TRow> give)
    {
        if (rows is [var first, ..])
        {
            give(Model, first);
        }
    }

    public void Drop() => Current = null;

    /// <summary>One model is linked every time anyway.</summary>
    public void LinkAllAgain() { }

    public void Link(ModelStore store)
    {
        if (Current is { } model)
        {
            link?.Invoke(store, model);
        }
    }
}
