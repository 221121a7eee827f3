/*
 * Makes an atlas for each hero in the look book, with four pictures of the small figure in
 * mid-run. Products names the atlas after the prefab that the game loads and hands AtlasPacker the
 * sprites; the rig is fetched only when a sprite is painted. Paint then plays the run from its
 * start for every picture, so the pictures don't depend on the order in which they are painted.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Atlases;

/// <summary>Who runs through the loading screen: an atlas for each character with the pictures of one run.</summary>
public sealed class LoadingAtlasMaker : IMaker
{
    const int Pictures = 4, Width = 240, Height = 240, Costume = 1;
    const string Run = "01_Btlmtn_002_Dash";

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Atlases", .. BrushSources.All, .. BrushSources.Heroes];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        foreach (var hero in book.Heroes)
        {
            // Cuts by length alone: the path has to start with the resource folder and a slash,
            // and end in ".prefab".
            var name = PelsoPathGetter.GetNowLoadingAtlasPrefabPath(hero.Id)[(Packing.ContentSources.ResourceFolder.Length + 1)..^".prefab".Length];
            foreach (var product in AtlasPacker.Products(name, [.. Enumerable.Range(0, Pictures).Select(i => new AtlasSprite(
                $"NowLoading_SDChr_{hero.Id:D4}_01_{i + 1:D2}", Width, Height,
                    c => Paint(c, SmallRigs.Of(book, hero.Id, Costume), i), hero.Source + book.MotionSource))],
                isSeldomSeen: true))
                yield return product with { Batch = SmallRigs.Batch(hero.Id, Costume) };
        }
    }

    static void Paint(SKCanvas c, Rig rig, int picture)
    {
        const float Step = 1 / 60f;
        using var player = new RigPlayer(rig);
        player.Play(0, Run, true);
        player.Solve(Step);
        // Picture 0 stops after one length of the clip, picture 1 after 1.25, picture 3 after
        // 1.75. Without the cast to float the division would give 0 and all four would look the
        // same.
        var length = rig.Clips.First(static clip => clip.Name == Run).Length;
        // A round first, so that hair and scarves fly.
        for (var time = 0f; time < length * (1 + (float)picture / Pictures); time += Step)
        {
            player.Advance(Step);
            player.Solve(Step);
        }
        // The figure's origin goes to the middle, 24 above the lower edge, before the scaling, so
        // that these distances stay in pixels.
        c.Translate(Width / 2f, Height - 24);
        c.Scale(190 / SmallRigs.Height);
        player.Draw(c);
    }
}
