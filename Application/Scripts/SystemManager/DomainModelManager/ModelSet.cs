namespace Pelso.SystemManager;

internal interface IModelSet
{
    /// <summary>Whether the kind lives only while a training run is open.</summary>
    bool IsOfRun { get; }

    bool IsPresent { get; }

    void Build(ModelRows rows);

    /// <summary>Links what has changed since the last time.</summary>
    void Link(ModelStore store);

    /// <summary>For when a kind that these models link to has gained or lost models.</summary>
    void LinkAllAgain();
}

/// <summary>
/// All models of a kind: how they are built from the rows, and how each is linked to models of other kinds. Readers see either
/// the whole old collection or the whole new one, and a model's new row at once.
/// </summary>
internal sealed class ModelSet<TModel, TCollection>(
    Func<ModelRows, IEnumerable<TModel>> build, Action<ModelStore, TModel>? link = null, bool isSorted = true, bool isOfRun = false) : IModelSet
    where TModel : DomainModelBase<TModel>
    where TCollection : DomainModelCollectionBase<TModel, TCollection>, new()
{
    private List<TModel> _unlinked = [];

    public bool IsOfRun => isOfRun;
    public bool IsPresent => Current != null;

    /// <summary>Null while there is no run for a kind of a run.</summary>
    public TCollection? Current { get; private set; }

    public TCollection All => Current ?? throw new InvalidOperationException($"There is no {typeof(TModel).Name} yet.");

    public void Build(ModelRows rows)
    {
        Replace(build(rows));
    }

    public TModel? Find(long id) => All.FindById(id);

    /// <summary>Gives each row to the model that it belongs to.</summary>
    public void Give<TRow>(IEnumerable<TRow> rows, Func<TRow, long> id, Action<TModel, TRow> give)
    {
        foreach (var row in rows)
        {
            Give(Find(id(row)) ?? throw new MissingRowException($"{typeof(TRow).Name} names {id(row)}, which no {typeof(TModel).Name} is."), row, give);
        }
    }

    /// <summary>Rows of which there is no model yet become one.</summary>
    public void GiveOrAdd<TRow>(
        IEnumerable<TRow> rows, Func<TRow, long> id, Action<TModel, TRow> give, Func<IEnumerable<TRow>, IEnumerable<TModel>> create)
    {
        var known = rows.ToLookup(row => Current?.FindById(id(row)) != null);
        Give(known[true], id, give);
        Add([.. create(known[false].GroupBy(id, (_, same) => same.Last()))]);
    }

    /// <summary>Gives each row to every model that it belongs to, which may be none.</summary>
    public void GiveEach<TRow>(IEnumerable<TRow> rows, Func<TRow, TModel, bool> belongs, Action<TModel, TRow> give)
    {
        foreach (var row in rows)
        {
            foreach (var model in All.FindAll(m => belongs(row, m)))
            {
                Give(model, row, give);
            }
        }
    }

    public void Replace(IEnumerable<TModel> models)
    {
        var collection = new TCollection();
        collection.AddRange(models);
        if (isSorted)
        {
            collection.Sort();
        }
        Current = collection;
        LinkAllAgain();
    }

    /// <summary>Adds models and brings the whole into order before anybody sees it.</summary>
    public void Add(IReadOnlyCollection<TModel> models)
    {
        if (models.Count == 0)
        {
            return;
        }
        var collection = new TCollection();
        collection.AddRange(Current ?? []);
        collection.AddRange(models);
        collection.Sort();
        Current = collection;
        _unlinked.AddRange(models);
    }

    public void Keep(Predicate<TModel> match) => Current = All.FindAll(match);

    public void Drop() => Current = null;

    public void LinkAllAgain() => _unlinked = [.. Current ?? []];

    public void Link(ModelStore store)
    {
        var changed = _unlinked;
        _unlinked = [];
        if (link != null && Current != null)
        {
            changed.ForEach(model => link(store, model));
        }
    }

    private void Give<TRow>(TModel model, TRow row, Action<TModel, TRow> give)
    {
        give(model, row);
        _unlinked.Add(model);
    }
}
