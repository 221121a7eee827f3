using static Pelso.Scene.Dialog.ListCard01.ListCard01DialogDefines;

namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>Picks one of the player's cards for a place in a run's deck.</summary>
public sealed class ListCard01Dialog() : DialogBase<ListCard01DialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Double,
    "Application/Resource/UI/Scene/ResearchDeck/Prefab/Dialog/Dialog_ListCard01.prefab")
{
    public override string TitleText => StringCategory.UIResearch.Text("Title_CardList");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ListCard01Dialog, DialogResult>(args, token);

    public sealed record DialogArgs(DialogType DialogType) : IDialogArgs
    {
        /// <summary>Whose cards are listed, where the list is one hero's.</summary>
        public CChara Chara { get; init; }

        /// <summary>What the place holds now.</summary>
        public CardModel? CardModel { get; init; }

        /// <summary>That card may be picked again, which takes it out.</summary>
        public bool IsRemove { get; init; }

        /// <summary>The two heroes of one body count as one.</summary>
        public bool IsSamePairChara { get; init; }

        public bool IsEmotionDisplay { get; init; }
        public List<CardModel> JoinedCards { get; init; } = [];
        public List<CChara> ExclusionCharas { get; init; } = [];

        /// <summary>The own card in the place for a loan.</summary>
        public CardModel? MaximumFriendCardModel { get; init; }

        public long ClassEventId { get; set; } = -1;
    }

    /// <param name="CardModel">none when it was closed without a choice</param>
    public sealed record DialogResult(CardModel? CardModel) : IDialogResult;
}
