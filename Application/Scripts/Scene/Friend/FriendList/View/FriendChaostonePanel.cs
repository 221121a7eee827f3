/*
 * Shows the stone a friend lends in a list row: its score, its four colour values and its icon,
 * whose extra figures depend on the sort type.
 */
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
        var (stone, values) = (friend.RentalChaostoneInfo, friend.RentalChaostoneInfo.AttributeValueSet);
        _totalEmotions.SetValue(stone.Score);
        _redEmotions.SetValue(values.Red.Value);
        _blueEmotions.SetValue(values.Blue.Value);
        _yellowEmotions.SetValue(values.Yellow.Value);
        _greenEmotions.SetValue(values.Green.Value);

        var loading = _chaostoneIcon.SetFriendChaostone(stone, _picture, cancellationToken);
        // The icon's load is returned on this path too, so the caller still waits for the picture.
        if (sortType is SortType.Attribute or SortType.ChaostoneRank or SortType.ChaostoneCharacter) return loading;
        _chaostoneIcon.EnableTotalCombatPower();
        // Sorting by Emotion stops at the total. Other sort types that get this far also pass the
        // four values with the stone's own attribute, which names the colour concerned.
        if (sortType != SortType.Emotion) _chaostoneIcon.SetEmotionPower(values, stone.AttributeType);
        return loading;
    }
}
