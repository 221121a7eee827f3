using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A small figure at its place on the stage. It moves by a node of its own, below which the template mirrors it.</summary>
public abstract class StandardBattleIngameCharaSpineBase : Component
{
    const float Blend = .08f;

    [Field] Figure _skeletonAnimation = null!;
    [Field] Transform _transformCharactor = null!;
    [Field] int _defaultSortOrder;

    float _alpha = 1, _sceneAlpha;

    protected Transform TransformCharactor => _transformCharactor;
    protected bool IsWin { get; private set; }

    /// <summary>Away from its place.</summary>
    public Vector2 Offset
    {
        get => StagingMoves.PoseOf(_transformCharactor).Position;
        set => _transformCharactor.LocalPosition = new(value, 0);
    }

    /// <summary>Without a figure its place stays empty.</summary>
    public void SetSkeletonDataAsset(Rig? skeletonData)
    {
        Object.SetActive(skeletonData != null);
        (_skeletonAnimation.Rig, _skeletonAnimation.SortingOrder) = (skeletonData, _defaultSortOrder);
        if (skeletonData != null) SetMotionIdle();
    }

    public abstract void SetMotionIdle();

    public void SetWinOrLose(bool isWin) => IsWin = isWin;
    public void SetAlpha(float alpha) => Fade(alpha, _sceneAlpha);
    public void SetSceneAlpha(float alpha) => Fade(_alpha, alpha);

    protected RigPlay SetAnimation(string key, bool isLoop) => _skeletonAnimation.Play(key, isLoop, fade: Blend)!;

    /// <summary>The first once, then the second for good.</summary>
    protected RigPlay SetAnimation(string key, string then)
    {
        var play = SetAnimation(key, false);
        play.Completed += _ => SetAnimation(then, true);
        return play;
    }

    protected static Task Played(RigPlay play, CancellationToken token) => Frames.Until(() => play.Progress >= 1 || play.IsReplaced, token);

    void Fade(float alpha, float sceneAlpha)
    {
        (_alpha, _sceneAlpha) = (alpha, sceneAlpha);
        _skeletonAnimation.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * Math.Clamp(alpha * sceneAlpha, 0, 1)));
    }
}
