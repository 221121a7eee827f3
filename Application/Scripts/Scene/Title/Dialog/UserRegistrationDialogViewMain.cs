/*
 * Gives the presenter the registration dialog's controls as observables of the player's input and
 * as setters for the values to show. It holds no copy of the values; they live in the data model,
 * and the presenter carries them both ways.
 */
namespace Pelso.Scene.Title;

public sealed class UserRegistrationDialogViewMain : ViewBase
{
    [Field] OskorInputField _userNameText = null!;
    [Field] OskorInputField _heroNameText = null!;
    [Field] OskorToggle _firstPersonToggleWatashi = null!;
    [Field] OskorToggle _firstPersonToggleOre = null!;
    [Field] OskorInputField _birthdayMonth = null!;
    [Field] OskorInputField _birthdayDay = null!;
    [Field] OskorButton _defaultHeroNameButton = null!;

    public Observable<string> OnUserNameChange => _userNameText.OnTyped();
    public Observable<string> OnHeroNameChange => _heroNameText.OnTyped();
    public Observable<bool> OnSelectFirstPersonWatashi => Switching(_firstPersonToggleWatashi);
    public Observable<bool> OnSelectFirstPersonOre => Switching(_firstPersonToggleOre);
    public Observable<string> OnBirthDayMonthChange => _birthdayMonth.OnTyped();
    public Observable<string> OnBirthDayDayChange => _birthdayDay.OnTyped();
    public Observable<Unit> OnClickDefaultHeroNameButton => _defaultHeroNameButton.OnClickAsObservable();

    public void SetUserName(string text) => _userNameText.Value = text;
    public void SetHeroName(string text) => _heroNameText.Value = text;

    public void SetFirstPersonType(int type)
    {
        // Only switches the matching toggle on and does not touch the other. A type that is
        // neither of the two changes nothing.
        if (type == (int)CFirstPersonType.Ore) _firstPersonToggleOre.IsOn = true;
        else if (type == (int)CFirstPersonType.Watashi) _firstPersonToggleWatashi.IsOn = true;
    }

    public void SetBirthDay(string month, string day)
    {
        _birthdayMonth.Value = month;
        _birthdayDay.Value = day;
    }

    public void ForceClickDefaultButton() => _defaultHeroNameButton.Press();

    /// <summary>
    /// The handler is attached to the toggle on subscribing and detached when the subscription is
    /// disposed, so a subscription left open keeps its handler on the toggle.
    /// </summary>
    static Observable<bool> Switching(Toggle toggle) =>
        Observable.FromEvent<bool>(handler => toggle.ValueChanged += handler, handler => toggle.ValueChanged -= handler);
}
