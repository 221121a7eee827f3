/*
 * Presses start on a deck after the clock has passed the event's end, and expects a dialog and the
 * way back to the event's top. A second start then finds the event without its battle button.
 */
using static Pelso.Playtest.Roads.EventWalk;

namespace Pelso.Playtest.Roads;

/// <summary>The event ends while its deck is open: the player is told, comes back to its top, and nothing is taken.</summary>
sealed class EventLastHourRoad : Road
{
    public override Setup Setup => new() { Now = Setup.At(2026, 6, 15, 3, 30) };

    public override void Go(PlayedGame game)
    {
        // Declared outside both walks, because the second compares its count with that of the
        // first.
        var tickets = 0;
        game.Play(async walk =>
        {
            await walk.OpenEvent();
            Walk.Expect(walk.Words("remainTimeEventEndText") == StringCategory.UIEvent.Text("Balloon_Close"));
            await walk.Tap("eventBattleButton");
            await walk.ChooseBoss(CEventBattleDifficulty.Easy);
            tickets = Tickets;
            // The event is still open at 3:30 and closed an hour later, so its end lies between.
            game.Time.Pass(TimeSpan.FromHours(1));
            await walk.Tap("startButton");
            await walk.Stop("refused", static () => DialogManager.Waiting.Count > 0);
            await walk.Press(0);
            await walk.Scene(SceneType.ClassEvent);
        });
        game.Play(async walk =>
        {
            await walk.OpenEvent();
            Walk.Expect(Tickets >= tickets && Event.CurrentEventPt == 0 && !walk.IsShown("eventBattleButton"));
        });
    }
}
