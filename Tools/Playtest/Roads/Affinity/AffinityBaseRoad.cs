/*
 * Plays through the base in one visit after another, and checks what reaches the server on the
 * way. The line-up is changed through its dialogs first, with the count of requests compared
 * before and after the base is left. The team talk then sets a line-up of its own by a direct call
 * and revisits the base until the talk is offered. Both parts end in the base, from where one step
 * back leads home.
 */
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dialog.ChrList;
using Pelso.SystemManager.HttpRequest.Deck;

namespace Pelso.Playtest.Roads;

/// <summary>The base: a line, hidden controls, a changed line-up and costume that are sent once, and the talk of a whole team.</summary>
sealed class AffinityBaseRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        await walk.EnterBase();
        await walk.Tap("figureButton");
        await walk.Stop("Line", "nextTextBtn");
        await walk.Tap("nextTextBtn");
        await walk.Tap("uiOffBtn");
        await walk.Stop("Hidden", "uiOnBtn");
        await walk.Tap("uiOnBtn");
        await ChangeLineUp(walk);
        await TeamTalk(walk);
        await walk.StepBack();
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.HomeTop, "go home");
    });

    static async Task ChangeLineUp(Walk walk)
    {
        var before = BaseLineUp.Stored;
        await walk.Tap("charaChangeBtn");
        await walk.Dialog<DearnessTopChangeChrDialog>();
        await walk.Tap("costumeChangeBtn");
        // The first tap on the costume button brings only a text dialog; the costumes open after
        // privateBtn has been tapped.
        await walk.Answer<TextDialogS>();
        await walk.Tap("privateBtn");
        await walk.Tap("costumeChangeBtn");
        await walk.Dialog<DearnessChangeCostumeDialog>();
        await walk.TapOf<ChangeCostumeItem>(1);
        await walk.Answer<DearnessChangeCostumeDialog>(1);
        await walk.Dialog<DearnessTopChangeChrDialog>();
        await walk.Tap("heroButton", 1);
        await walk.Dialog<ChrListDialog>();
        await walk.Drag("slider", new(260, 0));
        await walk.Tap("buttons.0");
        await walk.Tap("tabs.0");
        await walk.Tap("buttonChange");
        await walk.Answer<DearnessTopChangeChrDialog>(1);
        await walk.Stop("Changed");
        // The dialogs are answered, yet nothing has been sent; the request comes only after this
        // point.
        Walk.Expect(Sent(walk) == 0);
        await walk.EnterRoom();
        // The old second slot now stands first, and the slot after it wears costume 101.
        Walk.Expect(BaseLineUp.Stored is { IsPrivate: true, Slots: [var first, { CostumeSDId: 101 }, ..] } && first == before.Slots[1]);
        await walk.EnterBase();
        await walk.Tap("privateBtn");
        await walk.Answer<TextDialogS>();
        await walk.EnterRoom();
        // A total, not a difference: leaving the base twice has made one request.
        Walk.Expect(Sent(walk) == 1);
    }

    static async Task TeamTalk(Walk walk)
    {
        await APIDeckDearness.Request(5, 16, -1, -1, 5, 16, -1, -1, false, CancellationToken.None);
        // The offer does not come with every visit, so the base is entered again up to 40 times
        // until the button shows.
        for (var visit = 0; visit < 40 && !walk.IsShown("classTalkBtn"); visit++)
        {
            DearnessTopScene.ToNextScene();
            // Gives the move time to begin, as IsAtRest could still hold from before it.
            await walk.Wait(.2);
            await walk.Until(static () => Walk.IsAtRest, "visit the base");
        }
        await walk.Stop("Offer", "classTalkBtn");
        await walk.Tap("classTalkBtn");
        var lines = 0;
        for (; walk.IsShown("nextTextBtn"); lines++)
        {
            await walk.Stop("TeamTalk");
            await walk.Tap("nextTextBtn");
            // Lets the button go after the last line, or the loop would count one too many.
            await walk.Wait(.2);
        }
        Walk.Expect(lines == 6 && !walk.IsShown("classTalkBtn"));
    }

    static int Sent(Walk walk) => walk.Game.Line.Asked.Count(static path => path == "/api/deck/dearness");
}
