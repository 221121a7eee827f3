using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness;

/// <summary>One tab for each team.</summary>
public sealed class ClassTabs : Component
{
    [Field] OskorButton[] _tabs = null!;

    public event Action? Changed;

    public long ClassId { get; private set; }

    public void Select(long classId)
    {
        ClassId = classId;
        ShowSelection();
        Changed?.Invoke();
    }

    public void Turn(int step) => Select((ClassId - 1 + step + _tabs.Length) % _tabs.Length + 1);

    public void Init(long classId)
    {
        foreach (var (i, tab) in _tabs.Index())
        {
            tab.Object.GetComponentsInChildren<Text>(true).First().Value = DomainModelManager.GetClassModel(i + 1)!.ClassName;
            tab.OnClickAsObservable().Where(_ => ClassId != i + 1).Bind(() => Select(i + 1), Object.Token, DialogButtonSEType.TabClick);
        }
        Select(classId);
    }

    // A dialog is filled while it is hidden, when no animator plays.
    protected override void OnStart() => ShowSelection();

    void ShowSelection()
    {
        foreach (var (i, tab) in _tabs.Index()) tab.Object.GetComponent<Animator>()!.Play(i + 1 == ClassId ? "Selected" : "UnSelected");
    }
}
