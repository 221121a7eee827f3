/*
 * Names the two tabs of the friend list, followed players and recommended ones.
 */
namespace Pelso.Scene.Friend.FriendList;

public enum FriendListTabType { Friend, Recommend }
