using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>Every battle with its pictures, the hardest first.</summary>
public sealed class StandardBattleLevelModelControl : ResourceModel
{
    public StandardBattleLevelModelControl()
    {
        Resources.Add<Sprite>(Battles.SelectMany(static battle => battle.GetDropRewardInfo().Append(battle.GetRewardInfoFirstWin()))
            .Select(IconItemView.GetIconPath));
        Resources.Add<Sprite>(Battles.Select(static battle => battle.GetIconPath()));
        if ((Battles.FindLast(static battle => !battle.IsWin) ?? Battles.FirstOrDefault()) is { } next)
            Resources.Add<Sprite>(StandardBattleCommon.BackdropOf(next.GetBgPrefabPath()), sprite => Backdrop = sprite);
    }

    public List<StandardBattleModel> Battles { get; } =
        [.. DomainModelManager.AllStandardBattleModelCollection.OrderByDescending(static battle => battle.SortNo)];
    public BattleDeckModel Deck { get; } = BattleDeckControl.SelectedDeck;

    /// <summary>Of the easiest battle that is still to be won.</summary>
    public Sprite? Backdrop { get; private set; }

    /// <summary>A deck may lack its first stone, or any.</summary>
    public CharaModel Leader => (Deck.ChaostoneModel1 ?? Deck.ChaostoneModel2 ?? Deck.ChaostoneModel3 ?? Deck.ChaostoneModel4)?.CharaModel
        ?? DomainModelManager.AllCharaModelCollection[0];

    public StandardBattleLevelData DataOf(StandardBattleModel battle) => new(battle, battle.GetDropRewardInfo().ConvertAll(drop => (drop, IconOf(drop))),
        IconOf(battle.GetRewardInfoFirstWin()), Resources.Get<Sprite>(battle.GetIconPath()));

    Sprite? IconOf(ICommonItemRewardInfo reward) => Resources.Get<Sprite>(IconItemView.GetIconPath(reward));
}

public sealed record StandardBattleLevelData(StandardBattleModel BattleModel,
    List<(StandardBattleModel.DropRewardContent Reward, Sprite? Icon)> DropRewardContents, Sprite? RewardFirstSprite, Sprite? EnemySprite);
