using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>How the suit is gone after a fight.</summary>
public sealed partial class StandardBattleIngameCharaSpinePlayer
{
    /// <summary>So long a beaten hero is seen under the blow, before that takes the suit.</summary>
    const double Struck = .55;

    /// <summary>How far that blow hurls it for good, how long it slides, and how long the claw holds it before that.</summary>
    static readonly Vector2 Hurled = new(1.3f, 0);
    const double HurledSeconds = .8, Clawed = .36;

    /// <summary>How high the middle of a hero is.</summary>
    const float Waist = 3.4f;

    /// <summary>The same for the chest, as the figure itself counts.</summary>
    const float Chest = 2.6f;

    /// <summary>So long the suit then bursts, before light covers what is left of it.</summary>
    const double Bare = .5;

    /// <summary>The light in which the suit changes: eyes and mouth shine through. Whoever lies there would be a tangle in the white one.</summary>
    static readonly SKColor Dazzle = SKColors.White.WithAlpha(205), Embers = new(0xFF, 0xD8, 0x70, 140);

    /// <summary>The light on the edge of who has lost.</summary>
    static readonly SKColor Cold = new(0xA8, 0xD8, 0xFF);

    /// <summary>The same on the body beside that edge.</summary>
    [Field] Transform _moonlight = null!;

    [Field] StandardBattleIngameCharaSpineEffect _effectTransformCancel = null!;
    [Field] HitEffect _tatters = null!, _suitShards = null!;
    [Field] LostWeapon _lostWeapon = null!;

    /// <summary>What the blow that ends the fight will tear out of its hand.</summary>
    public LostWeapon LostWeapon => _lostWeapon;

    /// <summary>The suit is gone, while light covers the hero: nobody sees how it gets up.</summary>
    public Action ActionChanged { get; set; } = null!;

    public async Task TaskPlayStangingTransformCancel(CancellationToken token)
    {
        if (!IsWin)
        {
            SetAnimation(BattleMotion.Felled, false);
            _tatters.Play(_colour);
            _lostWeapon.TaskFly(token).Forget("weapon of the beaten one");
            Slide(Stance).Forget("out of reach of the claw");
            await Frames.Delay(Struck, token);
        }
        // The light lies on the floor, round the middle of who has been thrown over.
        var (lies, lean) = (Figure.Transform.LocalPosition.X, Figure.Transform.Angle * MathF.PI / 180);
        _effectTransformCancel.Transform.LocalPosition = _effectTransformCancel.Transform.LocalPosition with { X = lies - MathF.Sin(lean) * Waist };
        _effectTransformCancel.PlayEffect();
        if (!IsWin)
        {
            _suitShards.Transform.LocalPosition = new(StagingMoves.PointOf(Figure, new(0, -Chest)), 0);
            _suitShards.Play(_colour);
            SetEdge(true);
            await Frames.Delay(Bare, token);
        }
        await Shine(true, .2, token);
        if (Figure.Rig is { } suit) Garbage.Expect(suit.Atlas.Info.BytesSize64);
        SetSkeletonDataAsset(_skeletonDataAssetClothes);
        ActionChanged();
        // Whoever has lost goes down where the blow has thrown it.
        if (IsWin) Celebrate();
        else
        {
            _moonlight.Object.SetActive(true);
            _rim.Color = Cold;
        }
        if (IsActive)
        {
            // who has lost must not be seen standing first, from which a blend would begin
            if (IsWin) SetAnimation(BattleMotion.PlainIdle, true);
            else Figure.Play(Lost + "_In", false)!.Seek(Down);
        }
        // or it would be missing in the next picture
        Figure.Animate(0);
        await Shine(false, .16, token);
        await Frames.Until(() => _effectTransformCancel.IsPlayEnd, token);

        async Task Slide(Vector2 from)
        {
            await Frames.Delay(Clawed, token, unscaled: true);
            // fast at first, and slower and slower
            await StagingMoves.Over(HurledSeconds, share => Stance = from + Hurled * MathF.Pow(share, .4f), token);
        }
    }

    /// <summary>The figure itself is the light behind which it changes, so that its face is clear until shortly before and at once after that.</summary>
    async Task Shine(bool isComing, double seconds, CancellationToken token)
    {
        var light = IsWin ? Dazzle : Embers;
        SetEdge(!IsWin);
        try
        {
            await StagingMoves.Over(seconds, share =>
                Figure.Tint = light.WithAlpha((byte)(light.Alpha * MathF.Pow(isComing ? share : 1 - share, 4))), token);
        }
        finally
        {
            if (!isComing || token.IsCancellationRequested)
            {
                Grow(Size);
                SetEdge(false);
            }
        }
    }
}
