/*
 * Compiles one script into the rows of a story or episode, together with the speeches to be
 * voiced. Each run gets a fresh Story, because its fields carry state from row to row: the place
 * in view, the music, who wears a suit, who stands on the stage. Add sends each script row to its
 * handler, Ask lays out the answers to a choice, and the Stage writes entrances and poses through
 * the same Write. Only when all rows stand are the hand-written commands checked and the labels in
 * use picked from the master.
 */
using System.Globalization;
using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Turns a written story into the rows that the game plays, with all that the writer need not say: entrances, fades, labels, title and end.</summary>
sealed class Story
{
    // The engine's own default is black, and too large for two rows of 30 letters.
    const string TextColor = "FFFFFF", TextSize = "36";

    readonly Props _props;
    readonly Piece _piece;
    readonly TextTable _script;
    readonly Stage _stage;
    readonly List<AdvScenarioData> _rows = [];
    /// <summary>
    /// Everyday labels of those who now wear their suit. LabelOf reads it, so the script can go on
    /// using the everyday name.
    /// </summary>
    readonly HashSet<string> _transformed = [];
    /// <summary>
    /// Commands that came through Pass, kept with their script rows until every label is known and
    /// an error can still point to its row.
    /// </summary>
    readonly List<(AdvScenarioData Command, TextRow Row)> _written = [];
    readonly Speeches _speeches;
    /// <summary>
    /// No view means that a Scene has to come next; no music means that there is nothing to fade
    /// out.
    /// </summary>
    string? _view, _music;
    bool _hasTitle;

    /// <summary>
    /// The stage is handed Write itself, so its rows fall in between the story's own and share
    /// their numbering.
    /// </summary>
    Story(Props props, Piece piece, TextTable script) =>
        (_props, _piece, _script, _stage, _speeches) = (props, piece, script, new Stage(Write, props.Reach), new(piece.Source));

    public static (AdvScenarioDataSet Script, Speeches Speeches) Compile(Props props, Piece piece, TextTable script)
    {
        var story = new Story(props, piece, script);
        return (story.Compile(), story._speeches);
    }

    AdvScenarioDataSet Compile()
    {
        var passages = Passage.In(_script);
        Count("choices", passages.Count(passage => passage.Answers.Count > 0), _piece.Choices);
        Count("battles", _script.Rows.Count(row => row["who"] == "Battle"), _piece.Battles);
        Write(new(command: "*StartLabel"));
        foreach (var (i, (rows, answers)) in passages.Index())
        {
            rows.ForEach(Add);
            // The first passage gets *Choice1, and its answers *Choice1_1, *Choice1_2 and so on.
            // After the last passage nothing follows for which the figures would have to be put
            // back.
            if (answers.Count > 0) Ask(answers, $"*Choice{i + 1}", goesOn: i < passages.Count - 1);
        }
        // Refuses a script that ends with a battle, since a battle leaves no view.
        NeedScene(_script.Rows[^1]);
        // An episode inside a run gives the screen back; every other ends over its place.
        if (_piece.IsEpisode) Write(new(command: "FadeIn"));
        else _stage.Empty();
        StopMusic();
        Write(new(command: _piece.IsEpisode ? "StoryClear" : _piece.GoesOn ? "StoryContinue" : "StoryEnd"));
        CheckWritten();

        // A row without a command is a line of text, of which only the figure counts, lest a word
        // of its text pass for a label. A cell such as "a,b" names both a and b.
        var named = _rows.SelectMany(row => row.command.Length > 0 ? Commands.Cells(row) : [row.arg1]).SelectMany(cell => cell.Split(',')).ToHashSet();
        return new()
        {
            storyScenarioData = new(_piece.Title.scenarioTitle, _rows),
            storyCharaDataList = [.. Listed(_props.Master.storyCharaDataList.Select(row => row.label)).Select(row => new AdvCharaData(row.Seq, row.Label))],
            storyTextureDataList =
                [.. Listed(_props.Master.storyTextureDataList.Select(row => row.label)).Select(row => new AdvTextureData(row.Seq, row.Label))],
            storySoundDataList = [.. Listed(_props.Master.storySoundDataList.Select(row => row.label)).Select(row => new AdvSoundData(row.Seq, row.Label)),
                .. _speeches.Sounds],
            storyLayerDataList = [.. Listed(_props.Master.storyLayerDataList.Select(row => row.label)).Select(row => new AdvLayerData(row.Seq, row.Label))],
        };

        // Keeps the master's order and numbers what is left: of a, b and c with b unnamed, a gets
        // 1 and c gets 2.
        IEnumerable<(string Seq, string Label)> Listed(IEnumerable<string> labels) => labels.Where(named.Contains).Select((label, i) => ($"{i + 1}", label));
    }

    /// <summary>
    /// Has to wait for the last row, because a command may jump to a label that stands further
    /// down.
    /// </summary>
    void CheckWritten()
    {
        var labels = new HashSet<string>(_rows.Select(row => row.command).Where(command => command.StartsWith('*')));
        foreach (var (command, row) in _written)
        {
            // Counted among all rows, so a written label may not clash with a generated one such
            // as *Choice1 either.
            if (labels.Contains(command.command) && _rows.Count(other => other.command == command.command) > 1)
                throw row.Wrong($"'{command.command}' stands twice");
            _props.Commands.Check(command, row, _props.Master, labels);
        }
    }

    void Count(string what, int found, int? wanted)
    {
        // Without a wanted number the count is compared with itself and passes. Wanted 2 and found
        // 3 throws.
        if (found != (wanted ?? found)) throw _script.Rows[^1].Wrong($"its row in World/ needs {wanted} {what}, the script has {found}");
    }

    /// <summary>A label can only be jumped to: a story that ran into one would stand still. So the last way jumps too.</summary>
    void Ask(List<Answer> answers, string label, bool goesOn)
    {
        NeedScene(answers[0].Row);
        // Between the answers only the figures are put back. A change of view, music or suit would
        // leak from one way into the next, and the ways could not meet.
        if (answers.SelectMany(answer => answer.Rows).FirstOrDefault(row => row["who"] is "Scene" or "Music" or "Transform" or "Battle") is { } change)
            throw change.Wrong($"{change["who"]} cannot follow from one answer alone");
        Write(new(command: "ChoiceStart"));
        foreach (var (i, answer) in answers.Index()) Write(new(command: "Choice", arg1: $"{label}_{i + 1}", text: Prose.Bubble.Read(answer.Row)));
        Write(new(command: "ChoiceEnd"));
        // A copy, so that every answer can start from it, whatever the one before did on the
        // stage.
        var before = _stage.Figures;
        foreach (var (i, answer) in answers.Index())
        {
            Write(new(command: $"{label}_{i + 1}"));
            answer.Rows.ForEach(Add);
            // Writes the rows that bring the figures back to where they stood, for the player who
            // came this way.
            if (goesOn) _stage.Restore(before);
            Write(new(command: "Jump", arg1: label));
            // Resets only the record and writes nothing: the next answer is reached from the
            // choice, not from the end of this one.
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
                if (!_props.IsModel(Props.Suit(how)) || !_stage.Transform(how, Props.Suit(how)))
                    throw row.Wrong($"'{how}' is no hero on the stage in everyday clothes");
                _transformed.Add(how);
                break;
            case "Battle":
                // The story is played anew from the next row, on an empty stage.
                Write(new(command: "FadeIn"));
                StopMusic();
                // The figures are forgotten without rows for their exits. The Scene that must
                // follow counts as a first one again, but the title is not repeated.
                Write(new(command: "Battle"));
                (_view, _stage.Figures) = (null, []);
                break;
            case ['!', .. var head]: Pass(head, how, row); break;
            case "":
                if (_piece.IsEpisode && _stage.Figures.Count == 0) Attend(row);
                Say(row, "", "Togaki", null);
                break;
            case "you": Say(row, "", "《FirstName》", null); break;
            case ['(', .. var name, ')']: Say(row, "", name, new(nameText: name, charId: "0")); break;
            // Tried after the fixed names, so a word in the table cannot replace one of them, and
            // before the cast, so it does hide a figure of the same name.
            case var _ when _props.Words.TryGetValue(who, out var commands): Spell(commands, row); break;
            default: Speak(row); break;
        }
    }

    /// <summary>An episode is told in somebody's presence: whoever speaks next is there already.</summary>
    void Attend(TextRow told)
    {
        // Looks no further than the next Scene. If the first line by somebody with a model is
        // marked as off, the stage stays empty.
        var next = _script.Rows.SkipWhile(row => row != told).TakeWhile(static row => row["who"] != "Scene").FirstOrDefault(row => _props.IsModel(row["who"]));
        if (next != null && new Delivery(next) is { IsOff: false } delivery) _stage.Show(LabelOf(next["who"]), Stage.Idle, _props.Face(delivery.Mood, next));
    }

    void Speak(TextRow row)
    {
        var figure = _props.Figure(row["who"])
            ?? throw row.Wrong($"'{row["who"]}' is neither one of the cast nor a command; a voice without a figure stands in brackets");
        // The suit changes only the label on the stage. The speaker handed to Say is still the
        // everyday figure, so name and voice stay the same.
        var (label, delivery) = (LabelOf(figure.label), new Delivery(row));
        if (_props.IsModel(label) && !delivery.IsOff)
        {
            if (delivery.Look.Length is not (1 or 2)) throw row.Wrong("a figure speaks with a face, and perhaps a motion after it");
            // A face alone goes with the idle motion: face 3 gives "1_3", and with motion 5 after
            // it "5_3".
            var (face, motion) = (_props.Face(delivery.Mood, row), delivery.Look is [_, var name] ? _props.Motion(name, row) : Stage.Idle);
            if (delivery.IsOnPhone) Write(new(command: "SmartPhoneLive2DAnim", arg1: label, arg3: $"{motion}_{face}"));
            // Who has a picture of the same label stands in that panel, and not on the stage.
            else if (_props.IsView(label)) Write(new(command: "Live2DAnim", arg1: label, arg3: $"{motion}_{face}"));
            else _stage.Show(label, motion, face);
        }
        Say(row, label, "", figure);
    }

    /// <param name="speaker">none: the line has no voice</param>
    void Say(TextRow row, string figure, string name, AdvCharaData? speaker)
    {
        var (text, delivery) = (Prose.Line.Read(row), new Delivery(row));
        // The number is dropped. The call puts the mood of every speaker through the lookup, also
        // of one who is mute or has no model.
        if (speaker != null) _props.Face(delivery.Mood, row);
        // Cues are numbered in the order of these calls. A line without a letter or digit gets an
        // empty cue and stays as silent as a mute one.
        var voice = speaker == null || delivery.IsMute ? ""
            : _speeches.Add(int.Parse(speaker.charId, CultureInfo.InvariantCulture), speaker.nameText, delivery.Mood, text);
        Write(new("", delivery.IsOnPhone ? "SmartPhoneLive2DText" : "", figure, name, delivery.Window, delivery.WindowShake, "", TextColor, TextSize,
            Prose.Line.Lay(text), "", voice));
    }

    void Spell(string commands, TextRow row)
    {
        var words = row.Words("how");
        foreach (var command in commands.Split(';', StringSplitOptions.TrimEntries))
        {
            // With the words "a b", the command "X|$1|$2|$3" becomes "X|a|b|", as a missing word
            // leaves its cell empty. Whoever wears a suit is put in under the suit's label.
            var filled = Enumerable.Range(1, 9).Aggregate(command, (text, i) => text.Replace($"${i}", LabelOf(words.ElementAtOrDefault(i - 1) ?? "")));
            var parts = filled.Split('|', 2);
            Pass(parts[0], parts.ElementAtOrDefault(1) ?? "", row);
        }
    }

    /// <summary>
    /// Rows that begin with an exclamation mark and commands from the table of words both end here,
    /// so that suits and stage keep up with what bypasses Speak and ChangeScene.
    /// </summary>
    void Pass(string head, string columns, TextRow row)
    {
        var command = _props.Commands.Read(head, columns, row);
        if (command.command is "Text" or "Live2DText" or "SmartPhoneLive2DText" or "Monologue")
            command = command with { arg6 = command.arg6 is "" ? TextColor : command.arg6, arg7 = command.arg7 is "" ? TextSize : command.arg7 };
        if (command.command == "Live2DQuarvin" && command.arg2 == Props.Suit(command.arg1)) _transformed.Add(command.arg1);
        if (command.command == "Live2DQuarvinOff") _transformed.Remove(command.arg2);
        // Only updates the stage's record; the row itself is written below.
        _stage.Notice(command);
        _written.Add((command, row));
        Write(command);
    }

    void ChangeScene(TextRow row)
    {
        // "evening x" asks for the hour evening and the music x. The place stands in the text
        // column.
        var words = row.Words("how");
        if (words.Length is not (1 or 2) || !Props.Hours.Contains(words[0]))
            throw row.Wrong("a scene is at day, evening or night, perhaps with its music after it");
        var view = Props.View(row["text"], words[0]);
        if (!_props.IsView(view)) throw row.Wrong($"places.tsv has no '{row["text"]}' by {words[0]}");
        // Also true after a battle. Then no old background has to go, and TextLipSync and Ui are
        // written anew.
        var isFirst = _view == null;
        if (isFirst) Write(new(command: "TextLipSync"));
        else
        {
            Write(new(command: "FadeIn"));
            Write(new(command: "BgOff", arg1: _view!, arg6: "0"));
        }
        // The stage picks its spots by who will speak before the next Scene: one model stands in
        // the center, two left and right, three or more share three spots.
        _stage.Clear([.. _script.Rows.SkipWhile(other => other != row).Skip(1).Select(other => other["who"]).TakeWhile(who => who != "Scene")
            .Where(_props.IsModel).Distinct()]);
        // Everybody enters the new scene in everyday clothes.
        _transformed.Clear();
        if (words is [_, var music]) Play(music, row);
        // The view may change only now, as BgOff above still needed the old one.
        Write(new(command: "Bg", arg1: _view = view, arg6: "0"));
        Write(new(command: "FadeOut"));
        if (!_hasTitle) ShowTitle();
        if (isFirst) Write(new(command: "Ui"));
    }

    void ShowTitle()
    {
        _hasTitle = true;
        // The underscore counts: "1_4" fits, "10_4" does not.
        if (_piece is { IsEpisode: true, Title: { arg1: "1", arg5: ['1', '_', ..] } }) Write(new(command: "ResearchEpStart"));
        // The log of a resumed run reads kind and title from this row.
        Write(_piece.IsEpisode ? new(command: "ResearchTitle", arg1: _piece.Title.arg1, text: _piece.Title.text) : new(command: "Title"));
        if (!_piece.IsEpisode) Write(new(command: "TitleOff"));
    }

    void Play(string music, TextRow row)
    {
        // Music that is already on runs on across scenes, without a row that would start it again.
        if (music == _music) return;
        if (music == "off") StopMusic();
        else Write(new(command: "CrossFadeBgm", arg1: _music = _props.Music(music, row), arg2: "1", arg5: "0.8", arg6: "1"));
    }

    /// <summary>
    /// Writes nothing when no music is on, so every ending and battle can call it.
    /// </summary>
    void StopMusic()
    {
        if (_music != null) Write(new(command: "CrossFadeBgmOff", arg1: _music));
        _music = null;
    }

    void NeedScene(TextRow row)
    {
        if (_view == null) throw row.Wrong("a Scene has to come first, at the beginning and after a battle");
    }

    string LabelOf(string figure) => _transformed.Contains(figure) ? Props.Suit(figure) : figure;

    /// <summary>
    /// The number is worked out from the rows already there, so rows have to be written in the
    /// order in which they are played.
    /// </summary>
    void Write(AdvScenarioData row) => _rows.Add(row with { seq = Props.Next(_rows) });
}
