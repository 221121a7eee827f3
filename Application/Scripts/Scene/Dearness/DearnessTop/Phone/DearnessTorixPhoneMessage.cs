using Pelso.ServerData;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One bubble of a chat: a text or a stamp.</summary>
public sealed class DearnessTorixPhoneMessage : Component
{
    const string StampFolder = "Application/Resource/Sns/StampSns/";

    [Field] SceneObject _bubble = null!;
    [Field] Text _text = null!;
    [Field] OskorImage _stamp = null!;
    [Field(Optional = true)] OskorImage? _icon;
    [Field(Optional = true)] Text? _sender;

    readonly LatestLoad _iconLoad = new(), _stampLoad = new();

    public async Task Show(TorixPhoneCommandData row)
    {
        var isStamp = row.CommandId == TorixPhoneSettingCommand.StampCommand;
        _bubble.SetActive(!isStamp);
        _stamp.Object.SetActive(false);
        _text.Value = TorixPhoneGroupData.Personal(row.Text);
        if (_sender != null) _sender.Value = row.Name;
        if (_icon != null && DomainModelManager.GetCharaModel(row.IconId) is { } hero)
            await _iconLoad.Show(this, hero.GetCharaIconTorixPhonePath(), sprite => _icon.Sprite = sprite, Object.Token);
        if (isStamp && ServerDataManager.GetAllDTorixPhoneStampList().Find(stamp => $"{stamp.Id}" == row.Arg) is { } found)
            await _stampLoad.Show(this, StampFolder + found.StampPath, ShowStamp, Object.Token);
    }

    void ShowStamp(Sprite? sprite)
    {
        _stamp.Sprite = sprite;
        _stamp.Object.SetActive(!_bubble.ActiveSelf);
    }
}
