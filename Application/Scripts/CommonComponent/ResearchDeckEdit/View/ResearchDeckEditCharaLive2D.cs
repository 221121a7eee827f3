using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Live2D;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>The main card's hero, before a band in the colour of the hero's team.</summary>
public sealed class ResearchDeckEditCharaLive2D : Component
{
    [Field] Live2dChr _live2Chr = null!;
    [Field] RawImage _picture = null!;
    [Field] Animator _animator = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    string? _path;

    /// <param name="card">its model must be loaded</param>
    public void SetLive2D(CardModel? card)
    {
        var path = card?.GetLive2DLoadPath();
        _colorSetController.applyingColorSetIndex = (int?)card?.CharaModel.ClassModel.ClassType ?? 0;
        // The motion begins unseen, which covers the frames that a new model needs to take its pose.
        if (path != _path) _animator.Pose("In");
        (_path, _picture.Enabled) = (path, card != null);
        if (card == null)
        {
            _live2Chr.Live2dHide();
            return;
        }
        _live2Chr.ChangeModel(path!);
        _live2Chr.Live2dView();
        if (ServerDataManager.GetDResearchDeckCharaPerformance(card.CharaId) is { } pose) SetMotionFace(pose.Motion, pose.Face);
    }

    void SetMotionFace(string motion, string face)
    {
        _live2Chr.SetAnim(motion, face);
        _live2Chr.PlayBeginAnim();
    }
}
