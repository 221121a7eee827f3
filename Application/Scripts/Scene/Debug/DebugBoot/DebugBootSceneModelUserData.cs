/*
 * Reads the user id once, at creation, and deletes all locally saved data on request.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneModelUserData : ModelBase
{
    public int UserId { get; } = LocalSaveManager.GetInt(PelsoLocalSaveKey.UserId, 0);

    public void DeleteUserData() => LocalSaveManager.DeleteAllData();
}
