using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Items;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.ContentBuild.Signs.Maps;
using Pelso.ContentBuild.Signs.Marks;
using Pelso.ContentBuild.Signs.Places;
using Pelso.ContentBuild.Signs.Posters;
using Pelso.ContentBuild.Signs.Skills;

namespace Pelso.ContentBuild.Signs;

/// <summary>Paints icons, logos, banners, panels and everything else that is read at a glance.</summary>
public sealed class SignMaker : IMaker
{
    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Signs", "Tools/ContentBuild/Scenery", "Tools/ContentBuild/Brushes", "Engine/Drawing/Brushes"];

    public IEnumerable<Product> Products(string root) => Products(root, new Atlas(root));

    static IEnumerable<Product> Products(string root, Atlas atlas) => [.. LogoMaker.Products(root), .. ItemMaker.Products(root), .. SkillMaker.Products(root), .. MarkMaker.Products(), .. PlaceSignMaker.Products(atlas), .. MapMaker.Products(root), .. GachaMaker.Products(root), .. EventMaker.Products(root, atlas), .. StoryMaker.Products(root, atlas), .. HonorMaker.Products(root)];
}
