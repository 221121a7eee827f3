namespace Pelso.Playtest;

/// <summary>The way in, step by step.</summary>
public static partial class TitleWalk
{
    /// <summary>A whole download may lie on the way.</summary>
    public static Task ReachTitle(this Walk walk) => walk.Stop("title", () => walk.IsShown("Start") && ScreenTapManager.IsEnabledTap, 180);

    /// <summary>After something that begins the opening anew.</summary>
    public static async Task ComeBackToTitle(this Walk walk)
    {
        await walk.Until(() => !walk.IsShown("Start"), "leave the title");
        await walk.ReachTitle();
    }

    public static Task TapToStart(this Walk walk) => walk.Tap("Start");
    public static Task AgreeToTerms(this Walk walk) => walk.Answer("terms", "termsOfServiceButton", UITitle("Btn_Agree"));
    public static Task Consent(this Walk walk) => walk.Answer("consent", UITitle("DialogTab_Summary"), UITitle("Btn_Agree"));
    public static Task ConfirmSize(this Walk walk) => walk.Answer("size", NormalDialog.Title(29), Ok);
    public static Task Arrive(this Walk walk) =>
        walk.Stop("arrival", static () => SceneManager.CurrentSceneType > SceneType.TitleDownload && Walk.IsAtRest, 180);

    /// <param name="heroName">none leaves the proposed one</param>
    public static async Task GiveNames(this Walk walk, string userName, string? heroName = null)
    {
        await walk.Stop("registration", "userNameText");
        await walk.Fill("userNameText", userName);
        if (heroName != null) await walk.Fill("heroNameText", heroName);
        await walk.Tap(UITitle("Btn_Confirm"));
    }

    /// <summary>The dialog stays while the server answers.</summary>
    public static async Task ConfirmNames(this Walk walk)
    {
        await walk.Stop("confirmation", "firstPerson");
        await walk.Tap(StringManager.GetDialogStringYes());
    }

    /// <summary>From the title to a player whom the server knows.</summary>
    public static async Task Register(this Walk walk, string userName)
    {
        await walk.TapToStart();
        await walk.AgreeToTerms();
        await walk.Consent();
        await walk.GiveNames(userName);
        await walk.ConfirmNames();
    }

    static string Ok => StringManager.GetDialogStringOk();
    static string Closing => StringManager.GetDialogStringClose();

    static string UITitle(string key) => StringManager.GetString(StringCategory.UITitle, key);
}
