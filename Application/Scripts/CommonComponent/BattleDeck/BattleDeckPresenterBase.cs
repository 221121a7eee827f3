using Pelso.Scene;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.BattleLinkSkill;
using Pelso.Scene.Dialog.BattleRecommend;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>What every deck screen does with its decks: paging, choosing stones, their details, the list of skills and the automatic fill.</summary>
public abstract class BattleDeckPresenterBase(Roles roles) : PresenterBase(roles)
{
    const int DeckCheckTitle = 15;

    protected BattleDeckControl Control { get; } = roles.Model<BattleDeckControl>();
    protected BattleDeckView DeckView { get; } = roles.View<BattleDeckView>();
    protected BattleDeckData Deck => Control.ActiveDeckData;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        await DeckView.Initialize(Control, cancellationToken);
        BindSlots();
        Bind(DeckView.LinkSkillButton.OnClickAsObservable(), () =>
            BattleLinkSkillDialog.Open(new(Deck.LinkSkills, Deck.GetAllChaostoneModel(), Control.EffectiveAttribute, Control.ClassEvent), Token));
        Bind(DeckView.AutoButton.OnClickAsObservable(), TaskBattleRecommendDialog);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        DeckView.PlayTorixDearnessEffect();
        return Task.CompletedTask;
    }

    protected virtual void BindSlots()
    {
        foreach (var col in Enumerable.Range(1, DECK_COL_MAX_COUNT))
        {
            Bind(DeckView.OnPanels(panel => panel.GetChaostone(col).OnClick), () => TaskEditSlot(col, isBorrowing: false));
            Bind(DeckView.OnPanels(panel => panel.GetChaostone(col).OnLongTap).Where(_ => Deck.GetChaostoneModel(col).RentalChaostoneId == -1),
                () => DeckView.WhileStill(TaskChaostoneDetailDialog(Deck.GetChaostoneModel(col))));
        }
    }

    /// <summary>Each of the two pickers can hand over to the other.</summary>
    protected async Task TaskEditSlot(int col, bool isBorrowing)
    {
        var (close, stone) = await (isBorrowing ? TaskRentalChaostoneDialog(col) : TaskChaostoneDialog(col));
        if (close == DialogCloseType.Next) await TaskEditSlot(col, !isBorrowing);
        if (close != DialogCloseType.Confirm) return;
        await Control.TaskChoose(col, stone!, Token);
        DeckView.Redraw();
    }

    /// <summary>The leader speaks for the deck, so no battle starts without one.</summary>
    protected async Task<bool> CheckLeader()
    {
        if (!Deck.GetChaostoneModel(1).IsBlank) return true;
        await NormalDialog.Ask(NormalDialog.Title(DeckCheckTitle), StringCategory.UIStandardBattle.Text("Dialog_NoLeader"), [BotButton.Ok], Token);
        return false;
    }

    protected virtual void AddChaostoneDialogArg(ChaostoneListDialog.DialogArgs args, int col) { }

    /// <summary>Reached only on a screen whose own picker offers to borrow.</summary>
    protected virtual Task<(DialogCloseType, BattleDeckChaostone?)> TaskRentalChaostoneDialog(int col) =>
        throw new NotSupportedException("this screen lends no stone");

    protected virtual Task TaskChaostoneDetailDialog(BattleDeckChaostone slot) => ChaostoneDetailDialog.Open(slot.SelfChaostoneModel!, Token);

    /// <summary>The leader can be replaced, but neither taken out nor moved to a blank slot.</summary>
    async Task<(DialogCloseType, BattleDeckChaostone?)> TaskChaostoneDialog(int col)
    {
        var args = new ChaostoneListDialog.DialogArgs
        {
            ExistsChaostoneNos = Deck.GetAllChaostoneModel().ConvertAll(static slot => slot.ChaostoneNo), ExistsCardIds = Deck.GetAllChaostoneCardId(col),
            RemoveChaostoneNo = Deck.GetChaostoneNo(col), DisableChaostoneNo = Deck.GetChaostoneNo(1),
            IsDisableChaostone = col == 1 || Deck.GetChaostoneModel(col).IsBlank, ClassEventId = Control.ClassEvent?.EventId ?? -1,
        };
        AddChaostoneDialogArg(args, col);
        var result = await ChaostoneListDialog.Open(args, Token);
        return result.IsCancel ? (DialogCloseType.Cancel, null) : result.IsNext
            ? (DialogCloseType.Next, null) : (DialogCloseType.Confirm, new(result.Chaostone));
    }

    async Task TaskBattleRecommendDialog()
    {
        if (await BattleRecommendDialog.Open(new(Control.ClassEvent != null), Token) is not { } choice) return;
        await Control.TaskSetRecommendEdit(choice.AttributeType, choice.IsEvent, Token);
        DeckView.Redraw();
    }
}
