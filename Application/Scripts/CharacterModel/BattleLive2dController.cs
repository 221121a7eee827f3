/*
 * Shows battle heroes on one static stage, through which controllers of this class can share a
 * model and its camera. The static methods load or prepare models there; Init and ChangeModel then
 * bind one to this controller. Both sides turn ids into a path with GetLoadPath, so the same ids
 * lead to the same model.
 */
using System.Numerics;

namespace Pelso.Live2D;

/// <summary>Shows a hero ready for battle.</summary>
public sealed class BattleLive2dController : StillController
{
    static readonly FilmStage Heroes = new("BattleLive2DCamera", 28, 5000);

    protected override FilmStage Stage => Heroes;

    /// <summary>Each hero leans another way.</summary>
    protected override Vector2? Eyes
    {
        get
        {
            // Without a player, a rig or a node called "face" the answer is null, which keeps this
            // model out of Faces. A model must be bound before this is read.
            if (Model!.Figure is not { Player: { } player, Rig: { } rig } figure || rig.FindNode("face") is not (>= 0 and var face)) return null;
            var camera = Stage.GetPosition(Model.PositionId);
            // Turns the node's y round, goes to world space and takes off the camera's position: a
            // face at (130, 5200) filmed from (100, 5000) gives (30, 200).
            return figure.Transform.ToWorld(player.Place(face) * new Vector2(1, -1)) - new Vector2(camera.X, camera.Y);
        }
    }

    /// <summary>
    /// Pads the ids with zeros and repeats the name as folder and file: 7, 1 and 2 end in
    /// BtlLive2D_0007_0001_02/BtlLive2D_0007_0001_02.
    /// </summary>
    public static string GetLoadPath(int charaId, int variationId, int suitId) =>
        string.Format("Live2D/BtlLive2D/BtlLive2D_{0:D4}_{1:D4}_{2:D2}/BtlLive2D_{0:D4}_{1:D4}_{2:D2}", charaId, variationId, suitId);

    public static Task LoadModel(string loadPath, CancellationToken loading, CancellationToken unload) => Heroes.Load(loadPath, loading, unload);
    public static Task LoadModel(int charaId, int variationId, int suitId, CancellationToken loading, CancellationToken unload) =>
        LoadModel(GetLoadPath(charaId, variationId, suitId), loading, unload);

    /// <summary>Makes a model ahead of time, so that it appears without delay.</summary>
    public static Task InitNotView(string loadPath, int instanceId, bool enabled, bool isInternal = false) =>
        Heroes.Prepare(new(PathAdjustment(loadPath), instanceId), enabled, isInternal);

    public static Task InitNotView(int charaId, int variationId, int suitId, int instanceId, bool enabled, bool isInternal = false) =>
        InitNotView(GetLoadPath(charaId, variationId, suitId), instanceId, enabled, isInternal);

    public static string PathAdjustment(string path) => FilmStage.PathAdjustment(path);
    public static void Release(bool dropTemplates) => Heroes.Release(dropTemplates);

    public void Init(int charaId, int variationId, int suitId, int instanceId, bool isInternal) =>
        Init(GetLoadPath(charaId, variationId, suitId), instanceId, isInternal);
    public void ChangeModel(int charaId, int variationId, int suitId, int instanceId, bool disable, bool isInternal) =>
        ChangeModel(GetLoadPath(charaId, variationId, suitId), instanceId, disable, isInternal);
}
