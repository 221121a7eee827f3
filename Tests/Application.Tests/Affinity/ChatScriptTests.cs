/*
 * Tests how a message's script is resumed, previewed and stopped by rows it cannot carry out. The
 * tests build their message through Talk, which joins a script with a read flag and a stored
 * answer. Most then call Resume and compare the log with the current command.
 */
using Pelso.Scene.Dearness.DearnessTop;
using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Application.Tests.Affinity;

public sealed class ChatScriptTests
{
    static readonly List<TorixPhoneCommandData> Script =
    [
        new(1, TextCommand, Text: "hello"), new(2, ChoiceCommand, Arg: "A,B", Text: "yes,no"),
        new(3, JumpLabelCommand, Arg: "A"), new(4, TextCommand, Text: "good"), new(5, JumpCommand, Arg: "Join"),
        new(6, JumpLabelCommand, Arg: "B"), new(7, TextCommand, Text: "pity"),
        new(8, JumpLabelCommand, Arg: "Join"), new(9, WaitCommand, Arg: "1.5"), new(10, TextCommand, Text: "bye"), new(11, EndCommand),
    ];

    /// <summary>
    /// The preview does not follow the log: an unread chat shows its first line even after an
    /// answer, a read one its last.
    /// </summary>
    [Theory]
    [InlineData(false, 0, "", 1, "hello")]
    [InlineData(false, 1, "hello yes", 3, "hello")]
    [InlineData(false, 2, "hello no", 6, "hello")]
    [InlineData(true, 1, "hello yes good bye", 11, "bye")]
    [InlineData(true, 2, "hello no pity bye", 11, "bye")]
    public void A_chat_goes_on_behind_what_the_player_has_seen(bool isRead, int answer, string log, int row, string preview)
    {
        var talk = Talk(Script, isRead, answer).Resume();
        Assert.Equal((log, row, preview), (string.Join(' ', talk.Log.Select(static line => line.Text)), talk.GetCommand()!.Seq, talk.Preview!.Text));
    }

    [Theory]
    [InlineData(JumpCommand, "Nowhere")]
    [InlineData(StampCommand, "cat")]
    [InlineData(WaitCommand, "soon")]
    [InlineData(ChoiceCommand, "A")]
    [InlineData(7, "")]
    public void A_broken_row_stops_its_message_without_ending_it(int command, string arg)
    {
        // The bad row takes the place of the choice and the sound rows stay behind it, so skipping
        // it would add "good" to the log. A null command also differs from a proper end, which
        // would leave EndCommand current.
        var talk = Talk([Script[0], new(2, command, Arg: arg, Text: "only"), .. Script[2..]], isRead: true, 0).Resume();
        Assert.Null(talk.GetCommand());
        Assert.Equal("hello", talk.Log.Single().Text);
    }

    [Fact]
    public void An_answer_without_a_label_is_said_and_the_choice_stays()
    {
        // The first label is blank and the second is not, so only answer 1 has nowhere to go. Its
        // words are still logged, while the command stays on row 1.
        var talk = Talk([new(1, ChoiceCommand, Arg: " ,B", Text: "wait,no"), .. Script[2..]], isRead: false, 0);
        Assert.False(talk.ChoiceScenarioJump(1));
        Assert.Equal((1, "wait"), (talk.GetCommand()!.Seq, talk.Log.Single().Text));
    }

    /// <summary>
    /// An answer of 0 means that none was given; 1 and 2 are stored as the direction that picks the
    /// first or second branch.
    /// </summary>
    static TorixPhoneMessageData Talk(List<TorixPhoneCommandData> script, bool isRead, int answer)
    {
        var question = new LimeQuestionModel(new(), null)
        {
            CurrentLimeAnswerModel = answer == 0 ? null : new(new MLimeAnswer { LimeAnswerDirectionId = answer }),
        };
        return new(new(new(), new() { IsRead = isRead }, "") { LimeQuestionModelCollection = [question] }, script);
    }
}
