/*
 * Runs battles through a PlayedGame and checks their staging as it plays, is skipped or breaks
 * down. A test typically gets scene arguments from FightWalk, lets Enter change the scene, polls
 * with walk.Until for a passing state and then asserts on the live components that Walk.All finds.
 * SkipToLastBlow and SeeHeroBegin lead up to the last blow, while Finish plays a battle out from
 * its finish button and compares it with the result in its arguments. Where a test changes
 * something static, such as the log's listeners, it puts that back on disposal.
 */
using System.Numerics;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.CommonComponent;
using Pelso.CommonComponent.BattleStaging;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;
using Pelso.Scene.Dialog;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.Scene.StandardBattle.StandardBattleIngame.FriendFollow;
using Pelso.Scene.Story.StorySelect;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameScene;

namespace Pelso.Application.Tests.Fight;

public sealed class StagingTests
{
    [Fact]
    public void Watched_to_its_end_a_fight_adds_up_to_the_numbers_of_the_server_and_warns_of_nothing()
    {
        using var game = new PlayedGame(new(Server.FirstPlayer.Hoarder));
        game.Play(async walk =>
        {
            // The fixed seed deals the decks in a repeatable order, so a round that fails can be
            // played again.
            var (dice, warnings) = (new Random(3), new List<string>());
            Log.Written += Listen;
            // The event is static: without this, a failed assertion would leave the handler
            // attached, and it would go on collecting the messages of later tests.
            using var listening = R3.Disposable.Create(() => Log.Written -= Listen);
            for (var round = 0; round < 6; round++)
            {
                // Set before each round, so that no round depends on what the earlier ones left.
                game.Arrange(static visit => visit.Player.Status.BP = 3);
                var stones = DomainModelManager.AllChaostoneModelCollection.OrderBy(_ => dice.Next()).DistinctBy(static stone => stone.CardId).ToList();
                // Every other deck has two stones of one hero around a blank slot.
                var twins = stones.GroupBy(static stone => stone.CharaModel).First(static same => same.Count() > 1).ToList();
                // The even rounds 0, 2 and 4 take 4, 3 and 2 stones. In the odd ones -1 is the
                // blank slot, and since twins holds each stone of its hero, the third slot surely
                // goes to another hero.
                var args = await FightWalk.Single(1 + round, round % 2 == 0
                    ? [.. stones.Take(4 - round / 2).Select(static stone => stone.ChaostoneNo)]
                    : [twins[0].ChaostoneNo, -1, stones.First(stone => !twins.Contains(stone)).ChaostoneNo, twins[1].ChaostoneNo]);
                await Enter(walk, args);
                // Waits for the button without tapping it, because Finish first checks the gauge
                // as it stands before the last blow.
                await walk.Until(() => walk.IsShown("finish"), "reach the finish", 120);
                await Finish(walk, args);
            }
            Assert.Empty(warnings);

            void Listen(LogLevel level, string message)
            {
                if (level >= LogLevel.Warning) warnings.Add(message);
            }
        });
    }

    [Fact]
    public void Whenever_it_is_skipped_the_finish_starts_from_the_same_stage()
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            // The battle is entered anew for each moment of skipping: after 1.1, 3.0, 4.9 and so
            // on. The loop ends with the first wait that outlasts the way to the button; that
            // round is not skipped, yet goes through the same checks and so shows that both ways
            // lead to one stage.
            for (var (seconds, isEarly) = (1.1, true); isEarly; seconds += 1.9)
            {
                game.Arrange(static visit => visit.Player.Status.BP = 3);
                var args = await FightWalk.Single(5);
                await Enter(walk, args);
                await walk.Wait(seconds);
                // Once the button is there, the key would press it.
                if (isEarly = !walk.IsShown("finish")) await walk.Driver.Press(Key.Escape);
                await walk.Stop("finish", "finish");
                // A skip can come in the middle of a move, so fighters must be back at no offset,
                // and no cut-in or effect may be left over.
                Assert.All(Walk.All<StandardBattleIngameCharaSpineBase>(), static fighter => Assert.Equal(Vector2.Zero, fighter.Offset));
                Assert.False(FightWalk.Shows<StandardBattleIngameCharaEffectFrontCutInBase>() || FightWalk.Shows<StandardBattleIngameEffect>());
                // The others would cover the floor on which they fight.
                Assert.True(Walk.All<StandardBattleIngameMainInGameChaostone>()[0].Transform.LocalScale.X < 1);
                await Finish(walk, args);
            }
        });
    }

    [Fact]
    public void Once_it_has_begun_it_loads_no_picture_figure_or_template()
    {
        using var game = new PlayedGame(new(Server.FirstPlayer.Hoarder));
        game.Play(static async walk =>
        {
            // Past what the game loads ahead after the sign-in.
            await walk.Wait(60);
            // The logger is shared, so its group and handler are kept together and put back on
            // disposal, whether or not an assertion fails.
            var (logger, loads) = (Logger.instance, new List<string>());
            var before = (logger.viewLogGroup, logger.onLogEvent);
            using var restore = R3.Disposable.Create(() => (logger.viewLogGroup, logger.onLogEvent) = before);
            (logger.viewLogGroup, logger.onLogEvent) = (Logger.LogGroup.All, (message, _) =>
            {
                // Counts messages that begin with this text, except those that mention /CRI/.
                // Should the wording of the log change, the list would stay empty.
                if (message.StartsWith("Load開始") && !message.Contains("/CRI/")) loads.Add(message);
            });
            await Enter(walk, await FightWalk.Single(5));
            // Entering the battle must have logged loads. This proves that the listener works, as
            // otherwise the empty list at the end would mean nothing.
            Assert.NotEmpty(loads);
            // From here on only what the running fight loads is counted.
            loads.Clear();
            await walk.WatchFight();
            Assert.True(loads.Count == 0, string.Join('\n', loads));
        });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_blow_stops_everybody_for_a_moment_and_leaves_no_trace(bool isSkipped)
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            await walk.Until(FightWalk.Shows<StandardBattleIngameCharaSpineEnemy>, "meet the enemies", 120);
            // The stage is the transform that carries the BattleBlow. Its place is read before the
            // wait for a blow, as the rest to which it must return.
            var (stage, fighters) = (Walk.All<BattleBlow>()[0].Transform, Walk.All<StandardBattleIngameCharaSpineBase>());
            var rest = stage.LocalPosition;
            // A blow is recognised by all the fighters standing still at once, their players at
            // speed 0; a single one that stops is not enough.
            await walk.Until(() => fighters.All(static fighter => fighter.Figure.Player!.Speed == 0), "see a blow", 120);
            // The skip falls into the standstill itself, when a speed of 0 or a shifted stage
            // would be most easily left behind.
            if (isSkipped) await walk.Back();
            // Both must hold in the same poll, and the place must match exactly, not nearly.
            await walk.Until(() => stage.LocalPosition == rest && fighters.All(static fighter => fighter.Figure.Player!.Speed == 1),
                "see no trace of it", 1.6);
        });
    }

    [Fact]
    public void Only_the_last_blow_lands_in_black_and_white()
    {
        using var game = new PlayedGame(new(Server.FirstPlayer.Hoarder));
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(10));
            var heroes = Walk.All<StandardBattleIngameCharaSpinePlayer>();
            // Ends on whichever comes first. If a hero turns black on the way, the wait is over
            // early and the next assertion fails, so black before the button can't go unseen.
            await walk.Until(() => IsBlack() || walk.IsShown("finish"), "reach the finish", 120);
            Assert.False(IsBlack());
            await walk.Tap("finish");
            await walk.Until(IsBlack, "see the last blow", 20);

            bool IsBlack() => heroes.Exists(static hero => hero.Figure.Tint == SkiaSharp.SKColors.Black);
        });
    }

    [Fact]
    public void An_enemy_that_outlives_the_last_blow_lies_in_the_dark_until_its_eyes_light_up()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(10, DomainModelManager.AllChaostoneModelCollection[0].ChaostoneNo));
            await walk.Until(() => walk.IsShown("finish"), "reach the finish", 120);
            var enemy = Walk.All<StandardBattleIngameCharaSpineEnemy>().Find(static enemy => enemy.Position == CharaPosition.Chara1)!;
            // Taken before the tap, while the enemy still has its usual tint; it serves as the
            // measure for both the dark and the waking.
            var light = enemy.Figure.Tint;
            await walk.Tap("finish");
            await walk.Until(static () => Walk.All<HitEffect>().Exists(static effect => effect.Object is { Name: "waking", IsActive: true }),
                "see its eyes", 20);
            // The dark is a tint with a higher alpha than before. When the eyes appear it must
            // still be there, and only afterwards may it fade back to exactly the earlier tint.
            Assert.True(enemy.Figure.Tint.Alpha > light.Alpha);
            await walk.Until(() => enemy.Figure.Tint == light, "see it awake", 1);
        });
    }

    [Fact]
    public void The_hits_before_the_last_blow_take_nothing_yet()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await SkipToLastBlow(walk);
            var gauge = Walk.All<StandardBattleIngameCharaEffectFrontEnemyGauge>()[0];
            var total = Walk.All<StandardBattleIngameCharaEffectFrontTotalDamage>()[0];
            // Gauge and total are kept as a pair, so a change in either one counts as damage.
            var before = (gauge.Value, total.Total);
            await walk.Until(static () => Shows(StandardBattleIngameCharaSpineBase.EventEffectType.Hit01), "see a hit", 20);
            // Starts at the first hit and ends at the first sign of damage, be it a changed number
            // or a damage effect. If a hit already took something, this would end before the
            // explosion is there and the assertion below would fail.
            await walk.Until(() => before != (gauge.Value, total.Total) || FightWalk.Shows<StandardBattleIngameCharaEffectFrontDamage>(), "see damage", 20);
            Assert.True(Shows(StandardBattleIngameCharaSpineBase.EventEffectType.Explosion));
        });

        static bool Shows(StandardBattleIngameCharaSpineBase.EventEffectType effect) =>
            Walk.All<StandardBattleIngameCharaSpineEffect>().Exists(shown => shown.EffectType == effect);
    }

    [Fact]
    public void While_they_gain_the_heroes_strike_at_the_waiting_enemy_which_comes_back_to_its_place()
    {
        using var game = new PlayedGame(new(Server.FirstPlayer.Hoarder));
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            var enemy = Walk.All<StandardBattleIngameCharaMenace>()[0].Figure.Transform;
            // By itself it only leans back without a tilt.
            await walk.Until(() => enemy.Angle != 0, "see a blow before the battle", 60);
            // The return has a limit of its own: tilt and sideways shift must both be exactly 0
            // soon after the blow.
            await walk.Until(() => enemy is { Angle: 0, LocalPosition.X: 0 }, "see it back", 2);
        });
    }

    [Fact]
    public void A_skip_takes_back_what_the_enemy_had_begun()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            var enemy = Walk.All<StandardBattleIngameCharaMenace>()[0].Figure.Transform;
            // A shift to the left without a tilt marks the drawing back before a blow, so the key
            // comes while the attack is begun but has not struck.
            await walk.Until(() => enemy is { Angle: 0, LocalPosition.X: < 0 }, "see it draw back", 60);
            await walk.Driver.Press(Key.Escape);
            await walk.Wait(.6);
            // The heroes are checked, not the enemy: a blow that went on in spite of the skip
            // would show as a tilt of theirs.
            Assert.All(Walk.All<StandardBattleIngameCharaSpinePlayer>(), static hero => Assert.Equal(0, hero.Figure.Transform.Angle));
        });
    }

    [Fact]
    public void A_skip_leaves_nothing_of_a_strike_in_the_pose_of_a_hero()
    {
        using var game = new PlayedGame(new(Server.FirstPlayer.Hoarder));
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            var heroes = Walk.All<StandardBattleIngameCharaSpinePlayer>();
            // Layer 1 carries the strike over the motion of layer 0. Past .2 the strike is well
            // under way, so there is something for the skip to clear.
            await walk.Until(() => heroes.Any(static hero => hero.Figure.Player!.Playing(1) is { Time: > .2f }), "see a strike from above", 60);
            await walk.Driver.Press(Key.Escape);
            await walk.Wait(.6);
            Assert.All(heroes, static hero =>
            {
                var (player, motion) = (hero.Figure.Player!, hero.Figure.Player!.Playing(0)!);
                // A second player on the same rig plays only the clip of layer 0, brought to the
                // same time. Its pose is what the hero should have with no strike, so a remainder
                // of layer 1 shows as a difference.
                using var alone = new RigPlayer(player.Rig, 0);
                alone.Play(0, motion.Clip.Name, true)!.Seek(motion.Time);
                // Advancing by 0 works out the pose at the sought time without moving on from it.
                alone.Advance(0);
                // Index pairs each parameter with its number, by which both players are read.
                // Parameters that blink and the one named Cracks are not compared, so a difference
                // in those passes; the others may differ by .02.
                Assert.All(player.Rig.Parameters.Index().Where(static parameter => !parameter.Item.Blinks && parameter.Item.Name != "Cracks"),
                    parameter => Assert.Equal(alone[parameter.Index], player[parameter.Index], .02));
            });
        });
    }

    [Fact]
    public void After_a_skip_the_enemy_stands_upright_until_the_last_blow()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await SkipToLastBlow(walk);
            await SeeHeroBegin(walk);
            await walk.Wait(.1);
            // The angle is read two levels above the figure, so a tilt of the figure's own
            // transform would not be noticed here.
            Assert.All(Walk.All<StandardBattleIngameCharaSpineEnemy>(), static enemy => Assert.Equal(0, enemy.Figure.Transform.Parent!.Parent!.Angle));
        });
    }

    [Fact]
    public void The_enemy_is_seen_before_the_last_blow_even_if_the_hero_was_shown_alone_until_then()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            var hero = Walk.All<StandardBattleIngameCharaSpinePlayer>().Find(static hero => hero.Position == CharaPosition.Chara1)!;
            // The earlier function is kept in a local, because the replacement calls it; calling
            // through the property would recurse without end.
            var look = hero.ActionLook;
            // Whatever shot is asked for, the hero now gets the look of the Knee shot, which keeps
            // the enemy out of sight up to the finish.
            hero.ActionLook = _ => look(FinishShot.Knee);
            await walk.Until(() => walk.IsShown("finish"), "reach the finish", 120);
            var enemy = Walk.All<StandardBattleIngameCharaSpineEnemy>().Find(static enemy => enemy.Position == CharaPosition.Chara1)!;
            // Makes sure of the starting point: only an enemy that has really vanished can prove
            // that the last blow brings it back.
            await walk.Until(() => enemy.Figure.Color.Alpha == 0, "see the hero alone");
            await walk.Tap("finish");
            await SeeHeroBegin(walk);
            Assert.Equal(255, enemy.Figure.Color.Alpha);
        });
    }

    [Fact]
    public void Around_the_last_blow_the_camera_never_looks_past_the_background()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(5, DomainModelManager.AllChaostoneModelCollection[0].ChaostoneNo));
            // IsCovered stands first in both waits, so it runs at each poll. Behind the other
            // condition, && would pass over it until the very last one.
            await walk.Until(() => IsCovered() && walk.IsShown("finish"), "reach the finish", 120);
            await walk.Tap("finish");
            await walk.Until(static () => IsCovered() && FightWalk.Shows<StandardBattleIngameMainResultCenterDamage>(), "see the damage", 60);
        });

        // Reports a gap by a failing assertion, not by its result: it returns true or throws, so
        // that the waits above go on as long as the background reaches far enough.
        static bool IsCovered()
        {
            // A background at a height of 1000 or more is still waiting out of view and needn't
            // cover anything.
            foreach (var background in Walk.All<BattleAttackBgEffect>().Where(static far => far.Transform.LocalPosition.Y < 1000))
            {
                if (background.Object.GetComponent<Figure>() is not { Enabled: true, Rig: { } rig }) continue;
                // Takes the farthest point to the right of the rig's first part as its half width,
                // and the check uses the same reach to the left.
                var reach = rig.Parts[0].Points.Max(static point => point.Place.X) * rig.Scale;
                // Both edges of the view are brought into the background's own space, so its
                // shift, turn and scale are all accounted for. With a reach of 900, an edge that
                // lands at 950 fails.
                foreach (var side in new[] { -667, 667 }) Assert.InRange(background.Transform.ToLocal(new(side, 0)).X, -reach, reach);
            }
            return true;
        }
    }

    [Fact]
    public void The_hero_goes_on_burning_when_the_rest_of_the_way_to_the_last_blow_is_skipped()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            await walk.Until(Burns, "see the hero's fire", 120);
            // The key comes only after the fire has been seen, so the skip has a burning hero to
            // carry over to the finish.
            await walk.Driver.Press(Key.Escape);
            await walk.Stop("finish", "finish");
            Assert.True(Burns());
        });

        static bool Burns() => Walk.All<HitEffect>().Exists(static effect => effect.Object is { Name: "fire", IsActive: true });
    }

    [Fact]
    public void However_early_the_last_blow_is_called_for_the_whole_weapon_burns_until_it_strikes()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await SkipToLastBlow(walk);
            await SeeHeroBegin(walk);
            await walk.Wait(.1);
            // Skip and finish are tapped one right after the other, which leaves the fire little
            // time to climb. One active fire above .95 is enough.
            Assert.Contains(Walk.All<WeaponFire>(), static fire => fire is { IsActive: true, Climbed: > .95f });
        });
    }

    [Fact]
    public void A_stone_has_its_own_colour_in_the_cut_ins()
    {
        using var game = new PlayedGame(new(Server.FirstPlayer.Hoarder));
        game.Play(static async walk =>
        {
            // One of each colour that there is, whatever that of its hero is.
            var stones = DomainModelManager.AllChaostoneModelCollection.DistinctBy(static stone => stone.AttributeType).Take(4).ToList();
            await Enter(walk, await FightWalk.Single(5, [.. stones.Select(static stone => stone.ChaostoneNo)]));
            var front = Walk.All<StandardBattleIngameCharaEffectFrontView>()[0].Object;
            // The argument true takes in inactive cut-ins too, so the colours can be read at once
            // without waiting for each to be played. Single demands exactly one rim in each.
            var rims = front.GetComponentsInChildren<StandardBattleIngameCharaEffectFrontBattleSkillCutIn>(true)
                .Select(static cutIn => cutIn.Object.GetComponentsInChildren<StoneRim>(true).Single().Color);
            // Compares by position: the cut-ins must come in the order of the deck. Those beyond
            // the number of stones are left out.
            Assert.Equal(stones.Select(static stone => StoneRim.ColorOf(stone.AttributeType)), rims.Take(stones.Count));
        });
    }

    [Fact]
    public void The_scenery_comes_back_from_the_zooms_of_the_entrance()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            var scenery = Walk.All<BattleBackground>()[0].Transform;
            // Position and scale are taken once Enter has seen the scene come to rest, before the
            // first cut-in.
            var (place, size) = StagingMoves.PoseOf(scenery);
            await walk.Until(FightWalk.Shows<StandardBattleIngameCharaEffectFrontCutInBase>, "see a cut-in");
            // Neither distance can be negative, so a sum below .01 holds both position and scale
            // to that limit.
            Assert.True(Vector2.Distance(place, StagingMoves.PoseOf(scenery).Position) + Vector2.Distance(size, StagingMoves.PoseOf(scenery).Scale) < .01);
        });
    }

    [Fact]
    public void A_staging_that_breaks_down_is_logged_and_leads_on_to_the_result()
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            await Enter(walk, await FightWalk.Single(5));
            // Replaces the function that plays the skill panel by one that throws, so the staging
            // breaks in the middle of the fight.
            Walk.All<StandardBattleIngameCharaEffectFrontView>()[0].SetFunctionPlaySkillPanel(static (_, _) => throw new IOException("torn"));
            await walk.WatchFight();
            // WatchFight has to come through despite the failure, and Single allows just one
            // logged error, so a second report would fail as well.
            Assert.Contains("torn", Assert.Single(game.Errors));
            game.Errors.Clear();
        });
    }

    [Fact]
    public void The_teams_dialog_comes_while_the_buttons_go_and_taps_rest_meanwhile()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            await Enter(walk, await FightWalk.Several(5, 2));
            await walk.Page<StandardBattleIngameMainResultSummarize>("summary");
            await walk.Tap("next");
            await walk.Page<StandardBattleIngameMainResult02>("affinity");
            // Read before the tap, so the .15 allowed below covers the tap as well as the opening.
            // Unscaled time doesn't depend on the game's time scale.
            var tapped = Clock.UnscaledTime;
            await walk.Tap("next");
            // Must follow the tap directly: it looks at the gap before the dialog is there, in
            // which a second tap could otherwise press something.
            Assert.False(ScreenTapManager.IsEnabledTap);
            await walk.Until(static () => Walk.All<DialogFrame>().Count > 0, "see the dialog");
            Assert.InRange(Clock.UnscaledTime - tapped, 0, .15);
            await walk.Answer<DearnessClassDialog>();
            await walk.Page<StandardBattleIngameMainResult02>("end");
        });
    }

    [Fact]
    public void A_replay_that_the_server_refuses_leads_to_the_title()
    {
        using var game = new PlayedGame(new());
        game.Play(async walk =>
        {
            await Enter(walk, await FightWalk.Several(5, 2));
            await walk.Page<StandardBattleIngameMainResultSummarize>("summary");
            await walk.PassAffinity();
            await walk.Tap("again");
            await walk.Dialog<BpDeficientDialog>();
            // BP is emptied only once the dialog is open. The request that follows the press then
            // fails, and answering the error dialog leads to the title.
            game.Arrange(static visit => visit.Player.Status.BP = 0);
            await walk.Press(1);
            await walk.Answer<HttpRequestErrorDialog>();
            await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.TitleTop, "reach the title");
        });
    }

    [Fact]
    public void Nothing_is_asked_about_a_lender_who_has_gone()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            var offer = FriendFollowDialog.Offer(987654321, CancellationToken.None);
            // An offer that opened a dialog would wait for an answer that nobody gives here, and
            // this would time out. A cancelled or failed offer doesn't count either.
            await walk.Until(() => offer.IsCompletedSuccessfully, "go on without a dialog");
        });
    }

    [Fact]
    public void A_lost_battle_of_the_story_leads_to_its_chapter_whatever_was_to_follow()
    {
        using var game = new PlayedGame(new());
        game.Play(static async walk =>
        {
            var args = await FightWalk.InStory(11);
            // Turns the battle into a defeat with an empty list of reports but keeps the type of
            // the result.
            args.StoryBattleResult = new(new() { IsWin = false, BattleReportList = [] }, args.StoryBattleResult.ResultType);
            // Sets a story scene to follow, so that reaching the library proves that the defeat
            // overrides it.
            args.SetNextStoryAdv(new Scene.Story.StoryAdv.StoryAdvScene.SceneArgs());
            await Enter(walk, args);
            await walk.SkipFight();
            Assert.Empty(Walk.All<FigureGlow>());
            // Whoever has won leaves.
            Assert.All(Walk.All<StandardBattleIngameCharaSpineEnemy>(), static enemy => Assert.Equal(0, enemy.Figure.Color.Alpha));
            await walk.Tap("next");
            await walk.Answer<FriendFollowDialog>(0);
            await walk.Until(static () => SceneManager.CurrentSceneArgs is StorySelectScene.SceneArgs, "reach the library");
            // The type alone would also fit other ways into the library; the main story with a
            // chapter must be selected.
            Assert.True(SceneManager.CurrentSceneArgs is StorySelectScene.SceneArgs
                { ViewPresenterType: PresenterType.mainStory, StoryData.MainChapterModel: not null });
        });
    }

    /// <summary>
    /// Waits for these very arguments, so a battle entered earlier by the same test can't satisfy
    /// it, and for rest, so that the change of scene is over.
    /// </summary>
    static Task Enter(Walk walk, SceneArgs args)
    {
        ToNextScene(args);
        return walk.Until(() => SceneManager.CurrentSceneArgs == args && Walk.IsAtRest, "enter the battle");
    }

    /// <summary>
    /// Returns once finish is tapped, not when the blow lands; callers wait for what they want to
    /// see after that.
    /// </summary>
    static async Task SkipToLastBlow(Walk walk)
    {
        await Enter(walk, await FightWalk.Single(5));
        await walk.Tap("skip");
        await walk.Tap("finish");
    }

    /// <summary>Until then the background of attacks waits far above.</summary>
    static Task SeeHeroBegin(Walk walk) =>
        walk.Until(static () => Walk.All<BattleAttackBgEffect>().TrueForAll(static far => far.Transform.LocalPosition.Y < 1000), "see the hero begin");

    /// <summary>
    /// Needs the finish button to be there but not yet tapped, since the first checks concern the
    /// stage before the last blow.
    /// </summary>
    static async Task Finish(Walk walk, SceneArgsStandardBattle args)
    {
        var result = args.StandardBattleResult;
        Assert.Equal(result.DamageInfoList.Select(static report => report.CombatPower),
            Walk.All<StandardBattleIngameMainInGameIconChaostone>().Select(static stone => stone.Power));
        var (gauge, total) = (Walk.All<StandardBattleIngameCharaEffectFrontEnemyGauge>()[0], Walk.All<StandardBattleIngameCharaEffectFrontTotalDamage>()[0]);
        // Before the last blow the gauge holds one hero's share: .25 with four heroes, .5 with
        // two.
        Assert.Equal(1f / Walk.All<StandardBattleIngameCharaSpinePlayer>().Count, gauge.Value, .001);
        await walk.WatchFight();
        // The total must equal the damage in the result. The gauge ends empty after a win and at
        // .05 after a defeat, so a surviving enemy keeps a visible rest.
        Assert.Equal((result.BattleDamage, result.IsWin ? 0 : .05f), (total.Total, gauge.Value));
        if (!result.IsWin) return;
        // Two stones of one hero count together.
        var best = args.BattleDeckChaostone.Where(static slot => !slot.IsBlank).Zip(result.DamageInfoList).GroupBy(static stone => stone.First.CharaModel)
            .Max(static hero => hero.Sum(static stone => stone.Second.BattleDamage));
        // Blank slots are dropped before the Zip because the reports have no entry for them; left
        // in, they would shift each later pair. If two stones of one hero deal 300 and 400 and
        // another's deals 500, the best is 700.
        Assert.Equal($"{best:N0}", walk.Driver.Find("bestDamage")!.GetComponent<Text>()!.Value);
    }
}
