/*
 * Speaks over a paused effect and then lets it go on. The presenter hands these methods to the
 * place and request models, to be called with the parameter being played. A method picks the
 * paused part of that parameter and a short Guide; Release plays the Guide and frees the part.
 * That part must be present, since the null-forgiving marks check nothing.
 */
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>What the guide says while an effect stands still. She takes the corner in which she does not hide it.</summary>
public sealed partial class ResearchModelProgressControllerTutorial
{
    /// <summary>
    /// Only the heart case releases an effect. The other sets the bottom number, talks through the
    /// masked attributes and simply ends its task.
    /// </summary>
    public Task TaskSpotEffectWait(ResearchParameter parameter, bool isHeart) => isHeart
        ? Release(parameter.Effect!.Heart!, Aside().Enter(PositionC, Guide.Text(190, data.MainChara), Fun).Tap().Exit())
        : new Guide().FilterOn().Do(() => ActionSetBottomNum(data.Attribute.AttributeValueSet))
            .Enter(PositionB, 191, Fun).Then(MaskOn(MaskTargetType.TextBox, MaskTargetType.Attribute)).Tap()
            .Do(Finger(MaskTargetType.Attribute)).Say(132, Fun).Say(133, Fun).Say(134, Joy)
            .Do(Finger(MaskTargetType.Attribute, false)).Then(MaskOff(MaskTargetType.TextBox, MaskTargetType.Attribute))
            .Motion(Dash).Exit().Help(18).Play(Token);

    /// <param name="count">which of the turn's three pauses, from 0</param>
    public Task TaskSkillEffectWait(ResearchParameter parameter, int count) => count switch
    {
        0 => Release(parameter.Effect!.SupportSkill!, Aside().Enter(PositionB, 198, Fun).Tap().Say(199, Fun).Say(200, Joy).Exit()),
        1 => Release(parameter.Effect!.AreaResult!, Aside().Enter(PositionD, 201, Joy).Tap().Exit()),
        _ => Release(parameter.Effect!.AttributeAmount!, Aside().Enter(PositionC, 202, Fun).Tap().Exit().Help(19)),
    };

    /// <summary>
    /// A parameter with a support episode has that one released; without one, GetSkill must be set.
    /// </summary>
    public Task TaskReplayEffectWait(ResearchParameter parameter) => parameter.Effect!.AreaSupportEpisode is { } meeting
        ? Release(meeting, Aside().Enter(PositionA, 207, Fun).Tap().Exit())
        : Release(parameter.Effect.GetSkill!, Aside().Enter(PositionA, 208, Fun).Tap().Say(209, Fun).Say(210, Fun).Say(211, Fun).Exit().Help(20));

    public Task TaskResearchRequestEffectWait(ResearchParameter parameter) =>
        Release(parameter.Effect!.AttributeAmount!, Aside().Enter(PositionC, 226, Fun).Tap().Exit().Help(21));

    public Task TaskBondEffectWait(ResearchParameter parameter) =>
        Release(parameter.Effect!.AttributeAmount!, Aside().Enter(PositionC, 235, Fun).Tap().Say(236, Fun).Say(237, Fun).Exit());

    /// <summary>
    /// The release is added as the last step, behind Exit and Help, so the effect is held for the
    /// whole talk. ActionRelease is read only then.
    /// </summary>
    Task Release(IResearchParameterIntercept effect, Guide after) => after.Do(() => effect.ActionRelease!()).Play(Token);
    static Guide Aside() => new Guide().FilterOn().Clear();
}
