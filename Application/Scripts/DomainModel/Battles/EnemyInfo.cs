/*
 * Turns an enemy row of up to four characters into asset paths, giving a Spine path for each
 * filled slot and an icon path for the first slot alone.
 */
using Pelso.ServerData;

namespace Pelso.DomainModel;

public sealed class EnemyInfo(DBattleEnemy dBattleEnemy)
{
    /// <summary>Of the one that stands in front.</summary>
    public long CharaId => dBattleEnemy.EnemyCharaId1;

    /// <summary>
    /// A slot counts as filled when neither its character id nor its variation id is -1, so the
    /// list keeps slot order but can be shorter than four, or empty.
    /// </summary>
    public List<string> GetSDPathList() =>
    [
        .. new[]
        {
            (Chara: dBattleEnemy.EnemyCharaId1, Variation: dBattleEnemy.EnemyVariationId1),
            (Chara: dBattleEnemy.EnemyCharaId2, Variation: dBattleEnemy.EnemyVariationId2),
            (Chara: dBattleEnemy.EnemyCharaId3, Variation: dBattleEnemy.EnemyVariationId3),
            (Chara: dBattleEnemy.EnemyCharaId4, Variation: dBattleEnemy.EnemyVariationId4),
        }.Where(e => e.Chara != -1 && e.Variation != -1).Select(e => PelsoPathGetter.GetSpineSd02Path(e.Chara, e.Variation)),
    ];

    public string GetIconPath() => PelsoPathGetter.GetSDIcon01Path(CharaId);
}
