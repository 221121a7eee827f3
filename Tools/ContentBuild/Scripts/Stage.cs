using Pelso.ServerData;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Who stands where and looks how. A figure comes on with its first line; when the spots are full, the one longest silent makes room.</summary>
/// <param name="reach">how much farther a figure's arms go to the right than to the left</param>
sealed class Stage(Action<AdvScenarioData> write, Func<string, int> reach)
{
    public const int Idle = 1;

    const string Fade = "0.2";

    static readonly string[][] _layouts = [["center"], ["left", "right"], ["farLeft", "center", "farRight"]];

    string[] _spots = _layouts[0];

    /// <summary>Outstretched arms lead away from the neighbours.</summary>
    Dictionary<string, string> _own = [];

    /// <summary>From the figure that has been silent longest to the last speaker.</summary>
    List<Figure> _figures = [];

    public static IEnumerable<string> Spots => _layouts.SelectMany(spots => spots).Distinct();

    public IReadOnlyList<Figure> Figures
    {
        get => [.. _figures];
        set => _figures = [.. value];
    }

    /// <summary>Empties the stage for a scene in which these figures speak.</summary>
    public void Clear(IReadOnlyCollection<string> speakers)
    {
        foreach (var figure in Figures) Remove(figure, "0");
        _spots = _layouts[Math.Clamp(speakers.Count, 1, _layouts.Length) - 1];
        _own = speakers.Take(_spots.Length).OrderBy(reach).Zip(_spots).ToDictionary();
    }

    public void Show(string label, int motion, int face)
    {
        var figure = Find(label) ?? Enter(label, FreeSpot(label));
        Pose(figure, motion, face);
    }

    public bool Leave(string label)
    {
        if (Find(label) is not { } figure) return false;
        Remove(figure, Fade);
        return true;
    }

    public void Empty()
    {
        foreach (var figure in Figures) Remove(figure, Fade);
    }

    /// <summary>The suit takes the figure's spot and its pose.</summary>
    public bool Transform(string label, string suit)
    {
        if (Find(label) is not { } figure) return false;
        write(new(command: "Live2DQuarvin", arg1: label, arg2: suit, arg3: figure.Spot));
        _figures[_figures.IndexOf(figure)] = figure with { Label = suit };
        return true;
    }

    /// <summary>Takes note of what a written command does to the figures.</summary>
    public void Notice(AdvScenarioData row)
    {
        var figure = Find(row.arg1);
        switch (row.command)
        {
            case "Live2DCharacter" or "Live2DCharacterOff" or "Live2DPure" or "Live2DQuarvin" or "Live2DQuarvinOff":
                if (figure != null) _figures.Remove(figure);
                if (row.command is not ("Live2DCharacterOff" or "Live2DPure"))
                    _figures.Add(new(row.command == "Live2DCharacter" ? row.arg1 : row.arg2, row.arg3, Idle, 0));
                break;
            case "Live2DAnim" or "Live2DBackAnim" or "Live2DFace" when figure != null:
                _figures[_figures.IndexOf(figure)] = figure with { Motion = row.command == "Live2DFace" ? figure.Motion : 0, Face = 0 };
                break;
        }
    }

    /// <summary>Puts everybody back as they stood earlier, so that two ways through a story can meet.</summary>
    public void Restore(IReadOnlyList<Figure> figures)
    {
        foreach (var figure in Figures.Where(now => !figures.Any(then => (then.Label, then.Spot) == (now.Label, now.Spot)))) Remove(figure, Fade);
        foreach (var figure in figures)
            Pose(Find(figure.Label) ?? Enter(figure.Label, figure.Spot), Math.Max(figure.Motion, Idle), Math.Max(figure.Face, Idle));
    }

    Figure? Find(string label) => _figures.Find(figure => figure.Label == label);

    string FreeSpot(string label)
    {
        while (_figures.Count >= _spots.Length) Remove(_figures[0], Fade);
        string[] free = [.. _spots.Except(_figures.Select(figure => figure.Spot))];
        return _own.GetValueOrDefault(label) is { } own && free.Contains(own) ? own : free[0];
    }

    Figure Enter(string label, string spot)
    {
        write(new(command: "Live2DCharacter", arg1: label, arg3: spot, arg6: Fade));
        // A figure that was off keeps no face that could be relied on.
        return new(label, spot, Idle, 0);
    }

    void Pose(Figure figure, int motion, int face)
    {
        if (motion != figure.Motion) write(new(command: "Live2DAnim", arg1: figure.Label, arg3: $"{motion}_{face}"));
        else if (face != figure.Face) write(new(command: "Live2DFace", arg1: figure.Label, arg3: $"{face}"));
        _figures.Remove(figure);
        _figures.Add(figure with { Motion = motion, Face = face });
    }

    void Remove(Figure figure, string fade)
    {
        write(new(command: "Live2DCharacterOff", arg1: figure.Label, arg6: fade));
        _figures.Remove(figure);
    }

    public sealed record Figure(string Label, string Spot, int Motion, int Face);
}
