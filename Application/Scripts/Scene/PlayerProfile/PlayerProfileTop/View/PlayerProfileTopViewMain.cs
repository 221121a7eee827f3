/*
 * Hands out the view of the player's own, editable card.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class PlayerProfileTopViewMain : ViewBase
{
    [Field] PlayerProfileTopViewProfileUser _viewUser = null!;

    public PlayerProfileTopViewProfileUser ViewUser => _viewUser;
}
