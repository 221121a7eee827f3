/*
 * Keeps the skip switch and answers which episodes it applies to. Initialize restores the switch
 * from the local save, where 1 is on and a missing value counts as off, and CommandAction flips
 * and saves it. Both go through Show, which keeps the flag and the button colour in step.
 */
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

/// <summary>While it is on, the episodes that the player's settings name are passed over.</summary>
public sealed class ResearchModelSkipBtn() : ResearchCommandModel(Command.Skip)
{
    public Action<Command, int> ActionSetButtonColorIndex { get; set; } = null!;
    public bool IsSkipMode { get; private set; }

    ResearchAutoSkipData.SettingSkip Setting => ResearchAutoSkipData.Skip;

    public void Initialize() => Show(LocalSaveManager.GetInt(PelsoLocalSaveKey.ResearchActiveSkip, 0) == 1);

    public override void CommandAction()
    {
        Show(!IsSkipMode);
        SoundManager.PlaySeTap();
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchActiveSkip, IsSkipMode ? 1 : 0);
        LocalSaveManager.SaveBeside();
    }

    /// <summary>
    /// A category that is not listed here is played even while the switch is on.
    /// </summary>
    public bool IsSkipEpType(CEpCategory category) => IsSkipMode && category switch
    {
        CEpCategory.ResearchEp => Setting.IsEpTypeResearch,
        CEpCategory.CharaEp => Setting.IsEpTypeCharacter,
        CEpCategory.SupportEp => Setting.IsEpTypeSupport,
        CEpCategory.AreaEp => Setting.IsEpTypeArea,
        _ => false,
    };

    public bool IsSkipReadType(bool isRead) => IsSkipMode && (isRead ? Setting.IsReadTypeAlready : Setting.IsReadTypeUnread);
    /// <summary>
    /// Does not look at IsSkipMode, so it gives the setting even while skipping is off.
    /// </summary>
    public ResearchAutoSkipData.SettingSkip.ChoiceType GetSkipChoiceType() => Setting.SkipChoiceType;

    void Show(bool isOn) => ActionSetButtonColorIndex(Command, (IsSkipMode = isOn) ? 1 : 0);
}
