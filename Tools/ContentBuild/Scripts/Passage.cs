using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Scripts;

/// <summary>What the player may say, and what follows from it.</summary>
sealed record Answer(TextRow Row, List<TextRow> Rows);

/// <summary>Rows that everybody reads, and the answers between which the player then chooses, if any.</summary>
sealed record Passage(List<TextRow> Rows, List<Answer> Answers)
{
    /// <summary>Each Answer row begins a way of its own; the ways meet at Join or at the end.</summary>
    public static List<Passage> In(TextTable script)
    {
        if (script.Rows.Count == 0) throw new TextFileException(script.File, 1, "nothing is said");
        List<Passage> passages = [new([], [])];
        foreach (var row in script.Rows)
        {
            var (rows, answers) = passages[^1];
            switch (row["who"])
            {
                case "Answer":
                    if (rows.Count == 0) throw row.Wrong("an answer needs something before it");
                    answers.Add(new(row, []));
                    break;
                case "Join":
                    if (answers.Count == 0) throw row.Wrong("Join stands after no answer");
                    if (row == script.Rows[^1]) throw row.Wrong("nothing follows Join");
                    passages.Add(new([], []));
                    break;
                default:
                    (answers is [.., var last] ? last.Rows : rows).Add(row);
                    break;
            }
        }
        return passages.Find(passage => passage.Answers.Count is not (0 or 2)) is { } odd
            ? throw odd.Answers[0].Row.Wrong($"a choice has two answers, not {odd.Answers.Count}")
            : passages;
    }
}
