/*
 * Has the graphic's mesh built anew whenever the effect is enabled, disabled, animated or changed
 * through Set, so that subclasses can alter it in ModifyMesh.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Effects;

/// <summary>Changes how the graphic on the same object is drawn.</summary>
public abstract class BaseMeshEffect : Component, IMeshModifier
{
    Graphic? m_Graphic;

    /// <summary>
    /// Kept once found; while there is none, each use looks again.
    /// </summary>
    protected Graphic? graphic => m_Graphic ??= GetComponent<Graphic>();

    public abstract void ModifyMesh(MeshBuilder mesh);

    protected void Set<T>(ref T field, T value)
    {
        field = value;
        graphic?.SetVerticesDirty();
    }

    protected override void OnEnabled() => graphic?.SetVerticesDirty();
    protected override void OnDisabled() => graphic?.SetVerticesDirty();
    protected override void OnAnimated() => graphic?.SetVerticesDirty();
}
