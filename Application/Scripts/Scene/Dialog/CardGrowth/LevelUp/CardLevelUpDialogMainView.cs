using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Dialog.CardLevelUp;

public sealed class CardLevelUpDialogMainView : CardGrowthViewBase
{
    const float GaugeSeconds = .9f;

    [Field] CardStatusView _status = null!;
    [Field] CoinCostView _coins = null!;
    [Field] CommonUISptiteNum01View _level = null!;
    [Field] Text _lvUpButtonText = null!;
    /// <summary>The last one is the bond's.</summary>
    [Field] SupportEffectView[] _supportEffectViews = null!;
    /// <summary>Each switches its own object off when it has played.</summary>
    [Field] Particles[] _skillLevelUpEffects = null!, _attributeEffects = null!;
    [Field] Animator _animator = null!;
    [Field] CardLevelUpDialogAnimationView _levelUpAnimationView = null!;

    public CoinCostView Coins => _coins;

    public void UpdateBy(CardModel card)
    {
        _status.Show(CardStanding.Of(card));
        if (card.IsLevelMax) _status.Gauge = 1;
        var effects = card.GetCurrentSupportEffectInfoList();
        foreach (var (i, line) in _supportEffectViews.SkipLast(1).Index())
        {
            line.Object.SetActive(i < effects.Count);
            if (i < effects.Count) line.SetSupportEffect(effects[i]);
        }
        _supportEffectViews[^1].SetBondStartDash(card.GetBondStartDashInfo(), card.Rarity);
    }

    public void SetLevelText(int level) => _level.SetValue(level);

    public void SetButtonText(string text) => _lvUpButtonText.Value = text;

    /// <summary>Done when the gauge has filled and the new level is to be shown.</summary>
    public async Task AnimationPlay(CancellationToken cancellationToken)
    {
        var isLevelUpAnimationEnd = false;
        _levelUpAnimationView.OnLevelUpEnd = () => isLevelUpAnimationEnd = true;
        _animator.Pose("InOut");
        await Tween.Run(_status.Gauge, 1, GaugeSeconds, Ease.Linear, fill => _status.Gauge = fill, cancellationToken);
        await Frames.Until(() => isLevelUpAnimationEnd, cancellationToken);
        Cheer();
    }

    public Task ShowSkillLevelUpEffect(int index, CancellationToken token) => MonitorParticleEnd(_skillLevelUpEffects[index], token);

    public Task ShowAttributeEffect(CAttributeType color, CancellationToken token) => MonitorParticleEnd(_attributeEffects[color - CAttributeType.Red], token);

    static Task MonitorParticleEnd(Particles effect, CancellationToken cancellationToken)
    {
        effect.Object.SetActive(true);
        return Frames.While(() => effect.IsActive, cancellationToken);
    }
}
