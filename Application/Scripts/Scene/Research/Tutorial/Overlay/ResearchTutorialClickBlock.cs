using Pelso.Engine.Events;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>Keeps taps from what lies below.</summary>
public sealed class ResearchTutorialClickBlock : Component, IPointerClickHandler
{
    public void OnPointerClick(PointerEvent pointer) { }
}
