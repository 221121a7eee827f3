namespace Pelso.Scene.Adv;

/// <summary>A still that blinks, and whose mouth moves while a voice plays.</summary>
public sealed class AdvAnimStill : AdvGroupItem
{
    [Field] SceneObject eyeSprite = null!, mouthSprite = null!;

    const float ShortestLook = 2, ShortestSyllable = .1f;

    float eyeTime, mouthTime, eyeBlinkTime, lipSyncTime;

    public bool isAutoEyeBlink { get; set; }
    public bool isLipSync { get; set; }

    /// <summary>Shows or hides the eyes and the mouth that lie over the picture.</summary>
    public void BlinkEnable(bool enable) => eyeSprite.GetComponent<Image>()!.Enabled = mouthSprite.GetComponent<Image>()!.Enabled = enable;

    protected override void OnUpdate()
    {
        if (isAutoEyeBlink) Toggle(eyeSprite, ref eyeTime, ref eyeBlinkTime, ShortestLook);
        if (!isLipSync || !AdvView.Instance.IsVoicePlay) mouthSprite.SetActive(true);
        else Toggle(mouthSprite, ref mouthTime, ref lipSyncTime, ShortestSyllable);
    }

    /// <summary>After a time between the least and twice as much.</summary>
    static void Toggle(SceneObject part, ref float time, ref float due, float least)
    {
        if ((time += Clock.Delta) <= due) return;
        (time, due) = (0, least * (1 + Dice.Shared.NextSingle()));
        part.SetActive(!part.ActiveSelf);
    }
}
