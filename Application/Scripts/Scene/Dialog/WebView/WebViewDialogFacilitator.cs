/*
 * Runs the web view dialogs that can have a title, tabs above the page and buttons below it.
 * BeforeDialogIn copies the arguments into fields, sets up both rows of buttons and connects the
 * view; DialogMain then loads the page and races the close flag against a tap on a bottom button.
 * The type Morvish turns the dialog into a consent form, whose result also tells what was agreed
 * to. SetBackKeyAction and DialogMain rely on fields that BeforeDialogIn fills.
 */
namespace Pelso.Scene.Dialog;

public sealed class WebViewDialogFacilitator : DialogFacilitatorBase<WebViewDialogBase.DialogArgs>
{
    WebViewDialogPresenter _dialogPresenter = null!;
    IDialogBotButtonSet _currentBotButtonSet = null!;
    WebViewDialogTopButtonSet? _topButtonSet;
    WebViewDialogType _webViewDialogType;
    string _url = "";

    public WebViewDialogFacilitator() => AddModels(new WebViewDialogModelDialogState());

    protected override PresenterBase CreatePresenter() => _dialogPresenter = new(ViewHolder, ModelHolder, GetCancellationTokenOnDialogUnload());

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        _webViewDialogType = Args.DialogType;
        // The last tab's page comes first, in step with the index that SetTopButton selects.
        _url = Args.TopButtonTupleList.LastOrDefault().URL ?? "";
        dialogFrame.Title?.SetTitleText(Args.Title);
        _currentBotButtonSet = dialogFrame.BotButtonSet!;
        _currentBotButtonSet.SetButtonType(Args.BottomButtonType);
        SetButtomButton(Args);
        _topButtonSet = _dialogPresenter.TopButtonSet;
        if (_webViewDialogType == WebViewDialogType.Morvish) WatchToggles();
        else _topButtonSet?.TogglesOff();
        _topButtonSet?.SetButtonType(Args.TopButtonType);
        SetTopButton(Args);
        _dialogPresenter.SetCloseButton(_dialogPresenter.Close, GetCancellationTokenOnDialogUnload());
        await _dialogPresenter.Init(cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await _dialogPresenter.SetMargin(cancellationToken);
        // A page that is slow to come can be closed all the same.
        _dialogPresenter.OpenURL(_url, cancellationToken).Forget("page");
        var result = await WaitDialogClose(cancellationToken);
        _dialogPresenter.SetEnable(false);
        return result;
    }

    /// <summary>The back key refuses consent. An ordinary page takes it too, or it would work the screen below.</summary>
    public override void SetBackKeyAction(CancellationToken cancellationToken)
    {
        if (_webViewDialogType == WebViewDialogType.Morvish) base.SetBackKeyAction(cancellationToken);
        else BackActionManager.SetBackKeyAction(_dialogPresenter.Close, cancellationToken);
    }

    /// <summary>Closed without a button, the dialog answers as its first one does, but agrees to nothing.</summary>
    async Task<WebViewDialogBase.DialogResultBase> WaitDialogClose(CancellationToken cancellationToken)
    {
        using var closed = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        var close = ClosedByPage(closed.Token);
        // With no bottom buttons both names hold one task, so first equals close and no consent is
        // read.
        var tap = _currentBotButtonSet.CurrentButtonType == DialogButtonType.None ? close : _currentBotButtonSet.WhenButtonTap(closed.Token);
        var first = await Task.WhenAny(close, tap);
        // Awaiting the winner gives its index, or passes on its cancellation or failure.
        var index = await first;
        // Ends the wait that lost, which would otherwise go on until the caller's own token is
        // cancelled.
        closed.Cancel();
        return new()
        {
            ClickButttonIndex = index,
            IsOnToggles = first != close && _webViewDialogType == WebViewDialogType.Morvish ? Consent(index) : null,
        };
    }

    /// <summary>
    /// Index 0 gives [false, false], 1 gives the toggles as they stand, and 2 gives [true, true]
    /// whatever they show.
    /// </summary>
    bool[] Consent(int index) => index == 1 ? _topButtonSet!.IsTogglesOn : [index == 2, index == 2];

    /// <summary>Partial consent needs something to consent to.</summary>
    void WatchToggles()
    {
        // Starts disabled and is judged anew at each toggle change: [false, true] enables it,
        // [false, false] disables it again.
        var partial = _currentBotButtonSet.BotButton2!;
        partial.SetEnable(false);
        _topButtonSet!.OnClickToggles().Subscribe(_ => partial.SetEnable(_topButtonSet.IsTogglesOn.Contains(true)))
            .RegisterTo(GetCancellationTokenOnDialogUnload());
    }

    void SetButtomButton(WebViewDialogBase.DialogArgs args)
    {
        var buttons = _currentBotButtonSet.GetDialogBotButtons();
        // Each button needs an entry in BottomButtonTupleList, or the index throws. Colours may be
        // fewer: with two buttons and one colour, the second button keeps its own.
        for (var i = 0; i < buttons.Length; i++)
        {
            var (text, action) = args.BottomButtonTupleList[i];
            buttons[i].SetButtonText(text);
            if (action != null) buttons[i].OnClickButton.Subscribe(_ => action()).RegisterTo(GetCancellationTokenOnDialogUnload());
            if (i < args.BottomButtonColorList.Count) buttons[i].SetButtonColor(args.BottomButtonColorList[i]);
        }
    }

    void SetTopButton(WebViewDialogBase.DialogArgs args)
    {
        // Zip stops at the shorter side, so spare buttons or spare entries are passed over.
        foreach (var (button, (label, url)) in (_topButtonSet?.GetDialogButtons() ?? []).Zip(args.TopButtonTupleList))
        {
            button.SetButtonText(label);
            button.OnClickButton.Subscribe(_ =>
            {
                SoundManager.PlaySeConfirm();
                _dialogPresenter.OpenURL(url, GetCancellationTokenOnDialogUnload()).Forget("page");
            }).RegisterTo(GetCancellationTokenOnDialogUnload());
        }
        // Three tabs give index 2, the one whose page BeforeDialogIn put in _url.
        _topButtonSet?.SetSelectedIndex(args.TopButtonTupleList.Count - 1);
    }

    /// <summary>
    /// The close button, the back key of an ordinary page and the page itself all end here, with
    /// the index of the first button.
    /// </summary>
    async Task<int> ClosedByPage(CancellationToken cancellationToken)
    {
        await GetModel<WebViewDialogModelDialogState>()!.WaitCloseDialog(cancellationToken);
        return 0;
    }
}
