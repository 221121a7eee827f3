/*
 * Carries the transformation's description and its loaded assets to the effect view in one piece,
 * filled by position in GetEffectData; the three creating functions still wait for a parent.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Animation;
using Pelso.Engine.Rigs;

namespace Pelso.Scene.ResearchBattle;

/// <summary>A transformation with its assets loaded.</summary>
public sealed record ResearchBattleQuarvelEffectData(ResearchBattleQuarvelEffect Effect, Func<Transform, SceneObject> FuncCreateParticleObject,
    Func<Transform, SceneObject> FuncCreateLive2DObject, Func<Transform, SceneObject> FuncCreateChangeObject,
    Timeline PlayableAssetStart, Timeline PlayableAssetEnd, Clip AnimationClipForward, Clip AnimationClipBackward,
    TextAsset LensFlareDataSRP, Sprite SpriteTorixMark, Sprite SpriteEye, Sprite SpriteShadow,
    Sprite SpriteSuit, Sprite SpriteWorld, Sprite SpriteOpenWorld, Sprite SpriteName, Sprite SpriteTeam,
    Sprite SpriteBacklit, Sprite SpriteNamed, Rig OutcryRig)
{
    public SKColor TextShadowColor => Effect.CharaColor;
    /// <summary>
    /// Hands out the method itself, so nothing sounds until a view invokes it, and the effect picks
    /// the voice type then.
    /// </summary>
    public Action ActionQuarvelVoice => Effect.PlayQuarvelVoice;
}
