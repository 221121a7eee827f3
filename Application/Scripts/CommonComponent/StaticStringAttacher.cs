namespace Pelso.CommonComponent;

/// <summary>Fills the label beside it with a fixed caption of the string tables.</summary>
public class StaticStringAttacher : Component
{
    [Field] Text _text = null!;
    [Field] StringCategory _category;
    [Field] string _key = "";

    public void SetString() => _text.Value = StringManager.GetString(_category, _key);

    protected override void OnCreated()
    {
        if (StringManager.IsReady) SetString();
        else FillLater().Forget("caption");
    }

    async Task FillLater()
    {
        await StringManager.WhenReady(Object.Token);
        SetString();
    }
}

/// <summary>For captions with readings above their letters, which every label can show.</summary>
public sealed class StaticStringAttacherRuby : StaticStringAttacher;
