using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>The gauge as it stands when the guide advises a rest.</summary>
public sealed class ResearchTutorialEnegy : ResearchTutorialViewBase
{
    const ushort BeforeRest = 60, Full = ResearchDefinition.MAX_ENEGY;

    [Field] ResearchMainRightTopView _status = null!;
    [Field] SceneObject _boxes = null!;

    public override TargetType TargetType => TargetType.Enegy;

    public void Fix() => _status.SetGauge(Full, Full, Full);

    protected override void OnCreated()
    {
        _status.SetGauge(BeforeRest, BeforeRest, Full);
        _status.SetMentalColor(CResearchMentalType.Normal);
        _boxes.SetActive(false);
    }
}
