using OskorUI;
using Pelso.Engine.Assets;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.LookTool;

namespace Pelso.Application.Tests.Templates;

public sealed class EveryTemplateTests
{
    /// <summary>Everything that templates name is found, and nothing fails while they are made, laid out, moved and drawn.</summary>
    [Fact]
    public void Every_template_of_the_game_can_be_shown()
    {
        using var host = new OffscreenHost();
        var source = Workbench.Open();
        var stage = new Stage(source);
        var faults = new List<string>();
        var name = "";
        void Listen(LogLevel level, string message)
        {
            if (level == LogLevel.Error) faults.Add($"{name}: {message}");
        }
        Log.Written += Listen;
        foreach (var next in source.Names)
        {
            name = next;
            try
            {
                // To show a first scene is to start the game; tests of its own do that.
                if (name is "System/Scene/Prefab/MainBoot" or "System/Scene/Prefab/DebugBoot")
                {
                    Assert.NotNull(source.FindTemplate(name));
                    continue;
                }
                // The engine's own would take clicks from the black bars of a window of another shape.
                var shown = stage.Show(name);
                if (shown.GetComponentsInChildren<GraphicRaycaster>(true).Any(static raycaster => raycaster is not OskorGraphicRaycaster))
                    faults.Add($"{name}: wants an {nameof(OskorGraphicRaycaster)}");
                host.RunFrame();
                host.RunFrame();
                faults.AddRange(shown.GetComponentsInChildren<Text>(true).SelectMany(Unreadable).Select(fault => $"{name}: {fault}"));
                host.Capture().Dispose();
            }
            catch (TextFileException fault) { faults.Add(fault.Message); }
        }
        Log.Written -= Listen;
        Assert.True(faults.Count == 0, string.Join("\n", faults.Distinct()));
    }

    /// <summary>Shown in the width of a hand, smaller words cannot be read; only figures on icons can. Longer ones are cut.</summary>
    static IEnumerable<string> Unreadable(Text text)
    {
        var isFigure = text.Style.Narrow < 1;
        if (text.Size < (isFigure ? 17 : 20)) yield return $"the text {text.Object.Name} is set in {text.Size}";
        var room = text.Rect.Size.X;
        if (text is { Wrap: false, Narrow: true, Value: not "" } && room > 0 && text.PreferredSize(0) * .8f > room + 1)
            yield return $"{text.Object.Name} has {room:0} for '{text.Value}', which needs {text.PreferredSize(0) * .8f:0}";
    }
}
