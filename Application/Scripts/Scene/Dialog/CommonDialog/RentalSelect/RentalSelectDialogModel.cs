/*
 * Holds the picker's stones and completes Choice once the player has settled on something.
 * Download fetches the offer, splits it into the story's stones and those of other players, and
 * registers the pictures; the base class sorts and filters the second group only. The presenter
 * passes taps to ButtonAction, and the facilitator waits on Choice. The number of filter
 * categories is taken from BattleSkill, which therefore has to stay the last one.
 */
using Pelso.Scene.Dialog.FriendChaostoneDetail;
using Pelso.Scene.Dialog.RentalCommon;
using Pelso.Scene.Dialog.SortFilterWithTab;
using Pelso.Scene.Dialog.SortFilterWithTab.RentalChaostone;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogCommon;
using By = Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines.SortType;
using Stone = Pelso.SystemManager.HttpRequest.User.APIFriendChaostone.FriendChaostoneInfo;

namespace Pelso.Scene.Dialog.RentalSelect;

/// <summary>The stones on offer. Their pictures are kept by path, since a stone's number is unique only among those of its lender.</summary>
public class RentalSelectDialogModel(RentalSelectDialog.DialogArgs args) : RentalListModel<Stone>((int)FilterCategory.BattleSkill, isOrderAsc: false)
{
    const int NoStoneLeftText = 20;

    readonly TaskCompletionSource<IDialogResult> _choice = new();
    /// <summary>
    /// Set by the presenter before it wires the buttons; the detail dialog opens under this token.
    /// </summary>
    CancellationToken _systemCancellationToken;

    public Task<IDialogResult> Choice => _choice.Task;

    /// <summary>Those of the story, which are neither sorted nor filtered.</summary>
    public List<APIFriendChaostone.RentalChaostoneInfo> RentalChaostoneInfos { get; private set; } = [];

    /// <summary>
    /// Total and the four colours share one label.
    /// </summary>
    public override string SortLabel => (By)SortType switch
    {
        By.Rank => StringCategory.UICommonDialog.Text("ChaostoneRank"),
        By.Torix => StringCategory.UICommon.Text("Tab_Character"),
        By.Attribute => StringCategory.UICommonDialog.Text("Type"),
        _ => StringCategory.UICommonDialog.Text("Parameter"),
    };

    /// <summary>
    /// Compares cards, not stones: another stone of a card that is already in the deck counts as
    /// the same.
    /// </summary>
    public bool IsSame(LentChaostoneInfo stone) => args.ExistsCardIds.Contains(stone.CardId);

    /// <summary>
    /// Entries must be filled before SetListFilter builds Shown from them. Pictures are registered
    /// for all entries, not just the shown ones, so that a later change of filter finds them.
    /// OfType drops the null paths of missing honours.
    /// </summary>
    public override async Task Download(CancellationToken cancellationToken)
    {
        var offer = await APIFriendChaostone.Request(args.StoryBattleId, cancellationToken);
        RentalChaostoneInfos = offer.RentalChaostoneInfoList;
        PrepareFriend(offer.FriendChaostoneInfoList);
        SetListFilter();
        foreach (var stone in RentalChaostoneInfos.Concat<LentChaostoneInfo>(Entries))
            Resources.Add<Sprite>(new[] { stone.GetChaostone01Path(), stone.HonorModel1?.GetLogoHonorPath(),
                stone.HonorModel2?.GetLogoHonorPath() }.OfType<string>());
        await base.Download(cancellationToken);
    }

    public void SetCancellationToken(CancellationToken token) => _systemCancellationToken = token;

    /// <param name="index">among the story's stones, or among the others as they are shown</param>
    public void ButtonAction(ButtonActionType action, int index)
    {
        if (_choice.Task.IsCompleted || action == ButtonActionType.Rental && IsSame(RentalChaostoneInfos[index])) return;
        SoundManager.PlaySeTap();
        if (action == ButtonActionType.FriendDetail) ButtonFlow.Start(() => TaskDialogOpenChaostoneDetail(Shown[index]));
        else _choice.SetResult(new RentalSelectDialog.DialogResult(action == ButtonActionType.Friend ? Shown[index] : null,
            action == ButtonActionType.Rental ? RentalChaostoneInfos[index] : null, action == ButtonActionType.ChaostoneList));
    }

    /// <summary>A stone of a card that the deck has is not listed.</summary>
    protected virtual void PrepareFriend(IEnumerable<Stone> offered) => Entries.AddRange(offered.Where(stone => !IsSame(stone)));

    /// <summary>
    /// The base class orders by this key and then by last access, both in the same direction. The
    /// list starts with sort 1, Rank, descending, so the highest rank comes first and, among
    /// equals, the lender seen most recently.
    /// </summary>
    protected override long SortKey(Stone stone) => (By)SortType switch
    {
        By.Rank => (int)stone.ChaostoneRank,
        By.Torix => stone.CharaModel.CharaId,
        By.Attribute => (int)stone.AttributeType,
        By.Red => stone.Red,
        By.Blue => stone.Blue,
        By.Yellow => stone.Yellow,
        By.Green => stone.Green,
        _ => stone.TotalCombatPower,
    };

    /// <summary>
    /// Each category gives a mask of its toggles. Torix and Attribute set the bit of one value,
    /// while BattleSkill can gather several from the stone's skills.
    /// </summary>
    protected override long FilterBits(Stone stone, int category) => (FilterCategory)category switch
    {
        FilterCategory.Torix => BitShift((int)stone.CharaModel.Chara),
        FilterCategory.Attribute => BitShift((int)stone.AttributeType),
        _ => CalcBattleSkillBitShift(stone.AcquiredChaoskillList),
    };

    protected override DateTimeOffset LastAccessDate(Stone stone) => stone.LastAccessDate;

    /// <summary>
    /// Replaces the base class's message number 19 with 20 for the case where the filter leaves
    /// nothing.
    /// </summary>
    protected override Task<SortFilterWithTabDialog.DialogResult> OpenSortFilterDialog(SortFilterWithTabDialog.DialogArgs choice, CancellationToken token) =>
        SortFilterRentalChaostoneDialog.Open(choice with { ConditionErrorTextNum = NoStoneLeftText }, token);

    Task TaskDialogOpenChaostoneDetail(Stone stone) => FriendChaostoneDetailDialog.Fetch(stone, _systemCancellationToken);
}
