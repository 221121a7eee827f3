/*
 * Plays single effects of the research screen on a bare stage and checks what they report, where
 * they pause and when they end. Test bodies go through OnStage, which opens a fresh EffectStage
 * inside the game's Play and hands it over together with the walk. Where a body has to watch an
 * effect while it runs, it keeps the task of Play unawaited and polls it frame by frame or through
 * callbacks. The test runner creates a new instance, and so a new game, for each test case and
 * disposes it afterwards.
 */
using Pelso.Engine.Interface;
using Pelso.Playtest.Samples;
using Pelso.Scene.Research;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Application.Tests.Run;

public sealed class EffectTests : IDisposable
{
    readonly PlayedGame _game = new(new Setup());

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The facts are void methods, so a failed assertion inside the body can reach the test runner
    /// only through Play. The stage is opened before the body gets it, so bodies can use Front and
    /// Back at once.
    /// </summary>
    void OnStage(Func<Walk, EffectStage, Task> test) => _game.Play(async walk =>
    {
        var stage = new EffectStage();
        await stage.Open();
        await test(walk, stage);
    });

    [Fact]
    public void Every_gain_reaches_the_bar_before_the_text_is_released_also_at_double_speed_and_beyond_the_badges() => OnStage(async (_, stage) =>
    {
        List<string> seen = [];
        // Gains and the release of the text go into one list, so that comparing it checks their
        // order as well as their values.
        stage.Front.SetActionAttribute((value, type) => seen.Add($"{type} {value}"));
        stage.Front.ActionTextBoxWaitTrigger = () => seen.Add("text");
        // Six gains go past the four colours and start again at red; with no gain at all the text
        // must still be released.
        foreach (var (isDouble, count) in new[] { (false, 4), (true, 4), (true, 6), (false, 0) })
        {
            seen.Clear();
            stage.Front.SetPlaySpeed(isDouble);
            await stage.Play(EffectRecords.Gains([.. Enumerable.Repeat(5, count)]));
            // The expectation is the first count entries followed by "text", so a count of 0
            // leaves just "text". The fifth and sixth gains repeat the values of the first two:
            // they do not add up within one effect.
            Assert.Equal([.. ((string[])["Red 291", "Blue 322", "Yellow 279", "Green 299", "Red 291", "Blue 322"])[..count], "text"], seen);
        }
    });

    [Fact]
    public void A_paused_effect_stands_until_it_is_released_whatever_the_speed_is_set_to() => OnStage(async (walk, stage) =>
    {
        // Both records carry the gains 10 and 5 and differ only in the trigger index, so one is to
        // pause at index 1 and the other at index 0.
        var (second, first) = (EffectRecords.Gains(10, 5), EffectRecords.Gains(10, 5));
        (second.Effect!.AttributeAmount!.TriggerTargetIndex, first.Effect!.AttributeAmount!.TriggerTargetIndex) = (1, 0);
        stage.Front.SetTutorial();
        foreach (var record in new[]
        {
            second, first, CreateHeartEffect(CAttributeType.Red), await stage.Training(AreaPlaceEffectType.GreaatSuccess), await stage.Support(),
            await stage.Episode(), await stage.WithSkills(CreateGetChaoskillRight(), 2),
        })
        {
            var effect = record.Effect!;
            // Takes the first part of the effect that is not null, with GetSkill as the last
            // resort. The casts give the differently typed parts a common type for the chain.
            var hooks = (Pausable?)effect.AttributeAmount ?? (Pausable?)effect.Heart ?? (Pausable?)effect.AreaResult ?? (Pausable?)effect.SupportSkill
                ?? (Pausable?)effect.AreaSupportEpisode ?? effect.GetSkill!;
            // The hooks have to be set before the record is played, since the pause may come at
            // once.
            var pauses = 0;
            (hooks.IsTriggerPause, hooks.ActionPausedTrigger) = (true, () => pauses++);
            var playing = stage.Play(record);
            await walk.Until(() => pauses > 0, $"pause {effect.PlayEffect}");
            // The change of speed falls into the pause and must not release it. Double speed is
            // not switched back here, so the records after the first start with it already set.
            stage.Front.SetPlaySpeed(true);
            await walk.Wait(1.5);
            Assert.False(playing.IsCompleted, $"{effect.PlayEffect} has run on");
            hooks.ActionRelease!();
            await walk.Until(() => playing.IsCompleted, $"end {effect.PlayEffect}");
            // Counted again after the end, because a released effect must not pause a second time.
            Assert.Equal(1, pauses);
        }
    });

    [Fact]
    public void A_zone_returns_with_the_panels_while_it_lasts_but_not_when_they_move_during_its_end() => OnStage(async (walk, stage) =>
    {
        var mark = new Mark();
        stage.Back.SetBonusZoneActiveView([mark]);
        await stage.Play(CreateBonusZoneEffect(true));
        // While the zone lasts, the mark has to follow the panels: off when they go out, on again
        // when they come in.
        foreach (var key in (PlayKey[])[PlayKey.Out, PlayKey.In])
        {
            await stage.Back.TaskUIController(UIDisplayType.Adv, key);
            Assert.Equal(key == PlayKey.In, mark.IsOn);
        }
        // The end of the zone is started but not awaited, so that the panels move out while it is
        // still running. If that move remembered the zone as active, the next move in would light
        // the mark again.
        var ending = stage.Back.TaskDisplayBonusZone(false);
        await Task.WhenAll(ending, stage.Back.TaskUIController(UIDisplayType.Adv, PlayKey.Out));
        await stage.Back.TaskUIController(UIDisplayType.Adv, PlayKey.In);
        Assert.False(mark.IsOn);
    });

    [Fact]
    public void The_light_of_a_zone_on_the_area_band_fades_in_and_out() => OnStage(async (_, stage) =>
    {
        var blaze = stage.Back.Object.FindBelow("blaze")!.GetComponent<CanvasGroup>()!;
        await stage.Back.TaskUIController(UIDisplayType.Normal, PlayKey.In);
        foreach (var isOn in (bool[])[true, false])
        {
            var (changing, steps) = (stage.Back.TaskDisplayBonusZone(isOn), new HashSet<float>());
            // Samples the alpha once a frame until the change is complete. The set keeps distinct
            // values, so a light that jumps from 0 to 1 leaves nothing in between and fails the
            // check for more than five steps.
            for (; !changing.IsCompleted; await Frames.Next()) steps.Add(blaze.Alpha);
            Assert.True(steps.Count(static alpha => alpha is > 0 and < 1) > 5, $"{isOn}: {string.Join(' ', steps)}");
            Assert.Equal(isOn, blaze.Object.IsActive);
        }
    });

    [Fact]
    public void A_box_is_counted_beside_its_own_counter_and_the_next_one_starts_where_it_did() => OnStage(async (_, stage) =>
    {
        // The search includes inactive objects, because the box need not be showing before its
        // effect plays.
        var box = stage.Front.Object.GetComponentsInChildren<ResearchEffectDropItemView>(true).Single().Object.FindBelow("image")!.Transform;
        var home = box.LocalPosition;
        foreach (var (rarity, counter) in new[] { (CResearchItemDropRarity.N, 80), (CResearchItemDropRarity.R, 160) })
        {
            var (isCounted, last) = (false, box.Position);
            var playing = stage.Play(CreateDropItemEffect(rarity, () => isCounted = true));
            // The position is taken only while the effect runs, as the box is back at its starting
            // place once it has ended.
            for (; !playing.IsCompleted; await Frames.Next()) last = box.Position;
            Assert.True(isCounted);
            // The box has to end at most 30 to the left of its counter: between 50 and 80 for N,
            // between 130 and 160 for R.
            Assert.InRange(last.X - stage.Front.Transform.Position.X, counter - 30, counter);
            Assert.Equal(home, box.LocalPosition);
        }
    });

    [Fact]
    public void An_inheritance_lasts_through_what_it_hands_on_and_passes_on_its_failure() => OnStage(async (walk, stage) =>
    {
        // This task stands for the effects that are handed on, so the test decides when and how
        // they end.
        var handed = new TaskCompletionSource();
        stage.Back.SetAnyEffectTrigger(_ => handed.Task);
        var playing = stage.Play(CreateInheritanceParameter(EffectRecords.Gains(5)));
        await walk.Wait(1.5);
        Assert.False(playing.IsCompleted);
        // The exception has to come out of the task of the outer effect; if it were swallowed
        // there, ThrowsAsync would fail.
        handed.SetException(new InvalidOperationException());
        await Assert.ThrowsAsync<InvalidOperationException>(() => playing);
    });

    /// <summary>
    /// Keeps just the last state it was told, so it has to be read after the step that should have
    /// changed it.
    /// </summary>
    sealed class Mark : IResearchViewBonusZoneActive
    {
        public bool IsOn { get; private set; }

        public void BonusZoneActive(bool isActive) => IsOn = isActive;
    }
}
