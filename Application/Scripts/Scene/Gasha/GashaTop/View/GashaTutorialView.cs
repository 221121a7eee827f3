/*
 * Shows the tutorial gacha with its own banner, logo and backgrounds in place of the strip. Init
 * connects the buttons, SetUp loads the pictures and starts the background cycle, and TutrialStart
 * plays the guide. Until the guide is over, taps on the two buttons do nothing. After that the
 * profile and the draw both run through StartWithoutFingers, which hides the pointing fingers for
 * the time of the dialog. A yes to the draw reports to the server, waits for the download and
 * leaves for the next scene.
 */
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The guide shows a new player the machine, and who may come out of it.</summary>
public sealed class GashaTutorialView : GashaTopViewBase
{
    [Field] SceneObject _tutorialUIRoot = null!, _tutorialEffectRoot = null!;
    [Field] GashaBannerItem _tutorialBanner = null!;
    [Field] OskorImage _tutorialLogo = null!;
    [Field] OskorButton _torixProfile = null!, _rollBtn = null!;
    [Field] TutorialFinger _fingerRoll = null!, _fingerProfile = null!;

    readonly TapGuard _taps = new();
    readonly Cancellation _backKeyTokenSource = new();
    GashaModel _tutorialModel = null!;
    /// <summary>
    /// The first opens the buttons once the guide has ended; the second holds the answer to the
    /// draw question and tells StartWithoutFingers not to bring the fingers back.
    /// </summary>
    bool _isExplanationEnd, _isMoveGasha;

    protected override int BgCount => 10;

    public override void Init()
    {
        base.Init();
        BannerStrip.SetActive(false);
        _tutorialUIRoot.SetActive(true);
        _tutorialEffectRoot.SetActive(true);
        _torixProfile.Clicked += TorixProfile;
        _rollBtn.Clicked += RollAct;
    }

    public override async Task SetUp(CancellationToken cancellationToken)
    {
        // Must be set before GetBgData is called, which takes the gacha's id from it.
        _tutorialModel = DomainModelManager.GetTutorialGashaModel();
        _tutorialBanner.Init(await Load(_tutorialModel.GetGashaBannerPath()), 0, _tutorialModel.GashaId);
        _tutorialBanner.SetSelect();
        _tutorialLogo.Sprite = await Load(_tutorialModel.GetLogoGashaPath());
        // All ten pictures are downloaded before the cycle starts, and the set is held until the
        // first one is on show.
        using var backgrounds = new ResourceSet();
        backgrounds.Add<Sprite>(Enumerable.Range(1, BgCount).Select(playNum => GetBgData(playNum)!.Resource));
        await backgrounds.Download(cancellationToken);
        await ShowFirstBg();

        Task<Sprite?> Load(string path) => ResourceManager.Load<Sprite>(path, cancellationToken, Object.Token);
    }

    /// <summary>
    /// Play runs the steps in the order of the chain. The logo is switched off for the guide and on
    /// again at its end, and both fingers are left showing, as StartWithoutFingers restores them
    /// later.
    /// </summary>
    public async Task TutrialStart()
    {
        // The guide stands where the name of the draw is.
        await new Guide().FilterOn().Clear().Wait(1).Do(() => _tutorialLogo.Enabled = false)
            .Enter(LinkPosition.PositionB, 117, Idol).Tap()
            .Do(_fingerRoll.DisplayLeftTop).Say(118, Joy)
            .Do(_fingerRoll.HiddenFinger).Do(_fingerProfile.DisplayLeftTop).Say(119, Fun)
            .Say(120, Joy)
            .Do(_fingerRoll.DisplayLeftTop).Motion(Dash).Leave().Do(() => _tutorialLogo.Enabled = true).FilterOff().Play(Object.Token);
        _isExplanationEnd = true;
        _backKeyTokenSource.CreateCancellationTokenSource(Object.Token);
        // The back key does the same as the profile button, and only from here on, until
        // OpenDialog cancels it.
        TapGuard.OnBackKey(TorixProfile, _backKeyTokenSource.Token);
    }

    /// <summary>
    /// Makes its data from the number alone: 1 slides, 2 fades, 3 slides, and so on. Number 11
    /// gives null, which sends the cycle back to 1.
    /// </summary>
    protected override GashaBgData? GetBgData(int playNum) => playNum > BgCount ? null : new(_tutorialModel.GashaId, playNum,
        playNum % 2 == 1 ? GashaBgData.Sliding : GashaBgData.Fading, PelsoPathGetter.GetGashaBgPath((int)CGashaCategory.Tutorial, playNum));

    void TorixProfile() => StartWithoutFingers(() => TorixProfileDialog.Open(Object.Token));
    void RollAct() => StartWithoutFingers(OpenDialog);

    void StartWithoutFingers(Func<Task> flow)
    {
        if (!_isExplanationEnd) return;
        _taps.Start(async () =>
        {
            _tutorialEffectRoot.SetActive(false);
            await flow();
            if (_isMoveGasha) return;
            _tutorialEffectRoot.SetActive(true);
            _fingerRoll.DisplayLeftTop();
            _fingerProfile.DisplayLeftTop();
        });
    }

    async Task OpenDialog()
    {
        // The answer is stored as well as tested, because StartWithoutFingers reads it when this
        // task ends.
        if (!(_isMoveGasha = await GashaCommon.AskTutorialDraw(Object.Token))) return;
        // Holds taps through the request and the download, until the next scene has been asked
        // for.
        using var hold = ScreenTapManager.HoldTap();
        await APITutorialMain.Request(Object.Token);
        await ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.GashaIngame, Object.Token);
        // Ends the back key's action before the scene changes, so that it can't open the profile
        // on the way out.
        _backKeyTokenSource.TaskCancel();
        GashaIngameScene.ToNextScene(new());
    }
}
