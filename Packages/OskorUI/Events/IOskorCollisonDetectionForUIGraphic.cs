using System.Numerics;

namespace OskorUI;

/// <summary>A graphic whose touch rectangle may differ from its own.</summary>
public interface IOskorCollisonDetectionForUIGraphic
{
    bool runCheckCollisionDetectionInDetail { get; set; }
    Vector2 deltaPositionForCollisionDetection { get; set; }
    Vector2 deltaSizeForCollisionDetection { get; set; }
}
