/*
 * Builds one page of heroes per class type and decides whether a chosen hero ends the dialog.
 * Tabs, arrows, swipes and the form switch all lead to SetCharacterDataList, which rebuilds the
 * page and sends it to the view. The current page, its class type and the shown form are the state
 * they share. The first page is shown once before the figures are loaded and once after.
 */
using Pelso.Engine.Rigs;
using Pelso.Scene.Dearness;
using static Pelso.Scene.Dialog.ChrList.ChrListDialogDefines;

namespace Pelso.Scene.Dialog.ChrList;

/// <summary>The pages of the list, and who may be chosen. All figures arrive while the dialog comes in, so that paging loads nothing.</summary>
public sealed class ChrListDialogModelControl : ResourceModel
{
    const int ChosenVoice = 55;

    readonly ChrListDialog.DialogArgs _dialogArgs;
    List<ChrListDialogData> _displayDialogData = [];
    CClassType _selectedClassType;
    /// <summary>
    /// Starts with the second form if that one is already placed, otherwise with the first.
    /// </summary>
    bool _isSecondForm;

    public ChrListDialogModelControl(ChrListDialog.DialogArgs args)
    {
        (_dialogArgs, _isSecondForm) = (args, args.ExistsCharaIds.Contains(DearnessCommon.SecondForm));
        // Only registers the paths; LoadFigures does the loading.
        Resources.Add<Rig>(DomainModelManager.GetAllCharaModelCollection().Select(FigurePath));
    }

    public Action<CClassType, List<ChrListDialogData>, bool>? ActionSetCharacterData { get; set; }
    public Action<CharaModel>? ActionDialogEnd { get; set; }

    /// <summary>
    /// An ID without a hero, such as -1 for an empty slot, opens page 1.
    /// </summary>
    CClassType FirstPage => (CClassType)(DomainModelManager.GetCharaModel(_dialogArgs.SelectedCharaId)?.ClassId ?? 1);
    /// <summary>
    /// The form to leave out, which is the opposite of the one on show.
    /// </summary>
    long CurrentExclusionCharaToInt => _isSecondForm ? DearnessCommon.FirstForm : DearnessCommon.SecondForm;

    public static void PlayVoice(CharaModel hero) => SoundManager.PlayVoice01Type0101((int)hero.CharaId, ChosenVoice, null);

    public void ShowFirstPage() => SetCharacterDataList(FirstPage);

    /// <summary>The figures take longer than a dialog may.</summary>
    public override Task Load(CancellationToken cancellationToken) => Task.CompletedTask;

    public async Task LoadFigures(CancellationToken cancellationToken)
    {
        await Frames.Delay(.05, cancellationToken);
        await Resources.TaskAllLoad(cancellationToken);
        // A record keeps the figure it got when it was built, so the page has to be built again
        // for the loaded ones to appear.
        ShowFirstPage();
    }

    public void SetCharacterDataList(CClassType classType)
    {
        _selectedClassType = classType;
        // Leaving out one form keeps the pair in a single cell. The last value marks that cell by
        // its group, so the switch button stays whichever form is shown.
        _displayDialogData =
        [
            .. from hero in DomainModelManager.GetAllCharaModelCollection()
            where hero.ClassModel.ClassType == classType && hero.CharaId != CurrentExclusionCharaToInt
            orderby hero.CharaGroupId
            select new ChrListDialogData(hero, StatusOf(hero), Resources.Get<Rig>(FigurePath(hero)), hero.CharaGroupId == DearnessCommon.FirstForm),
        ];
        ActionSetCharacterData?.Invoke(classType, _displayDialogData, _dialogArgs.IsClothes);
    }

    /// <param name="arg">a team, a step of pages, or a cell from 1</param>
    public void ViewButtonClickAction(ButtonActionType actionType, int arg)
    {
        switch (actionType)
        {
            case ButtonActionType.Class: SetCharacterDataList((CClassType)arg); break;
            case ButtonActionType.Arrow: Turn(arg); break;
            case ButtonActionType.Switch: SwitchToggle(); break;
            // Cells count from 1, so cell 1 is record 0. The number must belong to a filled cell
            // of the current page.
            case ButtonActionType.CharacterSelect: Choose(_displayDialogData[arg - 1].CharaModel); break;
        }
    }

    public void SliderAction(bool isRight)
    {
        SoundManager.PlaySeTap();
        Turn(isRight ? 1 : -1);
    }

    /// <summary>
    /// Serves both registration and lookup, so the two use the same key.
    /// </summary>
    string FigurePath(CharaModel hero) => _dialogArgs.IsClothes ? hero.CostumeSDModel.GetSD01Path() : hero.GetSpineSd02Path();

    /// <summary>
    /// The edited slot's own hero is tested first and gets Remove even if he is also in
    /// ExistsCharaIds. A leader skips that case, since he cannot be taken out.
    /// </summary>
    CharacterStatus StatusOf(CharaModel hero) => hero.CharaId == _dialogArgs.SelectedCharaId && !_dialogArgs.IsLeader ? CharacterStatus.Remove
        : _dialogArgs.ExistsCharaIds.Contains(hero.CharaId) ? CharacterStatus.Setting : CharacterStatus.None;

    void Turn(int step)
    {
        var pages = DomainModelManager.GetAllClassModelCollection().Count;
        // Wraps around at both ends. With 5 pages, a step of -1 from page 1 gives (0 - 1 + 5) % 5
        // + 1 = 5, and a step of 1 from page 5 gives (4 + 1 + 5) % 5 + 1 = 1. Adding the page
        // count keeps the remainder from going negative.
        SetCharacterDataList((CClassType)(((int)_selectedClassType - 1 + step + pages) % pages + 1));
    }

    void SwitchToggle()
    {
        _isSecondForm = !_isSecondForm;
        SetCharacterDataList(_selectedClassType);
    }

    /// <summary>A leader can neither leave nor be moved to an empty slot, in either form.</summary>
    void Choose(CharaModel hero)
    {
        var isOwn = hero.CharaId == _dialogArgs.SelectedCharaId;
        // Comes before the checks, so a hero who is then refused still speaks.
        if (!isOwn) PlayVoice(hero);
        // Comparing groups instead of IDs covers both forms. A LeaderId without a hero gives null,
        // which equals no group.
        var movesLeader = _dialogArgs.SelectedCharaId == -1 && DomainModelManager.GetCharaModel(_dialogArgs.LeaderId)?.CharaGroupId == hero.CharaGroupId;
        // A refused choice leaves the dialog open. A hero tapped in his own slot passes if he is
        // neither leader nor excluded, and is returned like any other.
        if (!(_dialogArgs.IsLeader && isOwn || movesLeader || _dialogArgs.OverrideCharas.Contains(hero.CharaId))) ActionDialogEnd?.Invoke(hero);
    }
}
