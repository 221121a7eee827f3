/*
 * Shows either a flat sprite or a Live2D model in one place. SetImageActive turns one object on
 * and the other off, so CreateChaostoneData and SetEvoLive2d undo each other's choice and the
 * later call wins.
 */
using System.Numerics;
using Pelso.Live2D;

namespace Pelso.Scene.ResearchResult;

/// <summary>The large picture of the new stone, or the stone come alive.</summary>
public sealed class ResearchResultMainChaostoneChrCardView : ResearchResultMainViewBase
{
    const float LIVE2D_SCALE = .3f;

    [Field] OskorImage _image = null!;
    [Field] StoneRim _stoneRim = null!;
    [Field] ChaosStoneLive2dController _live2DController = null!;

    public void CreateChaostoneData(Sprite? sprite, ChaostoneModel stone)
    {
        _stoneRim.SetColor(stone.AttributeType);
        _live2DController.SetColor(stone.AttributeType);
        // A null sprite leaves the former picture, and the choice between picture and model, as
        // they were; only the two colours above have changed by then.
        if (sprite == null) return;
        _image.Sprite = sprite;
        SetImageActive(true);
    }

    public void SetEvoLive2d(string path)
    {
        SetImageActive(false);
        _live2DController.Init(path);
        _live2DController.SetScale(new Vector3(LIVE2D_SCALE));
        _live2DController.Live2DView();
    }

    public void PlayCardEffect(CancellationToken token) => _live2DController.PlayCardEffect(token).Forget("effect of the stone");

    protected override void OnDisabled() => _live2DController.Live2DHide();

    void SetImageActive(bool isActive)
    {
        _image.Object.SetActive(isActive);
        _live2DController.Object.SetActive(!isActive);
    }
}
