using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>The reusable frame around a dialog's body: title, tabs above, buttons below, and how it comes and goes.</summary>
public sealed class DialogFrame : Component, IDialogFrame
{
    [Field] DialogSize _dialogSize;
    [Field] Canvas _canvas = null!;
    [Field] Animator _animator = null!;
    [Field] Transform _body = null!;
    /// <summary>Has a line in the colour of the answer that the dialog proposes.</summary>
    [Field(Optional = true)] OskorImage? _accent;
    [Field(Optional = true)] DialogTitle? _title;
    [Field(Optional = true)] DialogTopButtonSet? _topButtonSet;
    [Field(Optional = true)] DialogBotButtonSet? _botButtonSet;
    [Field(Optional = true)] CanvasGroup? _whole;

    Vector2 _spare;

    /// <summary>By so much the sheet is lower than its size says, since it holds little.</summary>
    public float SpareHeight { get => _spare.Y; set => Spare = _spare with { Y = value }; }

    /// <summary>By so much the sheet is narrower and lower.</summary>
    public Vector2 Spare
    {
        get => _spare;
        set
        {
            if (_accent?.Object.Rect is not { } sheet || value == _spare) return;
            sheet.SizeDelta -= value - _spare;
            _spare = value;
        }
    }

    /// <summary>By so much the sheet is right of the middle and above it.</summary>
    public Vector2 Aside
    {
        set
        {
            if (_accent?.Object.Rect is { } sheet) sheet.AnchoredPosition = value;
        }
    }

    /// <summary>By so much the row of buttons is right of the middle, beside a button of the body.</summary>
    public float ButtonsAside
    {
        set
        {
            if (_botButtonSet?.Object.Rect is { } row) row.AnchoredPosition = row.AnchoredPosition with { X = value };
        }
    }

    public DialogSize DialogSize => _dialogSize;
    public Canvas Canvas => _canvas;
    public Animator Animator => _animator;
    public Transform Body => _body;
    public IDialogTitle? Title => _title;
    public IDialogTopButtonSet? TopButtonSet => _topButtonSet;
    public IDialogBotButtonSet? BotButtonSet => _botButtonSet;

    public void Refresh()
    {
        _topButtonSet?.Refresh();
        _botButtonSet?.Refresh();
        _accent?.Enabled = true;
        _title?.SetAlone(false);
        Spare = default;
        Aside = default;
        ButtonsAside = 0;
    }

    public bool HasSheet => _accent is not { Enabled: false };

    public void HideSheet()
    {
        _accent?.Enabled = false;
        _title?.SetAlone(true);
    }

    /// <summary>Below a body without a sheet, this one's words and buttons would look like its own.</summary>
    public void SetCovered(bool isCovered)
    {
        if (_accent != null) _whole!.Alpha = isCovered ? 0 : 1;
    }

    public void SetOrderInLayer(int sortingOrder) => _canvas.SortingOrder = sortingOrder;
    public void SetTitleText(string text) => _title?.SetTitleText(text);
    public void SetTopButtonType(DialogButtonType buttonType) => _topButtonSet?.SetButtonType(buttonType);
    public void SetBotButtonType(DialogButtonType buttonType) => _botButtonSet?.SetButtonType(buttonType);

    public Task In(CancellationToken cancellationToken)
    {
        // What is only read and closed keeps the house's own colour.
        if (_accent != null && _botButtonSet?.GetDialogBotButtons() is [.., DialogBotButton proposed])
            _accent.Color = proposed.Color == Values.Colors["paper"] ? Values.Colors["blue"] : proposed.Color;
        return PelsoAnimatorUtility.In(_animator, cancellationToken);
    }

    public Task Out(CancellationToken cancellationToken) => PelsoAnimatorUtility.Out(_animator, cancellationToken);
    public Task InOut(CancellationToken cancellationToken) => PelsoAnimatorUtility.InOut(_animator, cancellationToken);
}
