/*
 * Ties the ids and size set on a template to a ChaosStoneLive2dController. Load reads the model by
 * the same path that Init and ChangeModel bind, so it belongs before them. The other methods act
 * on whatever model the controller has bound by then.
 */
using System.Numerics;

namespace Pelso.Live2D;

/// <summary>The living stone that a template names.</summary>
public sealed class ChaosStone08Live2dData : Component
{
    [Field] int _charaId, _variationId;
    [Field] Vector2 _live2DSize = Vector2.One;
    [Field] ChaosStoneLive2dController _controller = null!;

    string Path => ChaosStoneLive2dController.GetLoadPath(_charaId, _variationId);

    public Task Load(CancellationToken loading, CancellationToken unload) => ChaosStoneLive2dController.LoadModel(Path, loading, unload);

    public void Init()
    {
        // Binding comes before scaling, because SetScale does nothing while there is no model.
        _controller.Init(Path);
        _controller.SetScale(new(_live2DSize, 1));
    }

    public void PreparePicture() => _controller.PreparePicture();

    public void ChangeModel()
    {
        // The scale sits on the model and not on the controller, so the new one needs it again.
        _controller.ChangeModel(Path);
        _controller.SetScale(new(_live2DSize, 1));
    }

    public void SetColor(CAttributeType attribute) => _controller.SetColor(attribute);
    public void View() => _controller.Live2DView();
    public void Hide() => _controller.Live2DHide();
    public void Release() => _controller.ReleaseData(true);
    public void PlayAnim(string stateName, int layer, float normalizedTime) => _controller.PlayAnim(stateName, layer, normalizedTime);
    /// <summary>
    /// Ends early if another motion replaces this one or the model is hidden.
    /// </summary>
    public Task PlayAnim(string stateName, CancellationToken token) => _controller.PlayAnim(stateName, token);
    public Task PlayCardEffect(CancellationToken token) => _controller.PlayCardEffect(token);
}
