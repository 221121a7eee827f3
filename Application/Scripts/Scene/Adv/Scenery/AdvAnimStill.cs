namespace Pelso.Scene.Adv;

/// <summary>A still that blinks, and whose mouth moves while a voice plays.</summary>
public sealed class AdvAnimStill : AdvGroupItem
{
    [Field] SceneObject eyeSprite = null!, mouthSprite = null!;

    float _untilEyes, _untilMouth;

    public bool isAutoEyeBlink { get; set; }
    public bool isLipSync { get; set; }

    protected override void OnUpdate()
    {
        if (isAutoEyeBlink) Toggle(eyeSprite, ref _untilEyes, 2);
        if (!isLipSync || !AdvView.Instance.IsVoicePlay) mouthSprite.SetActive(true);
        else Toggle(mouthSprite, ref _untilMouth, .1f);
    }

    /// <summary>After a time between the least and twice as much.</summary>
    static void Toggle(SceneObject part, ref float left, float least)
    {
        if ((left -= Clock.Delta) > 0) return;
        left = least * (1 + Dice.Shared.NextSingle());
        part.SetActive(!part.ActiveSelf);
    }
}
