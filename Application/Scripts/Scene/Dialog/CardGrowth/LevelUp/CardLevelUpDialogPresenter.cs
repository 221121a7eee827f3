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
    readonly CardLevelUpDialogModelItem _modelItem = new();

    protected override int Reached => Card.CardLv;
    protected override int Most => Card.CardLvMax;

    bool IsMoveEvolution => Card.IsLevelMax && !Card.IsEvolutionMax;

    protected override void InitializePicker(SelectValueView picker)
    {
        picker.InitializeWithoutMax(Reached, Reached, Most, Token);
        picker.OnClickMaxButton = () => picker.SetMaxButonCount(Enumerable.Range(1, Most - Reached).TakeWhile(CanAfford).Count());
    }

    protected override void ShowCard()
    {
        _mainView.UpdateBy(Card);
        _mainView.SetButtonText(IsMoveEvolution ? "限界突破へ" : "レベルアップ");
    }

    protected override Task ShowCost(int count)
    {
        var (items, coins) = CostOf(count);
        _mainView.SetLevelText(Reached + count);
        _mainView.Coins.SetConsumeCoin(coins, Coin);
        _mainView.SetTextShortage(!CardLevelUpDialogModelItem.CheckEnoughItem(items), Coin < coins);
        Offer(count == 0 ? IsMoveEvolution : CanAfford(count));
        return _mainView.Items.Show(items.Select(static use => ItemCost.OwnedOfNeeded(use.ItemModel, use.Num)), Token);
    }

    protected override Task Grow(int count) => IsMoveEvolution ? CardEvolutionDialog.Open(new(Card), Token) : DoLevelUp(count);

    (List<(ItemModel ItemModel, int Num)> Items, int Coins) CostOf(int count) =>
        count > 0 && Card.GetLevelUpCost(count) is var cost ? (_modelItem.GetConsumeItems(cost.Exp), cost.CoinNum) : ([], 0);

    bool CanAfford(int count) => CostOf(count) is var (items, coins) && CardLevelUpDialogModelItem.CheckEnoughItem(items) && coins <= Coin;

    async Task DoLevelUp(int count)
    {
        APICardLevelUp.Result result;
        using (ScreenTapManager.HoldTap())
        {
            result = await APICardLevelUp.Request(Card, count, CostOf(count).Items, Token);
            SoundManager.PlaySe01Common(RisingSound);
            await _mainView.AnimationPlay(Token);
            SoundManager.PlaySe01Common(GrownSound);
            await Task.WhenAll(UpdateMainView(), ShowGains(result.BeforeLevelInfo.CurrentLevel));
            PlayVoice(LevelUpVoice);
        }
        await Tell(result.ConversionItemList, ConvertItemDialogShowSettingKey, CardLevelUpItemConversionDialog.Open);
        await Tell(result.OverPossessionConversionItemList, MaxItemConversionDialogSettingKey, CardLevelUpMaxItemConversionDialog.Open);
    }

    /// <summary>Effects are matched by what they are, since a new one may come in between the others.</summary>
    Task ShowGains(int levelBefore)
    {
        var before = Card.GetSupportEffectInfoList(levelBefore);
        return Task.WhenAll(
        [
            .. from line in Card.GetCurrentSupportEffectInfoList().Index()
               where !before.Exists(old => old.EffectId == line.Item.EffectId && old.EffectLv >= line.Item.EffectLv)
               select _mainView.ShowSkillLevelUpEffect(line.Index, Token),
            .. from color in new[] { CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow, CAttributeType.Green }
               where Card.GetAttributeValue(levelBefore, color) < Card.GetAttributeValueCurrent(color)
               select _mainView.ShowAttributeEffect(color, Token),
        ]);
    }

    async Task Tell(List<ICommonItemRewardInfo> items, string settingKey,
        Func<ItemConversionDialogBase.DialogArgs, CancellationToken, Task<ItemConversionDialogBase.DialogResult>> open)
    {
        if (items.Count == 0 || LocalSaveManager.GetInt(settingKey, 0) != 0) return;
        LocalSaveManager.SetInt(settingKey, (await open(new(items), Token)).IsShow ? 1 : 0);
        LocalSaveManager.Save();
    }
}
