using Pelso.Engine.Platform;
using Pelso.Engine.Templates;
using Pelso.Server;

namespace Pelso.Startup;

/// <summary>Says why the game does not begin. It needs nothing of the content, which may be what is missing.</summary>
static class StartNotice
{
    const double SecondCopyStays = 4;

    const string Sheet = """
        <template>
          <node at="fill"><Canvas/> <Image color="#231F4D"/>
            <node at="top-fill" pos="0,-220" size="-200,60"><Text size="36" color="#FF9A3C" align="MiddleCenter"/></node>
            <node at="fill" inset="100,100,100,320"><Text size="22" color="#FBFAFF" align="UpperCenter" wrap="yes" rich="no"/></node>
          </node>
        </template>
        """;

    public static void Show(StartFailure failure)
    {
        World.Clear();
        var labels = TemplateReader.Read(nameof(StartNotice), Sheet, new FolderSource("")).Create().GetComponentsInChildren<Text>().ToList();
        labels[0].Value = failure is FolderLock.Taken ? "PELSO is running already" : Fonts.Default.Length == 0 ? "PELSO cannot start" : "ゲームを始められませんでした";
        labels[1].Value = failure.Message;
    }

    /// <summary>A second copy ends by itself, and so does one that nobody can see.</summary>
    public static async Task CloseInTime(StartFailure failure, GameWindow window)
    {
        if (GameWindow.IsOnScreen && failure is not FolderLock.Taken) return;
        if (GameWindow.IsOnScreen) await Frames.Delay(SecondCopyStays, unscaled: true);
        window.Close();
    }
}
