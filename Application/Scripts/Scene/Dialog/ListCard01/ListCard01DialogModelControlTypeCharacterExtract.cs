/*
 * Narrows the base list to DialogArgs.Chara, or to its pair when IsSamePairChara is set, and saves
 * its settings under a key of its own.
 */
namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>One hero's cards.</summary>
public sealed class ListCard01DialogModelControlTypeCharacterExtract(ListCard01Dialog.DialogArgs args) : ListCard01DialogModelControlBase(args)
{
    protected override string SortFilterKey => PelsoLocalSaveKey.ListCard01DialogTypeCharacter;
    protected override bool SetTypeQuery(CardModel card) => IsOf(card, DialogArgs.Chara);
}
