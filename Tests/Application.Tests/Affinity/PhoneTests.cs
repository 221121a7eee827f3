/*
 * Tests the phone's chats against a played game, from the scripts themselves to the screen. The
 * first tests work on the message groups and load scripts without opening the phone, while the
 * last one taps through a chat with a broken connection. Two of them provoke errors on purpose and
 * take just those out of the game's list at the end.
 */
using Pelso.Playtest.Roads;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.VIPRoom;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Application.Tests.Affinity;

public sealed class PhoneTests : IDisposable
{
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_chat_comes_to_its_end_in_each_branch() => _game.Play(static async _ =>
    {
        foreach (var message in DomainModelManager.AllLimeMessageModelCollection)
        {
            TorixPhoneGroupData group = message.LimeMessageCategory == CLimeMessageCategory.Chara
                ? new(DomainModelManager.GetCharaModel(message.LimeMessageOptionId)!)
                : new(DomainModelManager.GetClassModel(message.LimeMessageOptionId)!);
            // The talk is loaded afresh for each answer, so the second branch does not start where
            // the first one ended.
            for (var answer = 1; answer <= 2; answer++)
            {
                var talk = await group.ReConfirmationMessageLoad(message, default);
                // The limit of 500 steps turns a script that jumps in circles into a failure
                // instead of a hang. A talk stopped by a bad row leaves the loop with null and
                // fails the check below.
                for (var step = 0; step < 500 && talk.GetCommand() is { CommandId: not EndCommand } row; step++)
                {
                    if (row.CommandId != ChoiceCommand) talk.AddIndex();
                    else Assert.True(talk.Question is { LimeAnswerModelCollection.Count: 2 } && talk.ChoiceScenarioJump(answer));
                }
                Assert.Equal(EndCommand, talk.GetCommand()?.CommandId);
            }
        }
    });

    [Fact]
    public void A_second_message_that_is_claimed_first_plays_its_own_script() => _game.Play(static async walk =>
    {
        await walk.Meanwhile(static visit => Server.Books.Affinity.Gain(visit, 3, 5000));
        var hero = DomainModelManager.GetCharaModel(3)!;
        await APIVIPRoomTouch.Request(hero, default);
        await APIVIPRoomGetRewardChara.Request([hero.DearnessRewardCharaModelCollection.First(static reward => reward.DearnessLv == 5)], default);
        // Makes sure that the case is the one meant: the second message is open while the first is
        // still closed. Only then does the title show whether the script was picked by the message
        // or by its place among the open ones.
        Assert.Equal([false, true], hero.LimeMessageModelCollection.Select(static message => message.IsOpen));
        var group = new TorixPhoneGroupData(hero);
        await group.LoadScenarioData(default);
        Assert.Equal("晴れの日を、録ってみました", group.TitleText);
    });

    /// <summary>Of this sender's messages only the first two have a script, which tells whether they are kept.</summary>
    [Fact]
    public void A_long_history_keeps_its_last_messages() => _game.Play(static async walk =>
    {
        // Read, unread, and whether messages 1 and 2 are kept. With nothing unread, the last ten
        // stay: of 11 the first goes, of 12 both. One unread message shifts this by one, so 12
        // read still keep the second and 13 do not.
        foreach (var (read, unread, kept) in new (int, int, bool[])[]
        {
            (10, 0, [true, true]), (11, 0, [false, true]), (12, 0, [false, false]), (10, 1, [true, true]), (12, 1, [false, true]), (13, 1, [false, false]),
        })
        {
            // Lower numbers are the read ones and have the earlier dates, so the two with a script
            // are the oldest and the first to be dropped.
            var messages = Enumerable.Range(1, read + unread).Select(number => new LimeMessageModel(
                new() { LimeMessageId = number }, new() { IsRead = number <= read, InsDate = DateTimeOffset.UnixEpoch.AddDays(number) }, "")).ToList();
            var group = new TorixPhoneGroupData(messages, DearnessTorixPhoneController.MessageGroupType.Chara, 1, "");
            await group.LoadScenarioData(default);
            var talks = await Task.WhenAll(messages[..2].Select(message => group.ReConfirmationMessageLoad(message, default)));
            Assert.Equal(kept, talks.Select(talk => group.Log.Contains(talk.GetCommand()!)));
            Assert.Equal(unread == 0, group.IsUnreadEmpty);
        }
        // The remaining messages have no script, so errors about them are expected here.
        walk.Game.Errors.RemoveAll(static error => error.Contains("TorixPhone_0001_0001_"));
    });

    [Fact]
    public void A_late_answer_does_not_release_the_line_that_waits_by_then() => _game.Play(static async walk =>
    {
        var message = DomainModelManager.GetCharaModel(1)!.LimeMessageModelCollection[0];
        await walk.EnterBase();
        await walk.Tap("phoneBtn");
        await walk.OpenChat(1);
        // Only the first request is cut, so the repeat sent from the error dialog gets through and
        // brings the answer late.
        walk.Game.Line.CutOnce("/api/lime/answer");
        await walk.Tap("choiceBtn01");
        await walk.Dialog<HttpRequestErrorDialog>();
        await walk.Wait(5);
        // Taken while the answer is still missing: the chat has gone on without it and now waits
        // at a later line.
        var said = walk.Bubbles();
        Assert.Equal("気持ちは着いた！ 体もすぐ行く！", said[^1]);
        await walk.Answer<HttpRequestErrorDialog>();
        // Without waiting for the answer to arrive, the comparison below could pass before it had
        // any chance to move the chat.
        await walk.Until(() => message.LimeQuestionModelCollection[0].CurrentLimeAnswerModel != null, "answer");
        await walk.Wait(5);
        await walk.StepBack();
        Assert.Equal(said, walk.Bubbles());
        // The waiting line must still give way to the player's own tap, or the message would never
        // be read.
        await walk.Tap("choiceBtn01");
        await walk.Until(() => message.IsRead, "read the message");
        walk.Game.Errors.RemoveAll(static error => error.Contains("/api/lime/answer"));
    });
}
