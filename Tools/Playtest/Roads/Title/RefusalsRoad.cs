/*
 * Leads a new player into each refusal on the way in, over two runs of the same game. The first
 * run meets a refused name and then a cut line, once during registration and once after it. The
 * second changes the server's Admission before each tap on Start, and ends at the size dialog.
 */
using Pelso.Scene.Title;

namespace Pelso.Playtest.Roads;

/// <summary>A name is refused and the server goes away; at the next start it rests, wants a newer program, and has new terms.</summary>
sealed class RefusalsRoad : Road
{
    const string Notice = "1月15日 4:00まで、メンテナンスをしています。\nデータはそのまま残ります。";

    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game)
    {
        game.Run(async walk =>
        {
            await walk.TapToStart();
            await walk.AgreeToTerms();
            await walk.Consent();
            // The user name is the same in both tries; only the empty hero name differs, and it is
            // what gets refused.
            await walk.GiveNames("アオイ", heroName: "");
            await walk.ConfirmNames();
            await walk.ReadRefusedName();
            await walk.GiveNames("アオイ", heroName: UserRegistrationDialogModelUserData.DefaultMainCharacterName);
            // Set just before the names are confirmed, because that sends the registration. Only
            // one request is cut, so trying again gets through.
            game.Line.CutOnce("/api/user/register");
            await walk.ConfirmNames();
            await walk.Until(() => walk.IsShown(NormalDialog.Body(135)), "hear that the server is away");
            // The player is registered, but the server does not hear of the consent.
            game.Line.IsCut = static path => path.StartsWith("/api/morvish/");
            await walk.TryAgain();
            // Both failures show the same text. Waiting for the models in between keeps the next
            // check from being met by the first dialog.
            await DomainModelManager.WhenReady(CancellationToken.None);
            await walk.Until(() => walk.IsShown(NormalDialog.Body(135)), "hear that the server is away again");
        });
        // The cut belongs to the game's line and not to the run, so it would still hold in the
        // next one.
        game.Line.IsCut = static _ => false;
        game.Run(async walk =>
        {
            await walk.ReachTitle();
            // Each assignment replaces the whole Admission, so the notice is gone once the least
            // version is set.
            game.Server.Admission = new() { Maintenance = Notice };
            await walk.TapToStart();
            await walk.ReadMaintenance(Notice);
            await walk.ComeBackToTitle();
            game.Server.Admission = new() { LeastVersion = new(99, 0) };
            await walk.TapToStart();
            await walk.ReadUpdate();
            game.Server.Admission = new() { TermsVersion = 2 };
            await walk.TapToStart();
            await walk.ReadChangedTerms();
            await walk.AgreeToTerms();
            await walk.Consent();
            await walk.Stop("size", StringManager.GetDialogStringCancel());
        });
    }
}
