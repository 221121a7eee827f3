using Pelso.ContentBuild.Signs;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The counter, the corridor and the door of a draw, by day and by night.</summary>
public sealed class DoorMaker : IMaker
{
    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt", .. new SignMaker().Sources];

    public IEnumerable<Product> Products(string root) => ((bool[])[false, true]).SelectMany(static isNight =>
    {
        var rooms = new DoorRooms(isNight);
        return (Product[])
        [
            Full("Counter", rooms.Counter), Full("CounterBlur", rooms.CounterBlur), Full("DoorOpen", rooms.DoorWall),
            Full("DoorPan01", c => rooms.Corridor(c, 0)), Full("DoorPan02", c => rooms.Corridor(c, 1)),
            Sign.Of(PathOf("CounterPen"), 360, 260, "", rooms.PenAndBell),
            Sign.Full(PathOf("DoorPivot"), DoorRooms.DoorWidth, DoorRooms.DoorHeight, "", rooms.Door),
        ];

        Product Full(string name, Action<SKCanvas> paint) => Sign.Full(PathOf(name), DoorRooms.Width, DoorRooms.Height, "", paint);
        string PathOf(string name) => $"Application/Resource/UI/Scene/Gasha/Img/Door/{name}{(isNight ? "Night" : "")}.png";
    });
}
