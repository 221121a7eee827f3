/*
 * Offers two products for each suit in the look book: a rig asset built from that hero's card, and
 * a prefab made from a template that is given the rig's path.
 */
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Makes the leaders who wait beside the levels of a battle.</summary>
public sealed class FighterMaker : IMaker
{
    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var model = new FighterModel(new GloryPainter(book));
        return book.Suits.SelectMany(suit => Of(GloryCutout.CardOf(book, suit.Hero)));

        IEnumerable<Product> Of(CardLook card)
        {
            var rig = $"{PelsoPathGetter.GetBattleLevelLive2DLoadPath(card.Hero, 1)}Rig.asset";
            // The model is passed as a function, so listing the products does not itself call
            // model.Of here.
            yield return ModelMaker.Model(rig, card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => model.Of(card));
            yield return ModelMaker.Table(PelsoPathGetter.GetBattleLevelLive2DPrefabPath(card.Hero, 1), ModelFiles.Template(rig, ""));
        }
    }
}
