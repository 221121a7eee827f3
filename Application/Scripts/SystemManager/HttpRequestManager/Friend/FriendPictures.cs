/*
 * Builds friend models from server rows and fetches the pictures that friends' cards, stones and
 * honors need.
 */
namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>What other players show may not be on this device yet.</summary>
static class FriendPictures
{
    /// <summary>
    /// OfType drops the nulls and the filter drops empty paths, so callers may list optional
    /// pictures without checks.
    /// </summary>
    public static Task Download(IEnumerable<string?> paths, CancellationToken cancellationToken) =>
        ResourceManager.Download(paths.OfType<string>().Where(static path => path.Length > 0), true, true, cancellationToken);

    public static async Task<FriendModelCollection> Befriend(List<Friend> friends, CancellationToken cancellationToken)
    {
        // Gathered into a collection first, so the models that are returned are the same ones
        // whose paths were read.
        var models = friends.Select(DomainModelManager.CreateFriendModel).ToCollection();
        await Download(models.SelectMany(static friend => new[]
        {
            friend.LeaderCardInfo.GetCard01Path(), friend.RentalChaostoneInfo.GetChaostone01Path(),
            friend.HonorModel1?.GetLogoHonorPath(), friend.HonorModel2?.GetLogoHonorPath(),
        }), cancellationToken);
        return models;
    }
}
