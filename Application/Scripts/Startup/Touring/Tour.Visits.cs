/*
 * Sets each visitor's past and route. PastOf names the player with whom the server begins, or null
 * to carry on from the visitor before, so the order of the enum matters. Visit picks the route, a
 * method that drives a Walk step by step. Two routes also change the surroundings as they go: one
 * swaps the request address, the other the server's admission rules.
 */
using Pelso.Scene.Title;
using Pelso.Server;

namespace Pelso.Startup;

/// <summary>Who comes, and what each of them does.</summary>
public sealed partial class Tour
{
    /// <summary>
    /// Given to the server and to ReadMaintenance alike, so both work with the same text.
    /// </summary>
    const string Notice = "1月15日 4:00まで、メンテナンスをしています。\nデータはそのまま残ります。";
    /// <summary>
    /// A loopback address where no server is expected, used to make requests fail.
    /// </summary>
    const string NobodyThere = "http://127.0.0.1:1";

    /// <summary>Each one without a past of its own comes back to what the one before has left.</summary>
    public enum Visitor { New, Returning, Experienced, Settled, Tidy, Unlucky, Persistent, Moving }

    /// <summary>With whom the server begins where a visitor has a device of its own.</summary>
    static FirstPlayer? PastOf(Visitor visitor) => visitor switch
    {
        Visitor.New or Visitor.Unlucky => FirstPlayer.None,
        Visitor.Experienced => FirstPlayer.Experienced,
        Visitor.Moving => FirstPlayer.Linked,
        _ => null,
    };

    /// <summary>
    /// The last arm takes Moving and any value without an arm, so a new visitor needs one of its
    /// own.
    /// </summary>
    static Task Visit(Visitor visitor, Walk walk, LocalServer server) => visitor switch
    {
        Visitor.New => BeginAndRegister(walk),
        Visitor.Returning => ComeBack(walk),
        Visitor.Experienced => DownloadPastTheHeroes(walk),
        Visitor.Settled => EnterAtOneTap(walk),
        Visitor.Tidy => KeepHouse(walk),
        Visitor.Unlucky => LeaveInTheMiddle(walk),
        Visitor.Persistent => BeTurnedAway(walk, server),
        _ => MoveInAndOut(walk),
    };

    static async Task BeginAndRegister(Walk walk)
    {
        await walk.ReadHelpAndTerms();
        await walk.Register("ミドリ Midori");
        await walk.ConfirmSize();
        await walk.Arrive();
    }

    static async Task ComeBack(Walk walk)
    {
        await walk.TapToStart();
        await walk.ConfirmSize();
        await walk.Arrive();
    }

    static async Task DownloadPastTheHeroes(Walk walk)
    {
        await walk.TapToStart();
        await walk.ConfirmSize();
        await walk.Driver.Tap("nextButton");
        await walk.Stop("heroes", "charaProfile");
        await walk.Arrive();
    }

    /// <summary>
    /// Has no size to confirm, since the Experienced visitor before has already downloaded the
    /// content.
    /// </summary>
    static async Task EnterAtOneTap(Walk walk)
    {
        await walk.TapToStart();
        await walk.Arrive();
    }

    /// <summary>Ends with a player who is registered, but whose consent the server has not heard.</summary>
    static async Task LeaveInTheMiddle(Walk walk)
    {
        await walk.TapToStart();
        await walk.AgreeToTerms();
        await walk.Consent();
        // The empty hero name is there to be refused; the names are given again after the refusal
        // has been read.
        await walk.GiveNames("アオイ", heroName: "");
        await walk.ConfirmNames();
        await walk.ReadRefusedName();
        await walk.GiveNames("アオイ");
        // Kept so that the real server can be reached again after the failed attempt.
        var address = HttpRequestManager.BaseURL;
        HttpRequestManager.BaseURL = NobodyThere;
        await walk.ConfirmNames();
        await walk.Driver.Until(() => walk.IsShown(Scene.Dialog.NormalDialog.Body(135)), "hear that the server is away");
        HttpRequestManager.BaseURL = address;
        // Begun before the retry, so that it is already waiting when registration goes through.
        // The await after the retry makes sure that the address has been swapped before the visit
        // ends.
        var registered = CutOffOnceRegistered();
        await walk.TryAgain();
        await registered;

        static async Task CutOffOnceRegistered()
        {
            // Once the models are ready the address is swapped, so that later requests, the
            // consent among them, do not reach the server.
            await DomainModelManager.WhenReady(CancellationToken.None);
            HttpRequestManager.BaseURL = NobodyThere;
        }
    }

    static async Task BeTurnedAway(Walk walk, LocalServer server)
    {
        // Each assignment below replaces the whole object, so only one obstacle stands at a time.
        server.Admission = new() { Maintenance = Notice };
        await walk.TapToStart();
        await walk.ReadMaintenance(Notice);
        await walk.ComeBackToTitle();
        server.Admission = new() { LeastVersion = new(99, 0) };
        // With a least version of 99.0 this start leads to the update notice.
        await walk.TapToStart();
        await walk.ReadUpdate();
        // Raises the terms' version, so that the visitor meets changed terms and has to agree
        // again.
        server.Admission = new() { TermsVersion = 2 };
        await walk.TapToStart();
        await walk.ReadChangedTerms();
        await walk.AgreeToTerms();
        await walk.Consent();
        // Ends at the size dialog, known by its cancel button, without starting the download.
        await walk.Stop("size", StringManager.GetDialogStringCancel());
    }

    static async Task KeepHouse(Walk walk)
    {
        // Downloads first, so that there is a cache to clear.
        await walk.DownloadAll();
        await walk.ClearCache();
        await walk.Repair();
    }

    static async Task MoveInAndOut(Walk walk)
    {
        await walk.TakeOver(ServerOptions.SampleAccount);
        await walk.DeleteUserData();
        // With the user data deleted, starting leads to the terms again, as it does for a new
        // player; the last stop checks this.
        await walk.TapToStart();
        await walk.Stop("terms", "termsOfServiceButton");
    }
}
