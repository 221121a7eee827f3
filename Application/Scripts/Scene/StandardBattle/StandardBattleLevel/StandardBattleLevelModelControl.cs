/*
 * Loads the battles with their pictures and answers the taps on them. Load fills LevelDatas;
 * Initialize, which needs that and all four actions set, then hands everything to the view. The
 * order of LevelDatas is a contract, since a tap comes back as an index into it. A tap leads
 * either to the deck screen or to the dialog of drops. The pictures belong to the resource handler
 * and live until Unload.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog.StandardBattleDropItemList;
using Pelso.Scene.StandardBattle.StandardBattleDeck;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>Every battle with its pictures, the hardest first.</summary>
public class StandardBattleLevelModelControl : CancellableModel
{
    readonly StandardBattleLevelResourceHandler _resourceHandler = new();

    public Action<List<StandardBattleLevelData>, Func<Transform, IconItemView>> ActionCreateLevelData { get; set; } = null!;
    public Action<Sprite?> ActionSetBackgroundSprite { get; set; } = null!;
    public Action<BattleDeckModel> ActionSetDeckData { get; set; } = null!;
    public Action<List<string>> ActionSetCampaign { get; set; } = null!;
    public List<StandardBattleLevelData> LevelDatas { get; private set; } = [];

    /// <summary>A deck may lack its first stone, or any.</summary>
    public CharaModel Leader => (Deck.ChaostoneModel1 ?? Deck.ChaostoneModel2 ?? Deck.ChaostoneModel3 ?? Deck.ChaostoneModel4)?.CharaModel
        ?? DomainModelManager.AllCharaModelCollection[0];

    /// <summary>The deck screen that is being left notes its deck only after this model has been made.</summary>
    static BattleDeckModel Deck => BattleDeckControl.SelectedDeck;

    /// <summary>The background is that of the easiest battle that is still to be won.</summary>
    public override async Task Load(CancellationToken cancellationToken)
    {
        // Descending order serves both the display and the search below, which relies on the
        // easiest battle being last.
        var battles = DomainModelManager.AllStandardBattleModelCollection.OrderByDescending(static battle => battle.SortNo).ToList();
        _resourceHandler.CreateHandlerObject();
        battles.ForEach(_resourceHandler.CreateEnemeisSdIcon);
        // The reward for the first win is added to the drops so that its icon is loaded too.
        foreach (var reward in battles.SelectMany(static battle => battle.GetDropRewardInfo().Append(battle.GetRewardInfoFirstWin())))
            _resourceHandler.CreateItemIcon(reward);
        // With SortNo 3, 2, 1 and only 1 won, this finds 2. It is null once all are won.
        var next = battles.FindLast(static battle => !battle.IsWin);
        if (next != null) _resourceHandler.CreateOpponent(next);
        // With all won the hardest battle gives the background; without battles none is loaded.
        if ((next ?? battles.FirstOrDefault()) is { } staged) _resourceHandler.CreateBackground(staged);
        await _resourceHandler.TaskAllLoad(cancellationToken);
        // The pictures can be asked for only now that loading has ended. The next battle to win
        // gets the opponent picture, the others the small icon.
        LevelDatas = battles.ConvertAll(battle => new StandardBattleLevelData(battle,
            battle.GetDropRewardInfo().ConvertAll(drop => (drop, _resourceHandler.GetItemIcon(drop))),
            _resourceHandler.GetItemIcon(battle.GetRewardInfoFirstWin()),
            battle == next ? _resourceHandler.GetOpponent(battle) : _resourceHandler.GetEnemeisSdIcon(battle)));
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        // LevelDatas still points to these pictures, so it is not to be shown after this.
        _resourceHandler.Dispose();
        return Task.CompletedTask;
    }

    public void Initialize()
    {
        ActionSetBackgroundSprite(_resourceHandler.GetBackground());
        ActionCreateLevelData(LevelDatas, _resourceHandler.GetCardIcon01View);
        ActionSetDeckData(Deck);
        ActionSetCampaign([]);
    }

    /// <summary>
    /// The index is the place in LevelDatas. Every action but BattleSelect opens the drops.
    /// </summary>
    public void ButtonAction(StandardBattleLevelDefines.ButtonAction action, int index)
    {
        if (action == StandardBattleLevelDefines.ButtonAction.BattleSelect)
        {
            SoundManager.PlaySeConfirm();
            StandardBattleDeckScene.ToNextScene(new(LevelDatas[index].BattleModel));
            return;
        }
        SoundManager.PlaySeTap();
        ButtonFlow.Start(() => TaskOpenDialogDropList(LevelDatas[index]));
    }

    public Task TaskOpenDialogDropList(StandardBattleLevelData level) => StandardBattleDropItemListDialog.Open(new(level.DropRewardContents), Token);
}
