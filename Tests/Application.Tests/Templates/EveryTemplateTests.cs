using Pelso.Engine;
using Pelso.Engine.Assets;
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
                stage.Show(name);
                host.RunFrame();
                host.RunFrame();
                host.Capture().Dispose();
            }
            catch (TextFileException fault) { faults.Add(fault.Message); }
        }
        Log.Written -= Listen;
        Assert.Empty(faults);
    }
}
