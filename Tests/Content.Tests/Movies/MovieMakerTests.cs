/*
 * Checks the transformation movies as MovieMaker delivers them: their bytes must not hold the time
 * of making, and their scenes may only use files that exist. Names stands in for the loaded pack,
 * answering each request for an asset by looking at the paths of all makers' products. No real
 * pictures are needed for that.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.ContentBuild.Movies;
using Pelso.ContentBuild.Packing;
using Pelso.Engine.Interface;
using Pelso.Engine.Movies;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using SkiaSharp;

namespace Pelso.Content.Tests.Movies;

public class MovieMakerTests
{
    /// <summary>Knows every file of the pack by name, and has an empty one of its kind for each.</summary>
    sealed class Names(string root) : ITemplateSource
    {
        readonly HashSet<string> _paths = [.. ContentSources.FindMakers().SelectMany(maker => maker.Products(root)).Select(product => product.Path)];

        public Template? FindTemplate(string name) => null;

        public object? FindAsset(Type type, string name)
        {
            // A name may fit several paths, and one that is a product is enough. Otherwise the
            // answer is null, as for a file that is not there.
            if (!AssetReference.Candidates(name).Any(_paths.Contains)) return null;
            var picture = SKImage.Create(new(1, 1));
            return type == typeof(Rig) ? new Rig(picture) : new Sprite(name, picture);
        }
    }

    [Fact]
    public void Movie_does_not_tell_when_it_was_made()
    {
        var movie = new MovieMaker().Products(Checkout.Find()).First(product => product.Path.Contains("MovieTransform")).Make();
        using var archive = new System.IO.Compression.ZipArchive(new MemoryStream(movie));
        // An entry stamped during the test would be only moments old. Zip times carry no time
        // zone, and two days are more than any zone can shift them.
        Assert.All(archive.Entries, entry => Assert.True(entry.LastWriteTime < DateTimeOffset.Now.AddDays(-2)));
    }

    [Fact]
    public void Every_movie_shows_what_is_there_and_uses_its_own_scene()
    {
        var root = Checkout.Find();
        var names = new Names(root);
        var products = new MovieMaker().Products(root).ToDictionary(product => product.Path);
        // the changes have components of the game's own
        var scenes = products.Values.Where(product => product.Path.EndsWith(".prefab") && !product.Path.Contains("/Change_")).ToArray();
        // One scene for each of the 17 heroes and one more.
        Assert.Equal(1 + 17, scenes.Length);
        // Reading is the check: a scene passes if TemplateReader gets through it without throwing.
        Assert.All(scenes, scene => TemplateReader.Read(scene.Path, scene.Inputs, names));
        for (var hero = 1; hero <= 17; hero++)
        {
            // Each movie must use exactly one scene, and that must be among the products. Hero 7
            // is looked up as MovieTransform_0007_01.
            var used = Assert.Single(MovieFile.FindUsed(products[$"Application/Resource/CRI/Movie/MovieTransform_{hero:0000}_01.usm.bytes"].Make()));
            Assert.Contains($"Application/Resource/{used}.prefab", products.Keys);
        }
    }
}
