using Pelso.Scene.Banner;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>An event's gacha adds points to exchange and bonus steps.</summary>
public sealed class GashaEventView : GashaRollViewBase
{
    [Field] SceneObject _gashaPointObj = null!;
    [Field] OskorImage _eventLogoImage = null!;
    [Field] CommonUISptiteNum01View _gashaPoint = null!;
    [Field] OskorButton _exchangeBtn = null!, _bonusBtn = null!;

    protected override string Appeal => Gasha.EventInfo is { HasMasterData: true } info
        && !(DomainModelManager.GetEventModelByEventId(info.EventId)?.EndDate > HttpRequestManager.LastRequestDate)
        ? info.EventEndDetail
        : base.Appeal;

    public override void Init(GashaTopModelSprite spriteModel, GashaHistoryLog history)
    {
        base.Init(spriteModel, history);
        Taps.Bind(_bonusBtn, () => GashaBonusDialog.Open(new(Gasha), Object.Token), DialogButtonSEType.Confirm);
        _exchangeBtn.OnClickAsObservable().Where(_ => !Taps.IsLocked).Bind(LinkedScenes.ToExchangeList, Object.Token, DialogButtonSEType.Confirm);
    }

    public override void UpdateGashaInfo(GashaModel gashaModel, Sprite? logoSprite)
    {
        base.UpdateGashaInfo(gashaModel, logoSprite);
        _gashaPointObj.SetActive(Gasha.HasPoints());
        _eventLogoImage.Sprite = logoSprite;
        _gashaPoint.SetValue(Gasha.PossessionGashaPt);
        _bonusBtn.Object.SetActive(Gasha.BonusCount > 1);
    }
}
