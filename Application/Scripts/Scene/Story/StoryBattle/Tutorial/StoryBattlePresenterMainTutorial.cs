/*
 * Gives the tutorial control what it needs from the screen. Creating the panel data is replaced by
 * the control's PrepareAfter, and TaskUpdate hands over a lookup from UnMaskType to RectTransform
 * before it starts the guide.
 */
using static Pelso.Scene.Story.StoryBattle.StoryBattleDefinesTutorial;

namespace Pelso.Scene.Story.StoryBattle;

public sealed class StoryBattlePresenterMainTutorial(Roles roles, StoryBattleModelControlTutorial controlTutorial)
    : StoryBattlePresenterMain(roles, controlTutorial)
{
    protected override void CreatePanelData() => controlTutorial.PrepareAfter();

    protected override Task TaskUpdate()
    {
        // Must come first, because the control calls the lookup as soon as it builds its chain.
        controlTutorial.FuncGetRectTransform = GetMaskTargetRectTrasnsform;
        return controlTutorial.TaskUpdate();
    }

    /// <summary>
    /// TotalEmo and TotalEmo2 give the same plate, which the guide shows first in hole 1 and later
    /// in hole 2. None has no place and throws, as does a new kind until it gets a line here.
    /// </summary>
    RectTransform GetMaskTargetRectTrasnsform(UnMaskType type) => type switch
    {
        UnMaskType.Deck => DeckView.ActivePanel.GetChaostone(1).BlankButton.Rect,
        UnMaskType.Leader => DeckView.ActivePanel.GetPanelCharacter(1).Rect,
        UnMaskType.TotalEmo or UnMaskType.TotalEmo2 => DeckView.ActivePanel.EmotionPlate,
        UnMaskType.Chaostone => DeckView.ActivePanel.GetChaostone(1).Rect,
        UnMaskType.RecommendEmotion => DeckView.RecommendEmotion,
        UnMaskType.Dearness => DeckView.ActivePanel.GetPanelCharacter(1).DearnessPlate,
        UnMaskType.RecommendDeck => DeckView.AutoButton,
        UnMaskType.BattleStart => DeckView.StartButton.Rect,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };
}
