/*
 * Watches common effects and controls while a game runs, by waiting for states and by recording
 * what their callbacks report. Some tests show a named sample from the catalogue, others create a
 * prefab on a backdrop through Create. Callbacks are attached before the component is started, so
 * the first report is not missed.
 */
using Pelso.CommonComponent;
using Pelso.Engine.Animation;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using Pelso.Playtest.Samples;
using Pelso.Scene.Dialog;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class EffectTests : IDisposable
{
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_a_motion_keys_on_a_controller_reaches_the_shader() => Show("ShaderControllers", static async walk =>
    {
        await walk.Wait(.5);
        // Relies on the controllers coming in the same order as the table below.
        var materials = Walk.All<ShaderPropertyController>().ConvertAll(static controller => controller.GetComponent<Image>()!.Material!);
        (string Property, float From, float To)[] keyed =
            [("_Flip", 1, .2f), ("Highlight_Pos", -1, 1), ("_BlurSize", 0, 8), ("_MaskSize", 0, 1), ("_Size", .6f, .9f), ("_Radial", .4f, 1)];
        // Zip stops at the shorter side without a word, so the counts are compared first.
        Assert.Equal(keyed.Length, materials.Count);
        // Turns each value into the share of its way: _Flip at .8 gives (.8 - 1) / (.2 - 1) = .25,
        // and _BlurSize at 2 gives 2 / 8 = .25. The tolerance applies to that share, so one figure
        // fits all ranges, rising or falling.
        foreach (var (material, (property, from, to)) in materials.Zip(keyed)) Assert.Equal(.25f, (material.GetFloat(property) - from) / (to - from), .1f);
        Assert.Equal((new(3, 3, 0, 0), new(.5f, 0, 0, 0)), (materials[4].GetVector("_Tiling"), materials[4].GetVector("_Offset")));
    });

    [Fact]
    public void Particles_fade_with_their_group_and_come_back_with_it() => Show("AlphaMonitor", static async walk =>
    {
        var stars = Walk.All<CanvasAlphaMonitorParticle>()[0].Object.GetComponentsInChildren<Particles>(true).Single();
        // The waits must be met in this order, so a fade that skipped the middle values would
        // never pass the second.
        await walk.Until(() => stars.IsActive && stars.Color.Alpha == 255, "show the stars");
        await walk.Until(() => stars.Color.Alpha is > 50 and < 200, "fade them");
        await walk.Until(() => !stars.IsActive, "hide them");
        await walk.Until(() => stars.IsActive, "show them again");
    });

    [Fact]
    public void The_background_of_an_attack_lets_the_stage_come_back_frame_by_frame() => _game.Play(static async walk =>
    {
        var (effect, alphas) = (await Create<BattleAttackBgEffect>("Effect/BattleAttackBgEffect"), new List<float>());
        effect.ActionBgFrontAlpha = alphas.Add;
        effect.SetSkeletonDataAsset((await ResourceManager.Load<Rig>(BattleAttackBgEffect.BACKGROUND_EFFECT_PATH, default, default))!, 1);
        effect.Play();
        await walk.Until(() => alphas is [.., 1], "end the fade");
        Assert.Equal((0, true), (alphas[0], alphas.Count > 3));
        // Equal only if the values rise strictly: a repeated or falling alpha would change the
        // sorted list.
        Assert.Equal(alphas.Distinct().Order(), alphas);
    });

    [Fact]
    public void Campaigns_take_turns_at_the_cue_of_their_motion() => _game.Play(static async walk =>
    {
        var (campaign, shown) = (await Create<CampaignString>("Effect/CampaignString"), "");
        campaign.ActionSwitchTrigger = () => shown += campaign.Object.FindBelow("txtCampaign")!.GetComponent<Text>()!.Value;
        campaign.SetText(["A", "B", "C"]);
        campaign.SetActive(true);
        // The second A shows that the row begins again after the last text.
        await walk.Until(() => shown == "ABCA", "go round");
    });

    [Fact]
    public void A_value_is_stepped_between_its_bounds_and_no_further() => _game.Play(static async walk =>
    {
        var (selector, counts) = (await Create<SelectValueView>("CardDetail/PrefabParts/SelectValue"), new List<int>());
        selector.OnClickButton = counts.Add;
        // Starts at 11 between 10 and 15, and the reports are relative to 11: plus gives 1, max 4,
        // minus from 15 gives 3, min -1. Plus at 15 and minus at 10 report nothing, so six taps
        // make four entries.
        selector.Initialize(11, 10, 15, selector.Object.Token);
        await walk.Until(() => walk.Reachable().Count > 0, "reach the buttons");
        foreach (var button in (string[])["plus", "max", "plus", "minus", "min", "minus"])
            await walk.Driver.Tap(Engine.Platform.Driver.Middle(walk.Driver.Find($"{button}Button")!));
        Assert.Equal([1, 4, 3, -1], counts);
    });

    static async Task<T> Create<T>(string path) where T : Component =>
        (await ResourceManager.Load<Template>($"{Specimens.Prefabs}{path}.prefab", default, default))!.Create(Backdrop.Create().Transform).GetComponent<T>()!;

    void Show(string sample, Func<Walk, Task> look) => Catalogue.Named<Sample>(sample, static each => each.Name)[0].Show(_game, look);
}
