namespace Pelso.Scene.Research;

/// <summary>Is told by the mood's motion when the new mood shall appear.</summary>
public sealed class ResearchMentalAnimationEvent : Component
{
    public Action? Changed { get; set; }

    public void ResearchMentalEvent() => Changed?.Invoke();
}
