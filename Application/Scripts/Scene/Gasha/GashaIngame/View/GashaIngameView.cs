using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Gasha.GashaTop;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The result of a draw, with gauge, points and bonus, and the way to the next.</summary>
public sealed class GashaIngameView : GashaIngameViewBase
{
    [Field] GashaGaugeView _confirmRoot = null!;
    [Field] SceneObject _gashaPtObj = null!;
    [Field] OskorImage _gashaPtLogo = null!;
    [Field] CommonUISptiteNum01View _gashaPtBefore = null!, _gashaPtAfter = null!;
    [Field] Text _rollText = null!;

    GashaOffer _again = null!;

    GashaModel Gasha => _again.Gasha;

    public override async Task SetUp(GashaIngameScene.SceneArgs args, GashaIngameCardSpriteModel sprites, CancellationToken token)
    {
        _again = GashaOffer.Repeating(args);
        await base.SetUp(args, sprites, token);
        await sprites.GashaIconLoad(Gasha.GetLogoGashaPath(), token);
        SoundManager.Stop(SoundManager.PlayType.BGM);
        _rollText.Value = StringCategory.UIGasha.Text("Btn_RollAgain");
        _confirmRoot.Show(Gasha);
        _gashaPtObj.SetActive(Gasha.HasPoints() && !args.IsStartDash);
        _gashaPtLogo.Sprite = sprites.GetGashaIcon();
        _gashaPtBefore.SetValue(args.GashaPoint);
        _gashaPtAfter.SetValue(Gasha.PossessionGashaPt);
    }

    protected override async Task ResultView()
    {
        var token = Object.Token;
        Taps.Bind(NormalButton.OnClickAsObservable().Merge(Taps.BackKey()), NormalButtonAct, DialogButtonSEType.Confirm);
        Taps.Bind(RollButton, () => _again.Draw(token), DialogButtonSEType.Confirm);
        foreach (var item in Row.Items)
            Taps.Bind(item.OnClickIcon, () => CardDetailDialog.Open(new() { CardModel = item.CardModel, IsGashaResult = true }, token));
        if (!IsSynthesisPending) ShowFinal();
        NotificationManager.SetPause(false);
        if (_again.IsTenShot && Gasha is { BonusCount: > 0, TenShotCount: > 0 })
            await RewardConfirmDialog.Open(new(Gasha.GetGashaBonusInfoList()[(Gasha.TenShotCount - 1) % Gasha.BonusCount]), token);
    }

    async Task NormalButtonAct()
    {
        if (!IsSynthesisPending)
        {
            GashaTopScene.ToNextScene(0);
            return;
        }
        await Synthesis(Object.Token);
        ShowFinal();
    }

    void ShowFinal()
    {
        RollButton.Object.SetActive(_again.CanBeRepeated);
        ShowCorners();
    }
}
