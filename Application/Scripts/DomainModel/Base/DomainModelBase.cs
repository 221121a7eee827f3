namespace Pelso.DomainModel;

/// <summary>
/// A thing of the game as the screens read it: its master row, the player's row for it, presentation rows and texts in one object.
/// Two models of the same identity are equal.
/// </summary>
public abstract class DomainModelBase<TDomainModel> : IDomainModel, IComparable<TDomainModel>, IEquatable<TDomainModel>
    where TDomainModel : DomainModelBase<TDomainModel>
{
    public abstract long ID { get; }

    public virtual int CompareTo(TDomainModel? other) => ID.CompareTo(other!.ID);

    public virtual bool Equals(TDomainModel? other) => ID == other!.ID;
}
