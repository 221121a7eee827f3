/*
 * Pairs a lent card with its pictures, which stay null until the ResourceSet delivers them.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

/// <summary>A loan with its pictures.</summary>
/// <param name="IsSpEff">the event favours the card</param>
public sealed record RentalSupportSelectDialogData(APIFriendCard.FriendCardInfo FriendCardInfo, bool IsSpEff)
{
    public Sprite? IconCard { get; private set; }
    public Sprite? IconHonor1 { get; private set; }
    public Sprite? IconHonor2 { get; private set; }

    /// <summary>
    /// Only registers the paths; the callbacks fill the properties, so this has to run before the
    /// set is loaded. An honour that the lender lacks is skipped and its property stays null.
    /// </summary>
    public void AddPictures(ResourceSet pictures)
    {
        pictures.Add<Sprite>(FriendCardInfo.GetCard01Path(), sprite => IconCard = sprite);
        if (FriendCardInfo.HonorModel1 is { } first) pictures.Add<Sprite>(first.GetLogoHonorPath(), sprite => IconHonor1 = sprite);
        if (FriendCardInfo.HonorModel2 is { } second) pictures.Add<Sprite>(second.GetLogoHonorPath(), sprite => IconHonor2 = sprite);
    }
}
