namespace Pelso.DomainModel;

public sealed class VoiceModel(MVoice mVoice, UVoice? uVoice, string name) : DomainModelBase<VoiceModel>
{
    public override long ID => mVoice.VoiceId;

    /// <summary>Finds the voice's presentation rows; the row's own id is <see cref="ID"/>.</summary>
    public long VoiceId => mVoice.VoiceDirectionId;

    public long CharaId => mVoice.CharaId;
    public string Name => name;
    public CVoiceGetType VoiceGetType => mVoice.VoiceGetType.As<CVoiceGetType>();
    public int VoiceGetOptionId => mVoice.VoiceGetOptionId;
    public int VoiceGetOptionNum => mVoice.VoiceGetOptionNum;
    public bool HasVoice => uVoice != null;
    public long SortNo => mVoice.SortNo;

    public void SetUVoice(UVoice? row) => uVoice = row;

    public INotificationInfo GetNotificationInfo() => new NotificationInfo(CNotificationContentId.VoiceOpen, this);
}

public sealed class VoiceModelCollection : DomainModelCollectionBase<VoiceModel, VoiceModelCollection>
{
    public VoiceModelCollection FilterByCharaId(long charaId) => FindAll(m => m.CharaId == charaId);

    /// <summary>The notice of the voices that the player does not have yet: asked before their rows are given to the models.</summary>
    public INotificationInfo? GetNotificationInfo()
    {
        var opened = FindAll(m => !m.HasVoice);
        return opened.Count switch
        {
            0 => null,
            1 => opened[0].GetNotificationInfo(),
            _ => new NotificationInfo(CNotificationContentId.VoiceOpenMultiple, null),
        };
    }
}

public static class VoiceModelCollectionUtil
{
    public static VoiceModelCollection ToCollection(this IEnumerable<VoiceModel> models) => [.. models];
}
