namespace Pelso.ContentBuild;

/// <summary>The folder that holds the sources, found from where the program was called or where it was built.</summary>
public static class Checkout
{
    public static string Find()
    {
        foreach (var start in (string[])[Environment.CurrentDirectory, AppContext.BaseDirectory])
            for (var folder = new DirectoryInfo(start); folder != null; folder = folder.Parent)
                if (File.Exists(Path.Combine(folder.FullName, "Pelso.slnx")))
                    return folder.FullName;
        throw new ContentException("Pelso.slnx is in no folder above this one: call the content build inside the checkout");
    }
}
