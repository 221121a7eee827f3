/*
 * Turns the picked number of levels into a cost, shows it with whatever is missing, and carries
 * out the level-up. The same button opens the evolution dialog instead when the card is at its
 * level maximum but can still evolve. CostOf is behind the display, the affordability check and
 * the request alike, so all three follow one choice of notebooks. DoLevelUp sends the request,
 * plays the animations, redraws the card and then reports converted items.
 */
using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Torix;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Dialog.CardLevelUp;

public sealed class CardLevelUpDialogPresenter(Roles roles, CardModel cardModel)
    : CardGrowthPresenterBase(roles, roles.View<CardLevelUpDialogMainView>(), cardModel)
{
    const string ConvertItemDialogShowSettingKey = "CardLevelUpItemConversionDialog", MaxItemConversionDialogSettingKey = "CardLevelUpMaxItemConversionDialog";
    const int RisingSound = 43, LevelUpVoice = 83;

    readonly CardLevelUpDialogMainView _mainView = roles.View<CardLevelUpDialogMainView>();
    readonly CardLevelUpDialogModelItem _modelItem = roles.Model<CardLevelUpDialogModelItem>();
    readonly UserStatusModel _userStatusModel = DomainModelManager.GetUserStatusModel();

    protected override int Reached => Card.CardLv;
    protected override int Most => Card.CardLvMax;

    bool IsMoveEvolution => Card.IsLevelMax && !Card.IsEvolutionMax;

    /// <summary>
    /// IsMoveEvolution is read when the button acts, not when the dialog starts, so the button
    /// changes its work once the card reaches its maximum.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken) =>
        InitializeMainView(count => IsMoveEvolution ? OpenCardEvolutionDialog() : DoLevelUp(count));

    protected override void InitializePicker(SelectValueView picker)
    {
        picker.InitializeWithoutMax(Reached, Reached, Most, Token);
        // Tries 1, 2, 3 and so on, and stops at the first count that cannot be paid for. If 4
        // levels can be paid for and 5 cannot, the button picks 4; at the level maximum the range
        // is empty and it picks 0.
        picker.OnClickMaxButton = () => picker.SetMaxButonCount(Enumerable.Range(1, Most - Reached).TakeWhile(CanAfford).Count());
    }

    protected override void ShowCard()
    {
        _mainView.UpdateBy(Card);
        _mainView.SetButtonText(GetLevelUpButtonText());
    }

    protected override Task ShowCost(int count)
    {
        var (items, coins) = CostOf(count);
        _mainView.SetLevelText(Reached + count);
        _mainView.ShowGrown(Card, Reached + count);
        _mainView.ShowLegend(items.Count);
        _mainView.SetConsumeCoin(coins, _userStatusModel.Coin);
        // Where not even one level can be paid for, the maximum picks none; the player is still told why.
        var (isShortageItem, isShortageCoin) = ShortageOf(Card.IsLevelMax ? 0 : Math.Max(count, 1));
        _mainView.SetTextShortage(isShortageItem, isShortageCoin);
        // A pick of zero levels is accepted only where the button leads to evolution.
        Offer(count == 0 ? IsMoveEvolution : CanAfford(count));
        return _mainView.SetItemCount(items.Select(static use => ItemCost.OwnedOfNeeded(use.ItemModel, use.Num)), Token);
    }

    string GetLevelUpButtonText() => IsMoveEvolution ? "限界突破へ" : "レベルアップ";

    async Task OpenCardEvolutionDialog()
    {
        await CardEvolutionDialog.Open(new(Card), Token);
        // The card may come back changed from the evolution, so the view is drawn again.
        await UpdateMainView();
    }

    (List<(ItemModel ItemModel, int Num)> Items, int Coins) CostOf(int count) =>
        count > 0 && Card.GetLevelUpCost(count) is var cost ? (_modelItem.GetConsumeItems(cost.Exp), cost.CoinNum) : ([], 0);

    (bool Items, bool Coins) ShortageOf(int count)
    {
        // A count of 0 costs nothing, and an empty item list passes as enough.
        var (items, coins) = CostOf(count);
        return (!CardLevelUpDialogModelItem.CheckEnoughItem(items), _userStatusModel.Coin < coins);
    }

    bool CanAfford(int count) => ShortageOf(count) == (false, false);

    async Task DoLevelUp(int count)
    {
        // Declared outside the block so that the hold on taps ends before the dialogs below, which
        // the player has to answer.
        APICardLevelUp.Result result;
        using (ScreenTapManager.HoldTap())
        {
            result = await APICardLevelUp.Request(Card, count, CostOf(count).Items, Token);
            SoundManager.PlaySe01Common(RisingSound);
            await Task.WhenAll(_mainView.AnimationPlay(Token), _mainView.PlayGaugeAnimation(Token));
            _mainView.ShowLevelEffect();
            SoundManager.PlaySe01Common(GrownSound);
            // ShowGains compares the card as it stands now with the level before, which comes from
            // the server's answer. The card must therefore hold its new level by this point.
            await Task.WhenAll(UpdateMainView(), ShowGains(result.BeforeLevelInfo.CurrentLevel));
            PlayVoice(LevelUpVoice);
        }
        await Tell(result.ConversionItemList, ConvertItemDialogShowSettingKey, CardLevelUpItemConversionDialog.Open);
        await Tell(result.OverPossessionConversionItemList, MaxItemConversionDialogSettingKey, CardLevelUpMaxItemConversionDialog.Open);
    }

    /// <summary>
    /// A support effect counts as gained if the card did not have it at levelBefore, and its index
    /// in the current list picks the line that lights up. An attribute counts if its value is now
    /// higher. All effects start together, and the task ends with the last of them.
    /// </summary>
    Task ShowGains(int levelBefore) => Task.WhenAll(
    [
        .. from line in Card.GetCurrentSupportEffectInfoList().Index()
           where !Card.HasSupportEffect(line.Item, levelBefore)
           select _mainView.ShowSkillLevelUpEffect(line.Index, Token),
        .. from color in new[] { CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow, CAttributeType.Green }
           where Card.GetAttributeValue(levelBefore, color) < Card.GetAttributeValueCurrent(color)
           select _mainView.ShowAttributeEffect(color, Token),
    ]);

    /// <summary>
    /// Does nothing for an empty list or once the stored setting is other than 0. The setting is
    /// written only after the dialog has answered, and becomes 1 when IsShow is true, which keeps
    /// the dialog shut from then on.
    /// </summary>
    async Task Tell(List<ICommonItemRewardInfo> items, string settingKey,
        Func<ItemConversionDialogBase.DialogArgs, CancellationToken, Task<ItemConversionDialogBase.DialogResult>> open)
    {
        if (items.Count == 0 || LocalSaveManager.GetInt(settingKey, 0) != 0) return;
        LocalSaveManager.SetInt(settingKey, (await open(new(items), Token)).IsShow ? 1 : 0);
        LocalSaveManager.Save();
    }
}
