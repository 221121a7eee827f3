/*
 * Describes the dialog that shows the deck of a run: its prefab, arguments and result. It serves
 * both for a plain look and, through the derived confirm dialog, as the question before a start;
 * model and view tell the two apart by IsResearchStart.
 */
using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.Dialog.ResearchDeckCheck;

/// <summary>The deck of a run at a glance.</summary>
public class ResearchDeckCheckDialog() : DialogBase<ResearchDeckCheckDialogFacilitator>(DialogSize.DialogL, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/Dialog/ResearchDeck/Dialog_ResearchDeckCheck.prefab")
{
    public override string TitleText => StringCategory.UIResearch.Text("Btn_DeckInfo");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ResearchDeckCheckDialog, DialogResult>(args, token);

    public class DialogArgs : IDialogArgs
    {
        /// <summary>
        /// When overridden to true, the card and stone details can be opened and button 1 closes
        /// with a yes instead of opening the skill list.
        /// </summary>
        public virtual bool IsResearchStart => false;
        public required ResearchDeckEditCardModel DeckEditCardModel { get; init; }
        /// <summary>
        /// The edit model must hold a card, as null is not checked here.
        /// </summary>
        public CardModel MainCard => DeckEditCardModel.CardModel!;
        public Sprite? MainCardSprite { get; init; }
        public required List<(ResearchDeckEditCardModel Card, Sprite? Sprite)> SupportCards { get; init; }
        public required ChaostoneModel ChaostoneModel { get; init; }
        public Sprite? ChaostoneSprite { get; init; }
        public Sprite? AreaLogo { get; init; }
        public int ConsumRp { get; init; }

        /// <summary>From 1 on, what the deck is worth in that event is shown too.</summary>
        public long ClassEventId { get; set; } = -1;
    }

    /// <summary>
    /// True only after a yes to the start; a plain look ends with false.
    /// </summary>
    public sealed record DialogResult(bool IsExecute) : IDialogResult;
}
