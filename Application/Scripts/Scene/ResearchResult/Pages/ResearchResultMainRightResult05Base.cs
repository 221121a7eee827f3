namespace Pelso.Scene.ResearchResult;

/// <summary>A gauge of the last page, which also tells what the next level still needs.</summary>
public abstract class ResearchResultMainRightResult05Base : ResearchResultLevelView
{
    [Field] ResearchResultSpriteNumResultNum02View current = null!;
    [Field] SceneObject _objectCampagin = null!;

    public override void SetGaugeData(ResearchResultGauge step)
    {
        base.SetGaugeData(step);
        current.SetSpriteValue(step.Remaining);
    }

    protected void SetData(ResearchResultProgressData.BondData bond, string name)
    {
        SetData(bond.Gain, name);
        _objectCampagin.SetActive(bond.IsActiveCamagin);
    }
}
