/*
 * Hands the scene's prefab paths to the base class and creates the icons and the touch screen from
 * them for the presenters.
 */
namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>
/// A path used by a Create method is also in this list; keep the two in step when adding a prefab.
/// </summary>
public sealed class TitleLoginBonusModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, MainPrefabPath, LimitedIcon01PrefabPath, LimitedIcon02PrefabPath, TouchScreenPrefabPath)
{
    const string FolderPath = "Application/Resource/UI/Scene/LoginBonus/Prefab/";
    const string MainPrefabPath = FolderPath + "LoginBonus.prefab";
    const string LimitedIcon01PrefabPath = FolderPath + "PrefabParts/Main/LoginBonus_Icon_Limit_01.prefab";
    const string LimitedIcon02PrefabPath = FolderPath + "PrefabParts/Main/LoginBonus_Icon_Limit_02.prefab";
    const string TouchScreenPrefabPath = "Application/Resource/UI/Common/Prefab/TouchScreen/ScreenTouch.prefab";

    /// <summary>
    /// Kept because the touch screen hangs under the scene itself, while icons go under a parent
    /// given by the caller.
    /// </summary>
    readonly Transform _root = sceneRoot.Transform;

    /// <summary>With the number of its day.</summary>
    public TitleLoginBonusLimitedIconView CreateIcon01(Transform parent) => Resources.Create<TitleLoginBonusLimitedIconView>(LimitedIcon01PrefabPath, parent);

    /// <summary>For a bonus of one day.</summary>
    public TitleLoginBonusLimitedIconView CreateIcon02(Transform parent) => Resources.Create<TitleLoginBonusLimitedIconView>(LimitedIcon02PrefabPath, parent);

    public ScreenTouchView CreateScreenTouchNext() => Resources.Create<ScreenTouchView>(TouchScreenPrefabPath, _root);
}
