namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>A card in the list, with its marks.</summary>
/// <param name="IsExclusion">it cannot be picked</param>
/// <param name="IsJoin">it is in the deck</param>
/// <param name="IsSameCharacter">another card of its hero is</param>
/// <param name="IsMaximumFriend">it stands in the place for a loan</param>
/// <param name="IsSpEff">the event favours it</param>
public sealed record ListCard01DialogData(CardModel CardModel, bool IsExclusion, bool IsJoin, bool IsSameCharacter, bool IsMaximumFriend, bool IsSpEff);
