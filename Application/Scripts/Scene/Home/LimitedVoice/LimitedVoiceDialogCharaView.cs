/*
 * Puts a hero's Live2D model on the stage and plays single lines on it. Show has to finish for a
 * hero before PlayAnimation can move that hero's model.
 */
using Pelso.Live2D;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene;

/// <summary>The hero who speaks, and their balloon.</summary>
public sealed class LimitedVoiceDialogCharaView : Component
{
    [Field] Live2dChr _live2dChr = null!;
    [Field] HomeTopBalloonView _balloon = null!;

    public async Task Show(string costumePath, int charaId, CancellationToken cancellationToken)
    {
        // If the load throws, nothing below runs and the former model stays in place.
        await _live2dChr.LoadInTurn(costumePath, cancellationToken);
        _live2dChr.Object.SetActive(true);
        _live2dChr.ChangeModel(costumePath);
        _live2dChr.PlayIdleAnim();
        _live2dChr.Live2dView();
        _live2dChr.SetHeightPosition(charaId, SceneType.HomeTop);
    }

    public async Task PlayAnimation(LimitedVoiceDialogModelCharaData.AnimationData data, CancellationToken cancellationToken)
    {
        // Motion and lip sync begin only once the balloon's text change has completed.
        await _balloon.ChangeText(true, data.CharaName, data.Text, cancellationToken);
        _live2dChr.SetAnim(data.Motion, data.Face);
        _live2dChr.PlayBeginAnim();
        _live2dChr.StartLipSyncY();
    }
}
