using Pelso.Scene.Gasha.GashaIngame;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The guide shows a new player the machine, and who may come out of it.</summary>
public sealed class GashaTutorialView : ViewBase
{
    const int Backgrounds = 10;

    [Field] SceneObject _tutorialUIRoot = null!;
    [Field] GashaTopBgAnim _bgAnimEvent = null!;
    [Field] GashaBannerItem _tutorialBanner = null!;
    [Field] OskorImage _tutorialLogo = null!;
    [Field] OskorButton _torixProfile = null!, _rollBtn = null!;
    [Field] TutorialFinger _fingerRoll = null!, _fingerProfile = null!;

    public async Task SetUp(CancellationToken cancellationToken)
    {
        var gasha = DomainModelManager.GetTutorialGashaModel();
        _tutorialUIRoot.SetActive(true);
        _tutorialBanner.Init(await Load(gasha.GetGashaBannerPath()));
        _tutorialBanner.SetSelect(true);
        _tutorialLogo.Sprite = await Load(gasha.GetLogoGashaPath());
        var pictures = await Task.WhenAll(Enumerable.Range(1, Backgrounds).Select(n => Load(PelsoPathGetter.GetGashaBgPath((int)CGashaCategory.Tutorial, n))));
        _bgAnimEvent.Show([.. pictures.Select(static (picture, i) => new GashaBgData(picture, i % 2 == 0 ? GashaBgData.Sliding : GashaBgData.Fading))]);

        Task<Sprite?> Load(string path) => ResourceManager.Load<Sprite>(path, cancellationToken, Object.Token);
    }

    public async Task TutrialStart()
    {
        await new Guide().FilterOn().Clear().Wait(1)
            .Enter(LinkPosition.PositionB, 117, Idol).Tap()
            .Do(_fingerRoll.DisplayLeftTop).Say(118, Joy)
            .Do(_fingerRoll.HiddenFinger).Do(_fingerProfile.DisplayLeftTop).Say(119, Fun)
            .Say(120, Joy)
            .Do(_fingerRoll.DisplayLeftTop).Motion(Dash).Leave().FilterOff().Play(Object.Token);
        var taps = new TapGuard(Object.Token);
        taps.Bind(_torixProfile.OnClickAsObservable().Merge(taps.BackKey()), () => WithoutFingers(static token => TorixProfileDialog.Open(token)));
        taps.Bind(_rollBtn, () => WithoutFingers(OpenDialog));
    }

    async Task WithoutFingers(Func<CancellationToken, Task> flow)
    {
        _fingerRoll.HiddenFinger();
        _fingerProfile.HiddenFinger();
        await flow(Object.Token);
        if (SceneManager.IsMoving) return;
        _fingerRoll.DisplayLeftTop();
        _fingerProfile.DisplayLeftTop();
    }

    static async Task OpenDialog(CancellationToken token)
    {
        if (!await GashaCommon.AskTutorialDraw(token)) return;
        using var hold = ScreenTapManager.HoldTap();
        await APITutorialMain.Request(token);
        await ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.GashaIngame, token);
        GashaIngameScene.ToNextScene(new());
    }
}
