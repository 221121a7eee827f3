/*
 * Offers the values as observables that poll this model, so they notice both a new status object
 * and a changed number inside the present one.
 */
namespace Pelso.Scene.Header;

/// <summary>The player's four values, each as it changes.</summary>
public sealed class HeaderModelUserStatus : ModelBase
{
    public UserStatusModel? UserStatusModel { get; private set; }

    public Observable<int> RP => Follow(static status => status.RP);
    public Observable<int> BP => Follow(static status => status.BP);
    public Observable<int> Coin => Follow(static status => status.Coin);
    public Observable<int> DiamondTotal => Follow(static status => status.DiamondTotal);

    public void UpdateUserStatusModel()
    {
        // Before the domain models are ready the last status stays, which is null at first.
        if (DomainModelManager.IsReady) UserStatusModel = DomainModelManager.GetUserStatusModel();
    }

    /// <summary>
    /// Reads the property anew at each check, and gives 0 while there is no status.
    /// </summary>
    Observable<int> Follow(Func<UserStatusModel, int> value) => Observable.EveryValueChanged(this, model => model.UserStatusModel is { } s ? value(s) : 0);
}
