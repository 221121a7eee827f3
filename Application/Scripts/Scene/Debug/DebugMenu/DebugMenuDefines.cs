namespace Pelso.Scene.Debug.DebugMenu;

public static class DebugMenuDefines
{
    public enum MenuType { MenuTop, ResearchBattle, Transfer, WebView }

    /// <summary>The first four are the levels of a choice, from the widest.</summary>
    public enum ResearchBattleButtonAction { CharaSelect, RaritySelect, CardSelect, AttributeSelect, Back, Move }

    public enum WebViewAction { Dialog, Back }
}

/// <summary>A page of the menu.</summary>
public interface IDebugMenuView
{
    DebugMenuDefines.MenuType MenuType { get; }

    void SetActive(bool isActive);
}

/// <summary>The model of a page that leads back by itself.</summary>
public interface IDebugMenuModel
{
    Action<DebugMenuDefines.MenuType> ActionMove { get; set; }
}
