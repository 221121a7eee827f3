using Pelso.Engine;
using Pelso.Engine.Assets;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;

namespace Pelso.LookTool;

/// <summary>Templates to be tried by hand: the game's own loop and controls, without the game.</summary>
static class LookWindow
{
    public static void Run(string? first)
    {
        var opened = Task.Run(Workbench.Open);
        using var window = new GameWindow(new("Look"));
        var loop = new FrameLoop();
        var source = opened.GetAwaiter().GetResult();
        using var stage = new Stage(source);
        var shown = first;
        Open(first);
        Frames.Each(FramePhase.Update, () =>
        {
            if (Input.WasPressed(Key.Escape)) Open(null);
            else if (Input.WasPressed(Key.Developer)) Open(shown);
        }, CancellationToken.None);
        window.Run(loop);

        void Open(string? name)
        {
            shown = name;
            try
            {
                Workbench.ReadLook();
                source.Forget();
                if (name != null) stage.Show(name);
                else stage.Show("Index").GetComponent<IndexPage>()!.Show(["Parts", "Shaders", .. Stage.LivingPages, .. source.Names], Open);
            }
            catch (TextFileException fault)
            {
                // The file is being edited: the old picture stays until it is right.
                Console.Error.WriteLine(fault.Message);
            }
        }
    }
}
