/*
 * Keeps one button per label, so that an answer row that runs again finds its button instead of
 * making another. The answer commands look up or create buttons here and take their numbers from
 * ChoiceNum. AllDisable only hides the buttons, while Release destroys them and empties the
 * dictionary.
 */
namespace Pelso.Scene.Adv;

/// <summary>Holds the answers to a question; their buttons stay for the whole script.</summary>
public sealed class AdvCtrlChoice : AdvUIItemBase
{
    [Field] SceneObject linkChoice = null!;
    readonly Dictionary<string, AdvChoiceBase> childItems = [];

    /// <summary>The number that the next answer gets, from 1.</summary>
    public int ChoiceNum { get; set; }

    public AdvChoiceBase? GetItemBase(string label) => childItems.GetValueOrDefault(label);

    public AdvChoice CreateItemBase(string label) => Create<AdvChoice>(label, "Adv_Choice");

    public AdvChoiceSp CreateItemSpecialBase(string label) => Create<AdvChoiceSp>(label, "Adv_ChoiceSp");

    public void ChildItemDisable()
    {
        foreach (var button in childItems.Values) button.SetActive(false);
    }

    public void AllDisable()
    {
        OrderFlagOn(OrderFlagType.Command);
        ChildItemDisable();
        SetActive(false);
    }

    public void Release()
    {
        AllDisable();
        foreach (var button in childItems.Values) button.Object.Destroy();
        childItems.Clear();
    }

    TButton Create<TButton>(string label, string template) where TButton : AdvChoiceBase
    {
        var button = AdvUtil.CreateObject<TButton>(AdvSetting.Part(template), linkChoice);
        // Destroys a button of the other type that still has this label; once its entry is
        // overwritten, Release could no longer reach it.
        GetItemBase(label)?.Object.Destroy();
        (button.Object.Name, childItems[label]) = (label, button);
        return button;
    }
}
