/*
 * Shows which templates, timelines and names the pack refuses. Two of the tests first pack a sound
 * example and then one with a small change, so that the refusal can only come from that change;
 * the third packs a wrong name straight away. Pack sets the example beside a few shared files and
 * builds in a new folder, so no build can lean on an earlier one.
 */
using System.Text;
using Pelso.ContentBuild.Packing;

namespace Pelso.Content.Tests;

public sealed class ContractTests
{
    /// <summary>
    /// Event is the call that most of the cases count or move, and Trigger is the component beside
    /// the Animator there.
    /// </summary>
    const string Battle = "StandardBattleIngame", Trigger = $"<{Battle}ActionTrigger/>", Event = "<event call='Trigger'/>";
    /// <summary>
    /// InOut opens a state and an Animator that End closes, so what stands between them lies in
    /// that state.
    /// </summary>
    const string InOut = $"{Trigger}<Animator><state name='InOut'>", End = "</state></Animator>";
    const string Slot = "<node id='linkChaostones.0'/>";
    /// <summary>
    /// The first node names a timeline by file, the second has its timeline inside. That gives two
    /// places to break: the name Reveal and the activation's target.
    /// </summary>
    const string Reveals = "<GashaTimelineController/><node id='rare3StartDirector'><Director timeline='Reveal'/></node>" +
        "<node id='rare4WaitDirector'><Director><timeline><activation on='timeLineTapArea'><clip length='1'/></activation></timeline></Director></node>";

    /// <summary>What every template here may name.</summary>
    static readonly (string Path, string Text)[] _beside =
    [
        ("Reveal.playable", "<timeline><calls><mark call='TapWaitSignal'/></calls></timeline>"),
        ("Mute.playable", "<timeline/>"),
        ("Panel.prefab", $"<template><node>{Trigger}<Animator><state name='InOut' motion='told'/></Animator></node></template>"),
        ("Silent.prefab", $"<template><node>{Trigger}<Animator><state name='InOut' motion='untold'/></Animator></node></template>"),
        ("UI/Kit/Look.txt", "Application/Resource/UI/Kit/Motions.xml"),
        ("UI/Kit/Motions.xml", $"<look><motion name='told'>{Event}</motion><motion name='untold'/></look>"),
    ];

    /// <summary>
    /// Each case gives components that pass, then a text in them and what replaces it. Too few
    /// calls can fail, as when three events become two, and so can too many, as when the link
    /// skill's one becomes two. Panel and Silent differ only in their motion: the look's `told`
    /// holds the event and `untold` does not, so calls are found through templates and motions too.
    /// </summary>
    [Theory]
    [InlineData("<ResearchCharaBackEffectTrigger/><Animator><state name='In'><event call='TriggerStatusUp'/>" + End, "TriggerStatusUp", "TriggerCharaLight")]
    [InlineData("<ResearchEffectChrBondExpTrigger/><Animator><state name='In'><event call='GaugeTrigger' with='0'/><event call='GaugeTrigger' with='1'/>" + End,
        "'1'", "'0'")]
    [InlineData($"<{Battle}CharaEffectBackStandBy/>{InOut}{Event}{End}", "InOut", "In")]
    [InlineData($"<{Battle}CharaEffectBackBattleStart/><use template='Panel'/>", "'Panel'", "'Silent'")]
    [InlineData($"<{Battle}CharaEffectFrontRenderTextureSkillPanel/>{InOut}{Event}{End}", Event, "")]
    [InlineData($"<{Battle}MainInGameIconChaostone/><node>{InOut}{Event}{Event}{Event}{End}</node>", Event + End, End)]
    [InlineData($"<{Battle}MainInGameChaostone/>{Trigger}<Animator><state name='In'>{Event}{End}{Slot}", End, End + Slot)]
    [InlineData($"<{Battle}MainPanelLinkSkill/>{InOut}{Event}{End}", Event, Event + Event)]
    [InlineData($"<{Battle}ClassEventResult/>{Trigger}<Animator><state name='In01'>{Event}{Event}{End}", Event + End, End)]
    [InlineData("<GashaIngamePanelAnim/><Animator><state name='In'><event call='PlayAction'/>" + End, "'In'", "'Out'")]
    [InlineData(Reveals, "'Reveal'", "'Mute'")]
    [InlineData(Reveals, "timeLineTapArea", "other")]
    public void A_template_that_would_lock_its_screen_fails_the_build(string components, string right, string wrong)
    {
        // Throws if the unchanged template is refused, which would make the check below worthless.
        Pack("Screen.prefab", Template(components));

        var fault = Assert.Throws<ContentException>(() => Pack("Screen.prefab", Template(components.Replace(right, wrong, StringComparison.Ordinal))));

        Assert.StartsWith("Application/Resource/Screen.prefab:2: needs", Assert.Single(fault.Message.Split('\n')));

        static string Template(string components) => $"<template>\n<node>{components}</node></template>";
    }

    /// <summary>
    /// The start of a transformation may have one signal and its end three. Exactly that many must
    /// pass and one more must fail, so the limit is tested from both sides.
    /// </summary>
    [Theory]
    [InlineData("Start", 1)]
    [InlineData("End", 3)]
    public void A_transformation_has_no_more_signals_than_are_answered(string half, int answered)
    {
        Pack($"TL_Quarvel_0000_0001_{half}_001.playable", Timeline(answered));
        Assert.Throws<ContentException>(() => Pack($"TL_Quarvel_0000_0001_{half}_001.playable", Timeline(answered + 1)));

        static string Timeline(int signals) => $"<timeline>{string.Concat(Enumerable.Repeat("<signal><mark call='SE'/></signal>", signals))}</timeline>";
    }

    /// <summary>
    /// A colour, a sprite's colour and a style, none of which the small look of these tests has.
    /// </summary>
    [Theory]
    [InlineData("label.color='calm'")]
    [InlineData("sprite='sign-knot@calm'")]
    [InlineData("style='Murmur'")]
    public void A_name_that_the_look_lacks_fails_the_build(string words)
    {
        // Panel itself is sound, as the first test uses it too, so the fault must lie in the words
        // added to it.
        var fault = Assert.Throws<ContentException>(() => Pack("Screen.prefab", $"<template>\n<use template='Panel' {words}/></template>"));

        Assert.StartsWith("Application/Resource/Screen.prefab:2: the look has no", fault.Message);
    }

    static void Pack(string path, string text)
    {
        // A new folder for each call: with an old one the pack could skip files whose fingerprint
        // it knows. The text itself serves as fingerprint.
        using var folder = new TemporaryFolder();
        new ContentPack(folder.Path, new PathPatterns([])).Write([.. _beside.Append((Path: path, Text: text)).Select(static file =>
            new ContentFile("Application/Resource/" + file.Path, ClassNames.Of(file.Path), file.Text, () => Encoding.UTF8.GetBytes(file.Text)))], "1");
    }
}
