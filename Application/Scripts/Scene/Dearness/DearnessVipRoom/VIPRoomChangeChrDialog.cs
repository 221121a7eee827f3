/*
 * Lets the player choose a hero by class tab and panel, and hands the choice back when the dialog
 * is answered. The facilitator creates the presenter and later reads the answer from it. The
 * presenter holds the choice, the open tab and the form being shown, and gives the view a new list
 * after each change. Taps return from the tabs and panels through the callbacks passed to SetUp,
 * which has to finish before the first Show because it creates the table of pictures and loads
 * them.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>Picks the hero of the private room.</summary>
public sealed class VIPRoomChangeChrDialog() : DialogBase<VIPRoomChangeChrFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    DearnessCommon.Dialogs + "Dialog_VIPRoomChangeChr.prefab")
{
    public override string TitleText => "キャラクター変更";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<VIPRoomChangeChrDialog, DialogResult>(args, token);

    public sealed record DialogArgs(CharaModel CharaModel) : IDialogArgs;
    public sealed record DialogResult(CharaModel CharaModel) : IDialogResult;
}

public sealed class VIPRoomChangeChrFacilitator : DialogFacilitatorBase<VIPRoomChangeChrDialog.DialogArgs>
{
    VIPRoomChangeChrPresenterMain _presenterMain = null!;

    protected override BotButton[] Buttons => [BotButton.Ok];

    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args.CharaModel);

    /// <summary>
    /// The button number plays no part: the answer is the hero chosen at that moment, or the one
    /// passed in if nothing was tapped.
    /// </summary>
    protected override IDialogResult Answer(int button) => new VIPRoomChangeChrDialog.DialogResult(_presenterMain.GetCharaModel());
}

public sealed class VIPRoomChangeChrPresenterMain(Roles roles, CharaModel selectCharaModel) : PresenterBase(roles)
{
    readonly VIPRoomChangeChrViewMain _viewMain = roles.View<VIPRoomChangeChrViewMain>();
    readonly CharaModel _altCharaModel = DomainModelManager.GetCharaModel(DearnessCommon.SecondForm)!;
    CClassType _selectClass = selectCharaModel.ClassModel.ClassType;
    /// <summary>
    /// Starts on the second form if that is the hero passed in; otherwise the lists would show the
    /// other form and no panel would carry the mark.
    /// </summary>
    bool _isSwitch = selectCharaModel.CharaId == DearnessCommon.SecondForm;

    public CharaModel GetCharaModel() => selectCharaModel;

    public override async Task Start(CancellationToken cancellationToken)
    {
        await _viewMain.SetUp(ClassTabAct, PanelBtnAct, ChangeCharaBtnAct, cancellationToken);
        ClassTabAct(_selectClass);
    }

    /// <summary>
    /// Keeps the tab as well as drawing it, so that a tap on a panel can redraw the same one.
    /// </summary>
    void ClassTabAct(CClassType classType) => _viewMain.Show(_selectClass = classType,
        DomainModelManager.GetCharaModelCollectionGroupIdAndCharaIdMatchByClassId((long)classType).ConvertAll(InShownForm), selectCharaModel);

    void PanelBtnAct(CharaModel hero)
    {
        selectCharaModel = hero;
        ClassTabAct(_selectClass);
    }

    void ChangeCharaBtnAct()
    {
        // Has to turn before InShownForm reads it. From the first form the lookup by group id is
        // then replaced by the second form; from the second form it is left as found.
        _isSwitch = !_isSwitch;
        PanelBtnAct(InShownForm(DomainModelManager.GetCharaModel(selectCharaModel.CharaGroupId)!));
    }

    CharaModel InShownForm(CharaModel hero) => _isSwitch && hero.CharaGroupId == _altCharaModel.CharaGroupId ? _altCharaModel : hero;
}

public sealed class VIPRoomChangeChrViewMain : ViewBase
{
    [Field] ClassTabs _classTab = null!;
    [Field] VIPRoomChangeChrItem[] _panel = null!;

    SpriteTable _charaPanelDic = null!;

    public Task SetUp(Action<CClassType> classTabAct, Action<CharaModel> panelBtnAct, Action changeCharaBtnAct, CancellationToken token)
    {
        _classTab.SetBtnAction(classTabAct);
        foreach (var panel in _panel) panel.SetPanalBtnAct(panelBtnAct, changeCharaBtnAct);
        var resources = new ResourceSet();
        // Registered before loading starts, so the pictures are released with the view even when
        // the load is cut short.
        Object.Token.Register(resources.Dispose);
        _charaPanelDic = SpriteTable.OfHeroes(resources, static hero => hero.GetPanelChr01Path());
        return resources.TaskAllLoad(token);
    }

    public void Show(CClassType classType, List<CharaModel> charaModels, CharaModel selected)
    {
        _classTab.PlaySelectAnim(classType);
        // Panels beyond the list are hidden: with 5 heroes, those from index 5 on. Zip below stops
        // at the shorter side, so the hidden ones are not filled.
        foreach (var (i, panel) in _panel.Index()) panel.Object.SetActive(i < charaModels.Count);
        foreach (var (panel, hero) in _panel.Zip(charaModels)) panel.SetCharaModel(hero, _charaPanelDic[hero.CharaId], hero == selected);
    }
}

public sealed class VIPRoomChangeChrItem : SelectableItem
{
    [Field] OskorButton _changeBtn = null!;
    [Field] OskorImage _panelImage = null!;
    [Field] Text _heroName = null!;
    [Field] CommonUISptiteNum01View _level = null!;

    CharaModel _model = null!;

    public void SetPanalBtnAct(Action<CharaModel> panelBtnAct, Action changeCharaBtnAct)
    {
        // Reads _model at the tap, so one binding serves whichever hero the panel shows by then.
        OnSelect.Bind(() => panelBtnAct(_model), Object.Token);
        _changeBtn.OnClickAsObservable().Bind(changeCharaBtnAct, Object.Token);
    }

    public void SetCharaModel(CharaModel hero, Sprite? picture, bool isSelect)
    {
        (_model, _panelImage.Sprite, IsSelect) = (hero, picture, isSelect);
        _heroName.Value = hero.CharaName;
        _level.SetValue(hero.DearnessLv);
        // Tests the group and not the hero's own id, so the button is there for each form within
        // that group.
        _changeBtn.Object.SetActive(hero.CharaGroupId == DearnessCommon.FirstForm);
    }
}
