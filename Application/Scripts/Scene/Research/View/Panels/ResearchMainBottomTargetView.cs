/*
 * Tracks whether one of the main card's two colours has reached the mark, and shows either both
 * goals or the colour that made it. SetEmotionValue starts a new aim, SetClear checks values
 * against it until the first success, and IsAim tells which colours still count. TaskDisplayClear
 * ends this: the panel plays out and ignores later UI plays.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The aim of the first part: one of the main card's two colours is to reach the mark.</summary>
public sealed class ResearchMainBottomTargetView : ResearchMainViewBase, IResearchMainViewUiAnimator
{
    const int Target = CTargetCheckCondition.TargetCheckCondition;

    [Field] ResearchSpriteNumNum02View _attributeValue1 = null!, _attributeValue2 = null!;
    [Field] OskorImage _imageEmoType1 = null!, _imageEmoType2 = null!, _imageClearEmoType = null!, _imageSdVaro = null!;
    [Field] SceneObject _gameObjectResearchTarget = null!, _gameObjectCheckBeforeClear = null!, _gameBase = null!;

    CAttributeType[] _targetTypes = [];
    bool _isClear, _isUiPlay = true;

    /// <summary>The colour that has reached the mark, or else the first.</summary>
    public CAttributeType CheckClearAttributeType { get; private set; }

    public override Task TaskUiPlay(PlayKey key) => _isUiPlay ? base.TaskUiPlay(key) : Task.CompletedTask;
    public void SetLatterHalf() => TaskDisplayClear().Forget();
    public bool IsAim(CAttributeType type) => !_isClear && _targetTypes.Contains(type);
    public void Hidden() => _gameBase.SetActive(false);

    public void SetEmotionValue(ResearchParameter.TargetEmotion target)
    {
        var (card, values) = (target.ResearchModel.MainCardModel, target.ResearchModel.AttributeValueSet);
        (_isClear, _targetTypes, CheckClearAttributeType) = (false, [card.AttributeType1, card.AttributeType2], card.AttributeType1);
        _attributeValue1.SetSpriteValue(Target);
        _attributeValue2.SetSpriteValue(Target);
        SetEmotionImage(_imageEmoType1, card.AttributeType1);
        SetEmotionImage(_imageEmoType2, card.AttributeType2);
        // Needs the reset of _isClear above; with a mark still reached, SetClear would return at
        // once.
        SetClear(type => values.GetAttributeValue(type).Value);
    }

    /// <summary>Once reached, the mark stays reached.</summary>
    public void SetClear(Func<CAttributeType, int> valueOf)
    {
        if (_isClear) return;
        // Find gives the enum's zero value when no colour fits, so the test below relies on Non
        // being that value. If both colours qualify, the card's first one wins.
        var reached = Array.Find(_targetTypes, type => valueOf(type) >= Target);
        _isClear = reached != CAttributeType.Non;
        _gameObjectCheckBeforeClear.SetActive(_isClear);
        _gameObjectResearchTarget.SetActive(!_isClear);
        if (_isClear) SetEmotionImage(_imageClearEmoType, CheckClearAttributeType = reached);
    }

    public void SetVaroSdIcon(bool isNormal)
    {
        // A value of true changes nothing, so it does not take the bruised picture back.
        if (!isNormal) _imageSdVaro.ChangeSprite("Research_Type_Varo_Bruise");
    }

    /// <summary>Leaves for the rest of the run.</summary>
    public Task TaskDisplayClear()
    {
        // Has to start before _isUiPlay is turned off, or TaskUiPlay would return without playing.
        var leaving = TaskUiPlay(PlayKey.Out);
        (_isClear, _isUiPlay) = (true, false);
        return leaving;
    }

    /// <summary>
    /// The number is padded to two digits: 3 gives CommonUI_Emo_03.
    /// </summary>
    static void SetEmotionImage(OskorImage image, CAttributeType type) => image.ChangeSprite($"CommonUI_Emo_{(int)type:D2}");
}
