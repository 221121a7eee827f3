using System.Reflection;
using Pelso.Scene.Adv.Command;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>The commands of a script, the place that the story has come to, and the way by which it came.</summary>
public sealed class AdvCommandData
{
    public const string StartLabel = "*StartLabel";

    readonly record struct AdvCommandInfo(int CommandIndex, IAdvCommand Command);

    readonly List<AdvCommandInfo> _commandDoList = [];
    readonly Dictionary<string, int> _jumpIndexList = [];
    List<IAdvCommand> _commandList = [];
    IAdvCommand? _encCommand;

    public int CurrentCommandIndex { get; private set; }
    /// <summary>The furthest that the story has been; while it is behind that, it replays what was stepped back over.</summary>
    public int NewestCommandIndex { get; private set; }
    /// <summary>The battle after which the next start goes on; 0 for none.</summary>
    public int ResumeCommandIndex { get; set; }
    /// <summary>The next start goes on after the battle with this number, from 1; the viewer's way into the middle of a script.</summary>
    public int AdvStartResumeCommandIndex { get; set; }
    public bool IsChoice { get; private set; }

    public void OnDataSet(AdvTables tables)
    {
        (CurrentCommandIndex, NewestCommandIndex) = (0, 0);
        _commandDoList.Clear();
        _jumpIndexList.Clear();
        foreach (var (index, row) in tables.Script.scenarioDataList.Index())
            if (row.command.StartsWith('*')) _jumpIndexList.Add(row.command, index);
        _commandList = tables.Script.scenarioDataList.ConvertAll(row => CreateCommand(tables, row));
        _encCommand = _commandList.FindLast(static command => command is IAdvEndCommand);
        IsChoice = _commandList.Exists(static command => command is AdvCommandChoiceStart);
    }

    public IAdvCommand? GetStartCommand()
    {
        CommandJump(StartLabel);
        return GetCommand(CurrentCommandIndex);
    }

    /// <summary>Its marker also ends every step back: the stage before the battle is gone.</summary>
    public IAdvCommand GetReStartCommand()
    {
        (CurrentCommandIndex, ResumeCommandIndex) = (ResumeCommandIndex, 0);
        var marker = new AdvCommandStart(new());
        AddCommandDoList(CurrentCommandIndex, marker);
        return marker;
    }

    public IAdvCommand? GetStartCommandView()
    {
        (ResumeCommandIndex, AdvStartResumeCommandIndex) = (Battles.ElementAtOrDefault(AdvStartResumeCommandIndex - 1), 0);
        return ResumeCommandIndex > 0 ? GetReStartCommand() : GetStartCommand();
    }

    public IAdvCommand? GetNextCommand()
    {
        NewestCommandIndex = Math.Max(NewestCommandIndex, CurrentCommandIndex + 1);
        var command = GetCommand(CurrentCommandIndex + 1);
        if (command != null) CurrentCommandIndex++;
        return command;
    }

    /// <summary>Forgets the command that ran last, and gives the one before it.</summary>
    public IAdvCommand? GetBackCommand()
    {
        if (_commandDoList.Count == 0) return null;
        _commandDoList[^1].Command.IsExecuted = false;
        _commandDoList.RemoveAt(_commandDoList.Count - 1);
        if (_commandDoList.Count == 0) return null;
        CurrentCommandIndex = _commandDoList[^1].CommandIndex;
        return _commandDoList[^1].Command;
    }

    public IAdvCommand? GetEndCommand()
    {
        ResumeCommandIndex = 0;
        return _encCommand;
    }

    /// <summary>Moves to the next battle, if there is one: a skip does not pass it.</summary>
    public IAdvCommand? GetBattleCommnad() =>
        Battles.FirstOrDefault(index => index > CurrentCommandIndex) is > 0 and var battle ? _commandList[CurrentCommandIndex = battle] : null;

    /// <summary>The next command is the one after the label.</summary>
    public void CommandJump(string label)
    {
        if (!CommandBranchJump(label)) AdvUtil.LogWarning($"[{label}]Jump先が見つかりません");
    }

    public bool CommandBranchJump(string label)
    {
        if (!_jumpIndexList.TryGetValue(label, out var index)) return false;
        CurrentCommandIndex = index;
        return true;
    }

    public void SetResumeCommandIndex() => ResumeCommandIndex = CurrentCommandIndex;

    public void AddUnexecutedCommandsToResearchLog()
    {
        foreach (var line in _commandList.Skip(CurrentCommandIndex + 1).OfType<AdvCommandTextBase>()) line.AddResearchLog();
    }

    public void AdvEndProcess()
    {
        foreach (var (_, command) in _commandDoList) AdvUtil.Attempt(command, command.AdvEndProcess);
    }

    IEnumerable<int> Battles => _commandList.Index().Where(static entry => entry.Item is AdvCommandBattle).Select(static entry => entry.Index);

    void AddCommandDoList(int index, IAdvCommand command) => _commandDoList.Add(new(index, command));

    static IAdvCommand CreateCommand(AdvTables tables, AdvScenarioData row)
    {
        try
        {
            if (AdvCommandRegistry.Create(tables.KeywordOf(row), row) is { } command) return command;
        }
        catch (TargetInvocationException fault)
        {
            throw new FormatException($"{tables.Script.sheetName} row {row.seq} {row.command}: {fault.InnerException!.Message}", fault.InnerException);
        }
        AdvUtil.LogWarning($"{tables.Script.sheetName} row {row.seq}: no command '{row.command}'");
        return new AdvCommandScenarioLabel(row);
    }

    /// <summary>A row that is passed a second time gets a command of its own, with its own state to go back to.</summary>
    IAdvCommand? GetCommand(int index)
    {
        if (index >= _commandList.Count) return null;
        var command = _commandList[index].IsExecuted ? _commandList[index].CloneCommand() : _commandList[index];
        AddCommandDoList(index, command);
        return command;
    }
}
