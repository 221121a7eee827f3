using Pelso.Engine.Sound;

namespace Pelso.Engine;

public static class Garbage
{
    /// <summary>Frees all that is no longer used. Every thread stands still meanwhile, so the sound is mixed ahead first.</summary>
    public static void Collect()
    {
        SoundDevice.StockUp();
        GC.Collect();
    }
}
