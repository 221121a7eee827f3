using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Research;

/// <summary>One supporter's bond. The gauge runs between the two events of its motion, and takes the colour of its level at the second.</summary>
public sealed class ResearchEffectChrBondExpCharacterView : Component
{
    [Field] Animator animator = null!;
    [Field] OskorImage imageChr = null!, imageGauge = null!;
    [Field] OskorColorSetController colorGauge = null!;
    [Field] ResearchEffectChrBondExpTrigger trigger = null!;

    ResearchAreaSupportCard _card = null!;
    double? _begun;
    bool _isBreak;

    public Animator Anim => animator;

    public void Set(ResearchAreaSupportCard card)
    {
        (_card, _begun, _isBreak) = (card, null, false);
        (imageChr.Sprite, imageGauge.FillAmount, colorGauge.applyingColorSetIndex) = (card.Sprite, card.BondFill, card.ColorApplyIndex);
    }

    protected override void OnCreated() => trigger.ActionTrigger = TriggerAction;

    protected override void OnUpdate()
    {
        if (_isBreak || _begun is not { } begun) return;
        var events = animator.Clips.First().Events;
        imageGauge.FillAmount = _card.BondFill + _card.AddFillDiff * (float)Math.Min(1, (Clock.UnscaledTime - begun) / (events[1].Time - events[0].Time));
    }

    void TriggerAction(int isStart)
    {
        if (isStart == 0) _begun = Clock.UnscaledTime;
        else (_isBreak, imageGauge.FillAmount, colorGauge.applyingColorSetIndex) = (true, _card.AddBondFill, _card.AddColorApplyIndex);
    }
}
