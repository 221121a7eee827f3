/*
 * Walks through the VIP room the way a player does, by tapping named buttons, and compares what
 * the screen, the voice player and the hero's face then show with what the server's rules allow.
 * Play runs each visit in a game of its own, so nothing carries over from one test to the next.
 * Counters are drawn as sprites, and Number turns them back into integers. Waits are in seconds
 * and stand before the readings that depend on an animation or an answer. The last test asks the
 * reaction logic directly and enters no room.
 */
using OskorUI;
using Pelso.Engine.Sound;
using Pelso.Live2D;
using Pelso.Playtest.Roads;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Application.Tests.Affinity;

public sealed class RoomTests
{
    /// <summary>
    /// The game is disposed as soon as game.Play returns, so a visit has to run to its end inside
    /// that call.
    /// </summary>
    static void Play(Func<Walk, Task> visit, Server.FirstPlayer player = Server.FirstPlayer.Experienced)
    {
        using var game = new PlayedGame(new(player));
        game.Play(visit);
    }

    /// <summary>
    /// Takes the last character of each sprite name under the first object with this id and joins
    /// the digits in component order: names ending in 2 and 0 give 20. Sprites that end in
    /// something else are skipped. If no digit remains, int.Parse throws, so a missing counter
    /// fails the test instead of reading as 0.
    /// </summary>
    static int Number(Walk walk, string id) => int.Parse(string.Concat(
        walk.Driver.FindAll(id)[0].GetComponentsInChildren<OskorImage>().Select(static digit => digit.currentSpriteName![^1]).Where(char.IsAsciiDigit)));

    [Fact]
    public void At_the_top_level_the_bar_is_full_and_nothing_is_missing() => Play(static async walk =>
    {
        await walk.EnterRoom();
        Assert.Equal((20, 0), (Number(walk, "levelSpriteCtrl"), Number(walk, "expSpriteCtrl")));
        Assert.All(walk.Driver.FindAll("bar/value"), static bar => Assert.Equal(1, bar.GetComponent<OskorImage>()!.FillAmount));
    }, Server.FirstPlayer.Hoarder);

    [Fact]
    public void Without_a_gift_the_arrows_stay_at_the_start() => Play(static async walk =>
    {
        // The rows stay and only their counts go to 0, which is why eight items are still listed
        // at the end.
        await walk.Meanwhile(static visit => visit.Rows<UDearnessItem>().ToList().ForEach(static gift => gift.Num = 0));
        await walk.EnterRoom();
        await walk.Tap("presentButton");
        foreach (var arrow in (string[])["arrowRButton", "arrowLButton"])
        {
            await walk.Tap(arrow);
            await walk.Wait(1);
            Assert.Equal(0, Walk.All<OskorScrollRect>().Single().Content!.AnchoredPosition.X, .01);
        }
        Assert.Equal(8, Walk.All<PresentSelectItem>().Count);
    });

    [Fact]
    public void The_buttons_do_not_wait_for_a_gift() => Play(static async walk =>
    {
        await walk.EnterRoom();
        await walk.Tap("presentButton");
        await walk.Wait(1);
        await walk.Tap("giftButton");
        await walk.Answer<VIPRoomPresentNumDialog>(1);
        await walk.Tap("cancelButton");
        // The limit of 1 is the point of the test: the buttons have to return while the answer to
        // the gift may still be running.
        await walk.Until(() => walk.IsShown("presentButton"), "have the buttons back", 1);
        await walk.Wait(6);
        await walk.Tap("presentButton");
        // Six more seconds give anything left over from the first gift time to end. If it closed
        // the reopened list, giftButton would be gone here.
        await walk.Wait(6);
        Assert.True(walk.IsShown("giftButton"));
    });

    [Fact]
    public void The_database_counts_at_every_opening() => Play(static async walk =>
    {
        await walk.EnterRoom();
        var (cards, voices) = await Count();
        // Both tabs write to the same counter, so equal numbers could hide a tab that never
        // switched.
        Assert.NotEqual(cards, voices);
        // The affinity grows while the player stays in the room, so the second count is right only
        // if opening the database fetches its numbers again.
        await walk.Meanwhile(static visit => Server.Books.Affinity.Gain(visit, 1, 20_000));
        var again = await Count();
        Assert.Equal(cards, again.Cards);
        Assert.True(again.Voices > voices);

        // Reads the cards before switching the tab, since the voices replace them in the same
        // counter, and steps back so that it can be called again from the room.
        async Task<(int Cards, int Voices)> Count()
        {
            await walk.Tap("dataBaseButton");
            await walk.Wait(1);
            var owned = Number(walk, "releaseCountCtrl");
            await walk.Tap("tabs.1");
            var heard = Number(walk, "releaseCountCtrl");
            await walk.StepBack();
            return (owned, heard);
        }
    });

    [Fact]
    public void The_counter_shows_the_knocks_that_are_left() => Play(static async walk =>
    {
        await walk.EnterRoom();
        // Three knocks count down 2, 1, 0. The fourth still gets an answer but leaves 0 and must
        // send no request, hence three calls to the touch path below.
        foreach (var left in (int[])[2, 1, 0, 0])
        {
            await walk.Tap("charaTapButton");
            await walk.Tap("charaNextTextButton");
            await walk.Wait(1);
            Assert.Equal(left, Number(walk, "touchCountSprite"));
        }
        Assert.Equal(3, walk.Game.Line.Asked.Count(static path => path == "/api/viproom/touch"));
    });

    [Fact]
    public void Knocks_begin_anew_with_the_first_call_of_a_day() => Play(static async walk =>
    {
        // Uses up the day's knocks by bare requests, so the room already opens with 0.
        for (var knock = 0; knock < 3; knock++) await APIVIPRoomTouch.Request(DomainModelManager.GetVipRoomCharaModel(), default);
        await walk.EnterRoom();
        Assert.Equal(0, Number(walk, "touchCountSprite"));
        walk.Game.Time.Pass(TimeSpan.FromDays(1));
        // Some call has to reach the server after midnight before the knocks are renewed; this one
        // has nothing to do with the room.
        await APIMoveToLime.Request(default);
        await walk.Tap("charaChangeButton");
        await walk.Answer<VIPRoomChangeChrDialog>();
        await walk.Wait(1);
        Assert.Equal(3, Number(walk, "touchCountSprite"));
        await walk.Tap("charaTapButton");
        await walk.Wait(1);
        Assert.Equal(2, Number(walk, "touchCountSprite"));
    });

    [Fact]
    public void Nobody_speaks_on_in_the_next_scene() => Play(static async walk =>
    {
        // One point short of the threshold, so that the next knock crosses it.
        walk.Game.Arrange(static visit => visit.Rows<UDearnessLvChara>().Need(1).DearnessPt = visit.Masters<MDearnessLvChara>()[6].DearnessPt - 1);
        // This knock brings a level, and is answered only when its banner has gone: by then the player is leaving.
        await Leave(afterSeconds: 1.65);
        // The level has been gained by now; this time the player leaves right after the knock,
        // without any wait.
        await Leave(afterSeconds: 0);

        async Task Leave(double afterSeconds)
        {
            await walk.EnterRoom();
            await walk.Tap("charaTapButton");
            await walk.Wait(afterSeconds);
            await walk.EnterBase();
            Assert.Equal(PlaybackStatus.Removed, SoundManager.GetPlayingVoiceStatus());
        }
    });

    [Fact]
    public void A_hero_makes_the_usual_face_again_once_the_answer_has_been_read() => Play(static async walk =>
    {
        await walk.EnterRoom();
        await walk.Tap("charaTapButton");
        // Stops while the answer waits to be read, the moment at which the face must differ from
        // the idle one.
        await walk.Stop("Knock", "charaNextTextButton");
        Assert.NotEqual("face_idle", Face());
        await walk.Tap("charaNextTextButton");
        Assert.Equal("face_idle", Face());

        static string Face() => Walk.All<Live2dController>().Single().GetAnimatorStateInfo((int)ModelLayer.Face)!.Clip.Name;
    });

    [Fact]
    public void Answers_to_knocks_come_round_and_a_close_hero_has_more() => Play(static _ =>
    {
        // Touch moves playNo on through the ref, so eight calls make two rounds of the four
        // answers, which must come in the same order both times.
        var (hero, playNo) = (DomainModelManager.GetCharaModel(1)!, 1);
        var cues = Enumerable.Range(0, 8).Select(_ => Reaction.Touch(hero, ref playNo)!.CueName).ToList();
        Assert.Equal(4, cues.Distinct().Count());
        Assert.Equal(cues[..4], cues[4..]);
        return Task.CompletedTask;
    }, Server.FirstPlayer.Hoarder);
}
