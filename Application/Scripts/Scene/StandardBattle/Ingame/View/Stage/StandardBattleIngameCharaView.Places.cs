using System.Numerics;
using Pelso.CommonComponent.BattleStaging;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameCharaView
{
    /// <summary>Where the stones are after the first, out of which the others' strength flies to whoever strikes last: in pixels from the middle of the
    /// picture.</summary>
    static readonly Vector2[] _laterStones = [new(-349, -321), new(-105, -321), new(140, -321)];

    void LeanIn(Vector2 place, double seconds, float nearness = .37f) => _lens.LeanIn(OnStage(place), seconds, nearness);

    /// <summary>As long as it is alone, it fills the place between the gauge and the stones.</summary>
    void LeanOnEnemy(double seconds) => LeanIn(_activeMainEnemey.GetOriginPosition() + MiddleOfEnemy + new Vector2(0, 2.2f), seconds, .48f);

    /// <summary>The enemy stays in the picture too, below what is told of them and above the stones.</summary>
    void LeanBetween(Vector2 hero, double seconds) => _lens.LeanIn(new(OnStage((_enemyMenace.Middle + hero) / 2).X, 0), seconds, 0);

    /// <summary>A hero who has two stones moves those of the others on.</summary>
    Vector2 StoneOf(CharaPosition other) =>
        FromPicture(_laterStones[_ingameChaostone.GetChaostoneDatas(other)[0].ChaostonePosition - ChaostonePosition.Position2]);

    Vector2 FromPicture(Vector2 pixels)
    {
        var (position, scale) = StagingMoves.PoseOf(_spineParent);
        return ((pixels - StagingMoves.PoseOf(_blow.Transform).Position) / _blow.Transform.LocalScale.X - position) / scale;
    }

    Vector2 OnStage(Vector2 place) => Through(_tupleOrigin, place);
    Vector2 OnZoomed(Vector2 place) => Through(StagingMoves.PoseOf(_spineParent), place);
    Vector2 Through((Vector2 Position, Vector2 Scale) camera, Vector2 place) => (place * camera.Scale + camera.Position) * _blow.Transform.LocalScale.X;

    Vector2 BesideEnemy(Vector2 beside) => OnZoomed(PlaceOf(_activeMainEnemey) + beside);
    static Vector2 PlaceOf(StandardBattleIngameCharaSpineBase fighter) => fighter.GetOriginPosition() + fighter.Offset + fighter.Stance * fighter.Size;
    static Vector2 HeartOf(StandardBattleIngameCharaSpinePlayer hero) => PlaceOf(hero) + HeartOfHero * hero.Size;
}
