using System.Globalization;
using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Turns a written story into the rows that the game plays, with all that the writer need not say: entrances, fades, labels, title and end.</summary>
sealed class Story
{
    readonly Props _props;
    readonly Piece _piece;
    readonly TextTable _script;
    readonly Stage _stage;
    readonly List<AdvScenarioData> _rows = [];
    readonly HashSet<string> _transformed = [];
    string? _view, _music;
    bool _hasTitle;

    Story(Props props, Piece piece, TextTable script) => (_props, _piece, _script, _stage) = (props, piece, script, new Stage(Write));

    public static AdvScenarioDataSet Compile(Props props, Piece piece, TextTable script) => new Story(props, piece, script).Compile();

    AdvScenarioDataSet Compile()
    {
        var passages = Passage.In(_script);
        Count("choices", passages.Count(passage => passage.Answers.Count > 0), _piece.Choices);
        Count("battles", _script.Rows.Count(row => row["who"] == "Battle"), _piece.Battles);
        Write(new(command: "*StartLabel"));
        foreach (var (i, (rows, answers)) in passages.Index())
        {
            rows.ForEach(Add);
            if (answers.Count > 0) Ask(answers, $"*Choice{i + 1}", goesOn: i < passages.Count - 1);
        }
        NeedScene(_script.Rows[^1]);
        Write(new(command: "FadeIn"));
        StopMusic();
        Write(new(command: _piece.IsEpisode ? "StoryClear" : "StoryEnd"));

        var named = _rows.Where(row => row.command.Length > 0).SelectMany(row => (string[])[row.arg1, row.arg2, row.arg3]).ToHashSet();
        return new()
        {
            storyScenarioData = new(_piece.Title.scenarioTitle, _rows),
            storyCharaDataList = [.. Listed(_props.Master.storyCharaDataList.Select(row => row.label)).Select(row => new AdvCharaData(row.Seq, row.Label))],
            storyTextureDataList = [.. Listed(_props.Master.storyTextureDataList.Select(row => row.label)).Select(row => new AdvTextureData(row.Seq, row.Label))],
            storySoundDataList = [.. Listed(_props.Master.storySoundDataList.Select(row => row.label)).Select(row => new AdvSoundData(row.Seq, row.Label))],
            storyLayerDataList = [.. Listed(_props.Master.storyLayerDataList.Select(row => row.label)).Select(row => new AdvLayerData(row.Seq, row.Label))],
        };

        IEnumerable<(string Seq, string Label)> Listed(IEnumerable<string> labels) => labels.Where(named.Contains).Select((label, i) => ($"{i + 1}", label));
    }

    void Count(string what, int found, int? wanted)
    {
        if (found != (wanted ?? found)) throw _script.Rows[^1].Wrong($"its row in World/ needs {wanted} {what}, the script has {found}");
    }

    /// <summary>A label can only be jumped to: a story that ran into one would stand still. So the last way jumps too.</summary>
    void Ask(List<Answer> answers, string label, bool goesOn)
    {
        NeedScene(answers[0].Row);
        if (answers.SelectMany(answer => answer.Rows).FirstOrDefault(row => row["who"] is "Scene" or "Music" or "Transform" or "Battle") is { } change)
            throw change.Wrong($"{change["who"]} cannot follow from one answer alone");
        Write(new(command: "ChoiceStart"));
        foreach (var (i, answer) in answers.Index()) Write(new(command: "Choice", arg1: $"{label}_{i + 1}", text: Prose.Bubble.Read(answer.Row)));
        Write(new(command: "ChoiceEnd"));
        var before = _stage.Figures;
        foreach (var (i, answer) in answers.Index())
        {
            Write(new(command: $"{label}_{i + 1}"));
            answer.Rows.ForEach(Add);
            if (goesOn) _stage.Restore(before);
            Write(new(command: "Jump", arg1: label));
            _stage.Figures = before;
        }
        Write(new(command: label));
    }

    void Add(TextRow row)
    {
        var (who, how) = (row["who"], row["how"]);
        if (who != "Scene") NeedScene(row);
        switch (who)
        {
            case "Scene": ChangeScene(row); break;
            case "Music": Play(how, row); break;
            case "Se": Write(new(command: "Se", arg1: _props.Effect(how, row))); break;
            case "Wait": Write(new(command: "Wait", arg6: row.Seconds("how").ToString(CultureInfo.InvariantCulture))); break;
            case "Leave":
                if (!_stage.Leave(LabelOf(how))) throw row.Wrong($"'{how}' is not on the stage");
                break;
            case "Transform":
                if (!_props.IsFigure(Props.Suit(how)) || !_stage.Transform(how, Props.Suit(how))) throw row.Wrong($"'{how}' is no hero on the stage in everyday clothes");
                _transformed.Add(how);
                break;
            case "Battle":
                // The story is played anew from the next row, on an empty stage.
                Write(new(command: "FadeIn"));
                StopMusic();
                Write(new(command: "Battle"));
                (_view, _stage.Figures) = (null, []);
                break;
            case "": Say(row, "", "Togaki"); break;
            case "you": Say(row, "", "《FirstName》"); break;
            case ['(', .. var name, ')']: Say(row, "", name); break;
            default: Speak(row); break;
        }
    }

    void Speak(TextRow row)
    {
        if (!_props.IsFigure(row["who"])) throw row.Wrong($"'{row["who"]}' is neither one of the cast nor a command; a voice without a figure stands in brackets");
        var (label, look) = (LabelOf(row["who"]), row.Words("how"));
        if (look.Length is not (1 or 2)) throw row.Wrong("a figure speaks with a face, and perhaps a motion after it");
        _stage.Show(label, look is [_, var motion] ? _props.Motion(motion, row) : Stage.Idle, _props.Face(look[0], row));
        Say(row, label, "");
    }

    void Say(TextRow row, string figure, string name) => Write(new(arg1: figure, arg2: name, text: Prose.Line.Read(row)));

    void ChangeScene(TextRow row)
    {
        var words = row.Words("how");
        if (words.Length is not (1 or 2) || !Props.Hours.Contains(words[0])) throw row.Wrong("a scene is at day, evening or night, perhaps with its music after it");
        var view = Props.View(row["text"], words[0]);
        if (!_props.IsView(view)) throw row.Wrong($"places.tsv has no '{row["text"]}' by {words[0]}");
        if (_view == null) Write(new(command: "TextLipSync"));
        else
        {
            Write(new(command: "FadeIn"));
            Write(new(command: "BgOff", arg1: _view, arg6: "0"));
        }
        _stage.Clear(_script.Rows.SkipWhile(other => other != row).Skip(1).Select(other => other["who"]).TakeWhile(who => who != "Scene").Where(_props.IsFigure).Distinct().Count());
        _transformed.Clear();
        if (words is [_, var music]) Play(music, row);
        Write(new(command: "Bg", arg1: _view = view, arg6: "0"));
        Write(new(command: "FadeOut"));
        if (_hasTitle) return;
        _hasTitle = true;
        Write(new(command: _piece.IsEpisode ? "ResearchTitle" : "Title"));
        if (!_piece.IsEpisode) Write(new(command: "TitleOff"));
    }

    void Play(string music, TextRow row)
    {
        if (music == _music) return;
        StopMusic();
        if (music != "off") Write(new(command: "Bgm", arg1: _music = _props.Music(music, row), arg5: "0.5", arg6: "1"));
    }

    void StopMusic()
    {
        if (_music != null) Write(new(command: "BgmOff", arg1: _music));
        _music = null;
    }

    void NeedScene(TextRow row)
    {
        if (_view == null) throw row.Wrong("a Scene has to come first, at the beginning and after a battle");
    }

    string LabelOf(string figure) => _transformed.Contains(figure) ? Props.Suit(figure) : figure;

    void Write(AdvScenarioData row) => _rows.Add(row with { seq = Props.Next(_rows) });
}
