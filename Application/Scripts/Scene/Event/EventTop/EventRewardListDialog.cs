/*
 * Lists an event's rewards in a dialog, with the featured ones shown singly above buttons that
 * step through them. Open hands the event to the dialog manager, and BeforeDialogIn passes it on
 * to the view's Set, whose task it awaits, so the rewards are in place before that step ends. Set
 * sorts the rewards once; the featured selection and the panels below both come from that one
 * sorted list.
 */
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Event.EventTop;

/// <summary>All that an event's points bring, beside its featured rewards one by one.</summary>
public sealed class EventRewardListDialog()
    : DialogBase<EventRewardListDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single, EventTopScene.Parts + "Dialog/Dialog_Event_Reward.prefab")
{
    public override string TitleText => StringCategory.UIEvent.Text("Btn_RewardCheck");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<EventRewardListDialog>(args, token);

    public sealed record DialogArgs(ClassEventModel ClassEventModel) : IDialogArgs;
}

public sealed class EventRewardListDialogFacilitator : DialogFacilitatorBase<EventRewardListDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        await Roles.View<EventRewardListDialogView>().Set(Args.ClassEventModel, Roles.Token);
    }
}

public sealed class EventRewardListDialogView : ViewBase
{
    [Field] EventTopSpriteNum _currentEventPt = null!;
    [Field] EventRewardView _featureReward = null!;
    [Field] OskorButton _prevButton = null!, _nextButton = null!;
    [Field] Transform _panelContent = null!;
    [Field] Template _eventRewardListPanel = null!;

    public Task Set(ClassEventModel classEvent, CancellationToken token)
    {
        var points = classEvent.CurrentEventPt;
        // False sorts before true, so rewards still to be received come first, each group rising
        // by its points.
        var rows = EventRewardInfo.Of(classEvent).OrderBy(static row => row.IsReceived).ThenBy(static row => row.MinEventPt).ToList();
        var featured = rows.FindAll(static row => row.IsFeatureReward);
        // Starts at the first featured reward that needs more than the player has. With rewards at
        // 100, 300 and 500 and 300 points, that is index 2, as 300 itself is already reached; with
        // 500 points nothing is found and the last one is taken.
        var index = featured.FindIndex(row => row.MinEventPt > points) is >= 0 and var next ? next : featured.Count - 1;
        _currentEventPt.SetValue(points);
        _prevButton.OnClickAsObservable().Bind(() => Turn(-1), token);
        _nextButton.OnClickAsObservable().Bind(() => Turn(1), token);
        // Turn(0) moves nowhere and shows the starting reward.
        return Task.WhenAll([Turn(0), .. rows.Select(row => _eventRewardListPanel.Create(_panelContent).GetComponent<EventRewardListPanel>()!.SetPanel(row, token))]);

        Task Turn(int by)
        {
            // Clamping keeps the shared index inside the list, and each button is disabled at its
            // own end.
            index = Math.Clamp(index + by, 0, featured.Count - 1);
            (_prevButton.Interactable, _nextButton.Interactable) = (index > 0, index < featured.Count - 1);
            return _featureReward.Set(featured[index], featured[index].Missing(points), token);
        }
    }
}

public sealed class EventRewardListPanel : Component
{
    [Field] EventRewardView _reward = null!;
    [Field] SceneObject _featured = null!, _receivedItem = null!;

    public Task SetPanel(EventRewardInfo row, CancellationToken token)
    {
        _featured.SetActive(row.IsFeatureReward);
        _receivedItem.SetActive(row.IsReceived);
        // A row shows the points at which its reward falls due, not those still missing.
        return _reward.Set(row, row.MinEventPt, token);
    }
}
