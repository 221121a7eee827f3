/*
 * Sets the calls of LocalPushManager apart from the planning behind them; Initialize comes first,
 * as it loads IsEnableRpRequest.
 */
namespace Pelso.SystemManager;

public interface ILocalPushController
{
    bool IsEnableRpRequest { get; }
    Task RequestAuthorization(CancellationToken cancellationToken);
    void Initialize();
    void RequestLoginPush(DateTimeOffset currentDate);
    void RequestLogoutPush(DateTimeOffset loginDate);
    void RequestRpMaxPush();
    void ToggleRpMaxPush();
}
