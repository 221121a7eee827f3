/*
 * Explains the effects of the moods and highlights the run's present one. The mood travels from
 * the dialog's arguments through the presenter to the view, which writes the numbers into the
 * lines and then picks their colours. The lines are set up in the scene and are found by their
 * mood, not by their position.
 */
using OskorUI.ColorManagement;
using static Pelso.Definitions.CResearchMental;

namespace Pelso.Scene.Research.Dialog.Mental;

/// <summary>What each of the five moods does, with the present one marked.</summary>
public sealed class MentalDialog() : DialogBase<MentalDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    ResearchDefinition.DialogPath("MentalDetail"))
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_Mental");

    public static Task Open(DialogArgs args, CancellationToken token) => Open<MentalDialog, IDialogResult>(args, token);

    public sealed record DialogArgs(CResearchMentalType MentalType) : IDialogArgs;
}

public sealed class MentalDialogFacilitator : DialogFacilitatorBase<MentalDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new MentalDialogPresenter(Roles, Args);
}

public sealed class MentalDialogPresenter(Roles roles, MentalDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly MentalDialogView _view = roles.View<MentalDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.Initialize(args.MentalType);
        return Task.CompletedTask;
    }
}

public sealed class MentalDialogView : ViewBase
{
    [Field] MentalDialogLine[] _mentalDialogLines = null!;

    public void Initialize(CResearchMentalType present)
    {
        // Only these four moods get numbers; a line of another mood keeps the text it has in the
        // scene.
        GetMentalDialogLine(CResearchMentalType.Excellent).Set(AttributeBonusExcellent, SuccessProbabilityBonusExcellent);
        GetMentalDialogLine(CResearchMentalType.Good).Set(AttributeBonusGood, SuccessProbabilityBonusGood);
        // The success constants of Slump and Sluggish are negated for display, so a constant of 10
        // would appear as -10. The attribute values are passed as they are.
        GetMentalDialogLine(CResearchMentalType.Slump).Set(AttributeBonusSlump, -SuccessProbabilityBonusSlump);
        GetMentalDialogLine(CResearchMentalType.Sluggish).Set(AttributeBonusSluggish, -SuccessProbabilityBonusSluggish);
        foreach (var line in _mentalDialogLines) line.SetActive(line.MentalType == present);
    }

    /// <summary>
    /// First throws when no line has the mood, so the array needs a line for each of the four moods
    /// filled above.
    /// </summary>
    MentalDialogLine GetMentalDialogLine(CResearchMentalType mood) => _mentalDialogLines.First(line => line.MentalType == mood);
}

public sealed class MentalDialogLine : Component
{
    [Field] CResearchMentalType _mentalType;
    [Field] OskorColorSetController _colorSet = null!;
    [Field] OskorText _textMental = null!;

    public CResearchMentalType MentalType => _mentalType;

    /// <summary>
    /// The line's own text is the format, with {0} for the effect and {1} for the probability. The
    /// result replaces it, so the placeholders are gone after one call and a second call would not
    /// show new numbers.
    /// </summary>
    public void Set(int effect, int probability) => _textMental.Value = string.Format(_textMental.Value, effect, probability);
    /// <summary>
    /// Colour set 0 marks the present mood and 1 the others, so the sets must be kept in that
    /// order.
    /// </summary>
    public void SetActive(bool isPresent) => _colorSet.applyingColorSetIndex = isPresent ? 0 : 1;
}
