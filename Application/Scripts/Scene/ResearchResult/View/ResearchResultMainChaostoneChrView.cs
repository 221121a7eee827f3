using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchResult;

/// <summary>The new stone's icon.</summary>
public sealed class ResearchResultMainChaostoneChrView : ResearchResultMainViewBase
{
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;

    public override void SetResultData(ResearchResultProgressData data) => Show(_chaostoneIcon, data);

    internal static void Show(ChaostoneIcon01View icon, ResearchResultProgressData data)
    {
        icon.SetChaostoneType2WithoutSpriteTexture(data.Chaostone);
        icon.SetChaostoneImg(data.IconSprite);
    }
}
