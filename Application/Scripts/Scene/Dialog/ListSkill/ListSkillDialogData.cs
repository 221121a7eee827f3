using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.Dialog.ListSkill;

/// <summary>A stretch of the list, whose rows are shown and hidden together.</summary>
public abstract record ListSkillDialogData
{
    readonly List<Action<bool>> _actions = [];

    public void SetActionObjectActive(Action<bool> action) => _actions.Add(action);
    public void SetObjectActive(bool isActive) => _actions.ForEach(action => action(isActive));
}

public sealed record ListSkillDialogCategoryData(string CategoryName) : ListSkillDialogData;

/// <summary>A support's effects.</summary>
public sealed record ListSkillDialogSupportSkillData(ResearchDeckEditCardModel CardModel) : ListSkillDialogData;

/// <summary>What a card's episodes teach.</summary>
public sealed record ListSkillDialogCardEpChaoskillData(ResearchDeckEditCardModel CardModel) : ListSkillDialogData;

/// <summary>What the stone has learnt.</summary>
public sealed record ListSkillDialogChaoskillData(IReadOnlyList<IChaoskillWithLevel> Datas) : ListSkillDialogData;

public sealed record ListSkillDialogResearchParttSkillData(List<ResearchPartSkillModel> Datas) : ListSkillDialogData;
