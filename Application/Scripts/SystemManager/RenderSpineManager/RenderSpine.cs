/*
 * Plays animated figures inside flat interface, one per slot, each filmed by its own camera into a
 * texture. RenderSlots builds and places the slots, and Fill hangs a Figure under each new camera.
 * Callers run Initialize, AddRow and AddCol in that order, then give a slot its rig, which starts
 * a looping motion, and show the slot's texture. DestroyRenderSpine disposes the textures, so
 * nothing may show them after it.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;

namespace Pelso.SystemManager;

public interface IRenderSpine
{
    int GetRowCount();
    int GetColCount(int row);
    void AddCol(int row);
    void SetSkeletonDataAsset(int row, int col, Rig? skeletonDataAsset);
    void SetSkeletonDataAsset(int row, int col, Rig? skeletonDataAsset, string defaultMotionKey);
    RenderTexture GetRenderTexture(int row, int col);
    void Initialize(int num);
    void AddRow(int count);
    void PlayMotion(int row, int col, string motionName, bool isLoop);
    void PlayMotion(int row, int col, string motionName, Action? actionComplete);
    void PlayMotionDefault(int row, int col);

    /// <summary>A figure that is not filmed stands still and costs nothing.</summary>
    void SetFilmed(int row, int col, bool isFilmed);

    void DestroyRenderSpine();
}

/// <summary>Small figures inside flat interface.</summary>
public sealed class RenderSpine(Canvas canvas, Transform parent) : RenderSlots<RenderSpine.RenderSpineCol>("RenderSpine", canvas, parent), IRenderSpine
{
    public sealed class RenderSpineCol(Camera camera, RenderTexture texture, Figure figure) : RenderSlot(camera, texture)
    {
        public Figure Figure => figure;
    }

    protected override int Side => 1;

    protected override RenderSpineCol Fill(Camera camera, RenderTexture texture)
    {
        var place = new SceneObject("Figure", camera.Transform, isRect: false) { Layer = Canvas.Object.Layer };
        // The figure's origin lies 350 below the camera's centre; with the fallback half height of
        // 375 that is 25 above the lower edge of the picture.
        place.Transform.LocalPosition = new(0, -350, 0);
        place.Transform.LocalScale = new(50, 50, 50);
        return new(camera, texture, place.Add<Figure>());
    }

    public void SetSkeletonDataAsset(int row, int col, Rig? skeletonDataAsset) =>
        SetSkeletonDataAsset(row, col, skeletonDataAsset, "01_Btlmtn_001_Idol");

    public void SetSkeletonDataAsset(int row, int col, Rig? skeletonDataAsset, string defaultMotionKey)
    {
        var slot = Slot(row, col);
        slot.Figure.Rig = skeletonDataAsset;
        // The figure hangs under the camera's object, so a null rig switches off both and no
        // motion is played. A later rig switches them on again, even after SetFilmed(false).
        slot.Camera.Object.SetActive(skeletonDataAsset != null);
        if (skeletonDataAsset != null) PlayMotion(row, col, defaultMotionKey, true);
    }

    public void PlayMotion(int row, int col, string motionName, bool isLoop) => Slot(row, col).Figure.Play(motionName, isLoop);

    public void PlayMotion(int row, int col, string motionName, Action? actionComplete)
    {
        var play = Slot(row, col).Figure.Play(motionName, false);
        if (actionComplete == null) return;
        // Play can return null, and then there is nothing whose end could be reported; calling at
        // once keeps the caller from waiting for good.
        if (play == null) actionComplete();
        else play.Completed += _ => actionComplete();
    }

    public void PlayMotionDefault(int row, int col) => PlayMotion(row, col, "02_Resmtn_001_Idol", true);
    public void SetFilmed(int row, int col, bool isFilmed) => Slot(row, col).Camera.Object.SetActive(isFilmed);
    public void DestroyRenderSpine() => Destroy();
}
