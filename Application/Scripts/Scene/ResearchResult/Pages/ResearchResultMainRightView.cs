/*
 * Holds the pages on the right and passes data, gauge steps and animations to the one concerned.
 * Pages are looked up by class or by display type in one array, which ViewSwitch can change by
 * putting another page of drops in. That has to happen before SetResultData, or the new page stays
 * unfilled. Afterwards TaskDisplaySwitch shows one page at a time, and the gauge setters reach
 * their page through the lookups.
 */
using static Pelso.Scene.ResearchResult.ResearchResultDefine;

namespace Pelso.Scene.ResearchResult;

/// <summary>The pages at the right, of which one is seen at a time.</summary>
public sealed class ResearchResultMainRightView : ResearchResultMainViewBase
{
    /// <summary>
    /// A page that ViewSwitch has replaced is no longer in here, so this view neither fills, shows
    /// nor hides it from then on.
    /// </summary>
    [Field] ResearchResultMainRightResultBase[] rightResultBases = null!;
    /// <summary>
    /// Stays null until CreateChaostoneData has made an icon; the stone's page then plays without a
    /// rank animation.
    /// </summary>
    Action? _actionPlayChoastoneRank;

    ResearchResultMainRightResult01View Result01View => GetResultView<ResearchResultMainRightResult01View>();
    ResearchResultMainRightResult04View Result04View => GetResultView<ResearchResultMainRightResult04View>();
    ResearchResultMainRightResult05View Result05View => GetResultView<ResearchResultMainRightResult05View>();

    /// <summary>
    /// Matches derived classes too, so a replaced page of drops is still found as
    /// ResearchResultMainRightResult03View. Throws when no page fits.
    /// </summary>
    public TPage GetResultView<TPage>() => rightResultBases.OfType<TPage>().First();

    public override void SetResultData(ResearchResultProgressData data) => Array.ForEach(rightResultBases, page => page.SetResultData(data));

    public void CreateChaostoneData(Func<Transform, ChaostoneIcon01View> create, Sprite? sprite, ChaostoneModel stone)
    {
        var icon = ResearchResultCommon.ShowChaostone(create(Result01View.LinkChaostoneIcon), sprite, stone);
        // Keeps the new icon and its stone together for later, since the rank animation may start
        // only after the page's own.
        _actionPlayChoastoneRank = () => icon.PlayChaostoneRankAnimation(stone);
    }

    public async Task TaskPlayResult01Chaostone()
    {
        // The rank animation waits for the stone to come in. It is started as a plain action, so
        // this task does not wait for its end.
        await Result01View.TaskPlayChaostone(PlayKey.In);
        _actionPlayChoastoneRank?.Invoke();
    }

    public Task TaskDisplaySwitch(DisplayType type, PlayKey key)
    {
        // The page is made active before its animation is asked for. The type needs a page in the
        // array: without one all pages are hidden here and First throws.
        foreach (var page in rightResultBases) page.SetActive(page.DisplayType == type);
        return rightResultBases.First(page => page.DisplayType == type).TaskPlayAanimation(key);
    }

    /// <summary>Puts another page of drops in the place of the usual one.</summary>
    public void ViewSwitch(ResearchResultMainRightResult03View drops) =>
        rightResultBases = Array.ConvertAll(rightResultBases, page => page.DisplayType == drops.DisplayType ? drops : page);

    public void DisplayResult05Off() => Result05View.SetActive(false);
    public void SetResult03Campaign(bool isActive) => GetResultView<ResearchResultMainRightResult03View>().SetCampaignActive(isActive);
    public void SetResult04MainCardGauge(ResearchResultGauge step) => Result04View.SetMainCardGauge(step);
    public void SetResult04SupportCardGauge(ResearchResultGauge step, int index) => Result04View.SetSupportCardGauge(step, index);
    public void SetResult05DemessGauge(ResearchResultGauge step) => Result05View.SetDemssGauge(step);
    public void SetResult05DearnessClassGauge(ResearchResultGauge step) => Result05View.SetDearnessClassGauge(step);
    public void SetResult05UserRankGauge(ResearchResultGauge step) => Result05View.SetUserRankGauge(step);
    public void SetResult05UserRankCountUpAction(Action action) => Result05View.SetUserRankUpAction(action);
}
