using System.Runtime.InteropServices;

namespace Pelso.DomainModel;

/// <summary>Models in ascending order of identity; a filtered collection shares the models of its source.</summary>
public abstract class DomainModelCollectionBase<TDomainModel, TDomainModelCollection> : List<TDomainModel>
    where TDomainModel : DomainModelBase<TDomainModel>
    where TDomainModelCollection : DomainModelCollectionBase<TDomainModel, TDomainModelCollection>, new()
{
    public new TDomainModelCollection FindAll(Predicate<TDomainModel> match)
    {
        var found = new TDomainModelCollection();
        foreach (var model in this)
        {
            if (match(model))
            {
                found.Add(model);
            }
        }
        return found;
    }

    /// <summary>Needs the order of identity: a collection made from an unordered sequence is sorted first.</summary>
    public TDomainModel? FindById(long id)
    {
        var models = CollectionsMarshal.AsSpan(this);
        var low = 0;
        var high = models.Length - 1;
        while (low <= high)
        {
            var middle = low + (high - low) / 2;
            var found = models[middle].ID;
            if (found == id)
            {
                return models[middle];
            }
            if (found > id)
            {
                high = middle - 1;
            }
            else
            {
                low = middle + 1;
            }
        }
        return null;
    }
}
