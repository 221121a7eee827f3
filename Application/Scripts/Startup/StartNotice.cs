using Pelso.Engine.Platform;
using Pelso.Engine.Templates;
using Pelso.Server;
using Pelso.Server.Players;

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
        var isTaken = failure is FolderLock.Taken;
        (labels[0].Value, labels[1].Value) = Fonts.Default.Length == 0
            ? (isTaken ? "PELSO is running already" : "PELSO cannot start", failure.Message)
            : (isTaken ? "PELSOは、もう動いています" : "ゲームを始められませんでした", Explain(failure));
    }

    /// <summary>The system's own words are English, and stay in the terminal.</summary>
    static string Explain(StartFailure failure) => failure.InnerException switch
    {
        _ when failure is FolderLock.Taken => "開いている窓をご覧ください。",
        FileNotFoundException or DirectoryNotFoundException => $"ゲームのデータが足りません。\nもう一度インストールしてください。\n\n{failure.File}",
        { } fault when PlayerStore.IsDamage(fault) => $"遊んだ記録が壊れています。\nこのファイルをほかの場所へ移すと、新しく始められます。\n\n{failure.File}",
        { } fault when fault is IOException or UnauthorizedAccessException || PlayerStore.IsUnwritable(fault) =>
            $"ファイルを読み書きできません。\nディスクの空きと、フォルダの権限を確かめてください。\n\n{failure.File}",
        _ => failure.Message,
    };

    /// <summary>A second copy ends by itself, and so does one that nobody can see.</summary>
    public static async Task CloseInTime(StartFailure failure, GameWindow window)
    {
        if (GameWindow.IsOnScreen && failure is not FolderLock.Taken) return;
        if (GameWindow.IsOnScreen) await Frames.Delay(SecondCopyStays, unscaled: true);
        window.Close();
    }
}
