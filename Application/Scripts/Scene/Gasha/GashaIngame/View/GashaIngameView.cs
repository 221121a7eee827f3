/*
 * Fills the result screen and decides where its buttons lead. SetUp prepares the offer for a
 * repeat, has the base load the cards, and then sets gauge, price and points. Taps are wired only
 * in PanelAnimEvent, once the panel's motion calls it. While copies wait to be merged, the main
 * button merges them; after that, or if there are none, ShowFinal brings the corners and the
 * repeat button, and the main button leaves for the top scene.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Gasha.GashaTop;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The result of a draw, with gauge, points and bonus, and the way to the next.</summary>
public sealed class GashaIngameView : GashaIngameViewBase
{
    [Field] GashaGaugeView _confirmRoot = null!;
    [Field] SceneObject _gashaPtObj = null!, _rollPrice = null!;
    [Field] OskorImage _gashaPtLogo = null!, _rollIcon = null!;
    [Field] CommonUISptiteNum01View _gashaPtBefore = null!, _gashaPtAfter = null!, _rollCost = null!;
    [Field] Text _rollText = null!;

    GashaOffer _again = null!;
    GashaModel _gashaModel = null!;

    public override void Init()
    {
        base.Init();
        _stepButton.Clicked += StepUpButtonAct;
        _rollText.Value = StringCategory.UIGasha.Text("Btn_RollAgain");
    }

    public override async Task SetUp(CancellationToken token)
    {
        _again = GashaOffer.Repeating(_args);
        _gashaModel = _again.Gasha;
        // This must come before the checks of _single below, as it is what turns _single on for a
        // draw of one card.
        await SetCards(_args.Datas, _args.IsNeedSynthesis, token);
        await _cardSpriteModel.GashaIconLoad(_gashaModel.GetLogoGashaPath(), token);
        SoundManager.Stop(SoundManager.PlayType.BGM);
        (_single.Object.ActiveSelf ? _single.Gauge : _confirmRoot).Show(_gashaModel);
        if (_single.Object.ActiveSelf)
        {
            _single.TakePoints(_gashaPtObj);
            _single.Spread(_normalButton, _rollButton);
        }
        _rollPrice.SetActive(true);
        _rollCost.SetValue(_again.Cost);
        _rollIcon.Sprite = await _cardSpriteModel.CostIconLoad(_again, token);
        _gashaPtLogo.Sprite = _cardSpriteModel.GetGashaIcon();
        _gashaPtBefore.SetValue(_args.GashaPoint);
        _gashaPtAfter.SetValue(_gashaModel.PossessionGashaPt);
    }

    /// <summary>The bonus comes last, so that its dialog has the back key.</summary>
    protected override void PanelAnimEvent()
    {
        base.PanelAnimEvent();
        NotificationManager.SetPause(false);
        _normalButton.Clicked += Proceed;
        TapGuard.OnBackKey(Proceed, Object.Token);
        foreach (var slot in _targetLinkItem) slot.SetIconButtonAct(CardIconButtonAct);
        // With copies still to merge, the corners and the repeat button wait for the end of
        // Synthesis.
        if (!_isSynthesis) ShowFinal();
        // Zero counts must stop here: no bonuses would divide by zero below, and no draws of ten
        // would give the index -1.
        if (_gashaModel is not { BonusCount: > 0, TenShotCount: > 0 }) return;
        // The bonuses go round: with 5 of them, the 5th draw of ten takes index 4 and the 6th
        // takes index 0 again.
        var bonus = _gashaModel.GetGashaBonusInfoList()[(_gashaModel.TenShotCount - 1) % _gashaModel.BonusCount];
        Taps.Run(() => RewardConfirmDialog.Open(new(bonus), Object.Token)).Forget("bonus");
    }

    protected override Task NextRoll() => _again.Draw(Object.Token);

    protected override async Task Synthesis()
    {
        // The base clears _isSynthesis on its way, so the next tap on the same button leaves the
        // screen.
        await base.Synthesis();
        ShowFinal();
    }

    void Proceed()
    {
        if (_isSynthesis) NormalBtnSynthesisAct();
        else NormalButtonAct();
    }

    void NormalBtnSynthesisAct() => Taps.Start(Synthesis, DialogButtonSEType.Confirm);
    void NormalButtonAct() => Taps.Start(static () => GashaTopScene.ToNextScene(0), DialogButtonSEType.Confirm);
    void StepUpButtonAct() => Taps.Start(StepUp, DialogButtonSEType.Confirm);
    void CardIconButtonAct(CardModel card) => Taps.Start(() => CardDetailDialogOpen(card));
    Task CardDetailDialogOpen(CardModel card) => CardDetailDialog.Open(new() { CardModel = card, IsGashaResult = true }, Object.Token);

    /// <summary>No gacha has steps to climb, so the buttons are free again at once.</summary>
    static Task StepUp() => Task.CompletedTask;

    void ShowFinal()
    {
        _rollButton.Object.SetActive(_again.CanBeRepeated(_args.IsNeedSynthesis));
        _gashaPtObj.SetActive(_gashaModel.HasPoints() && !_args.IsStartDash);
        ShowCorners();
    }
}
