namespace Pelso.Scene;

/// <summary>Parts of a screen, each found by its exact class.</summary>
public abstract class RoleHolder<TRole> where TRole : class
{
    readonly OrderedDictionary<Type, TRole> _parts = [];

    protected IReadOnlyList<TRole> Parts => _parts.Values;

    protected void AddParts(TRole[] parts)
    {
        foreach (var part in parts) _parts.Add(part.GetType(), part);
    }

    protected TPart? GetPart<TPart>() where TPart : class, TRole => _parts.GetValueOrDefault(typeof(TPart)) as TPart;

    /// <summary>Leaves the variable as it is when there is no such part.</summary>
    protected bool TrySetPart<TPart>(ref TPart variable) where TPart : class, TRole
    {
        if (GetPart<TPart>() is not { } part) return false;
        variable = part;
        return true;
    }
}
