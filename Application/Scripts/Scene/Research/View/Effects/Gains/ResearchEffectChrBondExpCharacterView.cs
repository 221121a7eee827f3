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

    GaugeControl? gaugeControl;

    public Animator Anim => animator;

    public void Set(ResearchAreaSupportCard card)
    {
        var events = animator.Clips.First().Events;
        (gaugeControl, imageChr.Sprite, colorGauge.applyingColorSetIndex) = (new(card, events[1].Time - events[0].Time), card.Sprite, card.ColorApplyIndex);
        FillGage();
    }

    protected override void OnCreated() => trigger.ActionTrigger = TriggerAction;
    protected override void OnUpdate() => FillGage();

    void FillGage() => imageGauge.FillAmount = gaugeControl?.Fill ?? 0;

    void TriggerAction(int isStart)
    {
        if (isStart == 0) gaugeControl!.UnLock();
        else
        {
            gaugeControl!.Break();
            colorGauge.applyingColorSetIndex = gaugeControl.SupportCard.AddColorApplyIndex;
        }
    }

    /// <param name="time">seconds, which double speed does not shorten: the gauge then jumps to its end</param>
    sealed class GaugeControl(ResearchAreaSupportCard card, double time)
    {
        double? _begun;
        bool isBreak;

        public ResearchAreaSupportCard SupportCard => card;
        public float Fill => isBreak ? card.AddBondFill : card.BondFill + card.AddFillDiff * (float)Math.Min(1, (Clock.UnscaledTime - _begun ?? 0) / time);

        public void UnLock() => _begun = Clock.UnscaledTime;
        public void Break() => isBreak = true;
    }
}
