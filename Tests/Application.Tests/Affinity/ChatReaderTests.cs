/*
 * Tests where ChatReader takes up a chat again, given whether the message was read and which
 * answer was stored. Resume is to rebuild the lines already seen and stop at the row that comes
 * next.
 */
using Api.App.Classes.PartsResponse;
using Pelso.DomainModel;
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Application.Tests.Affinity;

public sealed class ChatReaderTests
{
    /// <summary>
    /// Branch A jumps over B to Join, while B runs into Join by itself, so both end with "bye".
    /// </summary>
    static readonly List<TorixPhoneCommandData> Script =
    [
        new(1, TextCommand, Text: "hello"), new(2, ChoiceCommand, Arg: "A,B", Text: "yes,no"),
        new(3, JumpLabelCommand, Arg: "A"), new(4, TextCommand, Text: "good"), new(5, JumpCommand, Arg: "Join"),
        new(6, JumpLabelCommand, Arg: "B"), new(7, TextCommand, Text: "pity"),
        new(8, JumpLabelCommand, Arg: "Join"), new(9, WaitCommand, Arg: "1.5"), new(10, TextCommand, Text: "bye"), new(11, EndCommand),
    ];

    /// <summary>
    /// Unread with answer 1, the log ends at the chosen words and the reader waits on label row 3.
    /// Once read, it runs on through "good" and "bye" to row 11.
    /// </summary>
    [Theory]
    [InlineData(false, 0, "", 1)]
    [InlineData(false, 1, "hello yes", 3)]
    [InlineData(false, 2, "hello no", 6)]
    [InlineData(true, 1, "hello yes good bye", 11)]
    [InlineData(true, 2, "hello no pity bye", 11)]
    public void A_chat_goes_on_behind_what_the_player_has_seen(bool isRead, int answer, string log, int row)
    {
        var question = new LimeQuestionModel(new(), null)
        {
            CurrentLimeAnswerModel = answer == 0 ? null : new(new MLimeAnswer { LimeAnswerDirectionId = answer }),
        };
        var reader = new ChatReader(new(new(), new() { IsRead = isRead }, "") { LimeQuestionModelCollection = [question] }, Script).Resume();
        Assert.Equal((log, row), (string.Join(' ', reader.Log.Select(static line => line.Text)), reader.Current.Seq));
    }
}
