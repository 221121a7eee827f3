/*
 * Adapts the shared deck panel to a class event. The base class calls the overrides, which write
 * power and skills in the event's digits, add the special effect and mark the chaostones for the
 * event. The deck's ClassEvent must be set by then, as two of the overrides read it without a
 * check.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>A deck in the event's digits, with the percent that it adds to the points.</summary>
public sealed class ClassEventBattleDeckPanelView : BattleDeckPanelView
{
    [Field] BattleDeckEventNum02 _numEventTotalPower = null!, _numEventSkillCount = null!, _numEventSkillValue = null!, _numEventEffectValue = null!;
    [Field] Animator _animatorEffectValue = null!;

    protected override void OnCreated() => HideNums();

    protected override void SetNumData(int totalValue, int skillCount, int skillValue)
    {
        _numEventTotalPower.SetValue(totalValue);
        _numEventSkillCount.SetValue(skillCount);
        _numEventSkillValue.SetValue(skillValue);
    }

    protected override void SetDeckDataAddition(BattleDeckData deck)
    {
        // The pose only marks an effect at its maximum; the number is written in both cases.
        _animatorEffectValue.Pose(deck.ClassEvent!.IsMax ? "Max" : "Normal");
        _numEventEffectValue.SetValue(deck.ClassEvent.SpecialEffectValue);
        SetEmotionData(deck);
    }

    protected override void SetAddChaostoneInfo(BattleDeckPanelChaostoneView chaostoneView, BattleDeckData deck, int col) =>
        chaostoneView.SetSpecialEffect(deck.GetChaostoneModel(col), deck.ClassEvent!.EventId);
}
