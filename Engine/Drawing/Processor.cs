using System.Runtime.CompilerServices;

namespace Pelso.Engine.Drawing;

static class Processor
{
    /// <summary>Unless it is told to look, the drawing library paints as for the oldest processors, which takes half as long again.</summary>
    [ModuleInitializer]
    internal static void Use() => SKGraphics.Init();
}
