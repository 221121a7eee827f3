using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>Somebody with a few faces, who speaks by leafing through a face's pictures.</summary>
public sealed class AdvSubCharacter() : AdvPictureCharacter(2.2f), IAdvSpeaker
{
    const float TextLipSyncTime = .1f;

    AdvSubCharaData _charaData = null!;
    Sprite[] _frames = [];
    float _time;
    int _flips;

    public int FaceId { get; private set; }

    public override void Init(AdvCharaData storyCharaData)
    {
        _charaData = AdvUtil.LoadResource<AdvSubCharaData>(storyCharaData.fileName) ?? throw new FileNotFoundException(storyCharaData.fileName);
        SetFace(1);
    }

    /// <summary>A face that is missing gives the first.</summary>
    public void SetFace(int faceId)
    {
        FaceId = faceId;
        _frames = (Array.Find(_charaData.Data, face => face.FaceId == faceId) ?? _charaData.Data[0]).Sprites;
        SetImage(_frames[0]);
    }

    public void StartTextLipSync(int textCount) => (_time, _flips) = (0, textCount + 1);

    public void StopTextLipSync() => _flips = 0;

    protected override void OnUpdate()
    {
        if (_frames.Length == 0) return;
        var flip = (int)((_time += Clock.Delta) / TextLipSyncTime);
        SetImage(_frames[flip <= _flips ? flip % _frames.Length : 0]);
    }
}
