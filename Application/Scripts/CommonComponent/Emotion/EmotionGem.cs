namespace Pelso.CommonComponent;

public static class EmotionGem
{
    /// <summary>Hides the image when there is no colour.</summary>
    public static void SetImageEmotion(this OskorImage image, CAttributeType attributeType)
    {
        image.Object.SetActive(attributeType != CAttributeType.Non);
        if (attributeType != CAttributeType.Non) image.ChangeSprite($"CommonUI_Emo_{(int)attributeType:D2}");
    }
}
