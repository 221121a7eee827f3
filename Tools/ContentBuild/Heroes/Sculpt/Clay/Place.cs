using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A place in space with its own right, up and front. Lengths are centimetres; the viewer is in front.</summary>
readonly record struct Place(Vector3 Origin, Vector3 Right, Vector3 Up, Vector3 Front)
{
    public static readonly Place World = new(default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ);

    public Vector3 At(float x, float y, float z) => Origin + Way(x, y, z);
    public Vector3 Way(float x, float y, float z) => Right * x + Up * y + Front * z;

    /// <summary>How far to the right, up and in front of here a point is.</summary>
    public Vector3 From(Vector3 point) =>
        new(Vector3.Dot(point - Origin, Right), Vector3.Dot(point - Origin, Up), Vector3.Dot(point - Origin, Front));

    public Place To(float x, float y, float z) => this with { Origin = At(x, y, z) };

    /// <param name="yaw">turns the front to the right of the picture</param>
    /// <param name="pitch">bows to the front</param>
    /// <param name="roll">tilts to the right of the picture</param>
    public Place Turned(float yaw, float pitch = 0, float roll = 0)
    {
        var turn = Quaternion.CreateFromYawPitchRoll(yaw * MathF.PI / 180, pitch * MathF.PI / 180, -roll * MathF.PI / 180);
        var (me, right, up, front) = (this, Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn),
            Vector3.Transform(Vector3.UnitZ, turn));
        return this with { Right = Own(right), Up = Own(up), Front = Own(front) };
        Vector3 Own(Vector3 v) => me.Way(v.X, v.Y, v.Z);
    }

    /// <summary>One whose up runs along a way, and whose front is as near as can be to another.</summary>
    public static Place Along(Vector3 origin, Vector3 up, Vector3 front)
    {
        up = up.Unit();
        front = (front - up * Vector3.Dot(front, up)).Unit();
        return new(origin, Vector3.Cross(up, front), up, front);
    }
}
