/*
 * Draws one stone of the picker, for both groups. Set decides by the stone's type: a
 * FriendChaostoneInfo comes from another player and gets a login time and possibly a follower
 * mark, while any other stone is the story's. The view wires the taps apart from this, with a
 * token that ends them.
 */
using OskorUI.ColorManagement;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.RentalSelect;

/// <summary>A stone on offer, with who lends it. Those of the story lie on paper of another colour.</summary>
public sealed class RentalSelectDialogPanelAgent : Component
{
    [Field] ChaostoneIcon01View _chaostone = null!;
    [Field] OskorButton _button = null!;
    [Field] OskorColorSetController _colorSetLender = null!;
    [Field] OskorImage _imageHonor1 = null!, _imageHonor2 = null!;
    [Field] Text _textUserName = null!, _textLogin = null!;
    [Field] CommonUISptiteNum02View _numTotal = null!, _numRed = null!, _numBlue = null!, _numYellow = null!, _numGreen = null!;
    [Field] SceneObject _objectRental = null!, _objectFollower = null!, _objectLine = null!;

    public OskorButton Button => _button;

    /// <summary>
    /// A tap on the button and a short tap on the icon do the same. The subscription ends with the
    /// token, so a cell that is filled anew under a new token does not also fire its former index.
    /// </summary>
    public void SetButtonAction(Action action, CancellationToken until) =>
        _button.OnClickAsObservable().Merge(_chaostone.OnClickIconWithoutLongTap).Subscribe(_ => action()).RegisterTo(until);

    public void SetChaostoneLongTap(Action action, CancellationToken until) => _chaostone.OnLongTapIcon.Subscribe(_ => action()).RegisterTo(until);

    /// <summary>In the gap below the panel.</summary>
    public void ShowLine(bool isShown) => _objectLine.SetActive(isShown);

    /// <summary>
    /// Expects the stone's pictures under the same paths that the model registered in the set.
    /// </summary>
    public void Set(LentChaostoneInfo stone, bool isSame, ResourceSet pictures)
    {
        // Null for a story stone; the login text, the paper colour and both marks below depend on
        // it.
        var friend = stone as APIFriendChaostone.FriendChaostoneInfo;
        _chaostone.SetChaostoneImg(pictures.Get<Sprite>(stone.GetChaostone01Path()));
        _chaostone.SetChaostoneType6WithoutSpriteTexture(stone.AttributeType, stone.ChaostoneRank, stone.TotalCombatPower, false, false);
        _chaostone.ShowTotalCombatPower(false);
        // The pattern is false for null as well, so story stones never show the follow mark.
        _chaostone.ShowFriend(friend is { IsFollowed: true });
        if (isSame) _chaostone.EnableIconSame();
        foreach (var (digits, value) in new[]
            { (_numTotal, stone.TotalCombatPower), (_numRed, stone.Red), (_numBlue, stone.Blue), (_numYellow, stone.Yellow), (_numGreen, stone.Green) })
            digits.SetValue(value);
        // A missing honour is passed on as null, so that both plates are handled on every call.
        foreach (var (image, honor) in new[] { (_imageHonor1, stone.HonorModel1), (_imageHonor2, stone.HonorModel2) })
            HonorPlates.Show(image, honor == null ? null : pictures.Get<Sprite>(honor.GetLogoHonorPath()));
        (_textUserName.Value, _textLogin.Value) = (stone.UserName, friend == null ? "" : LastAccess.Text(friend.LastAccessDate));
        _colorSetLender.applyingColorSetIndex = friend == null ? 0 : 1;
        _objectRental.SetActive(friend == null);
        _objectFollower.SetActive(friend is { IsFollowed: true });
    }
}
