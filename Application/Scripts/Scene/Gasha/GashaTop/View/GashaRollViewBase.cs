namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The panel of one gacha: what it is, what it holds, and its draws.</summary>
public abstract class GashaRollViewBase : Component
{
    [Field] OskorImage _logoImage = null!;
    [Field] Text _appealText = null!, _periodText = null!;
    [Field] OskorButton _gashaDetailButton = null!, _gashaRateButton = null!, _gashaCardDetailButton = null!, _gashaHistoryButton = null!;
    [Field] GashaDrawButton _paidDia = null!, _roll1 = null!, _roll10 = null!;
    [Field] GashaItemData _gashaItemData = null!;
    [Field] GashaGaugeView _gauge = null!;

    GashaTopModelSprite _spriteModel = null!;

    protected TapGuard Taps { get; private set; } = null!;
    protected GashaModel Gasha { get; private set; } = null!;
    protected virtual string Appeal => Gasha.GashaDetail;

    public virtual void Init(GashaTopModelSprite spriteModel, GashaHistoryLog history)
    {
        var token = Object.Token;
        (_spriteModel, Taps) = (spriteModel, new(token));
        Taps.Bind(_gashaDetailButton, () => GashaPageDialogs.Detail(Gasha, token));
        Taps.Bind(_gashaRateButton, () => GashaPageDialogs.Rates(Gasha, token));
        Taps.Bind(_gashaHistoryButton, () => history.Browse(token));
        Taps.Bind(_gashaCardDetailButton, () => Gasha.PickupCardModelCollection is [var only]
            ? GashaCardDetailDialog.Open(new(only), token)
            : PickUpDialog.Open(new(Gasha.PickupCardModelCollection), token));
        _gashaItemData.PaidButton.OnClickAsObservable().Where(_ => !Taps.IsLocked).Bind(ShopManager.Display, token);
        foreach (var draw in (GashaDrawButton[])[_paidDia, _roll1, _roll10]) Taps.Bind(draw.Button, () => draw.Offer.Draw(token), DialogButtonSEType.Confirm);
        // The shop opens over this screen, and may bring diamonds and tickets.
        Observable.EveryValueChanged(DomainModelManager.GetUserStatusModel(), static status => status.DiamondTotal)
            .Where(_ => IsActive && Gasha != null).Subscribe(_ => ShowOffers()).RegisterTo(token);
    }

    public virtual void UpdateGashaInfo(GashaModel gashaModel, Sprite? logoSprite)
    {
        Gasha = gashaModel;
        _logoImage.Sprite = logoSprite;
        _appealText.Value = Appeal;
        _periodText.Value = Gasha.IsEndless()
            ? StringCategory.UIGasha.Text("Gasha_Limit_Standard")
            : StringCategory.UIMission.Text("Num_ChallengeTerm_Daily", GashaCommon.Time(Gasha.EndDate, "yyyy/MM/dd HH:mm"));
        _gauge.Show(Gasha);
        ShowOffers();
    }

    void ShowOffers()
    {
        _paidDia.Show(new(Gasha, false, IsDaily: true), _spriteModel, Gasha.IsNextSSR ? "Switching" : "Text01");
        _roll1.Show(GashaOffer.Of(Gasha, CGashaLotteryType.Single), _spriteModel, Gasha.IsNextSSR ? "Text02" : null);
        _roll10.Show(GashaOffer.Of(Gasha, CGashaLotteryType.TenShot), _spriteModel, Gasha.IsFree() ? null : Gasha.IsNextSSR ? "Text02" : "Text01");
        _gashaItemData.Show(_roll1.Offer, _roll10.Offer, _spriteModel);
        _gashaItemData.ShowDiamonds(DomainModelManager.GetUserStatusModel());
    }
}

public sealed class GashaStandardView : GashaRollViewBase;

public sealed class GashaFreeView : GashaRollViewBase;
