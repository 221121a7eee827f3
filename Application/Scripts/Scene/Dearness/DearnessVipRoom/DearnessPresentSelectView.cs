/*
 * Runs the gift strip from slide-in to slide-out and lets the player tap an owned gift while it is
 * open. View stores the hero and the give callback, builds the slots and waits frame by frame
 * until CancelAct clears _isWait. A tap on a slot starts the callback and keeps its task in
 * _giving, which blocks further taps and keeps the strip active until the gift is done. HandOver
 * rebuilds the slots for the hero stored by View, so View has to come first.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The strip of gifts that the player owns.</summary>
public sealed class DearnessPresentSelectView : Component
{
    /// <summary>
    /// Shorter strips are filled up with blanks: 3 gifts get 5 blanks, 8 or more get none.
    /// </summary>
    const int ItemViewLowerLimit = 8;

    [Field] Animator _presentSelectSlideAnim = null!, _giftAnim = null!;
    [Field] OskorButton _cancelButton = null!;
    [Field] RowList _slots = null!;
    [Field] Template _slot = null!, _blank = null!;
    [Field] OskorImage _presentGift = null!;

    CharaModel _hero = null!;
    Func<DearnessItemModel, Task> _give = null!;
    Task _giving = Task.CompletedTask;
    bool _isWait;

    /// <summary>Done when the strip is closed and the last gift has had its effect.</summary>
    public async Task View(CharaModel hero, Func<DearnessItemModel, Task> give)
    {
        (_hero, _give, _isWait) = (hero, give, true);
        Object.SetActive(true);
        ShowSlots();
        _presentSelectSlideAnim.Play("In");
        using var open = CancellationTokenSource.CreateLinkedTokenSource(Object.Token);
        _cancelButton.OnClickAsObservable().Bind(CancelAct, open.Token, DialogButtonSEType.Cancel);
        BackActionManager.SetBackKeyAction(CancelAct, open.Token);
        await Frames.While(() => _isWait, open.Token);
        // Cancels the token held by the cancel button and the back key before the slide-out;
        // disposing the source would not cancel it.
        open.Cancel();
        await _presentSelectSlideAnim.Play("Out", Object.Token);
        // IsCompleted is also true for a failed or cancelled gift, so such a gift does not keep
        // the strip open.
        await Frames.Until(() => _giving.IsCompleted, Object.Token);
        Object.SetActive(false);
    }

    public async Task HandOver(DearnessItemModel gift)
    {
        // Redrawn before the picture loads; a gift for which HasItem has become false loses its
        // slot here.
        ShowSlots();
        _presentGift.Sprite = await ResourceManager.Load<Sprite>(gift.GetDearnessItemIconPath(), Object.Token, Object.Token);
        await _giftAnim.Play("InOut", Object.Token);
    }

    void CancelAct() => _isWait = false;

    void ShowSlots()
    {
        var gifts = DomainModelManager.AllDearnessItemModelCollection.Where(static gift => gift.HasItem).ToList();
        _slots.Clear();
        foreach (var gift in gifts)
        {
            var slot = _slots.Add<HeroCell>(_slot);
            // A tap counts while the strip waits and no gift is running; otherwise it ends at once
            // without calling _give.
            slot.Tapped = () => _isWait && _giving.IsCompleted ? _giving = _give(gift) : Task.CompletedTask;
            slot.SetMarked(Reaction.IsFavorite(_hero, gift));
            slot.Show(gift.GetDearnessItemIconPath(), $"×{gift.Num:N0}").Forget("gift");
        }
        for (var i = gifts.Count; i < ItemViewLowerLimit; i++) _slots.Add<OskorImage>(_blank);
    }
}
