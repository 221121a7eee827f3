/*
 * Builds a new facilitator at each call, rooted in this component's own Object.
 */
namespace Pelso.Scene.StorageMenu;

/// <summary>Makes the side menu.</summary>
public sealed class StorageMenuInitializer : Component, IStorageMenuInitializer
{
    public IStorageMenuFacilitator CreateStorageMenuFacilitator() => new StorageMenuFacilitator(Object);
}
