/*
 * Keeps the x, y and z of eight points in three vectors, so that one operation works on all eight;
 * All spreads one point over the eight lanes, and the indexer takes a single point out again.
 */
using System.Numerics;
using System.Runtime.Intrinsics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Eight places in space, worked out at once.</summary>
readonly record struct Octet(Vector256<float> X, Vector256<float> Y, Vector256<float> Z)
{
    public const int Count = 8;

    public static readonly Vector256<float> Steps = Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7);

    public static Octet All(Vector3 place) => new(Vector256.Create(place.X), Vector256.Create(place.Y), Vector256.Create(place.Z));

    public static Octet operator +(Octet a, Octet b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Octet operator -(Octet a, Octet b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Octet operator *(Octet a, Vector256<float> times) => new(a.X * times, a.Y * times, a.Z * times);

    public static Vector256<float> Dot(Octet a, Octet b) => a.X * b.X + a.Y * b.Y + a.Z * b.Z;

    public Vector256<float> Length() => Vector256.Sqrt(Dot(this, this));

    /// <summary>
    /// Needs a length above zero: otherwise 1 / 0 is infinite, and 0 times that makes the lane NaN.
    /// </summary>
    public Octet Unit() => this * (Vector256<float>.One / Length());

    public Vector3 this[int i] => new(X[i], Y[i], Z[i]);
}
