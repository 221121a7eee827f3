/*
 * Makes two models for each row of the enemy sheet, one per form, and only the grown form asks
 * EnemyRigs for the large rig. The rig is built in the lambda, so listing the products paints
 * nothing.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Enemies;

/// <summary>Builds the animated enemies, each as usual and as one that has grown for years.</summary>
public sealed class EnemyModelMaker : IMaker
{
    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Enemies"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        return
        [
            .. from enemy in EnemySheet.Load(root)
               from form in new[] { Worlds.Battles.Usual, Worlds.Battles.Grown }
               select ModelMaker.Model(PelsoPathGetter.GetSpineSd02Path((int)enemy.Kind, form), enemy + book.MotionSource,
                   () => EnemyRigs.Of(book, enemy.Kind, enemy.Colour.Color(), form == Worlds.Battles.Grown)),
        ];
    }
}
