/*
 * Joins the three parts behind the characters and hands each call to the one it concerns.
 * TaskUIController moves the band and the zone with the display, TaskPlayEffect starts the
 * inheritance light, and the setters pass on values and callbacks. The callbacks for the light and
 * the inherited effect should be set before an inheritance is played, since without them those
 * steps are left out.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The layer between the background and the characters: the band of the area, the glow of the bonus zone and the light of an inheritance.</summary>
public sealed class ResearchCharaEffectBackView : ResearchViewBase, IResearchViewIntoValue, IResearchViewDoubleSpeed
{
    [Field(Word = "band")] ResearchCharaEffectBackPartBandView researchCharaEffectBackPartBandView = null!;
    [Field(Word = "inheritance")] ResearchCharaEffectBacktInheritanceEffectView researchCharaEffectBacktInheritance = null!;
    [Field(Word = "zone")] ResearchCharaEffectBackBonusZoneView _researchCharaEffectBackBonusZoneView = null!;

    protected override IEnumerable<ICancellable> Members => [Band, Inheritance, Zone];
    ResearchCharaEffectBackPartBandView Band => researchCharaEffectBackPartBandView;
    ResearchCharaEffectBacktInheritanceEffectView Inheritance => researchCharaEffectBacktInheritance;
    ResearchCharaEffectBackBonusZoneView Zone => _researchCharaEffectBackBonusZoneView;

    /// <summary>
    /// The request list turns the key round: when the list comes in, the band goes out, and it
    /// returns when the list leaves. TurnConfirm brings the band in whatever the key, which does
    /// nothing if it is in already. The zone follows only Normal and Adv.
    /// </summary>
    public Task TaskUIController(UIDisplayType type, PlayKey key) => type switch
    {
        UIDisplayType.Normal or UIDisplayType.Adv => Task.WhenAll(TaskPlayAnimationPartBand(key), Zone.TaskPlayDisplay(key)),
        UIDisplayType.RequestList => TaskPlayAnimationPartBand(key == PlayKey.In ? PlayKey.Out : PlayKey.In),
        UIDisplayType.TurnConfirm => TaskPlayAnimationPartBand(PlayKey.In),
        _ => Task.CompletedTask,
    };

    /// <summary>
    /// An effect without an inheritance is done at once, so callers need not check for it.
    /// </summary>
    public Task TaskPlayEffect(DataEffect effect) => effect.Inheritance is { } inheritance ? Inheritance.TaskPlayEffect(inheritance) : Task.CompletedTask;
    public Task TaskPlayAnimationPartBand(PlayKey key) => Band.TaskPlayAnimation(key);
    public Task TaskDisplayBonusZone(bool isStart) => Zone.TaskPlayBonusZone(isStart);

    public void SetParameterValue(ResearchParameter parameter)
    {
        // Parameters without a back effect leave the number of the turn as it was.
        if (parameter.CharaBackEffect is { } back) SetPartNum(back.PartTurnParam.Turn);
    }

    public void SetPartNum(int turn) => Band.SetSpriteNums(turn);
    public void SetPartBandColor(CResearchArea area) => Band.SetColorSet(area);
    public void SetBonusZoneActiveView(List<IResearchViewBonusZoneActive> marks) => Zone.BonusZoneActives = marks;
    /// <summary>
    /// Is played in place of the glow when the display changes while no bonus zone is active.
    /// </summary>
    public void SetTaskPlayUpZone(Func<PlayKey, Task> play) => Zone.FuncTaskPlayUpZone = play;
    public void SetCharaLightAction(Action light) => Inheritance.SetCharaLightAction(light);
    public void SetAnyEffectTrigger(Func<DataEffect, Task> play) => Inheritance.SetAnyEffectTrigger(play);
    /// <summary>
    /// Only the inheritance light changes its speed; band and zone keep theirs.
    /// </summary>
    public void SetPlaySpeed(bool isDoubleSpeed) => Inheritance.SetAnimationSpeed(isDoubleSpeed);
}
