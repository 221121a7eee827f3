/*
 * Sends the wanted lock state of one stone; the local model changes only through the stored
 * answer.
 */
using Api.App.Classes.Chaostone;

namespace Pelso.SystemManager.HttpRequest.Chaostone;

public static class APIChaostoneLock
{
    public static Task Request(ChaostoneModel chaostoneModel, bool isLock, CancellationToken cancellationToken) =>
        ChaostoneApi.ChangeLock.Call(new() { ChaostoneNo = chaostoneModel.ChaostoneNo, IsLock = isLock }, cancellationToken);
}
