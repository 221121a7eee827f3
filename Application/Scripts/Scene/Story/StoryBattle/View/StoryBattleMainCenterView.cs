/*
 * Fills the heading of a story battle from its model and passes clicks on the start button to the
 * action it is given. It also hands out the start button and the place of the recommended emotion,
 * so that a guide can point at them.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Story.StoryBattle;

/// <summary>The decks, with the story and its battle above them, and the start below.</summary>
public sealed class StoryBattleMainCenterView : BattleDeckViewBase
{
    [Field] Text _textStoryTitle = null!;
    [Field] StoryBattleNumEmotion _numSynthesisCombatPower = null!;
    [Field] OskorImage _imageEmotion = null!;
    [Field] StoryBattleButtonAction _startButton = null!;
    [Field] RectTransform _recommendEmotion = null!;

    public OskorButton StartButton => _startButton.GetComponent<OskorButton>()!;
    public RectTransform RecommendEmotion => _recommendEmotion;

    public void SetButtonClickAction(Action<StoryBattleDefines.ButtonAction, int> action) => _startButton.ActionSetButtonEvent = action;

    public void SetBattleInfo(StoryMainBattleModel battle)
    {
        // The paragraph id is part of the text key: id 12 looks up StoryMainParagraphTitle12.
        _textStoryTitle.Value = StringCategory.StoryMainParagraphTitle.Text($"StoryMainParagraphTitle{battle.StoryMainParagraphId}");
        _numSynthesisCombatPower.SetValue(battle.SynthesisCombatPower);
        // D2 pads the number to two digits, so an attribute of value 3 shows CommonUI_Emo_03.
        _imageEmotion.ChangeSprite($"CommonUI_Emo_{(int)battle.EffectiveAttributeType:D2}");
    }
}
