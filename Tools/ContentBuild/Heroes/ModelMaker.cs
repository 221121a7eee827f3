/*
 * Lists what the build has to make for each hero in each of its costumes: a large rig, a prefab, a
 * clip table and a small figure, then the tables that are shared. Products first has the motions
 * checked against heroes and enemies, then gathers the whole list at once. Table texts are
 * therefore written while it is gathered, but rigs are drawn only when the function inside their
 * product is called.
 */
using System.Text;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Contracts;
using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Builds the animated figures, large and small, with the tables by which screens move them.</summary>
public sealed class ModelMaker : IMaker
{
    // Where visitors may see the small figures, all wear what they always wear, under a number of its own.
    const int Everyday = 1, EverydayFigure = 3;

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var enemies = new Sheets(root)["enemies"].Select(static row => row.Int("id"));
        MotionContract.Check(book, book.Heroes.Select(hero => hero.Id).Concat(enemies));
        return
        [
            .. book.Heroes.SelectMany(hero => book.CostumesOf(hero.Id).SelectMany(costume => Models(hero.Id, costume, book))),
            .. ModelFiles.SharedTables(book).Select(table => Table($"{PelsoPathGetter.Live2DBasePath}{table.File}.asset", table.Text)),
        ];
    }

    static IEnumerable<Product> Models(int id, int costume, LookBook book)
    {
        var source = book.SourceOf(id, costume) + book.MotionSource;
        var suited = costume == Suit.Number;
        var model = suited ? PelsoPathGetter.GetSuitLive2DLoadPath(id, 1) : PelsoPathGetter.GetCostumeLive2DLoadPath(id, costume);
        var rig = $"{model}Rig.asset";
        yield return Model(rig, source, () => LargeRigs.Of(book, id, costume));
        yield return Table($"{model}.prefab", suited ? ModelFiles.Suited(rig, LargeRigs.Lift(book, id)) : ModelFiles.Template(rig, "idle"));
        // These go into the folder of the ordinary costume, and only for a hero that also has a
        // suit. The cut drops the slash too, so each file name has to bring its own.
        if (!suited && book.CostumesOf(id).Contains(Suit.Number))
            foreach (var (file, text) in ModelFiles.Transformations(book)) yield return Table(model[..model.LastIndexOf('/')] + file, text);
        yield return Table($"{model}Asset.asset", ModelFiles.ClipTable(book));
        // Shared by both small products of costume 1, under figures 1 and 3, so that the rig is
        // drawn and packed once, whichever is asked for first.
        var small = new Lazy<byte[]>(() => Pack(SmallRigs.Of(book, id, costume)));
        yield return Small(suited ? PelsoPathGetter.GetSpineSd02Path(id, 1) : PelsoPathGetter.GetSpineSd01Path(id, costume));
        if (costume == Everyday) yield return Small(PelsoPathGetter.GetSpineSd01Path(id, EverydayFigure));

        Product Small(string path) => new(path, source, () => small.Value) { ClassName = nameof(Rig), Batch = SmallRigs.Batch(id, costume) };
    }

    /// <summary>
    /// The text is its own source, so it changes exactly when the content does.
    /// </summary>
    internal static Product Table(string path, string text) => new(path, text, () => Encoding.UTF8.GetBytes(text));

    internal static Product Model(string path, string source, Func<Rig> make) => new(path, source, () => Pack(make())) { ClassName = nameof(Rig) };

    static byte[] Pack(Rig rig) => RigFile.Write(rig, Picture.Photo(rig.Atlas));
}
