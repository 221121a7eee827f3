/*
 * Takes the entries of the title's menu one by one, finding things by name or caption and waiting
 * for a mark on the screen before each answer. ReadHelpAndTerms opens and closes the menu itself
 * and stays on the title. The roads that begin the opening anew go through Choose and end in
 * ComeBackToTitle, which first waits for "Start" to vanish so that the old title is not taken for
 * the new one.
 */
using Pelso.Scene.Title;

namespace Pelso.Startup;

/// <summary>The roads of the title's menu; each begins at the title.</summary>
public sealed partial class Walk
{
    public async Task OpenMenu()
    {
        await driver.Tap("Menu");
        await Stop("menu", "cacheDeleteButton");
    }

    public Task CloseMenu() => Close("cacheDeleteButton", Closing);

    public async Task ReadHelpAndTerms()
    {
        await OpenMenu();
        await driver.Tap("inquiryButton");
        await Stop("inquiry", "buttonQuestion");
        await driver.Tap("buttonQuestion");
        await driver.Tap("Topic");
        await driver.Tap("Question");
        // Answer closes just the dialog it waited for. The inquiry dialog beneath is still open
        // and needs its own Close, known by its own button.
        await Answer("help", "Answer", Closing);
        await Close("buttonQuestion", Closing);
        await driver.Tap("otherButton");
        await Stop("other", "creditButton");
        await driver.Tap("termsOfServiceButton");
        await Answer("legal page", "Mark", Closing);
        await Close("creditButton", Closing);
        await CloseMenu();
    }

    public async Task ClearCache()
    {
        await Choose("cacheDeleteButton");
        await Answer("clear cache", Scene.Dialog.NormalDialog.Body(8), Ok);
        await ComeBackToTitle();
    }

    public async Task DownloadAll()
    {
        await Choose("downloadButton");
        await Answer("download all", StringManager.GetDialogStringCancel(), Ok);
        await ComeBackToTitle();
    }

    public async Task Repair()
    {
        await Choose("resourceRepairButton");
        await Answer("repair", Scene.Dialog.NormalDialog.Body(141), Scene.Dialog.NormalDialog.Button(15));
        await ComeBackToTitle();
    }

    /// <summary>As far as the answer of the account service.</summary>
    public async Task SignIn(string account)
    {
        // Returns right after Submit is tapped, without waiting for a reply, so the caller has to
        // wait for the dialog it expects, as TakeOver does with "player found".
        await Choose("handoverButton");
        await Answer("transfer", UITitle("Btn_Agree"), UITitle("Btn_Agree"));
        await Stop("sign-in", "Submit");
        await Fill("Input", account);
        await driver.Tap("Submit");
    }

    public async Task TakeOver(string account)
    {
        await SignIn(account);
        await Answer("player found", "topBodyText", Ok);
        await Answer("taken over", "bodyText", Ok);
        await ComeBackToTitle();
    }

    public async Task DeleteUserData()
    {
        await Choose("userDataDeleteButton");
        await Answer("delete", Scene.Dialog.NormalDialog.Body(142), Scene.Dialog.NormalDialog.Button(3));
        await Stop("whom to delete", "discription01");
        // Close returns once this text is gone or belongs to another object, so the box is tapped
        // only after that dialog. The box in turn must be tapped before Answer presses OK.
        await Close("discription01", Ok);
        await driver.Tap("checkBox");
        await Answer("last warning", "checkBox", Ok);
        await Answer("deleted", Scene.Dialog.NormalDialog.Body(143), Ok);
        await ComeBackToTitle();
    }

    /// <summary>
    /// Makes no stop at the menu, unlike OpenMenu, so these roads add no picture of it.
    /// </summary>
    async Task Choose(string entry)
    {
        await driver.Tap("Menu");
        await driver.Tap(entry);
    }
}
