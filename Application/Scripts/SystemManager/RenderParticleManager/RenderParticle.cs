/*
 * Shows particle effects in flat interface by filming each in a slot of its own: RenderSlots
 * builds the cameras and textures, Fill hangs an empty holder under each camera, SetParticleObject
 * puts the effects into the holders and PlayParticle restarts one.
 */
using Pelso.Engine.Drawing;

namespace Pelso.SystemManager;

/// <summary>
/// Initialize comes before AddRow, whose rows hang under the root it makes, and AddRow before
/// AddCol, which needs an existing row.
/// </summary>
public interface IRenderParticle
{
    int GetRowCount();
    int GetColCount(int row);
    void AddCol(int row);
    RenderTexture GetRenderTexture(int row, int col);
    void SetParticleObject();
    void PlayParticle(int row, int col);
    void Initialize(int num);
    void AddRow(int count);
    void DestroyRenderParticle();
}

/// <summary>One effect of particles in every slot.</summary>
public sealed class RenderParticle(Canvas canvas, Transform parent, Func<Transform, int, Camera, SceneObject> funcParticleObjectInstantiate)
    : RenderSlots<RenderParticle.RenderParticleCol>("RenderParticle", canvas, parent), IRenderParticle
{
    public sealed class RenderParticleCol(Camera camera, RenderTexture texture, SceneObject particleObject) : RenderSlot(camera, texture)
    {
        public SceneObject ParticleObject => particleObject;
    }

    /// <summary>
    /// Initialize(1) therefore puts the root at -20000, and row 2 lies 2400 below it.
    /// </summary>
    protected override int Side => -1;

    protected override RenderParticleCol Fill(Camera camera, RenderTexture texture) =>
        new(camera, texture, new SceneObject("Particle", camera.Transform, isRect: false));

    /// <summary>
    /// Fills the slots that exist at this moment, so call it once, after the last AddCol.
    /// </summary>
    public void SetParticleObject()
    {
        foreach (var slot in Slots) funcParticleObjectInstantiate(slot.ParticleObject.Transform, Canvas.Object.Layer, slot.Camera);
    }

    /// <summary>Effects begin anew whenever they appear.</summary>
    public void PlayParticle(int row, int col)
    {
        var effect = Slot(row, col).ParticleObject;
        effect.SetActive(false);
        effect.SetActive(true);
    }

    public void DestroyRenderParticle() => Destroy();
}
