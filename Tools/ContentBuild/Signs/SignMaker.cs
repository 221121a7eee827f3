/*
 * Collects the products of the sign makers into one list for the content build. Building the list
 * runs through each maker's sequence, so their tables are read here, while the painting stays in
 * the products' actions.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs.Items;
using Pelso.ContentBuild.Signs.Logos;
using Pelso.ContentBuild.Signs.Maps;
using Pelso.ContentBuild.Signs.Marks;
using Pelso.ContentBuild.Signs.Places;
using Pelso.ContentBuild.Signs.Posters;
using Pelso.ContentBuild.Signs.Skills;

namespace Pelso.ContentBuild.Signs;

/// <summary>Paints icons, logos, plates, panels and everything else that is read at a glance.</summary>
public sealed class SignMaker : IMaker
{
    public IReadOnlyList<string> Sources =>
        ["Tools/ContentBuild/Signs", "Tools/ContentBuild/Scenery", .. BrushSources.All];

    public IEnumerable<Product> Products(string root)
    {
        // One atlas is read from the root and handed to the maker of the place signs.
        var places = new Atlas(root);
        return
        [
            .. LogoMaker.Products(root),
            .. ItemMaker.Products(root),
            .. SkillMaker.Products(root),
            .. MarkMaker.Products(),
            HeartStone.Product(),
            .. PlaceSignMaker.Products(places),
            .. MapMaker.Products(root),
            .. HonorMaker.Products(root),
            .. TeamPanelMaker.Products(root),
            .. ProductMaker.Products(root, new ItemBook(root)),
        ];
    }
}
