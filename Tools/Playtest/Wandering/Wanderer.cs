using System.Numerics;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Playtest.Samples;

namespace Pelso.Playtest.Wandering;

/// <summary>Taps, holds and drags whatever can be reached, at random, over a line that fails now and then.</summary>
sealed class Wanderer(Walk walk, Sample? sample, int seed)
{
    const double Patience = 120, CutShare = .04;
    const int StepsTold = 12;

    readonly Random _dice = new(seed);
    readonly Queue<string> _steps = [];

    /// <summary>Whatever a dialog lies over has a sample of its own: there the dialog is opened again.</summary>
    readonly SceneType _ground = sample is { OpensAgain: true } ? SceneManager.CurrentSceneType : SceneType.DownloadBoot;

    /// <param name="sample">none for a new installation</param>
    public static void Send(Sample? sample, Setup setup, int seed, double seconds)
    {
        using var game = new PlayedGame(setup with { Seed = seed });
        var picture = Path.Combine(PlayedGame.Artifacts, "wander", $"{sample?.Name ?? "New"}-{seed}.png");
        game.Album = (name, image) =>
        {
            if (name == "failed") Pictures.Save(image, picture);
        };
        Task Wander(Walk walk) => new Wanderer(walk, sample, seed).Go(seconds, picture);
        if (sample == null) game.Run(Wander);
        else sample.Show(game, Wander);
    }

    async Task Go(double seconds, string picture)
    {
        var line = new Random(seed);
        walk.Game.Line.IsCut = path => path.StartsWith("/api/") && line.NextDouble() < CutShare;
        var (end, lastChance) = (Clock.UnscaledTime + seconds, Clock.UnscaledTime);
        for (; ; await walk.Wait(_dice.Next(4) == 0 ? .6 : .1))
        {
            // The developers' list opens scenes without what they need, which no player can do.
            if (SceneManager.CurrentSceneType == SceneType.DebugBoot && walk.Game.Errors.Count == 0) return;
            var isFree = ScreenTapManager.IsEnabledTap;
            var controls = (isFree || ScreenTapManager.IsButtonOverride) && !(sample is { OpensAgain: true } && HasClosed) ? walk.Reachable() : [];
            if (controls.Count > 0 || sample is { IsPiece: true })
            {
                // The time is not over while the screen is dead but for a few buttons: it must come back to life, or count as stuck.
                if (isFree && Clock.UnscaledTime > end && walk.Game.Errors.Count == 0) return;
                if (isFree) lastChance = Clock.UnscaledTime;
                if (controls.Count > 0) await Step(Choose(controls));
            }
            else if (sample != null && HasClosed && Clock.UnscaledTime > lastChance + 1) await Reopen(sample);
            var trouble = walk.Game.Errors.Count > 0 ? "an error was logged" : Clock.UnscaledTime > lastChance + Patience
                ? "the screen was dead for two minutes" : null;
            if (trouble != null) throw new PlayFailure($"seed {seed}: {trouble}; see {picture}; last steps:\n  {string.Join("\n  ", _steps)}");
        }
    }

    bool HasClosed => (SceneManager.CurrentSceneType == SceneType.DownloadBoot || SceneManager.CurrentSceneType == _ground)
        && Walk.IsAtRest && DialogManager.Waiting.Count == 0;

    async Task Reopen(Sample closed)
    {
        Note("open the sample again");
        var cut = walk.Game.Line.IsCut;
        walk.Game.Line.IsCut = static _ => false;
        if (SceneManager.CurrentSceneType == SceneType.DownloadBoot) await closed.Prepare(walk);
        await closed.Open(walk);
        walk.Game.Line.IsCut = cut;
    }

    /// <summary>Now and then a button that is covered: a guide lets taps through its hole, and anything else must not.</summary>
    SceneObject Choose(List<SceneObject> reachable) => _dice.Next(reachable.Count == 1 ? 2 : 10) == 0 && Walk.All<Selectable>() is [_, ..] buttons
        ? buttons[_dice.Next(buttons.Count)].Object
        : reachable[_dice.Next(reachable.Count)];

    async Task Step(SceneObject control)
    {
        var (driver, place) = (walk.Driver, Driver.Middle(control));
        var (deed, act) = _dice.Next(100) switch
        {
            < 66 => ("tap", () => driver.Tap(place)),
            < 74 => ("click twice", () => Task.WhenAll(driver.Tap(place), driver.Tap(place))),
            < 82 => ("hold", () => driver.Hold(place)),
            < 90 => ("drag", () => driver.Drag(place, place + new Vector2(_dice.Next(-400, 400), _dice.Next(-250, 250)))),
            < 93 => ("turn the wheel on", () => driver.Scroll(place, _dice.Next(-3, 4))),
            _ => ("press Escape beside", (Func<Task>)(() => driver.Press(Key.Escape))),
        };
        Note($"{deed} {control.Path}");
        await act();
        if (TextInput.Place != null) await driver.Type(_dice.GetItems<string>(["ミオ", "20000102", "<b>", " "], 1)[0]);
    }

    void Note(string step)
    {
        _steps.Enqueue(step);
        if (_steps.Count > StepsTold) _steps.Dequeue();
    }
}
