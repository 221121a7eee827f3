namespace Pelso.Scene.Adv;

/// <summary>The inside of a stone, in the colours of its feeling.</summary>
public sealed class AdvChaosWorldBg : AdvPicture
{
    public void SetChaosWorldTexture(int chaosWorldId, string textureName) => ChaosWorldScheme.Show(image, chaosWorldId, textureName);

    public void FadeInStop()
    {
        FadeStop();
        ImageColorAlphaOff();
    }

    public void FadeOutStop()
    {
        FadeStop();
        ResetImageColorAlpha();
    }

    public void SetSmartPhoneMask(bool isMask) => image.Material?.SetFloat("_Smartphone_Mask", isMask ? 1 : 0);
}
