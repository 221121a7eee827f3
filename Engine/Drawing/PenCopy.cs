using System.Numerics;

namespace Pelso.Engine.Drawing;

/// <param name="By">how far beside its place it lies, in the canvas's units</param>
/// <param name="Blend">how it meets what is there</param>
/// <param name="Color">covers all of its own colours; without one it keeps them</param>
public readonly record struct PenCopy(Vector2 By, SKBlendMode Blend = SKBlendMode.SrcOver, SKColor? Color = null);
