namespace Pelso.ContentBuild.Contracts;

/// <summary>Something in a template or timeline that the game waits for: without it a screen would stand still for ever.</summary>
/// <param name="Subject">XPath to what is bound by it</param>
/// <param name="Holds">XPath, from there, that must be true</param>
/// <param name="Needs">what is wanted, for the message</param>
/// <param name="Files">the paths that it is about</param>
sealed record Contract(string Subject, string Holds, string Needs, string Files = "*.prefab")
{
    const string Battle = "StandardBattleIngame", Signals = "count(signal/mark)";

    public static readonly Contract[] All =
    [
        Of("ResearchCharaBackEffectTrigger", "Animator//event[@call='TriggerStatusUp']", "an event that calls TriggerStatusUp"),
        Of("ResearchEffectChrBondExpTrigger", "(Animator//state)[1]/event[@call='GaugeTrigger'][2][@with != 0]",
            "two events in its first state that call GaugeTrigger, the second with a number other than 0"),
        Of("ResearchEffectAreaTrigger", "Animator//event[@call='EventAction']", "an event that calls EventAction"),
        Of("ResearchEffectStatusUpDownCtrlView", "count(Animator//event[@call='Trigger']) >= count(use) - 1",
            "an event that calls Trigger before each further badge"),
        Of("ResearchMentalAnimationEvent", "count(Animator//state[@name='Mental_Up' or @name='Mental_Down'][event/@call='ResearchMentalEvent']) = 2",
            "an event in 'Mental_Up' and in 'Mental_Down' that calls ResearchMentalEvent"),
        Of("ResearchEffectBonusZoneView", "*[@id='animatorEnd']/Animator//event[@call='TriggerAction']", "an event of 'animatorEnd' that calls TriggerAction"),
        .. ((string[])["AreaResult", "Heart", "StatusUpDown", "SupportSkillEffect", "GetSkill", "AdvSupport"]).Select(static view =>
            Of($"ResearchEffect{view}View", "Animator//state and not(Animator//state[@name != 'Out'][not(event/@call = 'TriggerAction')])",
                "an event that calls TriggerAction, where the tutorial pauses, in each state but 'Out'")),
        .. ((string[])["CharaEffectBackStandBy", "CharaEffectBackBattleStart", "CharaEffectFrontRenderTextureSkillPanel", "MainPanelLinkSkill"])
            .Select(static view => Triggered(view, "InOut", "= 1", "exactly one event")),
        Triggered("MainInGameIconChaostone", "InOut", "= 3", "exactly three events"),
        Triggered("MainInGameChaostone", "In", "= count(*[starts-with(@id, 'linkChaostones.')])", "one event for each place"),
        Triggered("ClassEventResult", "In01", ">= 2", "two events, for the start and the end of the count,"),
        Of("GashaIngamePanelAnim", "Animator//state[@name='In']/event[@call='PlayAction']", "an event in 'In' that calls PlayAction"),
        TapArea("rare3"),
        TapArea("rare4"),
        new("/timeline", $"{Signals} <= 1", "one signal at most", "*/TL_Quarvel_*_Start_*.playable"),
        new("/timeline", $"{Signals} <= 3", "three signals at most", "*/TL_Quarvel_*_End_*.playable"),
    ];

    /// <summary>Binds every node that has the component.</summary>
    static Contract Of(string component, string holds, string needs) => new($"//*[{component}]", holds, $"{needs} for its {component}");

    /// <summary>Only the first trigger below the component is its own; later ones belong to its parts.</summary>
    static Contract Triggered(string component, string state, string count, string needs) => Of(Battle + component,
        $"count((descendant-or-self::*[{Battle}ActionTrigger])[1]/Animator//state[@name='{state}']/event[@call='Trigger']) {count}",
        $"{needs} in '{state}', calling Trigger,");

    static Contract TapArea(string cards) => Of("GashaTimelineController",
        $".//*[@id='{cards}StartDirector' or @id='{cards}WaitDirector']/Director/timeline/*[mark/@call='TapWaitSignal' or "
            + $"self::activation[@on='timeLineTapArea']/clip]",
        $"a start or waiting timeline of {cards} that shows the tap area");
}
