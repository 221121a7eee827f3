using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Title;

namespace Pelso.Startup;

/// <summary>What a player does, in steps from which the tour and the tests make their roads.</summary>
/// <param name="atStop">what happens where there is something to see</param>
public sealed partial class Walk(Driver driver, Func<string, Task> atStop)
{
    public Driver Driver => driver;

    public bool IsShown(string nameOrCaption) => driver.Find(nameOrCaption) != null;

    public Task Stop(string name, string nameOrCaption) => Stop(name, () => IsShown(nameOrCaption));

    public async Task Stop(string name, Func<bool> isReached, double limit = 60)
    {
        await driver.Until(isReached, $"reach '{name}'", limit);
        await atStop(name);
    }

    /// <summary>Waits for a dialog by a thing in it, and taps one of its buttons.</summary>
    public async Task Answer(string name, string nameOrCaption, string button)
    {
        await Stop(name, () => IsShown(nameOrCaption) && ScreenTapManager.IsEnabledTap);
        await Close(nameOrCaption, button);
    }

    public Task ReachTitle() => Stop("title", () => IsShown("Start") && ScreenTapManager.IsEnabledTap);

    /// <summary>After something that begins the opening anew.</summary>
    public async Task ComeBackToTitle()
    {
        await driver.Until(() => !IsShown("Start"), "leave the title");
        await ReachTitle();
    }

    public Task TapToStart() => driver.Tap("Start");
    public Task AgreeToTerms() => Answer("terms", "termsOfServiceButton", UITitle("Btn_Agree"));
    public Task Consent() => Answer("consent", UITitle("DialogTab_Summary"), UITitle("Btn_Agree"));
    public Task ConfirmSize() => Answer("size", Scene.Dialog.NormalDialog.Title(29), Ok);
    public Task Arrive() => Stop("arrival", static () => SceneManager.CurrentSceneType == SceneType.DebugBoot && ScreenTapManager.IsEnabledTap, 180);

    /// <param name="heroName">none leaves the proposed one</param>
    public async Task GiveNames(string userName, string? heroName = null)
    {
        await Stop("registration", "userNameText");
        await Fill("userNameText", userName);
        if (heroName != null) await Fill("heroNameText", heroName);
        await driver.Tap(UITitle("Btn_Confirm"));
    }

    /// <summary>The dialog stays while the server answers.</summary>
    public async Task ConfirmNames()
    {
        await Stop("confirmation", "firstPerson");
        await driver.Tap(StringManager.GetDialogStringYes());
    }

    /// <summary>From the title to a player whom the server knows.</summary>
    public async Task Register(string userName)
    {
        await TapToStart();
        await AgreeToTerms();
        await Consent();
        await GiveNames(userName);
        await ConfirmNames();
    }

    public async Task Fill(string field, string text)
    {
        await driver.Tap(field);
        await driver.Press(Key.SelectAll);
        await driver.Press(Key.Backspace);
        await driver.Type(text);
        await driver.Press(Key.Enter);
    }

    /// <summary>Taps a button of a dialog and waits until that dialog has gone.</summary>
    async Task Close(string nameOrCaption, string button)
    {
        var mark = driver.Find(nameOrCaption);
        await driver.Tap(button);
        await driver.Until(() => driver.Find(nameOrCaption) != mark, $"close '{nameOrCaption}'");
    }

    static string Ok => StringManager.GetDialogStringOk();
    static string Closing => StringManager.GetDialogStringClose();

    static string UITitle(string key) => StringManager.GetString(StringCategory.UITitle, key);
}
