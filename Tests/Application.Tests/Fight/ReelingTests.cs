/*
 * Watches the first enemy through one battle and waits for its three ways of reeling in a fixed
 * order, telling them apart by the clips on two layers of its rig player.
 */
using Pelso.CommonComponent.BattleStaging;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Application.Tests.Fight;

public sealed class ReelingTests
{
    [Fact]
    public void A_blade_an_arrow_and_a_wave_make_the_enemy_reel_each_in_its_own_way()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            StandardBattleIngameScene.ToNextScene(await FightWalk.Single(10));
            await walk.Until(FightWalk.Shows<StandardBattleIngameCharaSpineEnemy>, "meet the enemies", 120);
            var enemy = Walk.All<StandardBattleIngameCharaSpineEnemy>().Find(static enemy => enemy.Position == CharaPosition.Chara1)!;
            // Layer 0 plays the same inverted DamageIn clip each time. The usual way, null, needs
            // layer 1 to be empty, while the other two need their own arriving clip there.
            foreach (var way in new[] { null, BattleMotion.Pierced, BattleMotion.Swept })
                await walk.Until(() => Plays(0) == BattleMotion.DamageIn + BattleMotion.Invert
                    && Plays(1) == (way == null ? null : way + BattleMotion.Arriving + BattleMotion.Invert), $"see {way ?? "the usual way"}", 60);

            string? Plays(int layer) => enemy.Figure.Player?.Playing(layer)?.Clip.Name;
        });
    }
}
