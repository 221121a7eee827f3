/*
 * Works out one time step of a critically damped spring; the caller keeps the velocity between
 * steps and passes it in again.
 */
namespace Pelso.Engine.Interface;

/// <summary>Moves a value to a goal as a damped spring does: fast at first, without swinging over.</summary>
public static class Spring
{
    /// <param name="smoothTime">about the seconds it takes</param>
    public static double Damp(double current, double goal, ref double velocity, double smoothTime, double maxSpeed, double deltaTime)
    {
        if (deltaTime <= 0) return current;
        // Keeps omega finite, and keeps an infinite maxSpeed times zero from making the limits
        // below NaN.
        smoothTime = Math.Max(.0001, smoothTime);
        var omega = 2 / smoothTime;
        var x = omega * deltaTime;
        var factor = 1 / (1 + x + .48 * x * x + .235 * x * x * x);
        var change = Math.Clamp(current - goal, -maxSpeed * smoothTime, maxSpeed * smoothTime);
        var target = current - change;
        var step = (velocity + omega * change) * deltaTime;
        velocity = (velocity - omega * step) * factor;
        var result = target + (change + step) * factor;
        // Both sides are equal when the step has passed the goal: from 0 to 10 with a result of
        // 10.2 both are true, so it ends at 10 without speed.
        if (goal - current > 0 != result > goal) return result;
        velocity = 0;
        return goal;
    }

    public static float Damp(float current, float goal, ref float velocity, float smoothTime, float deltaTime)
    {
        double speed = velocity;
        var result = Damp(current, goal, ref speed, smoothTime, double.PositiveInfinity, deltaTime);
        velocity = (float)speed;
        return (float)result;
    }
}
