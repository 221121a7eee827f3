/*
 * Lets callers read a drop's rarity without knowing its concrete type.
 */
namespace Pelso.DomainModel;

public interface IResearchItemDropInfo
{
    CResearchItemDropRarity DropRarity { get; }
}
