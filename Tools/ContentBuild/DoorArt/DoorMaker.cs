/*
 * Lists the pictures of the draw scene as products, each pairing an output path and a size with
 * the method that paints it. Nothing is painted in this class itself, since the paint methods are
 * handed on as delegates. Some pictures are made once for both times of day. Rooms runs twice, by
 * day and by night, each time with a DoorRooms of its own, and the same flag decides the colours
 * and the file names.
 */
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Signs;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The counter, the corridor and the door of a draw, by day and by night.</summary>
public sealed class DoorMaker : IMaker
{
    const string Folder = "Application/Resource/UI/Scene/Gasha/Img/Door/";

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt", .. new SceneryMaker().Sources, .. new SignMaker().Sources];

    /// <summary>
    /// The wedge's 450 by 672 is repeated in the coordinates of DoorRooms.Wedge, so the two must
    /// change together; the same holds for the 420 by 300 of the pen and bell.
    /// </summary>
    public IEnumerable<Product> Products(string root) =>
        [
            Sign.Of(Folder + "Wedge.png", 450, 672, "", DoorRooms.Wedge),
            Frame("R", CardFrame.Bronze), Frame("SR", CardFrame.Silver), Frame("SSR", CardFrame.Gold),
            Sign.Of(Folder + "DoorReveal.png", DoorRooms.DoorWidth, DoorRooms.DoorHeight, "", DoorRooms.Reveal),
            Sign.Of(Folder + "Crown.png", Crown.Width, Crown.Height, "", Crown.Paint),
            Sign.Of(Folder + "CardBurst.png", CardBurst.Size, CardBurst.Size, "", CardBurst.Paint),
            Sign.Of(Folder + "Glass.png", Glass.Width, Glass.Height, "", Glass.Paint),
            Sign.Of(Folder + "NightMoon.png", NightMoon.Width, NightMoon.Height, "", NightMoon.Paint),
            Sign.Full(Folder + "OpeningSky.png", OpeningSky.Width, OpeningSky.Height, "", OpeningSky.Paint),
            Sign.Of(Folder + "CloudBank.png", OpeningSky.BankWidth, OpeningSky.BankHeight, "", OpeningSky.Bank),
            .. ((bool[])[false, true]).SelectMany(Rooms),
        ];

    static Product Frame(string rarity, CardFrame frame) => Sign.Of($"{Folder}CardFrame{rarity}.png", CardFrame.Width, CardFrame.Height, "", frame.Paint);

    static IEnumerable<Product> Rooms(bool isNight)
    {
        var rooms = new DoorRooms(isNight);
        return
        [
            Full("Counter", rooms.Counter), Full("CounterBlur", rooms.CounterBlur), Full("DoorOpen", c => rooms.Corridor(c, DoorRooms.Close)),
            Full("DoorPan01", c => rooms.Corridor(c, DoorRooms.Far)), Full("DoorPan02", c => rooms.Corridor(c, DoorRooms.Middle)),
            Sign.Of(PathOf("CounterPen"), 420, 300, "", rooms.PenAndBell),
            Sign.Of(PathOf("DoorPivot"), DoorRooms.DoorWidth, DoorRooms.DoorHeight, "", rooms.Door),
            Sign.Of(PathOf("DoorWide"), WideLeaf.Width, WideLeaf.Height, "", c => WideLeaf.Paint(c, rooms.Door)),
        ];

        Product Full(string name, Action<SKCanvas> paint) => Sign.Full(PathOf(name), DoorRooms.Width, DoorRooms.Height, "", paint);
        // By night "CounterPen" ends in CounterPenNight.png, so the two sets do not overwrite each
        // other.
        string PathOf(string name) => $"{Folder}{name}{(isNight ? "Night" : "")}.png";
    }
}
