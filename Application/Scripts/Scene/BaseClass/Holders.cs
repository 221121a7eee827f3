/*
 * Stores models and views under their runtime class and keeps presenters in an active and an
 * inactive list. RoleHolder does the storing and lookup, and its subclasses only narrow the types.
 * FacilitatorBase walks the resulting lists to run its steps.
 */
namespace Pelso.Scene;

/// <summary>Parts of a screen, each found by its exact class.</summary>
public abstract class RoleHolder<TRole> where TRole : class
{
    /// <summary>
    /// Keeps the order of adding, which is also the order in which FacilitatorBase starts the
    /// steps.
    /// </summary>
    readonly OrderedDictionary<Type, TRole> _parts = [];

    protected IReadOnlyList<TRole> Parts => _parts.Values;

    protected void AddParts(TRole[] parts)
    {
        // A second part of the same class makes Add throw, and the parts before it stay added.
        foreach (var part in parts) _parts.Add(part.GetType(), part);
    }

    /// <summary>
    /// A base class finds nothing: an AlbumMovieModelPrefab is returned for that type, but asking
    /// for PrefabModel gives null.
    /// </summary>
    protected TPart? GetPart<TPart>() where TPart : class, TRole => _parts.GetValueOrDefault(typeof(TPart)) as TPart;

    /// <summary>Leaves the variable as it is when there is no such part.</summary>
    protected bool TrySetPart<TPart>(ref TPart variable) where TPart : class, TRole
    {
        if (GetPart<TPart>() is not { } part) return false;
        variable = part;
        return true;
    }
}

public sealed class ModelHolder : RoleHolder<ModelBase>
{
    public IReadOnlyList<ModelBase> Models => Parts;
    public void AddModels(params ModelBase[] models) => AddParts(models);
    public TModel? GetModel<TModel>() where TModel : ModelBase => GetPart<TModel>();
    public bool TrySetModel<TModel>(ref TModel model) where TModel : ModelBase => TrySetPart(ref model);
}

public sealed class ViewHolder : RoleHolder<ViewBase>
{
    public IReadOnlyList<ViewBase> Views => Parts;
    public void AddViews(params ViewBase[] views) => AddParts(views);
    public TView? GetView<TView>() where TView : ViewBase => GetPart<TView>();
    public bool TrySetView<TView>(ref TView view) where TView : ViewBase => TrySetPart(ref view);
}

public sealed class PresenterHolder
{
    public List<PresenterBase> ActivePresenterList { get; } = [];
    public List<PresenterBase> DeactivePresenterList { get; } = [];

    public void Activate(PresenterBase presenter)
    {
        ActivePresenterList.Add(presenter);
        // Removing a presenter that is not in the list does nothing, so new ones need no special
        // case.
        DeactivePresenterList.Remove(presenter);
    }

    public void Deactivate(PresenterBase presenter)
    {
        ActivePresenterList.Remove(presenter);
        DeactivePresenterList.Add(presenter);
    }
}
