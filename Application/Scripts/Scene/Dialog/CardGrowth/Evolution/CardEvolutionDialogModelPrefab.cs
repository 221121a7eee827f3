/*
 * Registers the release animation's prefab on construction, so that a view can later be created
 * from it under a given parent. Both steps must use the same path, which is why it is a constant.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.CardEvolution;

public sealed class CardEvolutionDialogModelPrefab : ResourceModel
{
    public const string CardEvolutionPrefabPath = "Application/Resource/UI/Common/Prefab/CardDetail/CardEvolution.prefab";

    public CardEvolutionDialogModelPrefab() => Resources.Add<Template>(CardEvolutionPrefabPath);

    public CardEvolutionDialogReleaseAnimationView CreateReleaseAnimationView(Transform parent) =>
        Resources.Create<CardEvolutionDialogReleaseAnimationView>(CardEvolutionPrefabPath, parent);
}
