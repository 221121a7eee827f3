using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ListSkill;

namespace Pelso.Scene.Dialog.ResearchDeckCheck;

public sealed class ResearchDeckCheckDialogPresenter(Roles roles, ResearchDeckCheckDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly ResearchDeckCheckDialogView _view = roles.View<ResearchDeckCheckDialogView>();
    readonly TaskCompletionSource<bool> _isExecute = new();

    /// <summary>Done when the player has answered.</summary>
    public Task<bool> IsExecute => _isExecute.Task;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.SetDeckData(args);
        Watch(_view.OnClickClose, _ => Cancel());
        Bind(_view.OnClickStart, () => { _isExecute.TrySetResult(true); }, DialogButtonSEType.Confirm);
        Bind(_view.OnClickSkills, TaskOpenDialogEffectCheck);
        // A run goes on with its cards as they were, so nothing can be raised from within it.
        if (!args.IsResearchStart) return Task.CompletedTask;
        Bind(_view.OnLongTapChaostone, () => ChaostoneDetailDialog.Open(args.ChaostoneModel, Token));
        foreach (var (held, card) in _view.OnLongTapCards.Zip(args.SupportCards.Select(static support => support.Card).Prepend(args.DeckEditCardModel)))
            Bind(held, () => TaskOpenDialogCardDetail(card));
        return Task.CompletedTask;
    }

    public void Cancel()
    {
        SoundManager.PlaySeCancel();
        _isExecute.TrySetResult(false);
    }

    async Task TaskOpenDialogCardDetail(ResearchDeckEditCardModel card)
    {
        await ResearchDeckEditControl.OpenCardDetail(card, Token);
        card.UpdateSelfCardModel();
        _view.SetDeckData(args);
    }

    Task TaskOpenDialogEffectCheck() => ListSkillDialogSupportDeck.Open(new(ListSkillDialogDefines.TabType.SupportSkill)
    {
        MainCard = args.DeckEditCardModel, CardModels = args.SupportCards.ConvertAll(static support => support.Card), ChaostoneModel = args.ChaostoneModel,
    }, Token);
}
