using System.Globalization;
using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>A place in the script of one message, and the bubbles that lie behind it. Play, re-reading, history and preview all read through it.</summary>
public sealed class TorixPhoneMessageData(LimeMessageModel message, List<TorixPhoneCommandData> talkData)
{
    public LimeMessageModel Message => message;
    public List<TorixPhoneCommandData> Log { get; } = [];

    /// <summary>The n-th choice of the script is the message's n-th question.</summary>
    public LimeQuestionModel? Question => message.LimeQuestionModelCollection.ElementAtOrDefault(ChoiceCount);

    /// <summary>The line that comes next; at a choice or at the end, the last one.</summary>
    public TorixPhoneCommandData? Preview => PreviewAt(Index);

    int Index { get; set; }
    int ChoiceCount => talkData.Take(Index).Count(static row => row.CommandId == ChoiceCommand);

    public static double? WaitSeconds(TorixPhoneCommandData row) =>
        row.CommandId == WaitCommand && double.TryParse(row.Arg, CultureInfo.InvariantCulture, out var seconds) ? seconds : null;

    /// <returns>none where the script cannot be played on</returns>
    public TorixPhoneCommandData? GetCommand() => talkData.ElementAtOrDefault(Index) is { } row && IsPlayable(row) ? row : null;

    /// <summary>Passes any row but a choice.</summary>
    public void AddIndex()
    {
        var row = talkData[Index];
        if (row.CommandId is TextCommand or StampCommand) Log.Add(row);
        Index = row.CommandId == JumpCommand ? GetNormalScenarioJump(row.Arg) : Index + 1;
    }

    /// <param name="answer">1 or 2</param>
    /// <returns>whether it leads on: an answer without a label leaves the choice standing</returns>
    public bool ChoiceScenarioJump(int answer)
    {
        var row = talkData[Index];
        Log.Add(row with { CommandId = TextCommand, Target = TorixPhoneCommandData.Player, Text = row.Text.Split(',')[answer - 1] });
        var label = row.Arg.Split(',')[answer - 1];
        if (string.IsNullOrWhiteSpace(label)) return false;
        Index = GetNormalScenarioJump(label);
        return true;
    }

    /// <summary>Goes through what the player has seen: a read message to its end, an unread one past its first answer.</summary>
    public TorixPhoneMessageData Resume()
    {
        if (!message.IsRead && message.LimeQuestionModelCollection.TrueForAll(static question => question.CurrentLimeAnswerModel == null)) return this;
        while (GetCommand() is { CommandId: not EndCommand } row)
        {
            if (row.CommandId != ChoiceCommand) AddIndex();
            else if (!ChoiceScenarioJump(GetChoiceId()) || !message.IsRead) break;
        }
        return this;
    }

    static bool IsPlayable(TorixPhoneCommandData row) => row.CommandId switch
    {
        TextCommand or JumpCommand or JumpLabelCommand or EndCommand => true,
        StampCommand => int.TryParse(row.Arg, out _),
        ChoiceCommand => row.Text.Contains(',') && row.Arg.Contains(','),
        _ => WaitSeconds(row) != null,
    };

    int GetChoiceId() => Question?.CurrentLimeAnswerModel?.LimeAnswerDirectionId == 1 ? 1 : 2;

    int GetNormalScenarioJump(string label) => talkData.FindIndex(row => row.CommandId == JumpLabelCommand && row.Arg == label);

    TorixPhoneCommandData? PreviewAt(int index) => talkData.ElementAtOrDefault(index) switch
    {
        { CommandId: TextCommand or StampCommand } row => row,
        { CommandId: WaitCommand } => null,
        { CommandId: JumpLabelCommand } label => PreviewAt(
            talkData.FindIndex(0, index, row => row.CommandId is ChoiceCommand or JumpCommand && row.Arg.Split(',').Contains(label.Arg)) - 1),
        _ => Log.LastOrDefault(),
    };
}
