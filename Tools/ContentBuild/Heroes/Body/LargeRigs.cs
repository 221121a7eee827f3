using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The large animated characters as the game loads them.</summary>
static class LargeRigs
{
    /// <summary>
    /// In the game's units a head is a quarter of the screen's height, and the pivot lies where the screen expects it:
    /// 150 below the middle, with the hair just under the upper edge.
    /// </summary>
    const float Scale = .68f, Pivot = 480, Density = 1;

    public static Rig Of(LookBook book, int hero, int costume)
    {
        var look = book.Hero(hero);
        // all stand on the same ground, so that the tall are tall
        var sole = new Frame(look.Build).Sole - new Frame(look.Build with { Height = 1 }).Sole;
        return Figure.Of(book, look, costume, Density) with { Origin = new(0, Pivot + sole), Scale = Scale };
    }

    /// <summary>The template by which screens show the character.</summary>
    public static string Template(string rig, string clip) => $"""
        <template>
          <node>
            <Figure rig="{rig}" clip="{clip}"/>
          </node>
        </template>

        """;

    /// <summary>What holds for all characters: who winks with which face, which parameters stories may fade, and who stands higher on a screen than others.</summary>
    public static IEnumerable<(string File, string Text)> SharedTables(LookBook book)
    {
        var winks = book.Faces.Where(f => f.Values["EyeShapeL"] != f.Values["EyeShapeR"]).Select(f => f.Id);
        var models = book.Heroes.SelectMany(h => book.CostumesOf(h.Id).Select(c => $"Live2D_{h.Id:D4}_{c:D4}_01"));
        yield return ("Live2DFaceAsset", Lines("chara\twinks", book.Heroes.Select(h => $"{h.Id}\t{string.Join(' ', winks)}")));
        yield return ("Live2DPartsData", Lines("model\tparameter\tvalue", models.Select(m => $"{m}\tParamMask\t0")));
        yield return ("Live2DHeightAsset", Lines("scene\tchara\theight", []));
    }

    static string Lines(string head, IEnumerable<string> rows) => string.Join('\n', [head, .. rows, ""]);

    /// <summary>Which clips belong together, by the numbers and names that tables and stories use.</summary>
    public static string ClipTable(LookBook book) => Lines("kind\tid\tname\tbegin\tend",
    [
        .. book.Moments.Where(m => m.Rig == RigKind.Large && m.Id > 0).Select(m => $"body\t{m.Id}\t{m.Motion}\t{m.Motion}\t{m.Motion}{Motions.Back}"),
        .. book.Faces.Select(f => $"face\t{f.Id}\t{f.Name}\t{Motions.Face}{f.Name}\t"),
    ]);
}
