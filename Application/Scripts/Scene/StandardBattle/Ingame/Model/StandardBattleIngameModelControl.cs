/*
 * Gathers the heroes, background and result that a battle screen needs and hands them to the views
 * through delegates. The constructor sorts the deck, Prepare names the assets, and Initialize,
 * called after they are loaded, takes them from the resource handler and passes them on. The
 * delegates must be set before Initialize. Subclasses supply the background path and the rewards,
 * and may add assets, affinity data and figures at the steps left open for them.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Rigs;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>What every kind of battle has: its heroes, its place and its result. All assets are loaded before anything is shown.</summary>
public abstract partial class StandardBattleIngameModelControl : ModelBase
{
    protected StandardBattleIngameModelControl(StandardBattleIngameScene.SceneArgs sceneArgs)
    {
        SceneArgs = sceneArgs;
        // Empty slots are left out here but stay in SceneArgs.BattleDeckChaostone.
        Stones = sceneArgs.BattleDeckChaostone.FindAll(static slot => !slot.IsBlank);
        // The first stone of a person decides the model: groups 3, 7, 3 give two figures, the
        // first stone's and the second's.
        LinkChaostoneChara = [.. Stones.Select(static stone => stone.CharaModel).DistinctBy(static chara => chara.CharaGroupId)];
        // The result is given the hero of each stone, repeated heroes included, unlike the list
        // above.
        IngameResult = new(Stones.Select(static stone => stone.CharaModel));
    }

    public StandardBattleIngameScene.SceneArgs SceneArgs { get; }

    public Action<StandardBattleIngameSpine> ActionSetCharaSpine { get; set; } = null!;
    public Action<Func<Transform, SceneObject>> ActionSetBackgroundObject { get; set; } = null!;
    public Action<StandardBattleIngameResult> ActionSetIngameResult { get; set; } = null!;
    /// <summary>
    /// An entry may be null; the list is empty when there is no affinity to show.
    /// </summary>
    public Action<List<Rig?>> ActionSetDearnessSkeletonDataAseet { get; set; } = null!;
    public Action<bool> ActionSetWinOrLose { get; set; } = null!;

    protected StandardBattleIngameResourceHandler ResourceHandler { get; private set; } = null!;
    protected List<BattleDeckChaostone> Stones { get; }

    /// <summary>Those who stand on the stage, each person once, in the order of their places.</summary>
    protected List<CharaModel> LinkChaostoneChara { get; }

    protected StandardBattleIngameResult IngameResult { get; }

    /// <summary>Names the assets.</summary>
    public virtual void Prepare(StandardBattleIngameResourceHandler resourceHandler)
    {
        // Stored before the rest because AddPrepare in a subclass reads the property.
        ResourceHandler = resourceHandler;
        LinkChaostoneChara.ForEach(resourceHandler.SkeletonDataAsset.CreateSkeletonDataAsset);
        foreach (var stone in Stones) resourceHandler.Sprite.CreateClassIcon(stone.CharaModel.ClassModel);
        resourceHandler.CreateHandlerObjectBg(GetBackgroundPath());
        AddPrepare();
    }

    /// <summary>Hands the views what they show, once the assets are loaded.</summary>
    public virtual void Initialize()
    {
        // The result is filled in step by step and handed over last, so the view receives it with
        // judgement, rewards and icons in place.
        InitializeCreateReward();
        // Comes before ClassDatas and IsDearness are read below, so that a subclass can still fill
        // in the affinity.
        SetResultDataDearnessClassData();
        foreach (var team in IngameResult.ClassDatas) team.IconSprite = ResourceHandler.Sprite.GetClassIcon(team.ClassModel);
        ActionSetBackgroundObject(ResourceHandler.GetBackgroundObject);
        ActionSetCharaSpine(CreateSpine());
        ActionSetDearnessSkeletonDataAseet(IngameResult.IsDearness
            ? LinkChaostoneChara.ConvertAll(ResourceHandler.SkeletonDataAsset.GetSkeletonDataAsset) : []);
        ActionSetIngameResult(IngameResult);
    }

    protected abstract string GetBackgroundPath();

    /// <summary>Names the assets that only this kind of battle has.</summary>
    protected virtual void AddPrepare() { }

    /// <summary>Fills in the judgement and the rewards.</summary>
    protected abstract void InitializeCreateReward();

    protected virtual void SetResultDataDearnessClassData() { }

    protected virtual StandardBattleIngameSpine CreateSpine()
    {
        var spine = new StandardBattleIngameSpine();
        // The index in LinkChaostoneChara becomes the position, so the first person stands at
        // position 0. Overrides that add to a figure must count in the same way.
        foreach (var (i, chara) in LinkChaostoneChara.Index()) spine.AddChara((CharaPosition)i, ResourceHandler.SkeletonDataAsset.GetSkeletonDataAsset(chara));
        return spine;
    }

    /// <summary>
    /// Adds up the coin rewards: 100 coins, an item and 50 coins give 150, and no coins give 0.
    /// ItemsOf returns exactly the rest, so no reward is counted twice.
    /// </summary>
    protected static int CoinsOf(List<ICommonItemRewardInfo> rewards) =>
        rewards.Where(static reward => reward.RewardType == CCommonRewardType.Coin).Sum(static reward => reward.Num);

    protected static List<ICommonItemRewardInfo> ItemsOf(List<ICommonItemRewardInfo> rewards) =>
        rewards.FindAll(static reward => reward.RewardType != CCommonRewardType.Coin);
}
