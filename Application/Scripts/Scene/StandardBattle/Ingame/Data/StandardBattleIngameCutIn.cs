using Pelso.Live2D;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The large picture of each stone, in the order of their places.</summary>
public sealed class StandardBattleIngameCutIn
{
    readonly List<CutInData> _cutInDatas = [];

    /// <summary>A still picture, or the way to make a living one under a parent.</summary>
    public sealed record CutInData(ChaostonePosition ChaostonePosition, string Name)
    {
        public CAttributeType AttributeType { get; init; }
        public CChara Hero { get; init; }

        /// <summary>The hero alone, large.</summary>
        public Sprite? HeroSprite { get; init; }

        /// <summary>Leaping at the enemy, and the eyes before that, only of whoever ends the fight.</summary>
        public Sprite? FinisherSprite { get; init; }
        public Sprite? EyesSprite { get; init; }

        public Sprite? CharaSprite { get; init; }
        public Func<string, Transform, ChaosStone08Live2dData>? FuncCreateLive2d { get; init; }
        public string Live2dPath { get; init; } = "";
        public bool IsLive2d => FuncCreateLive2d != null;
    }

    public void Add(CutInData data) => _cutInDatas.Add(data);
    public IReadOnlyList<CutInData> Get() => _cutInDatas;
    public CutInData? Get(ChaostonePosition position) => _cutInDatas.Find(data => data.ChaostonePosition == position);
}
