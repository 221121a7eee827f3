/*
 * Gives the friend profile its own type of the player profile's image model.
 */
using Pelso.Scene.PlayerProfile.PlayerProfileTop;

namespace Pelso.Scene;

public sealed class FriendProfileTopModelImageData : PlayerProfileTopModelImageData;
