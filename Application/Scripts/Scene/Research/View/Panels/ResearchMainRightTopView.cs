/*
 * Shows what the player has to reckon with on the run screen: energy, mood, boxes found by rarity,
 * and whether a bonus holds. Energy, mood colour and box counts are written straight to their
 * parts, while a change of mood goes through a motion that calls back at the right moment. The two
 * bonuses share one animated frame: each has its own flag, and the frame is in as long as either
 * flag is set.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Energy, mood, the boxes found, and a frame for the bonuses that hold.</summary>
public sealed class ResearchMainRightTopView : ResearchMainButtonPanel, IResearchViewBonusZoneActive
{
    [Field] Animator animMental = null!, _animUpZone = null!;
    [Field] ResearchMentalAnimationEvent mentalAnimationEvent = null!;
    [Field] OskorImage imageEnergy = null!, imageEnergyDecrease = null!;
    [Field] OskorText _textEnergy = null!, _textMental = null!;
    [Field] Transform _transformDropNormal = null!, _transformDropRare = null!;
    [Field] ResearchSpriteNumCommonUINum01View _dropNumNormal = null!, _dropNumRate = null!;
    [Field] OskorButton _button = null!;
    [Field] SceneObject _objectBonusZone = null!, _objectSupportEpUp = null!;
    [Field] OskorColorSetController[] oskorColorSetControllers = null!;

    /// <summary>
    /// Both are set before TaskActiveUpZone runs, since the argument is evaluated first. That
    /// method relies on finding the new state here.
    /// </summary>
    bool _isBonusUpActive, _isSupportEpUpActive;

    protected override (OskorButton, CommandAction)[] Buttons => [(_button, CommandAction.MentalDetail)];
    bool IsUpZoneActive => _isBonusUpActive || _isSupportEpUpActive;

    /// <param name="decrease">where the gauge stands before the cost that is being considered</param>
    public void SetGauge(ushort current, ushort decrease, ushort max)
    {
        // The fill named for the decrease takes current, while the main fill and the number take
        // decrease. With current 80 and decrease 60 the main bar and the text stand at 60, and the
        // other bar at 80.
        imageEnergyDecrease.FillAmount = ResearchCommon.GetNormalizedValue(current, max);
        imageEnergy.FillAmount = ResearchCommon.GetNormalizedValue(decrease, max);
        _textEnergy.Value = $"{decrease}";
    }

    public void SetMentalColor(CResearchMentalType mood)
    {
        // Moods count from 1 and colour sets from 0. Mood 3 takes colour set 2 and the text
        // Mental_03.
        foreach (var colors in oskorColorSetControllers) colors.applyingColorSetIndex = (int)mood - 1;
        _textMental.Value = StringCategory.UIResearch.Text($"Mental_{(int)mood:D2}");
    }

    public Task TaskPlayMental(ResearchParameter.DataUi ui)
    {
        // Set before the motion starts, because the motion raises the event. The mood is read from
        // ui only when that happens.
        mentalAnimationEvent.Changed = () => SetMentalColor(ui.Mental!.MentalType);
        // Two rises in a row use the same state, so the motion has to be allowed to play again.
        return TaskPlay(animMental, ui.Mental!.IsUp ? "Mental_Up" : "Mental_Down", true);
    }

    public void SetItemDropNum(CResearchItemDropRarity rarity, int num) =>
        (rarity switch { CResearchItemDropRarity.N => _dropNumNormal, CResearchItemDropRarity.R => _dropNumRate, _ => null })?.SetSpriteValue(num);

    public (Transform Normal, Transform Rare) GetDropItemTransform() => (_transformDropNormal, _transformDropRare);
    public void BonusZoneActive(bool isActive) => TaskActiveUpZone(_isBonusUpActive = isActive).Forget();
    public void SupportEpUpActive(bool isActive) => TaskActiveUpZone(_isSupportEpUpActive = isActive).Forget();
    public Task TaskPlayUpZone(PlayKey key) => IsUpZoneActive ? TaskPlay(_animUpZone, key) : Task.CompletedTask;

    /// <summary>The last mark stays until the frame has gone.</summary>
    async Task TaskActiveUpZone(bool isActive)
    {
        // Reached with both flags down only when the last bonus ends. If one of two ends, the
        // frame stays and only its mark goes.
        if (!IsUpZoneActive) await TaskPlay(_animUpZone, PlayKey.Out);
        _objectBonusZone.SetActive(_isBonusUpActive);
        _objectSupportEpUp.SetActive(_isSupportEpUpActive);
        // With the frame already in, as when a second bonus joins the first, TaskPlay returns at
        // once and only the marks change.
        if (isActive) await TaskPlay(_animUpZone, PlayKey.In);
    }
}
