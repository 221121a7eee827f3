/*
 * Opens the window when no picture path is given; otherwise draws the named template offscreen,
 * saves the picture and exits.
 */
using Pelso.Engine;
using Pelso.Engine.Assets;
using Pelso.Engine.Platform;
using Pelso.LookTool;

Log.Written += static (level, message) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {message}");
};
try
{
    var (template, picture) = (args.ElementAtOrDefault(0), args.ElementAtOrDefault(1));
    if (picture == null)
    {
        LookWindow.Run(template);
        return 0;
    }
    var source = Task.Run(Workbench.Open);
    using var host = new OffscreenHost();
    // GetResult throws a TextFileException as it is, not wrapped in an AggregateException, so the
    // catch below can report it.
    using var stage = new Stage(source.GetAwaiter().GetResult());
    stage.Show(template!);
    // Long enough for everything to have come in.
    for (var i = 0; i < 45; i++) host.RunFrame();
    host.Driver.Picture(picture);
    return 0;
}
catch (TextFileException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
