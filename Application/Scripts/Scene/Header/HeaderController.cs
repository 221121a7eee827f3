/*
 * Passes the header's root and this object's own token to the facilitator it creates.
 */
namespace Pelso.Scene.Header;

/// <summary>Makes the header bar.</summary>
public sealed class HeaderController : Component, IHeaderController
{
    [Field] Transform _headerRoot = null!;

    public IHeaderFacilitator CreateFacilitator() => new HeaderFacilitator(_headerRoot, Object.Token);
}
