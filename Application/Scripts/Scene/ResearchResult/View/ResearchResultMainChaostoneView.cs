/*
 * Shows the score, the rank pictures and the gauge, and tells through IsWait whether the trigger
 * component has reported yet. SetResultData gives the gauge its starting fill, and the main view
 * then drives it through SetFillGauge.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.ResearchResult;

/// <summary>The new stone's score and rank, and how far it is from the next.</summary>
public sealed class ResearchResultMainChaostoneView : ResearchResultMainViewBase
{
    [Field] ResearchResultSpriteNumResultNum01View numScore = null!;
    [Field] OskorImage imageGauge = null!, _imageRankCurrent = null!, _imageRankNext = null!, _imageRankResult = null!;
    [Field] OskorColorSetController _colorSetControllerTwinkleNext = null!;
    [Field] OskorColorSetController[] _colorSetControllerTwinkleCurrents = null!;
    [Field] ResearchResultChaostoneTrigger trigger = null!;

    /// <summary>The rank has not landed yet.</summary>
    public bool IsWait { get; private set; } = true;

    public override void SetResultData(ResearchResultProgressData data)
    {
        numScore.SetSpriteValue(data.Score);
        _imageRankCurrent.Sprite = _imageRankResult.Sprite = data.ChaostoneRankCurrent.Sprite;
        _imageRankNext.Sprite = data.ChaostoneRankNext.Sprite;
        // A full gauge starts at 1 and stands still, while any other starts at 0 and is run up by
        // the main view.
        SetFillGauge(data.IsGaugeFull ? 1 : 0);
        _colorSetControllerTwinkleNext.applyingColorSetIndex = ResearchResultCommon.GetTwinkleColorIndex(data.ChaostoneRankNext.Rank);
        foreach (var twinkle in _colorSetControllerTwinkleCurrents)
            twinkle.applyingColorSetIndex = ResearchResultCommon.GetTwinkleColorIndex(data.ChaostoneRankCurrent.Rank);
    }

    public void SetFillGauge(float fill) => imageGauge.FillAmount = fill;

    /// <summary>
    /// IsWait turns false on the first trigger and nothing here sets it back, so one view serves
    /// one landing.
    /// </summary>
    protected override void OnCreated() => trigger.ActionTrigger = () => IsWait = false;

    /// <summary>Called by its motions.</summary>
    void PlaySE(int number) => ResearchResultCommon.PlaySE(number);
}
