/*
 * Adds the guide to the ordinary deck model; count, BP and start are inherited unchanged.
 * TaskUpdate builds the whole chain first and then plays it under the model's Token. The presenter
 * must have set FuncGetRectTransform before that. The tutorial request stands behind the last tap,
 * and StandardBattleCommon.IsGuided looks at the same tutorial type when a later scene chooses its
 * model.
 */
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.Scene.StandardBattle.StandardBattleDeck.StandardBattleDeckDefinesTutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

/// <summary>The second half of the guide to battles. Until it has been heard to its end, both halves come again.</summary>
public sealed class StandardBattleDeckModelControlTutorial(StandardBattleModel standardBattle) : StandardBattleDeckModelControl(standardBattle)
{
    const int HelpGroup = 2;

    /// <summary>
    /// Called while the chain is being built, so every place is fetched before the first line is
    /// spoken. The panel active at that moment therefore serves for Chaostone, SkillInfo and Torix
    /// through the whole guide.
    /// </summary>
    public Func<MaskType, RectTransform> FuncGetRectTransform { get; set; } = null!;

    /// <summary>She changes her place wherever her bubble would cover what she speaks of.</summary>
    public Task TaskUpdate() => new Guide()
        .FilterOn().Enter(PositionA, 86).Tap()
        .Say(87, Joy)
        .Hole(1, FuncGetRectTransform(MaskType.BattleDetail)).Say(88, Fun)
        .Hole(1, FuncGetRectTransform(MaskType.AdvantageousEmotion)).Say(89)
        .Say(180, Joy)
        .Say(90, Joy)
        .HoleOff(1).Say(91, Anger)
        .Hole(1, FuncGetRectTransform(MaskType.Chaostone)).Enter(PositionB, 92, Fun).Tap()
        .Say(93)
        .Say(94)
        .Say(95, Anger)
        .Say(96, Fun)
        .Say(97, Joy)
        .Hole(1, FuncGetRectTransform(MaskType.SkillInfo)).Enter(PositionA, 181).Tap()
        .Say(182, Fun)
        .Say(183, Joy)
        .Say(99)
        .Say(100, Fun)
        .Hole(1, FuncGetRectTransform(MaskType.Torix)).Say(101)
        .Say(102, Fun)
        .Say(103, Joy)
        .Hole(1, FuncGetRectTransform(MaskType.SkillInfo)).Say(98, Fun)
        .Hole(1, FuncGetRectTransform(MaskType.BpUse)).Enter(PositionB, 104).Tap()
        .Say(105, Fun)
        .HoleOff(1).Say(106, Joy)
        .Leave().FilterOff().Help(HelpGroup)
        .FilterOn().Enter(PositionB, 107, Joy).Tap()
        .Then(static token => APITutorialSub.Request(CSubTutorialType.StandardBattle, token))
        .Motion(Dash).Leave().FilterOff()
        .Play(Token);
}
