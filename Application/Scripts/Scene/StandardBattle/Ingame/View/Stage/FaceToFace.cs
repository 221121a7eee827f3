using System.Numerics;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A shot of a hero and the enemy whom it comes up to.</summary>
/// <param name="Share">of the way from the enemy to the hero, where the middle of the picture is</param>
/// <param name="Height">of that middle above the floor, for a hero of the usual size</param>
/// <param name="Nearness">0 as at rest</param>
readonly record struct FaceToFace(float Share, float Height, float Nearness)
{
    public Vector2 MiddleOf(Vector2 enemy, Vector2 hero, float size) => new(float.Lerp(enemy.X, hero.X, Share), hero.Y + Height * size);
}
