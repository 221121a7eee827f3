/*
 * Runs the guide on top of the ordinary deck screen, whose wiring it inherits. TaskUpdate hands
 * over the search for places before it starts the guide, because the model needs them as soon as
 * it builds its chain.
 */
using static Pelso.Scene.StandardBattle.StandardBattleDeck.StandardBattleDeckDefinesTutorial;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public sealed class StandardBattleDeckPresenterMainTutorial(Roles roles, StandardBattleDeckModelControlTutorial controlTutorial)
    : StandardBattleDeckPresenterMain(roles, controlTutorial)
{
    protected override Task TaskUpdate()
    {
        controlTutorial.FuncGetRectTransform = GetMaskTargetRectTrasnsform;
        return controlTutorial.TaskUpdate();
    }

    /// <summary>
    /// Rows and plate are those of the panel active at the call. None and Help have no place here
    /// and throw.
    /// </summary>
    RectTransform GetMaskTargetRectTrasnsform(MaskType type) => type switch
    {
        MaskType.BattleDetail => DeckView.BattleDetail,
        MaskType.AdvantageousEmotion => DeckView.AdvantageousEmotion,
        MaskType.Chaostone => DeckView.ActivePanel.ChaostoneRow,
        MaskType.SkillInfo => DeckView.ActivePanel.SkillPlate,
        MaskType.Torix => DeckView.ActivePanel.CharacterRow,
        MaskType.BpUse => DeckView.BpUse,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };
}
