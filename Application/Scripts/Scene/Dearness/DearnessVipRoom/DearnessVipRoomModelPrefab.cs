/*
 * Gives the base model the path of the room's main prefab.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class DearnessVipRoomModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = DearnessCommon.Prefabs + "DearnessVipRoom.prefab";
}
