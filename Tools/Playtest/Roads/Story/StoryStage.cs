using Pelso.Engine.Templates;
using Pelso.Scene.Adv;
using Pelso.Scene.Adv.Command;
using Pelso.ServerData;

namespace Pelso.Playtest;

/// <summary>The story engine alone in the running game, for samples and tests. One stage plays script after script, as a training run does.</summary>
public sealed class StoryStage : IDisposable
{
    const string Path = "Application/Resource/UI/Adv/Prefab/Adv.prefab";

    public static readonly string[] Rehearsals =
        [.. new[] { "Characters", "Scenery", "Effects", "CutIns", "Phone", "Flow" }.Select(static family => $"Rehearsal_{family}")];

    readonly ResourceSet _resources;
    readonly Walk _walk;
    readonly bool _isResearch;
    bool _isUsed;

    StoryStage(Walk walk, ResourceSet resources, bool isResearch)
    {
        (_walk, _resources, _isResearch, Adv) = (walk, resources, isResearch, resources.Create<AdvController>(Path));
        Adv.SetAdvEndTask(() => Task.FromResult(Ends++));
    }

    public AdvController Adv { get; }
    public AdvView View => Adv.View;
    /// <summary>How often the script that plays has reported its end.</summary>
    public int Ends { get; private set; }
    public bool IsAsking => View.CurrentCommand is AdvCommandChoiceEnd && View.IsChoice;
    public bool IsAtLine => View.CurrentCommand?.BackButtonCommandWait() == true;
    public IEnumerable<string> Said => View.AdvLogContent.Lines.Select(static line => line.Text);

    public static async Task<StoryStage> Open(Walk walk, bool isResearch = false)
    {
        var resources = new ResourceSet();
        await resources.Load<Template>(Path, CancellationToken.None);
        AdvUtil.IsAdvAuto = false;
        return new(walk, resources, isResearch);
    }

    /// <param name="name">of a packed script, without folder and ending</param>
    /// <param name="prepare">changes its rows and lists</param>
    public async Task Play(string name, Func<AdvScenarioDataSet, AdvScenarioDataSet>? prepare = null)
    {
        if (_isUsed) Adv.Release();
        (_isUsed, Ends) = (true, 0);
        // A rehearsal passes for a card's episode, whose picture its title band shows.
        AdvUtil.Scenario = AdvScenarioId.Of(name.StartsWith("Adv", StringComparison.Ordinal) ? name : "AdvR01_0001_0001_01_01");
        Adv.SetUpLibrary();
        var (master, script) = await AdvUtil.LoadScript($"{PelsoPathGetter.ScenarioDataBasePath}{name}.asset", Adv.Object.Token, Adv.Object.Token);
        Adv.SetDataSets(master, prepare?.Invoke(script) ?? script);
        await (_isResearch ? Adv.InitializeResearchAdv() : Adv.InitializeAdv());
        await Adv.WaitLoadAsset();
        Adv.RegisterCommands();
        Adv.AdvPlay();
    }

    /// <summary>Until a line has been fed and spoken, a question stands, or the script has ended.</summary>
    public Task Rest() =>
        _walk.Until(() => Ends > 0 || IsAsking || View.CurrentCommand is { IsCommandWait: false } && !View.IsNextCommandExec, "come to rest", 60);

    /// <summary>Taps through so many lines, and waits for the next.</summary>
    public async Task Turn(int lines = 1)
    {
        for (var i = 0; i < lines; i++)
        {
            await Rest();
            View.TouchNextCommand();
        }
        await Rest();
    }

    /// <param name="number">from 1; the last if there are fewer</param>
    public void Answer(int number) => View.AdvCtrlChoice.Object.GetComponentsInChildren<AdvChoiceBase>().Take(number).Last().Invoke();

    /// <summary>To the end or the battle. It taps only where the script waits for a tap whatever the mode.</summary>
    public async Task Run(int answer, bool isSpeedUp = true)
    {
        var (end, since, held) = (Clock.UnscaledTime + 1200, Clock.Time, View.CurrentCommand);
        for (; Ends == 0; await Frames.Next())
        {
            if (Clock.UnscaledTime > end) throw new PlayFailure($"{View.MasterData.ScenarioDatas.sheetName} stands still at {View.CurrentCommand}");
            if (held != View.CurrentCommand) (since, held) = (Clock.Time, View.CurrentCommand);
            if (IsAsking) Answer(answer);
            else if (held is { Command: "SnsMessage" or "SnsStamp" } && Clock.Time - since > 5) View.TouchNextCommand();
            else if (View.IsEnding || held is { Command: "Movie" or "MovieInit" }) continue;
            else if (isSpeedUp && !View.IsSpeedUp) View.SpeedupToggle(false);
            else if (!isSpeedUp && !View.IsAuto) View.AutoToggle(false);
        }
        AdvUtil.IsAdvAuto = false;
    }

    public void Dispose()
    {
        Adv.ReleaseAll();
        _resources.Dispose();
    }
}
