namespace Pelso.Scene.Adv;

/// <summary>Somebody whose mouth moves with a line's text.</summary>
public interface IAdvSpeaker
{
    void StartTextLipSync(int textCount);
    void StopTextLipSync();
}

/// <summary>A model, whose mouth also follows a voice and can be held open.</summary>
public interface IAdvModelSpeaker : IAdvSpeaker
{
    float TextLipSyncValue { get; }

    void StartLipSyncY(CueSheet cueSheet);
    void StopLipSyncY(float mouthY);
    void StopTextLipSyncCommandBack();
    void FreezeReset();
    void UndoFreezeReset(float value);
}
