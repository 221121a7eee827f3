using System.Numerics;
using Pelso.Engine.Templates;
using Pelso.Live2D;

namespace Pelso.Scene.ResearchResult;

/// <summary>The large picture of the new stone, or the stone come alive.</summary>
public sealed class ResearchResultMainChaostoneChrCardView : ResearchResultMainViewBase
{
    const float LIVE2D_SCALE = .3f;

    [Field] OskorImage _image = null!;
    [Field] ChaosStoneLive2dController _live2DController = null!;

    public override void SetResultData(ResearchResultProgressData data)
    {
        _image.Sprite = data.CardSprite;
        _image.Object.SetActive(!data.IsEvoLive2d);
        _live2DController.Object.SetActive(data.IsEvoLive2d);
        if (!data.IsEvoLive2d) return;
        _live2DController.Init(data.Chaostone.GetChaostone07Path());
        _live2DController.SetScale(new Vector3(LIVE2D_SCALE));
        _live2DController.Live2DView();
    }

    protected override void OnDisabled() => _live2DController.Live2DHide();
}
