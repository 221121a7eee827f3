using System.Numerics;
using Pelso.Live2D;
using Pelso.Scene;

namespace Pelso.CommonComponent;

/// <summary>Somebody who stands beside a menu and says a line now and then.</summary>
public abstract class SpeakerView : ViewBase
{
    protected const int GuideId = 1001;
    const int Suit = 1;

    [Field] Live2dChr _live2D = null!;

    public async Task Load(int charaId, int variationId, CancellationToken cancellationToken)
    {
        await Live2dController.LoadModel(charaId, variationId, Suit, cancellationToken);
        _live2D.Init(charaId, variationId, Suit);
        _live2D.ChangeModel(charaId, variationId, Suit);
        _live2D.Live2dView();
    }

    /// <summary>Where a part of the body is now, seen from the middle of the speaker's parent.</summary>
    protected Vector2? Place(string node) => _live2D.Place(node) * _live2D.Object.Rect.Size + _live2D.Transform.LocalPosition.AsVector2();

    public Task LoadGuide(CancellationToken cancellationToken) => Load(GuideId, 1, cancellationToken);

    public void Speak(string motion, string face, string cueName)
    {
        SoundManager.Stop(SoundManager.PlayType.Voice);
        _live2D.SetAnim(motion, face);
        _live2D.Gesture().Forget("gesture");
        if (!string.IsNullOrEmpty(cueName)) SoundManager.PlayVoiceFromCueName(cueName, null);
    }
}
