/*
 * Builds the rest episodes from a character row and a number alone, without rewards or player
 * state, and finds them by that same pair.
 */
namespace Pelso.DomainModel;

/// <summary>One of a character's two episodes for a turn of rest.</summary>
public sealed class HolidayEpModel(MChara mChara, int num) : DomainModelBase<HolidayEpModel>
{
    /// <summary>
    /// Character 12 with episode 2 gives 122. The ids stay unique only while Num is a single digit:
    /// a Num of 12 for character 1 would give 22, the same as character 2 with episode 2.
    /// </summary>
    public override long ID => CharaId * 10 + Num;
    public long CharaId => mChara.CharaId;
    public int Num => num;

    public string GetAdvScriptPath() => PelsoPathGetter.GetAdvR05Path(CharaId, Num);
}

public sealed class HolidayEpModelCollection : DomainModelCollectionBase<HolidayEpModel, HolidayEpModelCollection>
{
    public HolidayEpModel? Find(long charaId, int num) => Find(m => m.CharaId == charaId && m.Num == num);
    public HolidayEpModel? Find(CChara chara, int num) => Find((long)chara, num);
}

public static class HolidayEpModelCollectionUtil
{
    public static HolidayEpModelCollection ToCollection(this IEnumerable<HolidayEpModel> models) => [.. models];
}
