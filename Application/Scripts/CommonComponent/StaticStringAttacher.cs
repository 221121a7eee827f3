namespace Pelso.CommonComponent;

/// <summary>Fills the label beside it with a fixed caption of the string tables.</summary>
public class StaticStringAttacher : Component
{
    [Field] Text _text = null!;
    [Field] StringCategory _category;
    [Field] string _key = "";
    /// <summary>In place of a key, for the tables that the world fills.</summary>
    [Field] int _entry;

    public void SetString() => _text.Value = _entry > 0 ? _category.Text(_entry) : _category.Text(_key);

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
