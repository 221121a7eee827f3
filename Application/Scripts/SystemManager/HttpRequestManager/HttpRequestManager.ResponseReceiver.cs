/*
 * Passes each kind of server answer to ServerDataManager. The basic master and the user are also
 * recorded in the local save, from which the request headers are then refreshed.
 */
using Api.App.Classes.Info;

namespace Pelso.SystemManager;

public sealed partial class HttpRequestManager
{
    public static void OnResponse(ConfigResponse config) => ServerDataManager.SetResponse(config);

    public static void OnResponse(BasicMaster basicMaster, CancellationToken cancellationToken)
    {
        // Checked before anything changes, so a cancelled answer leaves data, save and headers as
        // they were.
        cancellationToken.ThrowIfCancellationRequested();
        ServerDataManager.SetResponse(basicMaster);
        LocalSaveManager.SetInt(PelsoLocalSaveKey.RevisionBasic, (int)basicMaster.BasicRevision);
        LocalSaveManager.Save();
        // Must follow SetInt, because it reads the revision back from the save.
        UpdateRevisionHeaders();
    }

    public static void OnResponse(BasicUser basicUser, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        ServerDataManager.SetResponse(basicUser);
        // The save holds ints, so both ids are narrowed here.
        LocalSaveManager.SetInt(PelsoLocalSaveKey.UserId, (int)basicUser.UserId);
        LocalSaveManager.SetInt(PelsoLocalSaveKey.OpenId, (int)basicUser.OpenId);
        LocalSaveManager.Save();
        UpdateUserIdHeader();
    }

    public static void OnResponse(LowMaster lowMaster, CancellationToken cancellationToken)
    {
        // Only the data is replaced; no revision is saved here.
        cancellationToken.ThrowIfCancellationRequested();
        ServerDataManager.SetResponse(lowMaster);
    }

    public static void OnResponse(EventMaster eventMaster) => ServerDataManager.SetResponse(eventMaster);
}
