using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent;

/// <summary>The moving background of a special attack. It waits out of sight, and tells how far the stage in front should have come back.</summary>
public sealed class BattleAttackBgEffect : Component
{
    public const string BACKGROUND_EFFECT_PATH = "Application/Resource/Spine/StagingBackground/SpecialAttack/Bg_AttackSp_SkeletonData.asset";

    static readonly Vector3 OutOfSight = new(0, 50000, 0);
    static readonly SKColor Night = new(0x0C, 0x08, 0x34);

    /// <summary>How much of a hero's light it takes on, and how bright that is: its painted rays are still seen then, and the hero is brighter.</summary>
    const float Hottest = .62f, Brightest = .54f;

    /// <summary>An orange light would be brown on it.</summary>
    const float Deeper = 1.2f, Redder = 1.6f;

    [Field] Figure _skeletonAnimation = null!;

    /// <summary>By how much it is darker than it was painted: 1 is night.</summary>
    [Field] float _dusk;

    CancellationToken _cancellationToken;
    float _animationTime;
    Vector3 _originalPosition;

    /// <summary>From 0 to 1, while the motion runs out.</summary>
    public Action<float>? ActionBgFrontAlpha { get; set; }

    public void SetCancellationToken(CancellationToken cancellationToken) => _cancellationToken = cancellationToken;

    public void SetSkeletonDataAsset(Rig skeletonData, int sortingOrder)
    {
        _skeletonAnimation.Rig = skeletonData;
        _skeletonAnimation.SortingOrder = sortingOrder;
        _skeletonAnimation.Tint = Night.WithAlpha((byte)(255 * _dusk));
        _animationTime = skeletonData.Clips is [var first, ..] ? first.Length : 0;
        if (Transform.LocalPosition != OutOfSight) _originalPosition = Transform.LocalPosition;
        Transform.LocalPosition = OutOfSight;
    }

    public void PreparePicture() => _skeletonAnimation.PreparePicture();
    public void PrepareSmall() => _skeletonAnimation.PrepareSmall();

    public void Play() => PlayFrom(0);

    /// <summary>From a later moment of its motion on, which ends so much sooner.</summary>
    public void PlayFrom(float moment)
    {
        Transform.LocalPosition = _originalPosition;
        _skeletonAnimation.Enabled = true;
        var play = _skeletonAnimation.Play(_skeletonAnimation.Rig!.Clips[0].Name, false)!;
        play.Passed += (_, cue) => TaskPlayBgAlpha(_animationTime - cue.Time).Forget("background fade");
        play.Seek(moment);
    }

    /// <summary>Its night begins to glow in the colour of whoever burns before it.</summary>
    public void Kindle(SKColor fire, float share)
    {
        var light = Night.Mix(FlameInk.Hotter(fire, Deeper, Redder), share * Brightest);
        _skeletonAnimation.Tint = light.WithAlpha((byte)(255 * float.Lerp(_dusk, Hottest, share)));
    }

    /// <summary>Something opaque lies before it, and to paint it would take as long.</summary>
    public void LeaveSight() => _skeletonAnimation.Enabled = false;

    public async Task TaskPlayBgAlpha(float targetTime)
    {
        _cancellationToken.ThrowIfCancellationRequested();
        for (var start = Clock.UnscaledTime; Clock.UnscaledTime - start < targetTime; await Frames.Next(_cancellationToken))
            ActionBgFrontAlpha?.Invoke((float)(Clock.UnscaledTime - start) / targetTime);
        if (ActionBgFrontAlpha == null) return;

        ActionBgFrontAlpha(1);
        LeaveSight();
    }
}
