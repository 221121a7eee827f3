namespace Pelso.Scene.Adv;

/// <summary>A sign that comes and goes beside a head.</summary>
public sealed class AdvEmotion : AdvItemBase;
