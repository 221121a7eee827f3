using System.Numerics;

namespace Pelso.Engine;

/// <summary>
/// Place of a scene object in its parent. Units are canvas units, y up; z hides and sorts, it never moves the picture.
/// </summary>
public class Transform
{
    readonly List<Transform> _children = [];
    Matrix3x2 _world;
    Vector3 _position, _scale = Vector3.One, _angles;
    Vector2 _shift;
    float _worldZ;
    bool _stale = true;

    public SceneObject Object { get; internal set; } = null!;
    public Transform? Parent { get; private set; }
    public IReadOnlyList<Transform> Children => _children;

    /// <summary>A root goes by its order in the world.</summary>
    public int SiblingIndex => Parent == null ? World.Roots.IndexOf(Object) : Parent._children.IndexOf(this);

    public virtual Vector3 LocalPosition
    {
        get => _position;
        set => Set(ref _position, value);
    }

    /// <summary>A negative x mirrors.</summary>
    public Vector3 LocalScale
    {
        get => _scale;
        set => Set(ref _scale, value);
    }

    /// <summary>How far motion carries it off its place, in its parent's units; positions and layout know nothing of it.</summary>
    public Vector2 Shift
    {
        get => _shift;
        set => Set(ref _shift, value);
    }

    /// <summary>Degrees; x and y turn the picture away from the viewer, z turns it to the left.</summary>
    public Vector3 LocalAngles
    {
        get => _angles;
        set => Set(ref _angles, value);
    }

    public float Angle
    {
        get => _angles.Z;
        set => LocalAngles = _angles with { Z = value };
    }

    /// <summary>From own units to the world's.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            Refresh();
            return _world;
        }
    }

    public Vector3 Position
    {
        get
        {
            Refresh();
            return new(_world.M31, _world.M32, _worldZ);
        }
        set
        {
            if (Parent == null)
            {
                LocalPosition = value - new Vector3(_shift, 0);
                return;
            }
            var place = Vector2.Transform(new(value.X, value.Y), Inverse(Parent.WorldMatrix));
            LocalPosition = new(place - _shift, value.Z - Parent.Position.Z);
        }
    }

    /// <summary>Whether the viewer sees the front.</summary>
    public bool IsFacingViewer
    {
        get
        {
            var turns = 1f;
            for (var place = this; place != null; place = place.Parent)
                turns *= MathF.Cos(float.DegreesToRadians(place._angles.X)) * MathF.Cos(float.DegreesToRadians(place._angles.Y));
            return turns > 0;
        }
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);
    public Vector2 ToLocal(Vector2 world) => Vector2.Transform(world, Inverse(WorldMatrix));

    /// <summary>Keeps the local values, or with <paramref name="keepWorld"/> the place in the world.</summary>
    public void SetParent(Transform? parent, bool keepWorld = false)
    {
        if (parent == Parent) return;
        for (var place = parent; place != null; place = place.Parent)
            if (place == this) throw new InvalidOperationException($"{Object.Path} cannot be put under itself");
        var before = keepWorld ? Position : default;
        var old = Parent;
        if (old == null) World.Roots.Remove(Object);
        else old._children.Remove(this);
        Parent = parent;
        if (parent == null) World.Roots.Add(Object);
        else parent._children.Add(this);
        OnMoved();
        Invalidate();
        if (keepWorld) Position = before;
        old?.Object.RunOnAll(Hook.ChildrenChanged);
        parent?.Object.RunOnAll(Hook.ChildrenChanged);
        Object.RunOnAll(Hook.ParentChanged);
        Object.RefreshActive();
        World.TouchStructure();
    }

    public void SetSiblingIndex(int index)
    {
        if (Parent == null)
        {
            World.Roots.Remove(Object);
            World.Roots.Insert(Math.Clamp(index, 0, World.Roots.Count), Object);
        }
        else
        {
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(index, 0, Parent._children.Count), this);
            Parent.Object.RunOnAll(Hook.ChildrenChanged);
        }
        World.TouchStructure();
    }

    public void SetAsLastSibling() => SetSiblingIndex(int.MaxValue);

    /// <summary>Under another parent.</summary>
    protected virtual void OnMoved() { }

    protected void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Invalidate();
        World.Touch();
    }

    /// <summary>Own placement and that of everything below must be computed anew.</summary>
    protected void Invalidate()
    {
        if (_stale) return;
        _stale = true;
        for (var i = 0; i < _children.Count; i++) _children[i].Invalidate();
    }

    void Refresh()
    {
        if (!_stale) return;
        var position = LocalPosition;
        var angles = _angles * (MathF.PI / 180);
        var local = Matrix3x2.CreateScale(_scale.X * MathF.Cos(angles.Y), _scale.Y * MathF.Cos(angles.X));
        if (angles.Z != 0) local *= Matrix3x2.CreateRotation(angles.Z);
        local.M31 = position.X + _shift.X;
        local.M32 = position.Y + _shift.Y;
        _world = Parent == null ? local : local * Parent.WorldMatrix;
        _worldZ = position.Z + (Parent?.Position.Z ?? 0);
        _stale = false;
    }

    static Matrix3x2 Inverse(Matrix3x2 matrix) => Matrix3x2.Invert(matrix, out var inverse) ? inverse : default;
}
