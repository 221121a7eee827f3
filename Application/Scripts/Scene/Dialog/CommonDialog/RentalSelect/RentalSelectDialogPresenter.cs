using Pelso.Scene.Dialog.FriendChaostoneDetail;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManager;
using static Pelso.SystemManager.TutorialManagerContoller.LinkPosition;

namespace Pelso.Scene.Dialog.RentalSelect;

public sealed class RentalSelectDialogPresenter(Roles roles) : PresenterBase(roles)
{
    readonly RentalSelectDialogModel _model = roles.Model<RentalSelectDialogModel>();
    readonly RentalSelectDialogView _view = roles.View<RentalSelectDialogView>();
    readonly TaskCompletionSource<IDialogResult> _choice = new();
    Task _guideGone = Task.CompletedTask;

    public Task<IDialogResult> Choice => _choice.Task;

    public override Task Start(CancellationToken cancellationToken)
    {
        Bind(_view.ChaostoneListButton.OnClickAsObservable(), () => Choose(new(null, null, true)));
        _view.SortButtons.Connect(
            _model, () => _view.Grid.Show<LentChaostoneInfo, RentalSelectDialogPanelAgent>([.. _model.RentalChaostoneInfos, .. _model.Shown], Fill), Token);
        return Task.CompletedTask;
    }

    /// <summary>Only the first stone can be tapped, and the picker waits for the guide to leave.</summary>
    public Task TaskGuide() => _guideGone = new Guide()
        .Enter(PositionC, 13, Idol).Tap()
        .Say(14, Fun)
        .Line(15, Joy).Hole(1, () => _view.FirstPanel.Rect).Finger(1, FingerDisplayType.A, FingerDislayPosition.LeftTop).Press(() => _view.FirstPanel.Button)
        .HoleOff(1).Motion(Dash, isLoop: true).Leave()
        .Play(Token);

    Task Fill(RentalSelectDialogPanelAgent panel, LentChaostoneInfo stone, CancellationToken cell)
    {
        var (friend, isSame) = (stone as APIFriendChaostone.FriendChaostoneInfo, _model.IsSame(stone));
        panel.Set(stone, isSame, _model.Resources);
        if (!isSame) panel.OnClick.Bind(() => Choose(new(friend, stone as APIFriendChaostone.RentalChaostoneInfo, false)), cell);
        if (friend != null) panel.OnLongTap.Bind(() => FriendChaostoneDetailDialog.Fetch(friend, Token), cell);
        return Task.CompletedTask;
    }

    async Task Choose(RentalSelectDialog.DialogResult result)
    {
        await _guideGone;
        _choice.TrySetResult(result);
    }
}
