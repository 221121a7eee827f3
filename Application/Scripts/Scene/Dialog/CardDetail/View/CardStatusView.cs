/*
 * Writes a card's level, limit breaks, trainings and attribute values into their widgets. Show
 * sets them together from one CardStanding. SetLevelText and Gauge change the level figure or the
 * bar alone, and the next Show overwrites both.
 */
namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>How far a card has grown.</summary>
public sealed class CardStatusView : Component
{
    /// <summary>None where they are compared with others.</summary>
    [Field(Optional = true)] AttributeValuesView? _values;

    [Field] CommonUISptiteNum01View _level = null!, _maxLevel = null!;
    [Field] SceneObject _maxLabel = null!;
    [Field] OskorImage _levelImage = null!;
    [Field] GrowthStepsView _evolution = null!, _training = null!;

    public float Gauge
    {
        get => _levelImage.FillAmount;
        set => _levelImage.FillAmount = value;
    }

    public void Show(CardStanding card)
    {
        _values?.SetValues(card.ValueOf);
        // For a card graded as new, the grades come from the default attribute values, while the
        // numbers set above stay those of the standing.
        _values?.SetGrades(card.IsGradedAsNew ? card.CardModel.GetDefaultAttributeValue : card.ValueOf);
        SetLevelText(card.CardLv);
        _maxLevel.SetValue(card.CardLvMax);
        // With a maximum of 60, the label is hidden at level 59 and appears at 60.
        _maxLabel.SetActive(card.CardLv >= card.CardLvMax);
        Gauge = card.Progress;
        _evolution.SetSteps(card.Evolution);
        _training.SetSteps(card.Training);
    }

    public void SetLevelText(int level) => _level.SetValue(level);
}
