/*
 * Loses a battle with a deck of one stone and follows the weapon from the hero's hand to the
 * LostWeapon that flies off, which must be inactive and without a rig once the damage page is
 * there.
 */
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Rigs;
using Pelso.Scene.StandardBattle.StandardBattleIngame;

namespace Pelso.Application.Tests.Fight;

public sealed class LostWeaponTests
{
    [Fact]
    public void A_beaten_hero_loses_the_weapon_out_of_the_hand_and_it_is_gone_before_the_result()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            StandardBattleIngameScene.ToNextScene(await FightWalk.Single(10, DomainModelManager.AllChaostoneModelCollection[0].ChaostoneNo));
            await walk.Until(() => walk.IsShown("finish"), "reach the finish", 120);
            await walk.Tap("finish");
            await walk.Until(static () => Walk.All<LostWeapon>().Exists(static lost => lost.IsActive), "see it fly", 30);
            var (lost, hero) = (Walk.All<LostWeapon>().Find(static lost => lost.IsActive)!, Walk.All<StandardBattleIngameCharaSpinePlayer>()[0]);
            // The flying weapon is found first, so the hand has only this short limit to become
            // empty; a longer one could hide two weapons shown at once.
            await walk.Until(() => !Holds(hero.Figure), "see the empty hand", .5);
            Assert.True(Holds(lost.Figure));
            await walk.Page<StandardBattleIngameMainResultCenterDamage>("damage");
            Assert.True(!lost.IsActive && lost.Figure.Rig == null);
        });

        static bool Holds(Figure figure) => figure.Player is { } player && player[player.Rig.FindParameter("Weapon")] > 0;
    }
}
