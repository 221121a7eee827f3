using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What every kind of battle has: its heroes, its place and its result. All assets are loaded before anything is shown.</summary>
public abstract partial class StandardBattleIngameModelControl : ResourceModel
{
    protected StandardBattleIngameModelControl(StandardBattleIngameScene.SceneArgs sceneArgs)
    {
        SceneArgs = sceneArgs;
        Stones = sceneArgs.BattleDeckChaostone.FindAll(static slot => !slot.IsBlank);
        Charas = [.. Stones.Select(static stone => stone.CharaModel).DistinctBy(static chara => chara.CharaGroupId)];
        IngameResult = new(Stones.Select(static stone => stone.CharaModel));
    }

    public StandardBattleIngameScene.SceneArgs SceneArgs { get; }

    public Action<StandardBattleIngameSpine> ActionSetCharaSpine { get; set; } = null!;
    public Action<Func<Transform, SceneObject>> ActionSetBackgroundObject { get; set; } = null!;
    public Action<StandardBattleIngameResult> ActionSetIngameResult { get; set; } = null!;
    public Action<List<Rig?>> ActionSetDearnessSkeletonDataAseet { get; set; } = null!;

    protected List<BattleDeckChaostone> Stones { get; }

    /// <summary>Those who stand on the stage, each person once, in the order of their places.</summary>
    protected List<CharaModel> Charas { get; }

    protected StandardBattleIngameResult IngameResult { get; }

    /// <summary>Names the assets.</summary>
    public virtual void Prepare()
    {
        Resources.Add<Rig>(Charas.Select(static chara => chara.GetSpineSd02Path()));
        Resources.Add<Sprite>(Stones.Select(static stone => stone.CharaModel.ClassModel.GetLogoClass01Path()));
        Resources.Add<Template>(GetBackgroundPath());
    }

    /// <summary>Hands the views what they show, once the assets are loaded.</summary>
    public virtual void Initialize()
    {
        InitializeCreateReward();
        foreach (var team in IngameResult.ClassDatas) team.IconSprite = Resources.Get<Sprite>(team.ClassModel.GetLogoClass01Path());
        ActionSetBackgroundObject(parent => Resources.Create(GetBackgroundPath(), parent));
        var spine = CreateSpine();
        ActionSetCharaSpine(spine);
        ActionSetDearnessSkeletonDataAseet(IngameResult.IsDearness ? spine.Charas : []);
        ActionSetIngameResult(IngameResult);
    }

    protected abstract string GetBackgroundPath();

    /// <summary>Fills in the judgement, the rewards and the affinity.</summary>
    protected abstract void InitializeCreateReward();

    protected virtual StandardBattleIngameSpine CreateSpine() => new() { Charas = Charas.ConvertAll(chara => Resources.Get<Rig>(chara.GetSpineSd02Path())) };

    protected void AddRewardIcons(IEnumerable<ICommonItemRewardInfo> rewards) => Resources.Add<Sprite>(ItemsOf(rewards).Select(IconItemView.GetIconPath));

    protected List<StandardBattleIngameResult.RewardItemData> RewardItemsOf(IEnumerable<ICommonItemRewardInfo> rewards) =>
        [.. ItemsOf(rewards).Select(reward => new StandardBattleIngameResult.RewardItemData(reward, Resources.Get<Sprite>(IconItemView.GetIconPath(reward))))];

    protected static int CoinsOf(IEnumerable<ICommonItemRewardInfo> rewards) =>
        rewards.Where(static reward => reward.RewardType == CCommonRewardType.Coin).Sum(static reward => reward.Num);

    static IEnumerable<ICommonItemRewardInfo> ItemsOf(IEnumerable<ICommonItemRewardInfo> rewards) =>
        rewards.Where(static reward => reward.RewardType != CCommonRewardType.Coin);
}
