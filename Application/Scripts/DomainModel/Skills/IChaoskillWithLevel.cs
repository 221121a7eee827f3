namespace Pelso.DomainModel;

/// <summary>A chaos skill at one of its levels.</summary>
public interface IChaoskillWithLevel
{
    ChaoskillModel ChaoskillModel { get; }
    long ID { get; }
    long ChaoskillId { get; }
    int ChaoskillLv { get; }
    string SkillName { get; }
    CChaoskillRarity Rarity { get; }
    CChaoskillEffectType EffectType { get; }
    int EffectValue { get; }
    string GetSkillDetail();
    string GetSkillDetailWithEventEffect(int eventId);
}

public abstract class ChaoskillWithLevel : IChaoskillWithLevel
{
    public ChaoskillModel ChaoskillModel { get; set; } = null!;
    public long ID => ChaoskillId;
    public abstract long ChaoskillId { get; }
    public abstract int ChaoskillLv { get; }
    public string SkillName => ChaoskillModel.SkillName;
    public CChaoskillRarity Rarity => ChaoskillModel.Rarity;
    public CChaoskillEffectType EffectType => ChaoskillModel.EffectType;
    public int EffectValue => ChaoskillModel.GetEffectValue(ChaoskillLv);
    public string GetSkillDetail() => ChaoskillModel.GetSkillDetail(ChaoskillLv);
    public string GetSkillDetailWithEventEffect(int eventId) => ChaoskillModel.GetSkillDetailWithEventEffect(ChaoskillLv, eventId);
}

/// <summary>A skill that something grants: its model is linked later, and its level may follow the card that grants it.</summary>
public sealed class ChaoskillInfo(long chaoskillId, Func<int> chaoskillLv) : ChaoskillWithLevel
{
    public override long ChaoskillId => chaoskillId;
    public override int ChaoskillLv => chaoskillLv();
}
