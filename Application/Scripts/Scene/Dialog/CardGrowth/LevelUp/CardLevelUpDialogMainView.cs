/*
 * Draws the level-up dialog and plays its effects, while costs and requests are left to the
 * presenter. UpdateBy fills what depends on the card alone, and SetLevelText, ShowGrown,
 * ShowLegend and SetConsumeCoin fill what depends on the picked level. After a level-up the
 * presenter awaits AnimationPlay and PlayGaugeAnimation together, then starts one effect for each
 * support effect or attribute that has grown.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Dialog.CardLevelUp;

public sealed class CardLevelUpDialogMainView : CardGrowthViewBase
{
    const float GaugeSeconds = 1;

    [Field] CardStatusView _status = null!;
    [Field] CoinCostView _coins = null!;
    [Field] CommonUISptiteNum01View _levelBefore = null!, _level = null!;
    [Field] SceneObject _legend = null!;
    /// <summary>
    /// The position is the offset from CAttributeType.Red, so the entries have to be in the order
    /// of that enum.
    /// </summary>
    [Field] GrownValueView[] _grownValues = null!;
    [Field] Text _lvUpButtonText = null!;
    /// <summary>The last one is the bond's.</summary>
    [Field] SupportEffectView[] _supportEffectViews = null!;
    /// <summary>
    /// Skill controllers share their index with _skillLevelUpParticleEffects and with the card's
    /// current support effects; attribute controllers are indexed by the offset from Red.
    /// </summary>
    [Field] OskorColorSetController[] _skillLevelUpEffects = null!, _colorSetControllerAttributeTypes = null!;
    /// <summary>Each switches its own object off when it has played.</summary>
    [Field] Particles[] _skillLevelUpParticleEffects = null!;
    [Field] Particles _redEffect = null!, _blueEffect = null!, _yellowEffect = null!, _greenEffect = null!;
    [Field] Animator _animator = null!;
    [Field] CardLevelUpDialogAnimationView _levelUpAnimationView = null!;

    public void UpdateBy(CardModel card)
    {
        _status.Show(CardStanding.Of(card));
        _levelBefore.SetValue(card.CardLv);
        // Stays after Show, so that nothing written there can replace the full gauge.
        if (card.IsLevelMax) SetMaxLevelGauge();
        _supportEffectViews[^1].SetBondStartDash(card.GetBondStartDashInfo(), card.Rarity);
    }

    public void SetLevelText(int level) => _level.SetValue(level);

    /// <summary>What the card's values will be at the level that is picked, and which of its effects rise.</summary>
    public void ShowGrown(CardModel card, int level)
    {
        foreach (var (i, value) in _grownValues.Index())
            value.Show(card.GetAttributeValue(level, CAttributeType.Red + i), card.GetAttributeValue(card.CardLv, CAttributeType.Red + i));
        var effects = card.GetCurrentSupportEffectInfoList();
        var grown = card.GetSupportEffectInfoList(level);
        foreach (var (i, line) in _supportEffectViews.SkipLast(1).Index())
        {
            line.Object.SetActive(i < effects.Count);
            if (i >= effects.Count) continue;
            var now = effects[i];
            // The effects are matched by EffectId, so the two lists need not have the same order.
            line.SetSupportEffect(now, rises: grown.Exists(next => next.EffectId == now.EffectId && next.EffectLv > now.EffectLv));
        }
    }

    /// <summary>A second kind of notebook needs its place.</summary>
    public void ShowLegend(int kinds) => _legend.SetActive(kinds == 1);

    public void SetConsumeCoin(int cost, int coin) => _coins.SetConsumeCoin(cost, coin);
    public void SetButtonText(string text) => _lvUpButtonText.Value = text;

    /// <summary>Done when the new level is to be shown.</summary>
    public Task AnimationPlay(CancellationToken cancellationToken)
    {
        var isLevelUpAnimationEnd = false;
        // The callback is set before the pose starts, so that the end cannot be missed.
        _levelUpAnimationView.OnLevelUpEnd = () => isLevelUpAnimationEnd = true;
        _animator.Pose("InOut");
        return Frames.Until(() => isLevelUpAnimationEnd, cancellationToken);
    }

    public Task PlayGaugeAnimation(CancellationToken token) => Tween.Run(_status.Gauge, 1, GaugeSeconds, Ease.Linear, fill => _status.Gauge = fill, token);

    public void ShowLevelEffect() => Cheer();

    public Task ShowSkillLevelUpEffect(int index, CancellationToken token) =>
        MonitorParticleEnd(_skillLevelUpParticleEffects[index], _skillLevelUpEffects[index], token);

    public Task ShowAttributeEffect(CAttributeType color, CancellationToken token)
    {
        // The order has to follow CAttributeType from Red on, since Red gives index 0.
        Particles[] effects = [_redEffect, _blueEffect, _yellowEffect, _greenEffect];
        return MonitorParticleEnd(effects[color - CAttributeType.Red], _colorSetControllerAttributeTypes[color - CAttributeType.Red], token);
    }

    void SetMaxLevelGauge() => _status.Gauge = 1;

    static async Task MonitorParticleEnd(Particles effect, OskorColorSetController highlight, CancellationToken cancellationToken)
    {
        // The object is switched on first, because an inactive effect would end the wait below at
        // once.
        effect.Object.SetActive(true);
        highlight.applyingColorSetIndex = 1;
        await Frames.While(() => effect.IsActive, cancellationToken);
        highlight.applyingColorSetIndex = 0;
    }
}
