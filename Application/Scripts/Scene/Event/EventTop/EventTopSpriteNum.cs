/*
 * Draws a number in event sprites, digits first and then its commas.
 */
namespace Pelso.Scene.Event.EventTop;

public sealed class EventTopSpriteNum : SpriteNumViewLongBase
{
    public override string SpriteSumFormat => "Event_Num01_{0:00}";

    public override void SetValue(long value)
    {
        SetSpriteNum(value);
        SetCommas(value);
    }
}
