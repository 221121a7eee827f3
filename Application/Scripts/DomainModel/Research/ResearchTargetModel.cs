namespace Pelso.DomainModel;

/// <summary>What half a run has to reach in one of the main card's colours.</summary>
public sealed class ResearchTargetModel : DomainModelBase<ResearchTargetModel>
{
    public override long ID => throw new NotSupportedException("The target of a run has no id.");
    public int TargetAttribute => CTargetCheckCondition.TargetCheckCondition;

    public bool IsRequired(ResearchModel researchModel)
    {
        var card = researchModel.MainCardModel;
        var values = researchModel.AttributeValueSet;
        return new[] { values.Red, values.Blue, values.Yellow, values.Green }
            .Any(v => (v.AttributeType == card.AttributeType1 || v.AttributeType == card.AttributeType2) && v.Value >= TargetAttribute);
    }
}
