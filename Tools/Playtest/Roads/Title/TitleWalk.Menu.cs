/*
 * Drives the entries of the title's menu as extension methods on Walk. An entry is reached through
 * OpenMenu, which stops at the open menu, or through Choose, which taps straight on. Entries that
 * begin the opening anew finish with ComeBackToTitle, which waits for the Start button to vanish
 * first, so that the old title is not taken for the new one.
 */
namespace Pelso.Playtest;

/// <summary>The roads of the title's menu; each begins at the title.</summary>
public static partial class TitleWalk
{
    public static async Task OpenMenu(this Walk walk)
    {
        await walk.Tap("Menu");
        await walk.Stop("menu", "cacheDeleteButton");
    }

    public static Task CloseMenu(this Walk walk) => walk.Close("cacheDeleteButton", Closing);

    /// <summary>
    /// The dialogs lie one upon another and are closed from the top down. Each Close names
    /// something in the dialog that is then uppermost, such as buttonQuestion once the help above
    /// it is gone.
    /// </summary>
    public static async Task ReadHelpAndTerms(this Walk walk)
    {
        await walk.OpenMenu();
        await walk.Tap("inquiryButton");
        await walk.Stop("inquiry", "buttonQuestion");
        await walk.Tap("buttonQuestion");
        await walk.Tap("Topic");
        await walk.Tap("Question");
        await walk.Answer("help", "Answer", Closing);
        await walk.Close("buttonQuestion", Closing);
        await walk.Tap("otherButton");
        await walk.Stop("other", "creditButton");
        await walk.Tap("termsOfServiceButton");
        await walk.Answer("legal page", "Mark", Closing);
        await walk.Close("creditButton", Closing);
        await walk.CloseMenu();
    }

    public static async Task ClearCache(this Walk walk)
    {
        await walk.Choose("cacheDeleteButton");
        await walk.Answer("clear cache", NormalDialog.Body(8), Ok);
        await walk.ComeBackToTitle();
    }

    /// <summary>
    /// The dialog is known by its Cancel label, but Ok is what gets pressed.
    /// </summary>
    public static async Task DownloadAll(this Walk walk)
    {
        await walk.Choose("downloadButton");
        await walk.Answer("download all", StringManager.GetDialogStringCancel(), Ok);
        await walk.ComeBackToTitle();
    }

    public static async Task Repair(this Walk walk)
    {
        await walk.Choose("resourceRepairButton");
        await walk.Answer("repair", NormalDialog.Body(141), NormalDialog.Button(15));
        await walk.ComeBackToTitle();
    }

    /// <summary>As far as the answer of the account service.</summary>
    public static async Task OpenAccount(this Walk walk, string account)
    {
        // The service's answer is left unread, so that a caller can go on with whichever comes;
        // TakeOver goes on with a player who was found.
        await walk.Choose("handoverButton");
        await walk.Answer("transfer", UITitle("Btn_Agree"), UITitle("Btn_Agree"));
        await walk.Stop("sign-in", "Submit");
        await walk.Fill("Input", account);
        await walk.Tap("Submit");
    }

    public static async Task TakeOver(this Walk walk, string account)
    {
        await walk.OpenAccount(account);
        // Two dialogs follow each other with the same Ok button; topBodyText and bodyText tell
        // them apart.
        await walk.Answer("player found", "topBodyText", Ok);
        await walk.Answer("taken over", "bodyText", Ok);
        await walk.ComeBackToTitle();
    }

    public static async Task DeleteUserData(this Walk walk)
    {
        await walk.Choose("userDataDeleteButton");
        await walk.Answer("delete", NormalDialog.Body(142), NormalDialog.Button(3));
        await walk.Stop("whom to delete", "discription01");
        await walk.Close("discription01", Ok);
        // The box is ticked before Ok is pressed, and the same box then serves as the sign by
        // which the last warning is found.
        await walk.Tap("checkBox");
        await walk.Answer("last warning", "checkBox", Ok);
        await walk.Answer("deleted", NormalDialog.Body(143), Ok);
        await walk.ComeBackToTitle();
    }

    /// <summary>
    /// Makes no stop at the menu as OpenMenu does; the second tap looks for the entry itself.
    /// </summary>
    static async Task Choose(this Walk walk, string entry)
    {
        await walk.Tap("Menu");
        await walk.Tap(entry);
    }
}
