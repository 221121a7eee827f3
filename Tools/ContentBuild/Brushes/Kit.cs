using Pelso.Engine.Templates;

namespace Pelso.ContentBuild.Brushes;

/// <summary>The colours and signs that pictures share with the running game's templates.</summary>
static class Kit
{
    const string Folder = "Application/Resource/UI/Kit";

    static Kit()
    {
        foreach (var name in (string[])["Tokens.xml", "Signs.xml"])
        {
            var file = Path.Combine(Checkout.Find(), Folder, name);
            Look.Read(file, File.ReadAllText(file));
        }
    }

    public static SKColor Color(string name) => Values.Colors[name];

    public static bool HasSign(string name) => Look.FindSignPath(name) != null;

    public static SKPath Sign(string name) => Look.FindSignPath(name) ?? throw new ContentException($"there is no sign '{name}'");
}
