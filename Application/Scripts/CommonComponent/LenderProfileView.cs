namespace Pelso.CommonComponent;

/// <summary>Who has lent a card or a stone: name, honors, comment and last visit.</summary>
public sealed class LenderProfileView : Component
{
    [Field] HonorPlates _honors = null!;
    [Field] Text _textUserName = null!, _textComment = null!, _textLogin = null!;

    public Task Set(FriendModel lender, CancellationToken cancellationToken)
    {
        (_textUserName.Value, _textComment.Value, _textLogin.Value) = (lender.UserName, lender.Comment, LastAccess.Text(lender.LastAccessDate));
        return _honors.SetHonor(lender.HonorModel1, lender.HonorModel2, cancellationToken);
    }
}
