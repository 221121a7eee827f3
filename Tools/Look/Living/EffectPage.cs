/*
 * Shows particles and screen effects beside a character, with buttons to switch between them.
 * Prepare sets up the particles, then the panel and last the character, so the buttons are already
 * there while the model loads. The effect buttons all work on the one volume controller that the
 * backstage owns, so what one sets stays until another changes or ends it.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;
using Pelso.Live2D;
using Pelso.PostEffects;
using Pelso.SystemManager;
using Pelso.Utility;

namespace Pelso.LookTool;

/// <summary>Particles in a slot, and the effects that lie over a street, the character in it, or the interface too.</summary>
public sealed class EffectPage : LivingPage
{
    [Field] Live2dChr _character = null!;
    [Field] RawImage _slot = null!;

    IRenderParticle? _particles;

    protected override async Task Prepare()
    {
        _particles = RenderParticleManager.CreateRenderParticle(_slot.Object.GetComponentInParent<Canvas>()!);
        _particles.Initialize(0);
        _particles.AddRow(1);
        _particles.AddCol(0);
        _particles.SetParticleObject();
        // Slot 0, 0 is also the one that the button plays.
        _slot.RenderTexture = _particles.GetRenderTexture(0, 0);
        var volume = Backstage.PostEffects;
        volume.AdvPostEffectOn(AdvPostEffectTarget.BackOnly);
        Panel.Offer("Particles", 2, [("play anew", () => _particles.PlayParticle(0, 0))]);
        Panel.Offer("Effect", 2,
        [
            Effect("HSV", () => volume.SetHSVValue(.4f, 1.2f, .9f)), Effect("Sepia", () => volume.SetSepiaValue(.1f, .15f)),
            Effect("Blur", () => volume.SetBlurValue(4, 1)), Effect("GaussianBlur", () => volume.SetGaussianBlurValur(1, 2, 3, 2)),
        ]);
        Panel.Offer("Lies over", 3, Enum.GetValues<AdvPostEffectTarget>().Select(target => (target.ToString(), (Action)(() =>
        {
            // The old target is switched off before the new one is switched on, so that the effect
            // moves over instead of lying on both.
            volume.AdvPostEffectOff();
            volume.AdvPostEffectOn(target);
        }))));
        Panel.Offer("Manager", 2, [("blur all", PostEffectManager.PlayBlurEffect01), ("end", PostEffectManager.EndPostEffect)]);
        var path = PelsoPathGetter.GetCostumeLive2DLoadPath(3, 1);
        await LoadCharacters(path);
        _character.Init(path);

        (string, Action) Effect(string name, Action setValues) => (name, () =>
        {
            volume.PlayPostEffectName = name;
            setValues();
        });
    }

    /// <summary>
    /// The page can be closed before Prepare has made the particles, hence the check for null.
    /// </summary>
    protected override void OnDestroyed() => _particles?.DestroyRenderParticle();
}
