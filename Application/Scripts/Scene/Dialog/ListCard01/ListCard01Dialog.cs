using static Pelso.Scene.Dialog.ListCard01.ListCard01DialogDefines;

namespace Pelso.Scene.Dialog.ListCard01;

public static class ListCard01DialogDefines
{
    public enum DialogType { CharacterExtract = 1, WithoutCard, All, Tutorial }
}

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

public sealed class ListCard01DialogFacilitator : DialogFacilitatorBase<ListCard01Dialog.DialogArgs>
{
    ListCard01DialogModelControlBase _model = null!;
    ListCard01DialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Decision];
    protected override IDialogResult Answer(int button) => new ListCard01Dialog.DialogResult(button == 0 ? null : _model.GetSelectedCardModel());

    protected override PresenterBase CreatePresenter()
    {
        AddModels(_model = Args.DialogType switch
        {
            DialogType.CharacterExtract => new ListCard01DialogModelControlTypeCharacterExtract(Args),
            DialogType.WithoutCard => new ListCard01DialogModelControlTypeWithoutCard(Args),
            DialogType.Tutorial => new ListCard01DialogModelControlTypeTutorial(Args),
            _ => new ListCard01DialogModelControlTypeAll(Args),
        });
        return _presenter = new(Roles, _model, isEnabled => CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(isEnabled));
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var answer = Answer(0);
        if (_model is ListCard01DialogModelControlTypeTutorial guided) await _presenter.TaskTutorial(guided, cancellationToken);
        else answer = await base.DialogMain(cancellationToken);
        _model.SortFilterSave();
        return answer;
    }
}
