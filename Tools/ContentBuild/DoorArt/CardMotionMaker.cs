using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// How the picture of a rarest card comes alive when it is drawn: red is what is near, green what the wind moves, and blue what flashes. The card's shader
/// reads it.
/// </summary>
public sealed class CardMotionMaker : IMaker
{
    const int Width = 300, Height = 420;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/CardMotionMaker.cs", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var painter = new GloryPainter(book, new Studio(book));
        return book.Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(card => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Motion_{card.Hero:0000}.png",
            card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => Paint(painter, card)));
    }

    static byte[] Paint(GloryPainter painter, CardLook card) => Picture.Photo(Width, Height, c =>
    {
        const float scale = (float)Width / CardPainter.Width;
        var face = CardPainter.Face(card);
        c.Clear(SKColors.Black);
        c.Scale(scale);
        Add(null, SKColors.Red, 14);
        // what hangs moves more the farther it is from the head
        c.Layer(SKBlendMode.Plus, () =>
        {
            Add(Hangs, SKColors.Lime, 12);
            c.Wash(SKBlendMode.DstIn, face, 560, Tone.White.Fade(0), Tone.White.Fade(0), Tone.White.Fade(.5f), Tone.White);
        });
        Add(static (rig, part) => Planes.IsWeapon(rig.Parts[part].Name), SKColors.Blue, 2);

        void Add(Func<Rig, int, bool>? shows, SKColor channel, float soft)
        {
            using var shape = painter.Alone(card, 0, shows);
            c.Layer(SKBlendMode.Plus, () => c.Silhouette(shape, channel, 0), soft);
        }
    });

    /// <summary>Hair, scarves and whatever else lags behind the body.</summary>
    static bool Hangs(Rig rig, int part)
    {
        return rig.Parts[part].Points.Count(point => Lags(point.A) || Lags(point.B)) * 2 > rig.Parts[part].Points.Length;

        bool Lags(int node)
        {
            for (; node >= 0; node = rig.Nodes[node].Parent)
                if (rig.Nodes[node].Spring != null) return true;
            return false;
        }
    }
}
