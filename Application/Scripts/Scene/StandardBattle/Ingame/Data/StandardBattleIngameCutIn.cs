using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Drawing;
using Pelso.Live2D;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The large picture of each stone, in the order of their places.</summary>
public sealed class StandardBattleIngameCutIn(IEnumerable<BattleDeckChaostone> stones, ResourceSet resources)
{
    /// <summary>A still picture, or the way to make a living one under a parent.</summary>
    public sealed record CutInData(string Name, Sprite? CharaSprite, Func<Transform, ChaosStone08Live2dData>? FuncCreateLive2d);

    public List<CutInData> CutInDatas { get; } =
    [
        .. stones.Select(stone => stone.HasChaostoneMovie
            ? new CutInData(stone.CharaModel.CharaShortName, null, parent => resources.Create<ChaosStone08Live2dData>(stone.ChaostoneCutInPath, parent))
            : new CutInData(stone.CharaModel.CharaShortName, resources.Get<Sprite>(stone.ChaostoneCutInPath), null)),
    ];
}
