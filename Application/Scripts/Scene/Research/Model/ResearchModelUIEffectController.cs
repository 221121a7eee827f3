/*
 * Fans one call out to several layers of the screen and completes when the slowest of them is
 * done. TaskUi picks the layers by display type, while TaskPlayParameter picks them by what the
 * record carries. The layer delegates must be set before either is called.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

using UiPlay = Func<UIDisplayType, PlayKey, Task>;

/// <summary>Knows which layers of the screen take part in a movement or an effect, and plays them together.</summary>
public sealed class ResearchModelUIEffectController : CancellableModel, IResearchCancelletion
{
    public UiPlay FuncTaskMainUi { get; set; } = null!;
    public UiPlay FuncTaskCharaEffectUi { get; set; } = null!;
    public UiPlay FuncTaskCharaUi { get; set; } = null!;
    public UiPlay FuncTaskBack { get; set; } = null!;
    public Func<ResearchParameter.DataEffect, Task> FuncTaskEffectParameter { get; set; } = null!;
    public Func<ResearchParameter.DataEffect, Task> FuncTaskCharaEffectBackParameter { get; set; } = null!;
    public Func<ResearchParameter.DataUi, Task> FuncTaskMainUiParameter { get; set; } = null!;

    /// <summary>
    /// The token is checked only before the start and is not passed on to the layers. None gives an
    /// empty array, so the task completes at once; types not named here leave out the character
    /// effect layer.
    /// </summary>
    public async Task TaskUi(UIDisplayType type, PlayKey key)
    {
        Token.ThrowIfCancellationRequested();
        UiPlay[] layers = type switch
        {
            UIDisplayType.Normal or UIDisplayType.Adv => [FuncTaskMainUi, FuncTaskCharaEffectUi, FuncTaskCharaUi, FuncTaskBack],
            UIDisplayType.RequestList or UIDisplayType.TurnConfirm => [FuncTaskMainUi, FuncTaskCharaUi, FuncTaskCharaEffectUi, FuncTaskBack],
            UIDisplayType.None => [],
            _ => [FuncTaskMainUi, FuncTaskCharaUi, FuncTaskBack],
        };
        await Task.WhenAll(Array.ConvertAll(layers, play => play(type, key)));
    }

    /// <summary>
    /// An effect goes to two layers and a UI part to one, so a record with both starts three plays
    /// together. A record with neither completes at once.
    /// </summary>
    public async Task TaskPlayParameter(ResearchParameter parameter)
    {
        Token.ThrowIfCancellationRequested();
        List<Task> playing = parameter.Effect is { } effect ? [FuncTaskEffectParameter(effect), FuncTaskCharaEffectBackParameter(effect)] : [];
        if (parameter.Ui is { } ui) playing.Add(FuncTaskMainUiParameter(ui));
        await Task.WhenAll(playing);
    }
}
