/*
 * Runs the result as one chain of awaited steps: the stone's entrance and gauge, the first page,
 * then Result03, Result04 and Result05, and at the end two dialogs. TaskPlayProgress drives the
 * chain, the parts show data and play their motions, and the waits for taps, the next button and
 * auto mode are in the other half of the class. The intercept and both dialog functions are null
 * until set, so they must be given before the chain starts.
 */
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>Plays the result from the new stone to the last gauge.</summary>
public sealed partial class ResearchResultMainView : CancellableView
{
    const int RankUpVoice = 67;

    [Field] ResearchResultMainChaostoneChrCardView _chaostoneChrCardView = null!;
    [Field] ResearchResultMainChaostoneChrView chaostoneChrView = null!;
    [Field] ResearchResultMainChaostoneView chaostoneView = null!;
    [Field] ResearchResultMainChrView chrView = null!;
    [Field] ResearchResultMainCommonView commonView = null!;
    [Field] ResearchResultMainRightView rightView = null!;
    [Field] ResearchResultMainRightBottomView rightBottomView = null!;
    Func<Task<bool>> _funcTaskChaostoneIntercept = null!;

    public Func<Task> FuncTaskOpenReleaseDialog { get; set; } = null!;
    public Func<Task> FuncTaskOpenFollowDialog { get; set; } = null!;
    public ResearchResultMainRightView RightView => rightView;
    public ResearchResultMainRightBottomView RightBottomView => rightBottomView;

    public void SetData(ResearchResultProgressData data)
    {
        foreach (var part in (ResearchResultMainViewBase[])[chaostoneView, chrView, rightView]) part.SetResultData(data);
    }

    public void SetDropCampaignActive(bool isActive) => rightView.SetResult03Campaign(isActive);
    public void SetRightBottomHiddenDisassembly(bool isHidden) => rightBottomView.SetHiddenDisassembly(isHidden);
    public void SetChaostoneIntercept(Func<Task<bool>> intercept) => _funcTaskChaostoneIntercept = intercept;
    public void SetChrSprite(Sprite? sprite) => chrView.SetSprite(sprite);
    /// <summary>
    /// Call this after SetChasotoneIcon if the model is to stay, since a card sprite given there
    /// turns the flat picture back on.
    /// </summary>
    public void SetEvoLive2D(string path) => _chaostoneChrCardView.SetEvoLive2d(path);

    public void SetChasotoneIcon(Func<Transform, ChaostoneIcon01View> create, Sprite? icon, ChaostoneModel stone, Sprite? card)
    {
        chaostoneChrView.CreateChaostoneData(create, icon, stone);
        rightView.CreateChaostoneData(create, icon, stone);
        _chaostoneChrCardView.CreateChaostoneData(card, stone);
    }

    public async Task<ResultType> TaskPlayProgress(ResearchResultProgressData data)
    {
        SetRightBottomHiddenDisassembly(true);
        await TaskPresentChaostone(data);
        await TaskFirstPage();
        // Nothing plays the buttons out before TaskTurnPage, so they stay on screen from the first
        // page and the next wait needs no WithButtons.
        await rightView.TaskDisplaySwitch(DisplayType.Result01, PlayKey.Out);
        await rightView.TaskDisplaySwitch(DisplayType.Result03, PlayKey.In);
        await TaskWaitNextButton();

        await TaskTurnPage(DisplayType.Result03, DisplayType.Result04);
        // The index i picks the support card's gauge, so SupportCards must be in the order of the
        // gauges. The main card is put in front afterwards and does not shift the indices.
        await TaskRunGauges(data.SupportCards.Select((card, i) => new GaugeData(card.Gain, step => rightView.SetResult04SupportCardGauge(step, i)))
            .Prepend(new(data.MainCard.Gain, rightView.SetResult04MainCardGauge)));
        await WithButtons(TaskWaitNextButton);

        chrView.ShowHero();
        await TaskTurnPage(DisplayType.Result04, DisplayType.Result05);
        rightView.SetResult05UserRankCountUpAction(() => SoundManager.PlayVoice01Type01((int)data.Hero.Chara, RankUpVoice, null));
        await TaskRunGauges(
        [
            new(data.Deames.Gain, rightView.SetResult05DemessGauge), new(data.DearnessClass.Gain, rightView.SetResult05DearnessClassGauge),
            new(data.UserRank.Gain, rightView.SetResult05UserRankGauge),
        ]);
        await FuncTaskOpenReleaseDialog();
        await FuncTaskOpenFollowDialog();
        return ResultType.Home;
    }

    public async Task<ResultType> TaskPlayProgresSecondDefault()
    {
        // Comes before the wait because auto mode would otherwise press the button by itself after
        // a second, even when SetActiveAuto was told that the last press is the player's.
        AutoStop();
        await WithButtons(TaskWaitNextButton);
        return ResultType.Home;
    }

    /// <summary>Takes one block of the tap gate, which the guide gives back.</summary>
    public async Task<ResultType> TaskPlayProgresSecondTutorial()
    {
        ScreenTapManager.DisableTap();
        await rightBottomView.TaskPlayAanimation(PlayKey.In);
        return ResultType.Home;
    }

    async Task TaskPresentChaostone(ResearchResultProgressData data)
    {
        // The arms are tried from the top, so a rank above S also gets 13 and one below B gets 16.
        SoundManager.PlayVoice01Type02((int)data.Hero.Chara, data.ChaostoneRankCurrent.Rank switch
        {
            >= CChaostoneRank.S => 13,
            >= CChaostoneRank.A => 14,
            >= CChaostoneRank.B => 15,
            _ => 16,
        }, null);
        // Play runs up to its first real wait at once, so the card's object is already active when
        // the effect starts on the next line. Awaiting the entrance first would hold the effect
        // back until the motion is over.
        var entrance = Play(PlayKey.In, _chaostoneChrCardView, chaostoneView, chaostoneChrView);
        _chaostoneChrCardView.PlayCardEffect(Token);
        await entrance;
        if (!data.IsGaugeFull) await TaskWithTouchSkip(share => chaostoneView.SetFillGauge(ResearchResultCommon.GaugeExpoOut(share, 1, 0, data.GaugeEndFill)));
        // Needed on both paths: the run stops before a share of 1 is ever passed on, whether by a
        // press or by time, and a full gauge has no run at all.
        chaostoneView.SetFillGauge(data.GaugeEndFill);
        if (!data.IsGaugeFull) ResearchResultCommon.StopSE();
        await TaskWaitTap();
    }

    /// <summary>The icon's flight calls the page in; a flight that does not is followed by it.</summary>
    async Task TaskFirstPage()
    {
        Task? entry = null;
        // Set before the flight is played, so that an early trigger is not lost. The ??= keeps the
        // first entry, and a second trigger during the flight does not start the page again.
        chaostoneChrView.SetAnimationTrigger(() => entry ??= Enter());
        await Play(PlayKey.Out, chaostoneView, chaostoneChrView, _chaostoneChrCardView);
        // Page, hero and wait run side by side, so this ends with the slowest of them and a quick
        // press does not cut the motions short.
        await Task.WhenAll(entry ?? Enter(), chrView.TaskPlayAanimation(PlayKey.In), WithButtons(async () =>
        {
            // A true answer from the intercept stands in for the press on the next button.
            if (!await _funcTaskChaostoneIntercept()) await TaskWaitNextButton();
        }));

        Task Enter() => Task.WhenAll(
            Play(PlayKey.In, rightView, commonView), rightView.TaskDisplaySwitch(DisplayType.Result01, PlayKey.On), rightView.TaskPlayResult01Chaostone());
    }

    /// <summary>A press counts from the moment at which the button can be seen.</summary>
    Task WithButtons(Func<Task> wait) => Task.WhenAll(rightBottomView.TaskPlayAanimation(PlayKey.In), wait());

    /// <summary>
    /// The old page and the buttons leave together before the new page enters. The buttons are not
    /// brought back here, so the caller plays them in after the gauges have run.
    /// </summary>
    async Task TaskTurnPage(DisplayType from, DisplayType to)
    {
        await Task.WhenAll(rightView.TaskDisplaySwitch(from, PlayKey.Out), rightBottomView.TaskPlayAanimation(PlayKey.Out));
        await rightView.TaskDisplaySwitch(to, PlayKey.In);
    }

    async Task TaskRunGauges(IEnumerable<GaugeData> all)
    {
        // Made into a list once, so that the lazy query does not build new gauges on each frame.
        // If all of them are at their maximum the list is empty, yet the run still lasts until a
        // press or the end of its time.
        var gauges = all.Where(static gauge => !gauge.IsDefaultGaugeMax).ToList();
        await TaskWithTouchSkip(share => gauges.ForEach(gauge => gauge.Update(share)));
        // After a press the last share may be far below 1, so each gauge that ran is settled here.
        gauges.ForEach(static gauge => gauge.Fix());
    }

    static Task Play(PlayKey key, params ResearchResultMainViewBase[] parts) => Task.WhenAll(Array.ConvertAll(parts, part => part.TaskPlayAanimation(key)));
}
