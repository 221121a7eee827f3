/*
 * Turns rows of the server's tables into what a hero says, does and shows in the room. The
 * factories filter a table by the hero's CharaId, narrow it by level, order, item or kind of rise
 * where that applies, and return null when no row fits. The rows do not name the voice's cue
 * sheet; the private constructor builds it from the hero's id.
 */
using static Pelso.SystemManager.ServerDataManager;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>What a hero says and does in the room. Where the world has no row, the hero keeps silent.</summary>
public sealed record Reaction(long Text, string CueSheet, string CueName, string Motion, string Face)
{
    public const int DearnessLevelUp = 1, ClassLevelUp = 2;
    /// <summary>
    /// The id is padded to four digits: hero 12 speaks from Voice/Voice01_0012_0002.
    /// </summary>
    const string PresentVoiceCueSheetBase = "Voice/Voice01_{0:D4}_0002";

    Reaction(CharaModel hero, long text, string cueName, string motion, string face)
        : this(text, string.Format(PresentVoiceCueSheetBase, hero.CharaId), cueName, motion, face) { }

    public static Reaction? Greeting(CharaModel hero) =>
        GetAllDVipVisitList().Where(row => row.CharaId == hero.CharaId).Reached(static row => row.DearnessLv, hero.DearnessLv) is [var row, ..]
            ? new(hero, row.Text, row.CueName, row.Motion, row.Face) : null;

    /// <summary>The answers of the highest level reached come round in their order.</summary>
    public static Reaction? Touch(CharaModel hero, ref int touchPlayNo)
    {
        var charaTouchList = GetAllDVipTouchList().Where(row => row.CharaId == hero.CharaId).Reached(static row => row.DearnessLv, hero.DearnessLv);
        // A lambda cannot capture a ref parameter, hence the copy.
        var due = touchPlayNo;
        // When no row has the number due, the lowest PlayNo begins the round again: with rows 1, 2
        // and 3 the taps give 1, 2, 3, 1. Without any row the counter stays as it was.
        if ((charaTouchList.Find(row => row.PlayNo == due) ?? charaTouchList.MinBy(static row => row.PlayNo)) is not { } answer) return null;
        touchPlayNo = (int)answer.PlayNo + 1;
        return new(hero, answer.Text, answer.CueName, answer.Motion, answer.Face);
    }

    /// <summary>
    /// A gift that has no rows of its own for this hero is answered from the rows with item id 0.
    /// </summary>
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
