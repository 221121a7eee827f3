using Pelso.Engine.Animation;
using Pelso.Live2D;
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Dialog.CardEvolution;

/// <summary>An SSR's first limit break: the card gives way to its stone, which comes alive.</summary>
public sealed class CardEvolutionDialogReleaseAnimationView : Component
{
    const int BreakSound = 72, ReleasedSound = 73, ReleaseVoice = 80;
    const double BreakSeconds = 1.5;

    [Field] Image _cardImage = null!;
    [Field] ChaosStoneLive2dController _controller = null!;
    [Field] Animator _animator = null!, _textAnimator = null!, _evolutionIconAnimator = null!;
    [Field] GrowthStepsView _evolutionIcon = null!;
    [Field] OskorButton _chaostoneImageButton = null!;

    /// <summary>The card's picture and the model are large, so they are held only while they are shown.</summary>
    readonly Cancellation _held = new();

    public enum Command { Off, In, On, Out, ReleaseAnimation, ReleaseAnimation_Evolution }

    /// <summary>Done when it waits for the tap, on which it hides by itself.</summary>
    public async Task Play(CardModel cardModel, CancellationToken token)
    {
        await Present(cardModel, token);
        CloseOnTap().Forget("release");

        async Task CloseOnTap()
        {
            await WaitForTap(token);
            await Task.WhenAll(_animator.Out(token), _textAnimator.Out(token));
            Object.SetActive(false);
            Release();
        }
    }

    /// <summary>Done after the tap. The caller shows the view before, and hides it afterwards.</summary>
    public async Task PlayAnimInGashaResult(CardModel cardModel, CancellationToken token)
    {
        using (ScreenTapManager.HoldTap()) await Present(cardModel, token);
        await WaitForTap(token);
        await _textAnimator.Off(token);
        Release();
    }

    protected override void OnDestroyed() => Release();

    /// <summary>The back key counts as the tap, or it would close what lies below.</summary>
    async Task WaitForTap(CancellationToken token)
    {
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(token);
        BackActionManager.SetBackKeyAction(_chaostoneImageButton.Press, waiting.Token);
        await _chaostoneImageButton.OnClickAsObservable().FirstAsync(token);
        waiting.Cancel();
    }

    void Release()
    {
        _controller.ReleaseData(true);
        _cardImage.Sprite = null;
        _held.Dispose();
    }

    async Task Present(CardModel card, CancellationToken token)
    {
        var model = card.GetChaostone07Path(CResearchEdEpType.EdEp1);
        _held.CreateCancellationTokenSource(Object.Token);
        _cardImage.Sprite = await ResourceManager.Load<Sprite>(card.GetCard06Path(), token, _held.Token);
        await ChaosStoneLive2dController.LoadModel(model, token, _held.Token);
        _evolutionIcon.SetSteps(0);
        await _animator.In(token);
        await Task.WhenAll(_animator.Play(nameof(Command.ReleaseAnimation_Evolution), token), Break());
        SoundManager.PlayVoice01Type01((int)card.CharaModel.Chara, ReleaseVoice, null);
        await _animator.On(token);
        await _textAnimator.In(token);
        SoundManager.PlaySe01Common(ReleasedSound);

        // The stone makes its entrance when it is first shown, which is behind the flash.
        async Task Break()
        {
            await Frames.Delay(BreakSeconds, token);
            SoundManager.PlaySe01Common(BreakSound);
            _controller.Init(model);
            _controller.Live2DView();
            _evolutionIcon.SetSteps(card.Evolution);
            await _evolutionIconAnimator.Play($"Evolution_0{card.Evolution}", token);
        }
    }
}
