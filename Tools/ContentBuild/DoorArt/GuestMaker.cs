using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>Who stands behind the door of a draw, with the light behind: nothing but the outline is seen.</summary>
public sealed class GuestMaker : IMaker
{
    /// <summary>Pixels per unit of the figure, and how far the soles lie above the lower edge.</summary>
    const float Scale = .325f, Threshold = 6;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book);
        var framing = new Framing("stand", "normal", 0);
        return book.Heroes.Where(static hero => hero.Id < 1000).Select(hero => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Guest_{hero.Id:D4}.png", book.SourceOf(hero.Id, framing), () => Paint(studio, hero, framing)));
    }

    static byte[] Paint(Studio studio, HeroLook hero, Framing framing) => Picture.Cutout(DoorRooms.DoorWidth, DoorRooms.DoorHeight, c =>
    {
        using var player = studio.Pose(hero.Id, framing.Costume, framing.Pose, framing.Face);
        var scale = Scale * hero.Build.Size;
        var eyes = new SKPoint(DoorRooms.DoorWidth / 2f, DoorRooms.DoorHeight - Threshold - new Frame(hero.Build).Sole * scale);
        using var figure = Studio.Shoot(player, DoorRooms.DoorWidth, DoorRooms.DoorHeight, eyes, scale);
        c.Silhouette(figure, Tone.White, 0);
    });
}
