/*
 * Shows the stored home screen settings and opens a picker for each of hero, room and music. A
 * confirmed choice goes to Request, which sends it together with the stored values of everything
 * else, and UpdateDialog then redraws from the setting model. The presenter owns one set of loaded
 * pictures at a time and swaps it on each redraw. The first redraw is part of Prepare, so the
 * dialog's pictures are loaded there.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Shows hero, room and music of the home screen, and saves each change at once.</summary>
public sealed class HomeSettingDialog()
    : DialogBase<HomeSettingDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single, Folder + "Dialog_HomeSetting.prefab")
{
    /// <summary>
    /// Shared by the pickers opened from here, which put their own prefab name after it, so the
    /// final slash is needed.
    /// </summary>
    internal const string Folder = "Application/Resource/UI/Common/Prefab/Dialog/HomeSetting/";

    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSetting");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<HomeSettingDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult : IDialogResult;
}

public sealed class HomeSettingDialogFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new HomeSettingDialogPresenterMain(Roles);
    protected override IDialogResult Answer(int button) => new HomeSettingDialog.DialogResult();
}

public sealed class HomeSettingDialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly HomeSettingDialogViewMain _viewMain = roles.View<HomeSettingDialogViewMain>();
    readonly HomeSettingModel _settingModel = DomainModelManager.GetHomeSettingModel();
    /// <summary>
    /// The set now on the screen; UpdateDialog replaces it and disposes the one before.
    /// </summary>
    ResourceSet _pictures = new();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The lambda reads the field when the token is cancelled, so it disposes the set in use at
        // that time, not the empty one held now.
        Token.Register(() => _pictures.Dispose());
        BindPicker(_viewMain.ButtonSelectChr, async () =>
        {
            // Null means nobody was chosen, and then nothing is sent. The costume alone is passed
            // on, since it stands for its hero too.
            if (await HomeSettingSelectCharaDialog.Open(_settingModel.CharaModel!, Token) is { } chosen) await Request(modelCostume: chosen.CostumeModel);
        });
        BindPicker(_viewMain.ButtonSelectBg, async () =>
        {
            // The room and its flag come from the same dialog and are sent together, even if only
            // one of them was changed.
            if (await HomeSettingSelectBgDialog.Open(Token) is { IsCancel: false } chosen)
                await Request(bgId: chosen.HomeBgModel.BgId, isChange: chosen.IsChangeBg);
        });
        BindPicker(_viewMain.ButtonSelectBgm, async () =>
        {
            if (await HomeSettingSelectBgmDialog.Open(Token) is { IsCancel: false } chosen) await Request(bgmId: chosen.HomeBgmModel!.BGMId);
        });
        return UpdateDialog();
    }

    /// <summary>
    /// The tab sound is played here, so Bind is told to add none of its own.
    /// </summary>
    void BindPicker(Observable<Unit> taps, Func<Task> pick) => Bind(taps, () =>
    {
        SoundManager.PlaySeTabClick();
        return pick();
    }, DialogButtonSEType.None);

    /// <summary>What is not named is sent as it is stored.</summary>
    async Task Request(CostumeLive2DModel? modelCostume = null, long? bgId = null, bool? isChange = null, long? bgmId = null)
    {
        // Null stands for "keep what is stored". Picking only a tune with id 7 sends 7 with the
        // stored costume, room and flag. As isChange is nullable, a chosen false is still sent as
        // false and not replaced by the stored value.
        await APIUserHome.Request(modelCostume ?? _settingModel.CostumeLive2DModel!, bgId ?? _settingModel.BgId, isChange ?? _settingModel.IsChangeBg,
            bgmId ?? _settingModel.BGMId, Token);
        // The redraw reads the setting model and not the choice, so it has to wait until the
        // request is through.
        await UpdateDialog();
    }

    async Task UpdateDialog()
    {
        // Taps stay blocked until this method is left, also when loading throws.
        using var hold = ScreenTapManager.HoldTap();
        // The old pictures are on the screen until the new ones have come.
        using var old = _pictures;
        // The former set is held by old, so the field can take a fresh one. Leaving the method
        // disposes old first and releases the taps after it; if loading fails, the new set stays
        // in the field for the callback registered in Prepare.
        _pictures = new();
        _pictures.Add<Sprite>(_settingModel.CharaModel!.GetSDIcon01Path(), sprite => _viewMain.ImageSdIcon.Sprite = sprite);
        _pictures.Add<Sprite>(_settingModel.CostumeLive2DModel!.GetCostumeDearnessIconPath(), sprite => _viewMain.ImageCostume.Sprite = sprite);
        _pictures.Add<Sprite>(_settingModel.HomeBgModel!.GetBgThumbnailPath(), sprite => _viewMain.ImageBg.Sprite = sprite);
        // The texts are set only after this wait, so a new name does not stand beside an old
        // picture while loading goes on.
        await _pictures.TaskAllLoad(Token);
        _viewMain.TextCharaName.Value = _settingModel.CharaModel.CharaName;
        _viewMain.TextCostume.Value = _settingModel.CostumeLive2DModel.CostumeName;
        _viewMain.TextBg.Value = _settingModel.HomeBgModel.BgName;
        // Music may be unset, which gives an empty text; hero, costume and room are taken to be
        // present.
        _viewMain.TextBgm.Value = _settingModel.HomeBGMModel?.BGMName ?? "";
    }
}

public sealed class HomeSettingDialogViewMain : ViewBase
{
    [Field] OskorButton _buttonSelectChr = null!, _buttonSelectBg = null!, _buttonSelectBgm = null!;
    [Field] OskorImage _imageSdIcon = null!, _imageCostume = null!, _imageBg = null!;
    [Field] Text _textCharaName = null!, _textCostume = null!, _textBg = null!, _textBgm = null!;

    public OskorImage ImageSdIcon => _imageSdIcon;
    public OskorImage ImageCostume => _imageCostume;
    public OskorImage ImageBg => _imageBg;
    public Text TextCharaName => _textCharaName;
    public Text TextCostume => _textCostume;
    public Text TextBg => _textBg;
    public Text TextBgm => _textBgm;
    public Observable<Unit> ButtonSelectChr => _buttonSelectChr.OnClickAsObservable();
    public Observable<Unit> ButtonSelectBg => _buttonSelectBg.OnClickAsObservable();
    public Observable<Unit> ButtonSelectBgm => _buttonSelectBgm.OnClickAsObservable();
}
