/*
 * Shows the facts of one story battle around the decks: backdrop, story title, combat power and
 * effective attribute. SetBattleInfo fills them all at once from the battle's model.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Story.StoryBattle;

/// <summary>What surrounds the decks: the story and its battle above, the start below.</summary>
public sealed class StoryBattleMainView : ViewBase
{
    [Field] OskorImage _imageBackground = null!, _imageEmotion = null!;
    [Field] Text _textStoryTitle = null!;
    [Field] BattleDeckNum01 _numSynthesisCombatPower = null!;
    [Field] OskorButton _startButton = null!;
    [Field] RectTransform _recommendEmotion = null!;

    public OskorButton StartButton => _startButton;
    public RectTransform RecommendEmotion => _recommendEmotion;

    public void SetBattleInfo(StoryMainBattleModel battle, Sprite? backdrop)
    {
        _imageBackground.Sprite = backdrop;
        // The key ends in the paragraph's id: id 12 reads StoryMainParagraphTitle12.
        _textStoryTitle.Value = StringCategory.StoryMainParagraphTitle.Text($"StoryMainParagraphTitle{battle.StoryMainParagraphId}");
        _numSynthesisCombatPower.SetValue(battle.SynthesisCombatPower);
        // The attribute's number is padded to two digits, so 3 gives CommonUI_Emo_03.
        _imageEmotion.ChangeSprite($"CommonUI_Emo_{(int)battle.EffectiveAttributeType:D2}");
    }
}
