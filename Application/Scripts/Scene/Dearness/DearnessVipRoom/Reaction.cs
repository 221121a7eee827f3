using static Pelso.SystemManager.ServerDataManager;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>What a hero says and does in the room. Where the world has no row, the hero keeps silent.</summary>
public sealed record Reaction(long Text, string CueSheet, string CueName, string Motion, string Face)
{
    public const int HeroRise = 1, TeamRise = 2;

    Reaction(CharaModel hero, long text, string cueName, string motion, string face)
        : this(text, $"Voice/Voice01_{hero.CharaId:D4}_0002", cueName, motion, face) { }

    public static Reaction? Greeting(CharaModel hero) =>
        GetAllDVipVisitList().Where(row => row.CharaId == hero.CharaId).Reached(static row => row.DearnessLv, hero.DearnessLv) is [var row, ..]
            ? new(hero, row.Text, row.CueName, row.Motion, row.Face) : null;

    /// <param name="turn">from 0; the answers come round in their order</param>
    public static Reaction? Touch(CharaModel hero, int turn) =>
        GetAllDVipTouchList().Where(row => row.CharaId == hero.CharaId).OrderBy(static row => row.PlayNo)
            .Reached(static row => row.DearnessLv, hero.DearnessLv) is [_, ..] rows && rows[turn % rows.Count] is var row
            ? new(hero, row.Text, row.CueName, row.Motion, row.Face) : null;

    public static Reaction? Present(CharaModel hero, DearnessItemModel gift) =>
        PresentRows(hero, IsFavorite(hero, gift) ? gift.ID : 0).AnyOne() is { } row ? new(hero, row.Text, row.CueName, row.Motion, row.Face) : null;

    public static Reaction? LevelUp(CharaModel hero, int rise) => GetAllDVipLvupList().Find(row => row.CharaId == hero.CharaId && row.LvUpID == rise) is { } row
        ? new(hero, row.Text, row.CueName, row.Motion, row.Face) : null;

    public static Reaction? Reward(CharaModel hero) =>
        GetAllDVipRewardList().Find(row => row.CharaId == hero.CharaId) is { } row ? new(hero, row.Text, row.CueName, row.Motion, row.Face) : null;

    public static bool IsFavorite(CharaModel hero, DearnessItemModel gift) => PresentRows(hero, gift.ID).Count > 0;

    static List<ServerData.DVipPresent> PresentRows(CharaModel hero, long itemId) =>
        GetAllDVipPresentList().FindAll(row => row.CharaId == hero.CharaId && row.DearnessItemId == itemId);
}
