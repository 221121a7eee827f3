using System.Reflection;
using System.Text;
using Pelso.ContentBuild;
using Pelso.ContentBuild.Packing;
using Pelso.Definitions;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;
using Pelso.Live2D;

namespace Pelso.LookTool;

/// <summary>Everything that a template may name, straight from the checkout: no content has to be packed for it.</summary>
public static class Workbench
{
    public static FolderSource Open()
    {
        LoadComponents();
        var root = Checkout.Find();
        foreach (var layer in Enum.GetValues<Layer>()) Values.Layers[layer.ToString()] = (int)layer;
        ReadLook();
        var made = new MadeFiles(root);
        foreach (var (name, file) in Look.FontFiles)
            if (made.Find(file) is { } font) Fonts.Add(name, SKTypeface.FromData(SKData.CreateCopy(font)));
        if (made.Find(PlaceLight.Table) is { } lights) PlaceLight.Read(Encoding.UTF8.GetString(lights));
        return new(Path.Combine(root, ContentSources.ResourceFolder), made.Find);
    }

    /// <summary>May be called again after the files have changed.</summary>
    public static void ReadLook()
    {
        var root = Checkout.Find();
        foreach (var file in LookFiles.All(root)) Look.Read(file, File.ReadAllText(Path.Combine(root, file)));
    }

    /// <summary>Templates find component classes only in assemblies that are loaded.</summary>
    static void LoadComponents()
    {
        foreach (var file in Directory.EnumerateFiles(AppContext.BaseDirectory, "*.dll"))
            if (Path.GetFileName(file) is var name && (name.StartsWith("Pelso") || name.StartsWith("Oskor")))
                Assembly.Load(Path.GetFileNameWithoutExtension(file));
    }
}
