namespace Pelso.Scene.Adv;

/// <summary>A display object of several pictures, which fade as one.</summary>
public abstract class AdvGroupItem : AdvItemBase
{
    public override void ResetImageColorAlpha() => advFade?.SetAlpha(1);

    public override void SetImageColor(SKColor color)
    {
        foreach (var picture in Object.GetComponentsInChildren<Image>(true)) picture.Color = color;
    }
}

public sealed class AdvAnimBg : AdvGroupItem;
