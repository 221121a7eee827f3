/*
 * Finds the text and the picture of a colour by arithmetic on its enum number, so the enum's order
 * must match the numbered names.
 */
namespace Pelso.CommonComponent;

public static class EmotionGem
{
    const int FirstName = 7;

    /// <summary>
    /// Red gives Others7, and the colour two places after Red gives Others9.
    /// </summary>
    public static string EmotionName(this CAttributeType attributeType) =>
        StringCategory.Others.Text($"Others{FirstName + (attributeType - CAttributeType.Red)}");

    /// <summary>Hides the image when there is no colour.</summary>
    public static void SetImageEmotion(this OskorImage image, CAttributeType attributeType)
    {
        image.Object.SetActive(attributeType != CAttributeType.Non);
        if (attributeType != CAttributeType.Non) image.ChangeSprite($"CommonUI_Emo_{(int)attributeType:D2}");
    }
}
