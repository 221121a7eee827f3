/*
 * Fights battles through the server and holds its reports against the device's own calculation in
 * BattleCommon. Fought runs a battle and hands back its slots, links and result, from which the
 * tests rebuild the list of active skills that the calculation takes. GainByGain reaches the same
 * powers by a second road, applying one gain after another. Other tests compare affinity before
 * and after, or the device's holdings with the server's.
 */
using Pelso.Playtest.Roads;
using static Pelso.Scene.StandardBattle.BattleCommon;

namespace Pelso.Application.Tests.Battle;

public sealed class BattleCallTests
{
    [Fact]
    public void Over_random_decks_the_device_computes_the_powers_that_the_server_reports()
    {
        using var game = new PlayedGame(new(Server.FirstPlayer.Hoarder));
        game.Play(async _ =>
        {
            // The fixed seed makes a failing deck come up again in the next run.
            var (dice, fired) = (new Random(5), 0);
            for (var round = 0; round < 30; round++)
            {
                // Battles cost BP, and thirty rounds would use up what the player has.
                game.Arrange(static visit => visit.Player.Status.BP = 5);
                // Shuffles first and then keeps the first stone of each card, so a random deck
                // never holds the same card twice.
                var stones = DomainModelManager.AllChaostoneModelCollection.OrderBy(_ => dice.Next()).DistinctBy(static stone => stone.CardId);
                // Battle and deck size run in different cycles to mix the pairs: round 13 fights
                // battle 4 with two stones.
                var fought = await Fought.Single(1 + round % 10, [.. stones.Take(1 + round % 4).Select(static stone => stone.ChaostoneNo)]);
                var strong = (int)fought.Battle.EffectiveAttributeType;
                // Positions count from 1 and slots from 0, so the stone at position 4 is Slots[3].
                var skills = fought.Result.ActivatedChaoskillInfoList.ConvertAll(
                    report => new DeckActiveSkill(report.Position, fought.Slots[(int)report.Position - 1], report.ChaoskillModelCollection));
                var reported = fought.Result.DamageInfoList.Select(static report => report.CombatPower);
                Assert.Equal(reported, CalcChaostoneEachPower(skills, fought.Links, strong).Select(static value => value.Total));
                Assert.Equal(reported, GainByGain(skills, fought.Links, strong));
                fired += skills.Sum(static stone => stone.Chaoskills.Count);
            }
            // Without enough skills the comparisons above would prove little; this demands more
            // than one a round on average.
            Assert.True(fired > 30);
            game.CheckBooks(typeof(UPresentBoxContent));
        });
    }

    [Fact]
    public void Several_battles_tell_the_affinity_before_and_after_all_of_them()
    {
        using var game = new PlayedGame(new());
        game.Play(static async _ =>
        {
            var result = (await Fought.Several(1, 3)).Result;
            Assert.Equal([true, true, true], result.BattleResultList.Select(static battle => battle.IsWin));
            // Before and After must enclose all three battles; a pair taken around the last one
            // alone would show less than 30.
            Assert.Equal([30, 30, 30, 30], result.CharaDearnessLvResultList.Select(static hero => hero.After.CurrentPt - hero.Before.CurrentPt));
            Assert.All(result.ClassDearnessLvResultList, static team => Assert.Equal(30, team.After.CurrentExp - team.Before.CurrentExp));
        });
    }

    [Fact]
    public void A_borrowed_stone_fights_in_its_slot_with_the_power_that_the_device_shows()
    {
        using var game = new PlayedGame(new());
        game.Play(static async _ =>
        {
            var fought = await Fought.InStory(11, DomainModelManager.GetBattleDeckModel(1)!.ChaostoneNo1);
            var skills = fought.Result.ActivatedChaoskillInfoList.ConvertAll(
                report => new DeckActiveSkill(report.Position, fought.Slots[(int)report.Position - 1], report.ChaoskillModelCollection));
            // Only two stones fight, but their positions are 1 and 4. Looking the second one up by
            // its place in the list instead of its position would miss it.
            Assert.Equal([CBattleDeckPosition.Chaostone1, CBattleDeckPosition.Chaostone4], skills.Select(static stone => stone.DeckPosition));
            Assert.Equal(fought.Result.DamageInfoList.Sum(static report => report.CombatPower),
                CalcChaostoneTotalPower(skills, fought.Links, (int)fought.Battle.EffectiveAttributeType));
        });
    }

    [Fact]
    public void After_battles_of_a_story_and_of_an_event_the_device_holds_what_the_server_holds()
    {
        using var game = new PlayedGame(new());
        game.Play(async _ =>
        {
            var story = await Fought.InStory(11);
            var boss = await EventWalk.Fight(CEventBattleDifficulty.Easy);
            Assert.True(story.Result.IsWin && boss.IsWin);
            game.CheckBooks();
        });
    }

    /// <summary>
    /// Every stone's value exists before the first gain, because each skill is given the whole list
    /// and may raise others than its owner. Links come first, then the skills in deck order. The
    /// advantage is worked out last, from the raised values, and only for stones of the favoured
    /// attribute.
    /// </summary>
    static IEnumerable<int> GainByGain(List<DeckActiveSkill> skills, BattleLinkSkillModelCollection links, int strong)
    {
        var values = skills.ConvertAll(static stone => new ChaostoneValue(stone.ChaostoneModel));
        CalcSetChaostoneLinkSkill(values, links, new());
        foreach (var (stone, owner) in skills.Zip(values))
            foreach (var skill in stone.Chaoskills) CalcSetChaostoneBattleSkill(new(owner, skill, values, strong, CalcAttribute.None), new());
        return values.Select(value => value.Total + (value.ChaostoneModel.AttributeType == strong ? CalcAdvantageValue(value) : 0));
    }
}
