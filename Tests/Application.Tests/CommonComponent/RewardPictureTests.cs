/*
 * Checks the static lookups that turn a reward type and an id into a picture path or a name, which
 * need no running game.
 */
using System.ComponentModel;
using Pelso.CommonComponent;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class RewardPictureTests
{
    [Fact]
    public void Both_diamonds_share_a_picture_and_some_rewards_have_none()
    {
        Assert.Equal(IconItemView.GetIconPath(CCommonRewardType.DiamondFree, 0), IconItemView.GetIconPath(CCommonRewardType.DiamondPaid, 0));
        // Without this the equality above would also hold if all types shared one path.
        Assert.NotEqual(IconItemView.GetIconPath(CCommonRewardType.Coin, 0), IconItemView.GetIconPath(CCommonRewardType.DiamondPaid, 0));
        Assert.Equal("ガシャポイント", IconItemView.GetRewradName(CCommonRewardType.GashaPt, 0));
        Assert.EndsWith("IconExchange_0015_0001.png", IconItemView.GetIconPath(CCommonRewardType.GashaPt, 0));
        // A known type without a name and a type without a picture fail with different exceptions,
        // and both must throw instead of returning an empty text.
        Assert.Throws<NotImplementedException>(static () => IconItemView.GetRewradName(CCommonRewardType.CostumeSuit, 0));
        Assert.Throws<InvalidEnumArgumentException>(static () => IconItemView.GetIconPath(CCommonRewardType.Album, 0));
        // C# lets any integer be cast to an enum, so the lookup itself has to reject 99.
        Assert.Throws<InvalidEnumArgumentException>(static () => IconItemView.GetRewradName((CCommonRewardType)99, 0));
    }
}
