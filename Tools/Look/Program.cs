using Pelso.Engine.Assets;
using Pelso.Engine.Platform;
using Pelso.LookTool;

// ./look TEMPLATE OUT.png draws one template; ./look TEMPLATE shows it in a window, and ./look a page for each.
try
{
    var (template, picture) = (args.ElementAtOrDefault(0), args.ElementAtOrDefault(1));
    if (picture == null)
    {
        Console.Error.WriteLine("Usage: ./look [TEMPLATE [OUT.png]]");
        return 2;
    }
    using var host = new OffscreenHost();
    var stage = new Stage(Workbench.Open());
    stage.Show(template!);
    host.Play(async driver =>
    {
        await driver.Until(() => true, "settle");
        for (var i = 0; i < 45; i++) await Pelso.Engine.Frames.Next();
        driver.Picture(picture);
    });
    return 0;
}
catch (TextFileException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
