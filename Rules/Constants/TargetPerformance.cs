/*
 * Sets the frame rate the program aims for, in frames per second.
 */
namespace Pelso.Definitions;

public static class TargetPerformance
{
    public const int FPS = 30;
}
