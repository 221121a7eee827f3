/*
 * Turns a message script into the numbered rows that the phone plays. Passage.In first parts the
 * script into shared rows and pairs of answers; Compile checks the shape, adds the shared rows and
 * lets Ask lay out the choice with labels and jumps. Script rows pass through Add and Bubble,
 * which map "who" and "how" to commands, and all commands end in the last Add, which numbers them.
 */
using System.Globalization;
using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Turns a written message into the rows that the phone plays.</summary>
sealed class Chat(Sheets sheets)
{
    const string Joined = "Join";

    static readonly string[] _ways = ["A", "B"];

    readonly List<TorixPhoneCommandData> _rows = [];

    /// <remarks>
    /// The phone's list shows a message's first row while it is unread and its last one afterwards, and takes up a message
    /// that was left at its first answer: so both are bubbles, and there is one choice at most.
    /// </remarks>
    public static TorixPhoneTalkData Compile(Sheets sheets, TextTable script)
    {
        var (chat, passages) = (new Chat(sheets), Passage.In(script));
        if (script.Rows[0]["who"] is "you" or "Wait") throw script.Rows[0].Wrong("a message begins with a bubble of a hero");
        if (script.Rows[^1]["who"] == "Wait" || passages[^1].Answers.Count > 0)
            throw script.Rows[^1].Wrong("a message ends with a bubble that follows either answer");
        // One choice makes two passages, before and after Join. A third is opened only by a Join
        // that follows answers, so passages[1] has an answer to blame here.
        if (passages.Count > 2) throw passages[1].Answers[0].Row.Wrong("a message has one choice at most");
        foreach (var (rows, answers) in passages)
        {
            rows.ForEach(chat.Add);
            if (answers.Count > 0) chat.Ask(answers);
        }
        chat.Add(new TorixPhoneCommandData(0, EndCommand));
        return new(chat._rows);
    }

    void Ask(List<Answer> answers)
    {
        if (answers.Find(answer => answer.Row["text"].Contains(',')) is { } split) throw split.Row.Wrong("',' would split the answer in two");
        Add(new TorixPhoneCommandData(0, ChoiceCommand, TorixPhoneCommandData.Player, Arg: string.Join(',', _ways),
            Text: string.Join(',', answers.Select(answer => Prose.Bubble.Read(answer.Row)))));
        // Two answers give label A, its rows, a jump to Join, label B, its rows, a jump to Join,
        // and then the label Join. Without the jump the first way would run on into the second.
        foreach (var (way, answer) in _ways.Zip(answers))
        {
            Add(new TorixPhoneCommandData(0, JumpLabelCommand, Arg: way));
            answer.Rows.ForEach(Add);
            Add(new TorixPhoneCommandData(0, JumpCommand, Arg: Joined));
        }
        Add(new TorixPhoneCommandData(0, JumpLabelCommand, Arg: Joined));
    }

    void Add(TextRow row) => Add(row["who"] switch
    {
        "Wait" => new(0, WaitCommand, Arg: row.Seconds("how").ToString(CultureInfo.InvariantCulture)),
        "you" => Bubble(row) with { Target = TorixPhoneCommandData.Player },
        var name => Bubble(row) with
        {
            Target = "Chara", Name = name,
            IconId = Cast.Heroes(sheets).FirstOrDefault(hero => hero["short"] == name)?.Int("id")
                ?? throw row.Wrong($"'{name}' is no hero, nor you, Wait, Answer or Join"),
        },
    });

    TorixPhoneCommandData Bubble(TextRow row) => row.Words("how") switch
    {
        [] => new(0, TextCommand, Text: Prose.Bubble.Read(row)),
        ["stamp", var id] =>
            sheets["signs/stamps"].Any(stamp => $"{Notices.StampOf(stamp)}" == id) ? new(0, StampCommand, Arg: id) : throw row.Wrong($"there is no stamp {id}"),
        _ => throw row.Wrong($"'{row["how"]}' is not 'stamp' and its number"),
    };

    /// <summary>
    /// Seq comes from the rows already there, so the first gets 1 and the order of calls is the
    /// order of play.
    /// </summary>
    void Add(TorixPhoneCommandData row) => _rows.Add(row with { Seq = _rows.Count + 1 });
}
