/*
 * Draws the small figures through one render object with two rows, one cell for the main card and
 * four for the supporters. The main figure is set once in the constructor, while supporters get
 * theirs in WakeSupport. An effect wakes the figures it needs, plays motions on them, shows their
 * textures, and calls Rest to end the filming.
 */
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The small figures of the main card and four supporters. Each is filmed only while an effect shows it.</summary>
public sealed class ResearchFigures : IDisposable
{
    public const string Idle = "02_Resmtn_001_Idol", Joy = "02_Resmtn_003_Joy", Fun = "02_Resmtn_006_Fun", Fail = "02_Resmtn_007_Fail";
    const int Supports = 4;

    readonly IRenderSpine _renderSpine;

    public ResearchFigures(Canvas canvas, Rig main)
    {
        _renderSpine = RenderSpineManager.CreateRenderSpine(canvas);
        _renderSpine.Initialize(0);
        // The rows must exist before columns are added to them: one for the main row, then four
        // for the supporters.
        _renderSpine.AddRow(2);
        _renderSpine.AddCol(RENDER_MAIN_ROW);
        for (var i = 0; i < Supports; i++) _renderSpine.AddCol(RENDER_SUPPORT_ROW);
        _renderSpine.SetSkeletonDataAsset(RENDER_MAIN_ROW, 0, main, Idle);
        // Nothing is shown yet, so the filming starts switched off.
        Rest();
    }

    public RenderTexture MainTexture => _renderSpine.GetRenderTexture(RENDER_MAIN_ROW, 0);
    public List<RenderTexture> SupportTextures => [.. Enumerable.Range(0, Supports).Select(i => _renderSpine.GetRenderTexture(RENDER_SUPPORT_ROW, i))];

    public void WakeMain()
    {
        _renderSpine.SetFilmed(RENDER_MAIN_ROW, 0, true);
        _renderSpine.PlayMotionDefault(RENDER_MAIN_ROW, 0);
    }

    /// <summary>
    /// The index runs from 0 to 3 and matches the order of SupportTextures.
    /// </summary>
    public void WakeSupport(int index, Rig? figure, bool isInverted) =>
        _renderSpine.SetSkeletonDataAsset(RENDER_SUPPORT_ROW, index, figure, Turned(Idle, isInverted));

    public void PlayMain(string motion) => _renderSpine.PlayMotion(RENDER_MAIN_ROW, 0, motion, false);
    public void PlaySupport(int index, string motion, bool isInverted) => _renderSpine.PlayMotion(RENDER_SUPPORT_ROW, index, Turned(motion, isInverted), false);

    public void Rest()
    {
        _renderSpine.SetFilmed(RENDER_MAIN_ROW, 0, false);
        for (var i = 0; i < Supports; i++) _renderSpine.SetFilmed(RENDER_SUPPORT_ROW, i, false);
    }

    public void Dispose() => _renderSpine.DestroyRenderSpine();

    /// <summary>
    /// Mirrored figures have motions of their own, told by the ending: Joy becomes
    /// 02_Resmtn_003_Joy_Invert.
    /// </summary>
    static string Turned(string motion, bool isInverted) => isInverted ? motion + "_Invert" : motion;
}
