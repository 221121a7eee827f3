using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Builds the animated enemies, each as usual and as one that has grown for years.</summary>
public sealed class EnemyModelMaker : IMaker
{
    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        return
        [
            .. from row in TextTable.Load(Path.Combine(root, "World/enemies.tsv")).Rows
               let enemy = (Id: row.Int("id"), Colour: row.Attr("colour"))
               from form in new[] { Worlds.Battles.Usual, Worlds.Battles.Grown }
               select ModelMaker.Model(PelsoPathGetter.GetSpineSd02Path(enemy.Id, form), enemy + book.MotionSource,
                   () => EnemyRigs.Of(book, (EnemyKind)enemy.Id, enemy.Colour.Color(), form == Worlds.Battles.Grown)),
        ];
    }
}
