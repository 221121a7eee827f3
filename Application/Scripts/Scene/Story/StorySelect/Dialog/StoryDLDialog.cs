/*
 * Offers a story's download in two sizes and returns the choice. Open hands the sizes to the
 * facilitator, whose presenter fills the view once in Prepare; from then on the toggles change a
 * single flag in the view. When the dialog is answered, the facilitator reads that flag and adds
 * whether Ok was pressed.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>Asks whether a story is to be fetched with its voices.</summary>
public sealed class StoryDLDialog() : DialogBase<StoryDLFacilitator>(DialogSize.DialogS, DialogButtonType.Double,
    "Application/Resource/UI/Scene/StorySelect/Prefab/PrefabParts/Dialog/Dialog_StoryPlay.prefab")
{
    public override string TitleText => StringCategory.UIStory.Text("Dialog_StoryPlay");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) => Open<StoryDLDialog, DialogResult>(args, cancellationToken);

    /// <summary>In bytes: with voices, and without.</summary>
    public sealed record DialogArgs(ulong AllSize, ulong VoiceIgnore) : IDialogArgs;

    /// <summary>
    /// IsVoiceDL holds the last choice even after Cancel, so it counts only when MoveAdv is true.
    /// </summary>
    public sealed record DialogResult(bool IsVoiceDL, bool MoveAdv) : IDialogResult;
}

public sealed class StoryDLFacilitator : DialogFacilitatorBase<StoryDLDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok.Tapping];
    protected override PresenterBase CreatePresenter() => new StoryDLPresenterMain(Roles, Args);
    /// <summary>
    /// Button 1 is Ok, the second of Buttons; Cancel is 0 and gives MoveAdv false.
    /// </summary>
    protected override IDialogResult Answer(int button) => new StoryDLDialog.DialogResult(Roles.View<StoryDLViewMain>().GetVoiceDL(), button == 1);
}

public sealed class StoryDLPresenterMain(Roles roles, StoryDLDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly StoryDLViewMain _viewMain = roles.View<StoryDLViewMain>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewMain.SetUp(args);
        return Task.CompletedTask;
    }
}

public sealed class StoryDLViewMain : ViewBase
{
    /// <summary>
    /// A double, so that dividing the byte counts keeps the fraction: 1,572,864 bytes / 1,048,576
    /// gives 1.5.
    /// </summary>
    const double Mebi = 1 << 20;

    [Field] OskorToggle _voiceOnToggle = null!, _voiceOffToggle = null!;
    [Field] OskorText _voiceOnText = null!, _voiceOffText = null!;
    /// <summary>
    /// Starts as true to agree with the toggle that SetUp switches on, since no handler is attached
    /// yet to record it.
    /// </summary>
    bool _isVoiceDL = true;

    public bool GetVoiceDL() => _isVoiceDL;

    public void SetUp(StoryDLDialog.DialogArgs args)
    {
        _voiceOnText.Value = string.Format(StringCategory.UIStory.Text("Voice_On"), args.AllSize / Mebi);
        // With 0 bytes there is nothing to fetch without voices, so a text without a size takes
        // the place of "0".
        _voiceOffText.Value = args.VoiceIgnore == 0
            ? StringCategory.UIStory.Text("Voice_NoneAtOnce") : string.Format(StringCategory.UIStory.Text("Voice_None"), args.VoiceIgnore / Mebi);
        // Switched on before the handlers are attached, so that opening the dialog plays no click.
        _voiceOnToggle.IsOn = true;
        _voiceOnToggle.ValueChanged += VoiceOnToggleAct;
        _voiceOffToggle.ValueChanged += VoiceOffToggleAct;
    }

    void VoiceOnToggleAct(bool enable) => Choose(enable, true);
    void VoiceOffToggleAct(bool enable) => Choose(enable, false);

    void Choose(bool enable, bool isVoiceDL)
    {
        // A toggle that goes off reports too, with false. Only the one that goes on counts, so a
        // change of choice sets the flag and clicks once.
        if (!enable) return;
        _isVoiceDL = isVoiceDL;
        SoundManager.PlaySeTabClick();
    }
}
