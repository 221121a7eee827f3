using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene;

public sealed class FriendChaostonePanel : Component
{
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] CommonUISptiteNum01View _totalEmotions = null!;
    [Field] CommonUISptiteNum01View _redEmotions = null!;
    [Field] CommonUISptiteNum01View _blueEmotions = null!;
    [Field] CommonUISptiteNum01View _yellowEmotions = null!;
    [Field] CommonUISptiteNum01View _greenEmotions = null!;

    readonly LatestLoad _picture = new();

    public Task SetPanel(FriendModel friend, SortType sortType, CancellationToken cancellationToken)
    {
        var stone = friend.RentalChaostoneInfo;
        int ValueOf(CAttributeType colour) => stone.AttributeValueSet.GetAttributeValue(colour).Value;
        _totalEmotions.SetValue(stone.Score);
        _redEmotions.SetValue(ValueOf(CAttributeType.Red));
        _blueEmotions.SetValue(ValueOf(CAttributeType.Blue));
        _yellowEmotions.SetValue(ValueOf(CAttributeType.Yellow));
        _greenEmotions.SetValue(ValueOf(CAttributeType.Green));

        var loading = _chaostoneIcon.SetFriendChaostone(stone, _picture, cancellationToken);
        if (sortType is SortType.Attribute or SortType.ChaostoneRank or SortType.ChaostoneCharacter) return loading;
        _chaostoneIcon.EnableTotalCombatPower();
        if (sortType != SortType.Emotion) _chaostoneIcon.SetEmotionPower(ValueOf(stone.AttributeType), stone.AttributeType);
        return loading;
    }
}
