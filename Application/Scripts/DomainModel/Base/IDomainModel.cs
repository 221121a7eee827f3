/*
 * Gives a model the identity by which it is compared and found.
 */
namespace Pelso.DomainModel;

public interface IDomainModel
{
    long ID { get; }
}
