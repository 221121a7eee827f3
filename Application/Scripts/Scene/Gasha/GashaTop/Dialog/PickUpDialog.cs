using Pelso.Engine.Templates;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The featured cards of a gacha.</summary>
public sealed class PickUpDialog() : DialogBase<PickUpFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_PickUpList.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Dialog_CardDetailCheck");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<PickUpDialog>(args, token);

    public sealed record DialogArgs(CardModelCollection CardModels) : IDialogArgs;
}

public sealed class PickUpFacilitator : DialogFacilitatorBase<PickUpDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new GashaDialogPresenter(Roles, token => Roles.View<PickUpViewMain>().SetUp(Args, token));
}

public sealed class PickUpViewMain : ViewBase
{
    [Field] Transform _content = null!;
    [Field] Template _baseItem = null!;
    [Field] SceneObject _empty = null!;

    public Task SetUp(PickUpDialog.DialogArgs args, CancellationToken token)
    {
        var taps = new TapGuard(token);
        _empty.SetActive(args.CardModels.Count == 0);
        return Task.WhenAll(args.CardModels.Select(card => _baseItem.Create(_content).GetComponent<PickUpItem>()!.Init(card, taps, token)));
    }
}

public sealed class PickUpItem : Component
{
    [Field] CardIcon01View _iconView = null!;
    [Field] OskorButton _detailButton = null!;
    [Field] Text _cardName = null!, _charaName = null!;

    public Task Init(CardModel card, TapGuard taps, CancellationToken token)
    {
        (_cardName.Value, _charaName.Value) = (card.CardName, card.CharaModel.CharaName);
        taps.Bind(_detailButton, () => GashaCardDetailDialog.Open(new(card), token));
        return _iconView.SetGashaCardView(card, false, token);
    }
}
