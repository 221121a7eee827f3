using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>A place in the script of one message, and the bubbles that lie behind it.</summary>
public sealed class ChatReader(LimeMessageModel message, List<TorixPhoneCommandData> rows)
{
    int _index;

    public LimeMessageModel Message => message;
    public List<TorixPhoneCommandData> Log { get; } = [];
    public TorixPhoneCommandData Current => rows[_index];
    public bool IsEnded => Current.CommandId is < TextCommand or > WaitCommand;

    /// <summary>The n-th choice of the script is the message's n-th question.</summary>
    public LimeQuestionModel? Question =>
        message.LimeQuestionModelCollection.ElementAtOrDefault(rows.Take(_index).Count(static row => row.CommandId == ChoiceCommand));

    /// <summary>Passes any row but a choice.</summary>
    public void Advance()
    {
        if (Current.CommandId is TextCommand or StampCommand) Log.Add(Current);
        _index = Current.CommandId == JumpCommand ? Find(Current.Arg) : _index + 1;
    }

    /// <param name="option">from 0; one without a label leaves the choice standing</param>
    public void Choose(int option)
    {
        Log.Add(Current with { CommandId = TextCommand, Target = TorixPhoneCommandData.Player, Text = Current.Text.Split(',')[option] });
        if (LabelOf(option) is { } label) _index = Find(label);
    }

    public string? LabelOf(int option) => Current.Arg.Split(',')[option] is var label && !string.IsNullOrWhiteSpace(label) ? label : null;

    /// <summary>Goes through what the player has seen: a read message to its end, an unread one past the last answer given.</summary>
    public ChatReader Resume()
    {
        var answers = message.LimeQuestionModelCollection.Count(static question => question.CurrentLimeAnswerModel != null);
        while (!IsEnded && (message.IsRead || answers > 0))
        {
            if (Current.CommandId != ChoiceCommand) Advance();
            else
            {
                var option = Question?.CurrentLimeAnswerModel?.LimeAnswerDirectionId == 1 ? 0 : 1;
                Choose(LabelOf(option) != null ? option : 1 - option);
                answers--;
            }
        }
        return this;
    }

    int Find(string label) => rows.FindIndex(row => row.CommandId == JumpLabelCommand && row.Arg == label);
}
