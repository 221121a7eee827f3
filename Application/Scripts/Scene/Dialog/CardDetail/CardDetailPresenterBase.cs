/*
 * Drives the card details shared by the player's own and the friend's dialog. Derived classes
 * supply the standing to show and the way to the growing list; Start binds the common buttons and
 * makes the first drawing. Redraw rebuilds the support effect, chaos skill and episode rows from
 * the current Card and can be called again after growth. The chosen illustration is kept in a
 * field, and picture, animation switch and enlarged view all follow it.
 */
using Pelso.Rules;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>Fills the details of a card, and runs its pictures and lists.</summary>
public abstract class CardDetailPresenterBase(Roles roles, CardDetailMainViewBase view, CardDetailDialogModelPrefab modelPrefab,
    CardDetailModelDialogBase modelDialog) : PresenterBase(roles)
{
    readonly CardDetailDialogRightMainView _lists = view.RightMainView;
    /// <summary>
    /// Lifetime of the current rows' bindings, shorter than that of the presenter's Token.
    /// </summary>
    readonly Cancellation _rows = new();
    EnlargeCardView? _enlargeCardView;
    CardIllustrationType _cardIllustrationType;

    /// <summary>Asked anew at each <see cref="Redraw"/>.</summary>
    protected abstract CardStanding Card { get; }
    protected virtual DialogButtonSEType DetailSound => DialogButtonSEType.Tap;
    protected virtual bool HasMovingPicture => Card.HasChaostoneMovie;

    /// <summary>
    /// Reads Card each time, so it can give a fresh standing; do not cache it across a redraw.
    /// </summary>
    CardModel CardModel => Card.CardModel;

    /// <summary>
    /// An override must call this, or the common buttons stay unbound and nothing is drawn.
    /// </summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        Bind(view.OnClickEnlargeCardButton.Merge(view.OnClickEnlargeChaostoneButton), ShowEnlargeCardView, DialogButtonSEType.Confirm);
        Bind(view.OnClickImageChangeButton, ChangeImage);
        Bind(view.AnimationChangeButton.OnClickAsObservable(), SwitchAnimation);
        Bind(_lists.OnClickGrowingListButton, OpenGrowingList, DialogButtonSEType.Confirm);
        return Redraw();
    }

    protected abstract Task OpenGrowingList();

    protected Task Redraw(bool keepsTab = false)
    {
        // Renewed before any row is built, because the rows bind their buttons and popups to
        // _rows.Token.
        _rows.CreateCancellationTokenSource(Token);
        ShowAnimationSwitch();
        // Has to precede the three tab methods, which append rows to these lists.
        _lists.Initialize(keepsTab);
        SetSupportEffectTab();
        SetEpisodeTab();
        // Support effects and episodes are complete by now; the left side and the chaos skills
        // load together, and the returned task waits for both.
        return Task.WhenAll(view.LeftMainView.Initialize(Card, _cardIllustrationType, Token), SetChaoskillTab());
    }

    void SetSupportEffectTab()
    {
        foreach (var effect in CardModel.GetCurrentSupportEffectInfoList(Card.CardLv))
        {
            // The detail dialog gets either an effect or a bond, with null for the other.
            var row = AddRow(new(effect, null));
            row.SetSupportEffectInfo(effect);
            PopUpDialogSupportSkillDetail.SetUp(row, effect, view.PopupSkillLink, _rows.Token);
        }
        // The bond row is added after the effects and so stands last, even when the card has no
        // effects at its level.
        var bond = CardModel.GetBondStartDashInfo(CardModel.Rarity, Card.Evolution);
        var last = AddRow(new(null, bond));
        last.SetBondStartDash(bond, CardModel.Rarity);
        PopUpDialogInitialBondDetail.SetUp(last, bond, view.PopupSkillLink, _rows.Token);

        SupportEffectPanel03View AddRow(SupportSkillDetailDialog.DialogArgs detail)
        {
            var row = modelPrefab.CreateSupportEffect(_lists.SupportEffectScrollRectContent);
            // The binding ends with the rows, but the dialog runs on Token, so renewing the rows
            // does not by itself close a detail that is open.
            row.OnClickDetailButton.Bind(() => SupportSkillDetailDialog.Open(detail, Token), _rows.Token, DetailSound);
            return row;
        }
    }

    /// <summary>
    /// The rows are created in skill order before the returned task is awaited; it ends when all of
    /// them are filled.
    /// </summary>
    Task SetChaoskillTab() => Task.WhenAll(AtLevel(CardModel.GetChaoskillListInSupportEp()).ConvertAll(skill =>
    {
        var row = modelPrefab.CreateChaoskill(_lists.ChaoskillScrollRectContent);
        PopUpDialogChaoskillDetail.SetUp(row, skill, view.PopupSkillLink, _rows.Token);
        row.SetSkillDetail(skill.GetSkillDetail());
        return row.SetChaoskill(skill, _rows.Token);
    }));

    void SetEpisodeTab()
    {
        // The two lambdas look alike, but each calls Initialize with its own episode type, which
        // AddGroup knows just by its base class.
        AddGroup("Panel_ResearchEp", CardModel.ResearchEpModelCollection, static (row, episode, hasSkills) => row.Initialize(episode, hasSkills));
        AddGroup("Panel_SupportEp", CardModel.SupportEpModelCollection, static (row, episode, hasSkills) => row.Initialize(episode, hasSkills));
    }

    void AddGroup<TEpisode>(string title, IEnumerable<TEpisode> episodes, Action<EpisodeTitleView, TEpisode, bool> fill)
        where TEpisode : CardEpModelBase<TEpisode>
    {
        // The header appears even if the group has no episodes.
        modelPrefab.CreateEpisodeHeader(_lists.EpisodeScrollRectContent).SetTitle(StringCategory.UICommonDialog.Text(title));
        foreach (var episode in episodes)
        {
            // Declared inside the loop, so each button's handler keeps the skills of its own
            // episode.
            var (row, skills) = (modelPrefab.CreateEpisode(_lists.EpisodeScrollRectContent), AtLevel(episode.GetRewardChaoskillList()));
            fill(row, episode, skills.Count > 0);
            row.OnClickChaoskillButton.Bind(() => modelDialog.OpenChaoskillList(skills, Token), _rows.Token, DialogButtonSEType.Confirm);
        }
    }

    /// <summary>
    /// The level a skill came with is ignored: all are looked up again at the one level that the
    /// card's evolution gives. The result is a new list, and the input stays unchanged.
    /// </summary>
    List<IChaoskillWithLevel> AtLevel(List<IChaoskillWithLevel> skills) =>
        [.. skills.Select(skill => skill.ChaoskillModel.GetChaoskillInfoWithLevel(CardGrowth.EpisodeSkillLv(Card.Evolution)))];

    /// <summary>
    /// The enlarged view is created at the first tap and reused, so it is given the card, picture
    /// and animation state every time.
    /// </summary>
    Task ShowEnlargeCardView() => (_enlargeCardView ??= modelPrefab.CreateEnlargeCardView(view.Transform))
        .SetCardModel(CardModel, _cardIllustrationType, view.MovingPicture.IsPlayAnimation, Token);

    /// <summary>The card's own picture cannot move, so it is passed over while the stone does.</summary>
    Task ChangeImage()
    {
        // Relies on the enum's order Card, EdEp1, EdEp2. With HasDifferentCharaChaostone and no
        // animation, taps lead from Card to EdEp1, EdEp2 and back to Card; during animation EdEp2
        // returns to EdEp1. Without it EdEp1 is the last, so a moving picture stays there.
        var first = view.MovingPicture.IsPlayAnimation ? CardIllustrationType.EdEp1 : CardIllustrationType.Card;
        var last = CardModel.HasDifferentCharaChaostone ? CardIllustrationType.EdEp2 : CardIllustrationType.EdEp1;
        _cardIllustrationType = _cardIllustrationType < last ? _cardIllustrationType + 1 : first;
        ShowAnimationSwitch();
        return view.LeftMainView.SetImage(CardModel, _cardIllustrationType, Token);
    }

    async Task SwitchAnimation()
    {
        // The path depends on the illustration shown, and the switch is hidden on Card, which has
        // no animation.
        if (view.MovingPicture.IsPlayAnimation) view.MovingPicture.StopAnimation();
        else await view.MovingPicture.PlayAnimation(CardModel.GetChaostone08Path(EnlargeCardView.EndingOf(_cardIllustrationType)), Token);
    }

    void ShowAnimationSwitch()
    {
        var canMove = HasMovingPicture && _cardIllustrationType != CardIllustrationType.Card;
        view.AnimationChangeButton.Object.SetActive(canMove);
        // Hiding the button alone would leave a running animation with no way to stop it.
        if (!canMove) view.MovingPicture.StopAnimation();
    }
}
