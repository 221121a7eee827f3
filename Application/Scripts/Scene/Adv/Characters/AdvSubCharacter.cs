/*
 * Shows a sub-character's current face and flips through its pictures while a line is spoken. Init
 * must come first, as it loads the faces that SetFace searches. StartTextLipSync installs Flip as
 * the procedure that OnUpdate runs, until enough flips have passed or StopTextLipSync removes it
 * and shows the face at rest.
 */
using Pelso.Engine.Drawing;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>Somebody with a few faces, who speaks by leafing through a face's pictures.</summary>
public sealed class AdvSubCharacter() : AdvPictureCharacter(DelayTime)
{
    const float DelayTime = 2, TextLipSyncTime = .1f;

    readonly Procedure _lipSync = new();
    AdvSubCharaData _charaData = null!;
    AdvSubCharaFaceData _faceData = null!;
    float _textLipSyncDalayTime;
    int _textLipSyncDataCount, _textCount, _textTargetCount;

    public int FaceId { get; private set; }

    public override void Init(AdvCharaData storyCharaData)
    {
        _charaData = AdvUtil.LoadResource<AdvSubCharaData>(storyCharaData.fileName) ?? throw new FileNotFoundException(storyCharaData.fileName);
        SetFace(1);
    }

    /// <summary>A face that is missing gives the first.</summary>
    public void SetFace(int faceId)
    {
        // Keeps the number asked for, even if the first face stands in for it.
        FaceId = faceId;
        _faceData = Array.Find(_charaData.Data, face => face.FaceId == faceId) ?? _charaData.Data[0];
        SetImage(_faceData.Sprites[0]);
    }

    public void StartTextLipSync(int textCount)
    {
        // Loading unpacks only the first picture of each face, so the rest are prepared before the
        // first flip.
        foreach (var sprite in _faceData.Sprites) Pixels.Prepare(sprite.Texture);
        (_lipSync.Func, _textLipSyncDalayTime, _textLipSyncDataCount, _textCount, _textTargetCount) = (Flip, 0, 0, 0, textCount);
    }

    public void StopTextLipSync()
    {
        _lipSync.Func = null;
        SetImage(_faceData.Sprites[0]);
    }

    protected override void OnUpdate() => _lipSync.Update();

    void Flip()
    {
        if ((_textLipSyncDalayTime += Clock.Delta) < TextLipSyncTime) return;
        _textLipSyncDalayTime = 0;
        // Counts up before the lookup, so three pictures follow as 1, 2, 0, 1; a single one just
        // stays.
        SetImage(_faceData.Sprites[++_textLipSyncDataCount % _faceData.Sprites.Length]);
        // Compares the count before raising it: a textCount of 10 stops at the 12th flip, after at
        // least 1.2 seconds.
        if (_textCount++ > _textTargetCount) StopTextLipSync();
    }
}
