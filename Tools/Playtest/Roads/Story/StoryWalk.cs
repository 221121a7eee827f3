using Pelso.Scene.Adv;
using Pelso.Scene.Story.StoryAdv;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest;

/// <summary>What a reader does.</summary>
public static class StoryWalk
{
    static AdvView? View => Walk.All<AdvView>().LastOrDefault();

    /// <summary>As the library starts a story.</summary>
    public static void Read(string script, PresenterType list = PresenterType.mainStory)
    {
        AdvUtil.Scenario = AdvScenarioId.Of(script);
        StoryAdvScene.ToNextScene(list, new() { IsVoiceDL = true });
    }

    extension(Walk walk)
    {
        /// <summary>Waits until that script shows a line.</summary>
        public Task Story(string script) => walk.Stop(script, () => Walk.IsAtRest && View is { IsEnding: false } view
            && view.MasterData.ScenarioDatas.sheetName == script && view.CurrentCommand is { IsCommandWait: false });

        /// <summary>Taps until so many more lines have been shown, and lets the last come to its end.</summary>
        public async Task Lines(int count)
        {
            var goal = (View?.AdvLogContent.Lines.Count() ?? 0) + count;
            await walk.ReadUntil(() => View?.AdvLogContent.Lines.Count() >= goal, $"read {count} lines");
            await walk.Until(() => View!.CurrentCommand is { IsCommandWait: false }, "hear the line out");
        }

        /// <summary>Taps through lines, lets films play, and gives the first answer to every question.</summary>
        public async Task ReadUntil(Func<bool> condition, string what)
        {
            for (var end = Clock.UnscaledTime + 600; !condition(); await walk.Wait(.1))
            {
                if (Clock.UnscaledTime > end) throw new TimeoutException($"read for ten minutes to {what}");
                if (View is { IsChoice: true } && Walk.All<AdvChoiceBase>() is [var first, ..]) await walk.Tap(first.Object);
                // A tap that was meant for the line before a film asks whether to skip it.
                else if (View is { CurrentCommand.Command: "Movie" } && Walk.IsOpen<Scene.Dialog.TextDialogS>()) await walk.Press(0);
                else if (View is { IsEnding: false, CurrentCommand.Command: not "Movie" }) await walk.Driver.Tap(new System.Numerics.Vector2(120, 120));
            }
        }

        /// <summary>A button of the menu, which is unfolded first if need be.</summary>
        public async Task StoryMenu(string button)
        {
            if (!walk.IsShown("menuBtnClose")) await walk.Tap("menuBtn");
            await walk.Tap($"menuBtn{button}");
        }

        public async Task SkipStory()
        {
            await walk.StoryMenu("Skip");
            await walk.Answer<TextDialogS>(1);
        }
    }
}
