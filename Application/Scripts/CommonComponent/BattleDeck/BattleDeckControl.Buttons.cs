/*
 * Leads from a pressed button to a changed deck. ViewButtonClick handles tabs and arrows at once
 * and looks up the flow for other buttons with FlowOf; the dialogs themselves are functions that
 * the screen supplies. A flow that ends in a choice loads the pictures through Load, puts the
 * stones into the deck and finishes in Changed, which refreshes the panels. _flow holds the
 * running flow and keeps a second one from starting.
 */
using static Pelso.CommonComponent.BattleDeck.BattleDeckDefines;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>What the buttons of a deck set going. A screen leaves unset the dialogs that its panels have no button for.</summary>
public partial class BattleDeckControl
{
    const int JoiningVoice = 55;

    /// <summary>
    /// Completed from the start, so that the first button gets through.
    /// </summary>
    Task _flow = Task.CompletedTask;

    public Func<int, Task<(DialogCloseType, ChaostoneModel?)>>? FuncTaskChaostoneDialog { get; set; }
    public Func<int, Task<(DialogCloseType, BattleDeckChaostone?)>>? FuncTaskRentalChaostoneDialog { get; set; }
    public Func<int, Task>? FuncTaskChaostoneDetailDialog { get; set; }
    public Func<Task>? FuncTaskLinkSkillDialog { get; set; }
    public Func<Task>? FuncTaskDeckNameChangeDialog { get; set; }
    public Func<Task>? FuncTaskBattleRecommendDialog { get; set; }
    public Func<Task>? FuncTaskEventValueCarousel { get; set; }

    /// <returns>done when what the button has opened is over; until then no other one opens anything</returns>
    public Task ViewButtonClick(ButtonAction action, int arg)
    {
        _isTabClick = false;
        if (action == ButtonAction.DeckTab)
        {
            SoundManager.PlaySeTabClick();
            MoveTab(arg);
        }
        else if (action == ButtonAction.Arrow)
        {
            SoundManager.PlaySeTap();
            ActionBattleDeckViewActionParameterCallback(BattleDeckViewActionParameter.CreateScrollSlide(arg));
        }
        else if (_flow.IsCompleted && FlowOf(action, arg) is { } flow)
        {
            SoundManager.PlaySeTap();
            // A flow that failed or was cancelled also counts as completed, so it does not block
            // the buttons after it. Tabs and arrows do not ask for it and work meanwhile.
            return _flow = flow();
        }
        return Task.CompletedTask;
    }

    public async Task TaskOpenDialogRentalChaostone(int col, CancellationToken cancellationToken)
    {
        var (close, stone) = await FuncTaskRentalChaostoneDialog!(col);
        // Next leads to the dialog with the player's own stones, whose Next leads back here. The
        // calls await one another, so the whole exchange remains one flow. A close that is neither
        // Next nor Confirm leaves the deck as it is.
        if (close == DialogCloseType.Next) await TaskOpenDialogChaostone(col, cancellationToken);
        else if (close == DialogCloseType.Confirm) await TaskChoose(col, stone!, cancellationToken);
    }

    public async Task TaskSetRecommendEdit(CAttributeType attribute, bool isEvent, CancellationToken cancellationToken)
    {
        // Fetched before the wait, so that the stones go into the deck that was active when the
        // choice was made, even if another has become active since.
        var deck = ActiveDeckData;
        var slots = BattleDeckRecommendation.Choose(DomainModelManager.AllChaostoneModelCollection, attribute, isEvent ? _classEvent : null)
            .ConvertAll(static stone => new BattleDeckChaostone(stone));
        // If loading fails or is cancelled, the exception leaves here and the deck keeps its
        // stones.
        await Load(slots, cancellationToken);
        deck.SetChaostone(slots);
        Changed(deck, slots.FirstOrDefault());
    }

    /// <summary>
    /// Null means that the button does nothing and makes no sound: its dialog is unset, the action
    /// is unknown here, or details are asked of a rental stone.
    /// </summary>
    Func<Task>? FlowOf(ButtonAction action, int col) => action switch
    {
        ButtonAction.DeckName => FuncTaskDeckNameChangeDialog,
        ButtonAction.Chaostone => () => TaskOpenDialogChaostone(col, _cancellationToken),
        ButtonAction.LinkSkill => FuncTaskLinkSkillDialog,
        ButtonAction.Auto => FuncTaskBattleRecommendDialog,
        ButtonAction.ChaostoneDefail when ActiveDeckData.GetChaostoneModel(col).RentalChaostoneId == -1 => () => FuncTaskChaostoneDetailDialog!(col),
        ButtonAction.EventValueInfo => FuncTaskEventValueCarousel,
        _ => null,
    };

    async Task TaskOpenDialogChaostone(int col, CancellationToken cancellationToken)
    {
        var (close, stone) = await FuncTaskChaostoneDialog!(col);
        if (close == DialogCloseType.Next) await TaskOpenDialogRentalChaostone(col, cancellationToken);
        else if (close == DialogCloseType.Confirm) await TaskChoose(col, new(stone), cancellationToken);
    }

    async Task TaskChoose(int col, BattleDeckChaostone stone, CancellationToken cancellationToken)
    {
        var deck = ActiveDeckData;
        await Load([stone], cancellationToken);
        // Choose decides whether the stone joins; if it says no, the voice is left out but the
        // panels are still refreshed.
        Changed(deck, deck.Choose(col, stone) ? stone : null);
    }

    /// <summary>Nothing can be started with the deck until it has changed.</summary>
    async Task Load(List<BattleDeckChaostone> slots, CancellationToken cancellationToken)
    {
        // Let go when the method ends, also when loading throws, so taps do not stay held.
        using var hold = ScreenTapManager.HoldTap();
        Register(slots);
        await _resourceHandler.TaskAllLoad(cancellationToken);
    }

    void Changed(BattleDeckData deck, BattleDeckChaostone? joined)
    {
        deck.SetSpriteResource();
        if (joined != null) SoundManager.PlayVoice01Type0101((int)joined.CharaModel.Chara, JoiningVoice, null);
        RefreshPanels();
    }
}
