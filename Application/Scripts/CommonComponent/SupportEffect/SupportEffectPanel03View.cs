namespace Pelso.Scene;

/// <summary>A support effect in short; a long tap on it asks for the words, its button for all its levels.</summary>
public sealed class SupportEffectPanel03View : SupportEffectPanelBase
{
    [Field] OskorButton _panelButton = null!;
    [Field] RectTransform _panelTransform = null!;
    [Field] OskorButton _detailButton = null!;

    public Observable<Unit> OnLongTap => _panelButton.OnLongTapAsObservable();
    public Observable<Unit> OnLongTapEnd => _panelButton.OnLongTapEndAsObservable();
    public Observable<Unit> OnClickDetailButton => _detailButton.OnClickAsObservable();
    public RectTransform PanelTransform => _panelTransform;

    public void SetSupportEffectInfo(ISupportEffectInfoWithCardModel effect) => Show(effect);
    public void SetBondStartDash(IBondStartDashInfo bond, CCardRarity rarity) => Show(bond, rarity);
}
