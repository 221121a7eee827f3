using Pelso.Engine.Drawing;

namespace Pelso.CommonComponent;

/// <summary>Who has lent a card or a stone: name, honors, comment and last visit.</summary>
public sealed class LenderProfileView : Component
{
    [Field] OskorImage _imageHonor1 = null!, _imageHonor2 = null!;
    [Field] Text _textUserName = null!, _textComment = null!, _textLogin = null!;

    public Task Set(FriendModel lender, CancellationToken cancellationToken)
    {
        (_textUserName.Value, _textComment.Value, _textLogin.Value) = (lender.UserName, lender.Comment, LastAccess.Text(lender.LastAccessDate));
        return Task.WhenAll(Show(_imageHonor1, lender.HonorModel1), Show(_imageHonor2, lender.HonorModel2));

        async Task Show(OskorImage image, HonorModel? honor)
        {
            image.Object.SetActive(honor != null);
            if (honor != null) image.Sprite = await ResourceManager.Load<Sprite>(honor.GetLogoHonorPath(), cancellationToken, Object.Token);
        }
    }
}
