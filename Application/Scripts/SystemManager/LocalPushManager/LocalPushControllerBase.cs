/*
 * Works out reminders from the account's creation date, the login date and the date of full RP,
 * and hands them to the abstract methods, which a derived class fills in. Initialize has to run
 * first, with LocalSaveManager ready, because it loads the switch that RequestRpMaxPush obeys. The
 * two series come from LocalPushText by way of Series; the RP reminder is a single one, taken away
 * and requested anew.
 */
namespace Pelso.SystemManager;

/// <summary>Decides which reminders come and when; how they are shown is the platform's matter.</summary>
public abstract partial class LocalPushControllerBase : ILocalPushController
{
    const int PROGRESS_DAY_LOGIN_LIMIT = 7;
    const int RP_REQUEST_VAL = 1;

    public bool IsEnableRpRequest { get; private set; }

    public virtual Task RequestAuthorization(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Task.CompletedTask;
    }

    /// <summary>
    /// A device with nothing saved counts as switched on, since the default is the same value that
    /// means on.
    /// </summary>
    public void Initialize() =>
        IsEnableRpRequest = LocalSaveManager.GetInt(PelsoLocalSaveKey.LocalPushEnableRpRequest, RP_REQUEST_VAL) == RP_REQUEST_VAL;

    /// <summary>Hints for a new account, as far as their time has not passed.</summary>
    public void RequestLoginPush(DateTimeOffset currentDate)
    {
        var created = DomainModelManager.GetUserStatusModel().InsDate;
        // Days counts full spans of 24 hours, not calendar days: 6 days and 23 hours still pass, 7
        // days do not.
        if ((currentDate - created).Days >= PROGRESS_DAY_LOGIN_LIMIT) return;
        // For an account made on the 1st and a current time of 20:00 on the 3rd, the hint of day 2
        // (the 3rd, 19:01) drops out and days 3 to 7 stay.
        RequestLogin([.. Series(created, LocalPushText.NewAccount).Where(hint => hint.DateTimeOffset >= currentDate)]);
    }

    /// <summary>For a player who does not come back after <paramref name="loginDate"/>.</summary>
    public virtual void RequestLogoutPush(DateTimeOffset loginDate) => RequestLogout([.. Series(loginDate, LocalPushText.ComeBack)]);

    public void RequestRpMaxPush()
    {
        // Stands before both returns, so that no old reminder is left when the switch is off or RP
        // is already full.
        RemoveDeliveredNotificationRpRequest();
        if (!IsEnableRpRequest) return;
        var full = DomainModelManager.GetUserStatusModel().RPRecoveryDate;
        if (full <= HttpRequestManager.LastRequestDate) return;
        // Day 0 makes the identifier equal to its base, so there is one number for this reminder.
        RequestRpMax(new(0, full, LocalPushText.RpMax(DomainModelManager.GetHomeSettingModel().CharaModel!.Chara)));
    }

    public void ToggleRpMaxPush()
    {
        // Flipped before RequestRpMaxPush, which reads it: switching off thus ends with the
        // removal alone.
        IsEnableRpRequest = !IsEnableRpRequest;
        LocalSaveManager.SetInt(PelsoLocalSaveKey.LocalPushEnableRpRequest, IsEnableRpRequest ? RP_REQUEST_VAL : 0);
        LocalSaveManager.Save();
        RequestRpMaxPush();
    }

    protected abstract void RequestLogin(List<IdentifierData> identifierDataList);
    protected abstract void RequestLogout(List<IdentifierData> identifierDataList);
    protected abstract void RequestRpMax(IdentifierData identifierData);
    protected abstract void RemoveDeliveredNotificationRpRequest();

    static IEnumerable<IdentifierData> Series(DateTimeOffset start, IEnumerable<(int Day, string Body)> texts) =>
        texts.Select(text => new IdentifierData(text.Day, IdentifierData.Evening(start, text.Day), text.Body));
}
