/*
 * Plays one character's chat with interruptions, reads it again, unlocks the next message and ends
 * with a team's chat. The parts build on each other: the first leaves the chat open and read, and
 * the next two begin with a button inside it. The message models are fetched once at the start and
 * watched throughout, so the waits end on the game's state and not on the screen alone.
 */
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog.RewardGet;

namespace Pelso.Playtest.Roads;

/// <summary>A chat is left and taken up again, read once more, and the next message is fetched from the room's rewards. A team writes too.</summary>
sealed class AffinityPhoneRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var messages = DomainModelManager.GetCharaModel(1)!.LimeMessageModelCollection;
        await walk.EnterBase();
        await PlayWithBreaks(walk, messages[0]);
        await ReadAgain(walk);
        await FetchNext(walk, messages[1]);
        await TeamChat(walk);
    });

    static async Task PlayWithBreaks(Walk walk, LimeMessageModel message)
    {
        await walk.Tap("phoneBtn");
        await walk.Tap("groupMessageOrderChangeBtn");
        await walk.OpenChat(1);
        await walk.Wait(.4);
        await walk.Tap("messageBackBtn");
        await walk.OpenChat(1);
        await walk.Stop("Choice", "choiceBtn02");
        // Leaving after .4 s and opening again has neither lost nor doubled a line: there are
        // exactly two.
        Walk.Expect(walk.Bubbles() is ["着いた！", "いま靴はいてる！"]);
        await walk.StepBack();
        await walk.Tap("choiceBtn02");
        await walk.Until(() => message.LimeQuestionModelCollection[0].CurrentLimeAnswerModel?.LimeAnswerDirectionId == 2, "answer");

        await walk.EnterRoom();
        await walk.EnterBase();
        await walk.Tap("phoneBtn");
        await walk.OpenChat(1);
        await walk.Stop("OwnLine", "choiceBtn01");
        // The answer survived the way through the room: four bubbles, the last two belonging to
        // the second choice, and only one choice is left.
        Walk.Expect(walk.Bubbles() is [_, _, "どこに着いたの？", "それを聞こうと思ってた！"] && !walk.IsShown("choiceBtn02"));
        await walk.Tap("choiceBtn01");
        await walk.Until(() => message.IsRead, "read the message");
        await walk.Stop("Chat");
    }

    static async Task ReadAgain(Walk walk)
    {
        // Taken before the replay and compared after it, as reading again must ask nothing more
        // under /api/lime/.
        var asked = walk.Game.Line.Asked.Count(IsOfThePhone);
        await walk.Tap("messageListDialogBtn");
        await walk.Dialog<TorixPhoneMessageListDialog>();
        await walk.TapOf<TorixPhoneMessageListItem>(0);
        // The first choice this time, where the first reading took the second, so the third bubble
        // differs.
        await walk.Tap("choiceBtn01");
        await walk.Wait(1);
        await walk.Tap("choiceBtn01");
        // IsRead has been true since the first reading and cannot tell when the replay is over, so
        // a fixed time has to do.
        await walk.Wait(8);
        Walk.Expect(walk.Bubbles() is [_, _, "それは着いてないよ", _, _, _] && walk.Game.Line.Asked.Count(IsOfThePhone) == asked);

        static bool IsOfThePhone(string path) => path.StartsWith("/api/lime/");
    }

    static async Task FetchNext(Walk walk, LimeMessageModel message)
    {
        await walk.Tap("messageListDialogBtn");
        await walk.Dialog<TorixPhoneMessageListDialog>();
        await walk.TapOf<TorixPhoneMessageListItem>(1);
        await walk.Answer<TextDialogM>(1);
        await walk.Scene(SceneType.DearnessVipRoop);
        await walk.Tap("rewardButton");
        await walk.Dialog<LevelRewardDialog>();
        // Press and not Answer, which would wait for this dialog to go. It stays open beneath the
        // reward's dialog and is answered after that one.
        await walk.Press(1);
        await walk.Answer<RewardGetDialog>();
        await walk.Answer<LevelRewardDialog>();
        Walk.Expect(message.IsOpen);
    }

    static async Task TeamChat(Walk walk)
    {
        await walk.GiveTeamMessages();
        await walk.EnterBase();
        await walk.OpenTeamTab();
        await walk.TapOf<DearnessTorixPhoneMessageGroupItem>(0);
        await walk.Tap("choiceBtn01");
        // This message belongs to a class model, not to the character whose messages the other
        // parts use.
        await walk.Until(static () => DomainModelManager.GetClassModel(1)!.LimeMessageModelCollection[0].IsRead, "read the team's message");
        await walk.Stop("TeamChat");
        await walk.Tap("messageListDialogBtn");
        await walk.Answer<TorixPhoneMessageListDialog>();
        await walk.StepBack();
        await walk.StepBack();
        // Two steps back lead out of the chat to the base, where phoneBtn shows again; the third
        // goes home.
        await walk.Stop("Closed", "phoneBtn");
        await walk.StepBack();
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.HomeTop, "go home");
    }
}
