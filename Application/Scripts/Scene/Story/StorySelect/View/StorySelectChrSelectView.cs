using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>The heroes, one team at a time; after the last team comes the first.</summary>
public sealed class StorySelectChrSelectView : StorySelectPageView
{
    static readonly int[] NameKeys = [6, 2, 7, 8, 9];

    [Field] TabRow _affPanels = null!;
    [Field] OskorButton _prevClassBtn = null!, _nextClassBtn = null!;
    [Field] SwipeGesture _swipe = null!;
    [Field] Animator _page = null!;
    [Field] StorySelectPanel[] _panels = null!;
    [Field] OskorText _classNameText = null!;
    [Field] OskorColorSetController _nameColor = null!;

    protected override void Wire()
    {
        _affPanels.Changed += () => Turn(_affPanels.Current, "FromRight");
        _nextClassBtn.OnClickAsObservable().Merge(_swipe.OnSwipeLeft).Bind(() => Turn(_affPanels.Current + 1, "FromRight"), Token, DialogButtonSEType.TabClick);
        _prevClassBtn.OnClickAsObservable().Merge(_swipe.OnSwipeRight).Bind(() => Turn(_affPanels.Current - 1, "FromLeft"), Token, DialogButtonSEType.TabClick);
    }

    protected override Task Fill(CancellationToken cancellationToken)
    {
        foreach (var (tab, team) in _affPanels.Tabs.Zip(AllClassModelCollection))
        {
            tab.SetCaption(team.ClassName);
            tab.SetActiveNewIcon(GetCharaModelCollectionByClassId(team.ClassId).Exists(HasNew));
        }
        Turn(_affPanels.Current, "Shown");
        return Task.CompletedTask;
    }

    static bool HasNew(CharaModel chara) => chara.StoryDearnessModelCollection.ExistsNewParagraphModel();

    void Turn(int index, string motion)
    {
        index = (index + NameKeys.Length) % NameKeys.Length;
        _affPanels.Select(index);
        StoryMusic.PlayClass(index + 1);
        _classNameText.Value = StringCategory.ClassAlphabetName.Text($"ClassAlphabetName{NameKeys[index]}");
        _nameColor.applyingColorSetIndex = index;
        // Two who share their stories have one panel.
        var charas = GetCharaModelCollectionGroupIdAndCharaIdMatchByClassId(index + 1);
        var pictures = Facilitator.Model<StoryCharaSelectModelSprite>();
        foreach (var (i, panel) in _panels.Index())
        {
            var chara = charas.ElementAtOrDefault(i);
            panel.Object.SetActive(chara != null);
            if (chara != null) panel.Show(new(pictures.GetCharaSelectPanelSprite(chara.CharaId), chara.CharaName, HasNew(chara), () => NextChrStory(chara)));
        }
        _page.Play(motion, Token).Forget("page");
    }

    void NextChrStory(CharaModel chara)
    {
        Data.CharaModel = chara;
        Facilitator.SetMovePresenter(PresenterType.chrStory);
    }
}
