namespace Pelso.Engine.Interface;

/// <summary>A graphic that is a mesh of quads, which effects on the same object may change.</summary>
public abstract class MeshGraphic : Graphic
{
    readonly MeshBuilder _mesh = new();
    Area _area;
    SKColor _color;
    bool _isStale = true;

    /// <summary>Up to date with the graphic and its effects.</summary>
    public MeshBuilder Mesh
    {
        get
        {
            if (_isStale || _area != Rect.Area || _color != Color) Build();
            return _mesh;
        }
    }

    public override void SetVerticesDirty()
    {
        _isStale = true;
        base.SetVerticesDirty();
    }

    protected abstract void PopulateMesh(MeshBuilder mesh);

    /// <summary>What was made from the old mesh for drawing is of no more use.</summary>
    protected virtual void OnMeshBuilt() { }

    protected override void OnAnimated() => SetVerticesDirty();

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        SetVerticesDirty();
    }

    void Build()
    {
        _area = Rect.Area;
        _color = Color;
        _isStale = false;
        _mesh.Clear();
        PopulateMesh(_mesh);
        var components = Object.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is IMeshModifier modifier && components[i].IsActive) modifier.ModifyMesh(_mesh);
        OnMeshBuilt();
    }
}
