namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>How the door hints at the best card. It may promise less than comes, never more.</summary>
public enum GashaOmen { White, Gold, Rainbow, NightRainbow, MessageRainbow }
