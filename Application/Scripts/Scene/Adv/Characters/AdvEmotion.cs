namespace Pelso.Scene.Adv;

/// <summary>A sign that comes and goes beside a head.</summary>
public sealed class AdvEmotion : AdvItemBase
{
    [Field] OskorImage _sign = null!;

    public void SetSpriteColor(SKColor color) => _sign.Color = color;
}
