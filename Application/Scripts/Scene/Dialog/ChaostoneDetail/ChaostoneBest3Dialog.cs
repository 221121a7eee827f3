namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>The best stones that the player has made with one card.</summary>
public sealed class ChaostoneBest3Dialog() : DialogBase<ChaostoneBest3DialogFacilitor>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/ChaostoneDetail/Dialog/Dialog_Best3Chaostone.prefab")
{
    public override string TitleText => StringCategory.UIDearness.Text("Dialog_Best3Chaostone");

    public static Task Open(CardModel cardModel, CancellationToken token) => DialogManager.Open<ChaostoneBest3Dialog>(new DialogArgs(cardModel), token);

    public sealed record DialogArgs(CardModel CardModel) : IDialogArgs;
}

public sealed class ChaostoneBest3DialogFacilitor : PanelListFacilitatorBase<ChaostoneBest3Dialog.DialogArgs>
{
    protected override Task Fill(PanelListView view, CancellationToken token) =>
        Task.WhenAll(Args.CardModel.ChaostoneRankingModelCollection.ConvertAll(entry => view.Add<ChaostoneBest3DialogViewBest3Panel>().SetPanel(entry, token)));
}

public sealed class ChaostoneBest3DialogViewBest3Panel : Component
{
    [Field] OskorImage _rankingImg = null!, _chaostoneRankIcon = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] CommonUISptiteNum01View _scoreValue = null!;
    [Field] Text _insDate = null!;

    public async Task SetPanel(ChaostoneRankingModel entry, CancellationToken token)
    {
        _rankingImg.ChangeSprite($"CommonDialog_Best3_{entry.Ranking:D3}");
        _scoreValue.SetValue(entry.Score);
        _insDate.Value = StringCategory.UIDearness.Text("Num_GotDate", entry.InsDate);
        _chaostoneIcon.OnClickIcon.Bind(() => ChaostoneDetailDialog.Open(entry, token), token);
        await _chaostoneIcon.SetChoatoneRanking(entry, token);
        _chaostoneIcon.PlayChaostoneRankAnimation(entry);
        _chaostoneRankIcon.Sprite = await ResourceManager.Load<Sprite>(entry.GetIconChaostoneRankPath(), token, Object.Token);
    }
}
