/*
 * Names the stored states and choices of a player's account, profile and device.
 */
namespace Pelso.Definitions;

public enum CFirstPersonType { Watashi = 1, Ore = 2 }

public enum CPlayerProfileIllustType { Card = 1, EdEp1 = 2, EdEp2 = 3 }

public enum CFollowStatus { UnFollowed = 0, Followed = 1 }

public enum CAccountStatus { Active = 1, Suspension = 2, Delete = 3 }

public enum CUUIdStatus { Disabled = 0, Active = 1, Inactive = 2 }

public enum CPlatformId { Android = 1, iOS = 2 }

/// <summary>
/// Common takes 1 here, so the numbers sit one above CPlatformId's: casting CPlatformId.iOS = 2
/// would give Android. Convert by name.
/// </summary>
public enum CTargetPlatformId { Common = 1, Android = 2, iOS = 3 }

public enum CStoreInductionFlagId { Finished = 1, GotSSRCard = 2, ReadMainStory = 3 }
