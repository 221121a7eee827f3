/*
 * Takes pictures of the effects of a run while they play. EffectSample opens an EffectStage,
 * builds the record, starts the effect without waiting for its end and lets Pose wait until the
 * chosen moment; its subclasses only supply record and moment, through EffectRecords or the Create
 * methods of ResearchParameter. EffectNextSample lays out a single view without a stage, and
 * EffectsOfTrainingSample goes through a real run instead, by taps.
 */
using Pelso.Scene.Research;
using static Pelso.Playtest.Samples.EffectRecords;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Playtest.Samples;

/// <param name="moment">seconds into the effect at which its picture is taken</param>
public abstract class EffectSample(Func<EffectStage, Task<ResearchParameter>> record, double moment = .5) : Sample
{
    /// <summary>
    /// For records that need nothing from the stage. The delegate still runs only when the sample
    /// is opened, not when it is constructed.
    /// </summary>
    protected EffectSample(Func<ResearchParameter> record, double moment = .5) : this(_ => Task.FromResult(record()), moment) { }

    public override bool IsPiece => true;

    public override async Task Open(Walk walk)
    {
        var stage = new EffectStage();
        // The stage must be open first, as the record may load its pictures through it and Play
        // needs both layers in place.
        await stage.Open();
        // Only the record is awaited. Waiting for Play as well would let the effect run out before
        // Pose could reach its moment.
        stage.Play(await record(stage)).Forget(Name);
    }

    public override Task Pose(Walk walk) => walk.Wait(moment);
}

public sealed class EffectStartSample() : EffectSample(() => CreateEffectParamenter(PlayEffect.ResearchStart));
public sealed class EffectAmuletSample() : EffectSample(() => CreateEffectParamenter(PlayEffect.AmuletChaostone));
public sealed class EffectStartSkillSample() : EffectSample(() => CreateEffectParamenter(PlayEffect.StartSkillGet));
public sealed class EffectEpisodeUpSample() : EffectSample(() => CreateEffectParamenter(PlayEffect.SupportEpUp));
public sealed class EffectInheritanceSample() : EffectSample(() => CreateInheritanceParameter(Gains(30)), 1.1);
public sealed class EffectPartSample() : EffectSample(() => CreatePartTurnEffect(2, 1, true, false));
public sealed class EffectTurnSample() : EffectSample(() => CreatePartTurnEffect(1, 12, false, false));
public sealed class EffectZoneTurnSample() : EffectSample(() => CreatePartTurnEffect(2, 7, false, true));
public sealed class EffectZoneStartSample() : EffectSample(() => CreateBonusZoneEffect(true));
public sealed class EffectZoneEndSample() : EffectSample(() => CreateBonusZoneEffect(false));
public sealed class EffectSuccessSample() : EffectSample(stage => stage.Training(AreaPlaceEffectType.Success));
public sealed class EffectGreatSuccessSample() : EffectSample(stage => stage.Training(AreaPlaceEffectType.GreaatSuccess));
public sealed class EffectFailureSample() : EffectSample(stage => stage.Training(AreaPlaceEffectType.Failure));
public sealed class EffectBondSuccessSample() : EffectSample(stage => stage.Training(AreaPlaceEffectType.SuccessWithBond, 1));
/// <summary>
/// Asks for 4 supports, as many as the stage holds; a larger number would add nobody.
/// </summary>
public sealed class EffectBondGreatSuccessSample() : EffectSample(stage => stage.Training(AreaPlaceEffectType.GreatSuccessWithBond, 4));
public sealed class EffectRequestSample() : EffectSample(() => CreateRequestSuccessEffect(true, (CChara)1), 1);
public sealed class EffectRequestFailureSample() : EffectSample(() => CreateRequestSuccessEffect(false, (CChara)1), 1);
public sealed class EffectHeartsSample() : EffectSample(() => CreateHeartEffect(CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow), .3);
public sealed class EffectGainsSample() : EffectSample(() => Gains(26, 8, 120, -5), .65);
public sealed class EffectBondsSample() : EffectSample(stage => stage.Bonds(), .7);
public sealed class EffectHealSample() : EffectSample(() => Heal(40));
public sealed class EffectMoodSample() : EffectSample(() => CreateMentalEffect((CResearchMentalType.Good, CResearchMentalType.Excellent)));
public sealed class EffectMoodDownSample() : EffectSample(() => CreateMentalEffect((CResearchMentalType.Normal, CResearchMentalType.Slump)));
public sealed class EffectPlaceSample() : EffectSample(() => CreatePlaceLevelUpEffect(CAttributeType.Green));
public sealed class EffectDropSample() : EffectSample(() => CreateDropItemEffect(CResearchItemDropRarity.R, null), .35);
public sealed class EffectEventDropSample() : EffectSample(() => EventDrop(), .35);
/// <summary>
/// The record is made first and then filled by WithSkills with the first 3 skills of the
/// collection; the level-up below takes only 1.
/// </summary>
public sealed class EffectSkillSample() : EffectSample(stage => stage.WithSkills(CreateGetChaoskillRight(), 3));
public sealed class EffectSkillLevelSample() : EffectSample(stage => stage.WithSkills(CreateSkillLevelUpEffect(), 1));
public sealed class EffectPartSkillSample() : EffectSample(stage => stage.PartSkills());
public sealed class EffectSupportSample() : EffectSample(stage => stage.Support());
public sealed class EffectEpisodeSample() : EffectSample(stage => stage.Episode());
public sealed class EffectCheckSample() : EffectSample(() => Check(true), 2);
public sealed class EffectCheckFailureSample() : EffectSample(() => Check(false), 2);

public sealed class EffectNextSample : PartSample
{
    /// <summary>
    /// Starts the view's effect without awaiting it, so that laying out ends while the effect is
    /// still playing.
    /// </summary>
    protected override async Task Lay() =>
        (await Place<ResearchEffectNextView>(EffectStage.Parts + "Effect/Next.prefab")).TaskPlayEffect(new(PlayEffect.Next)).Forget(Name);
}

/// <summary>The effects of a training in a real run, from the tap that confirms it.</summary>
public sealed class EffectsOfTrainingSample : Sample
{
    public override Task Prepare(Walk walk) => Runs.To(2, 7);

    public override bool IsPiece => true;

    public override Task Open(Walk walk) => walk.OpenRun(Runs.Current);

    /// <summary>
    /// Borrows the check of another sample, made only for this question: Sample itself would answer
    /// false, while that one looks for the fade of ResearchScene.
    /// </summary>
    public override bool IsSeen => new ResearchSample().IsSeen;

    public override async Task Pose(Walk walk)
    {
        // The second tap on buttonArea is the one that confirms; the first only chooses the place.
        // The base pose then waits one second, into the effects.
        foreach (var control in (string[])["buttonResearchArea", "buttonArea", "buttonArea"]) await walk.Tap(control);
        await base.Pose(walk);
    }
}
