using Pelso.Engine.Animation;

namespace Pelso.Scene.Research;

/// <summary>The four colours: value and grade, the gain that a place promises, and what the reserved request still lacks.</summary>
public sealed class ResearchMainBottomView : ResearchMainViewBase, IResearchMainViewUiAnimator, IResearchViewDoubleSpeed
{
    ResearchMainBottomNumView[] researchMainBottomNumViews = [];
    ResearchMainBottomPredictionNumView[] researchSpriteNumNum02UpViews = [];
    ResearchMainBottomUpAnimation[] _researchMainBottomUpAnimations = [];
    ResearchMainBottomReserveView[] _researchMainBottomReserveViews = [];

    public void SetElementValue(int value, CAttributeType type) => researchMainBottomNumViews.First(view => view.ElementType == type).SetSpriteValue(value);
    public void PlayUpAnimation(CAttributeType type) => _researchMainBottomUpAnimations.First(rise => rise.AttributeType == type).TaskPlay(Token).Forget();
    public void SetPlaySpeed(bool isDoubleSpeed) => Array.ForEach(_researchMainBottomUpAnimations, rise => rise.SetPlaySpeed(isDoubleSpeed));

    public void SetPredictionElementValue(int gain, CAttributeType type)
    {
        if (Array.Find(researchSpriteNumNum02UpViews, view => view.ElementType == type) is not { } prediction) return;
        prediction.SetSpriteValue(gain);
        prediction.SetActive(gain != 0);
    }

    /// <param name="target">what the reserved request asks of this colour; 0 when none is reserved</param>
    public void SetRequestReserve(int value, CAttributeType type, int target) => _researchMainBottomReserveViews.First(view => view.AttributeType == type).SetValue(target - value);

    protected override void OnCreated()
    {
        researchMainBottomNumViews = [.. Object.GetComponentsInChildren<ResearchMainBottomNumView>(true)];
        researchSpriteNumNum02UpViews = [.. Object.GetComponentsInChildren<ResearchMainBottomPredictionNumView>(true)];
        _researchMainBottomUpAnimations = [.. Object.GetComponentsInChildren<ResearchMainBottomUpAnimation>(true)];
        _researchMainBottomReserveViews = [.. Object.GetComponentsInChildren<ResearchMainBottomReserveView>(true)];
    }
}

public sealed class ResearchMainBottomNumView : ResearchSpriteNumNum01View
{
    [Field] CAttributeType elementType;
    [Field(Optional = true)] OskorImage? _imageGrade;

    public CAttributeType ElementType => elementType;

    public override void SetSpriteValue(int value)
    {
        base.SetSpriteValue(value);
        _imageGrade?.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}

public sealed class ResearchMainBottomPredictionNumView : ResearchSpriteNumNum01UpView
{
    [Field] CAttributeType elementType;

    public CAttributeType ElementType => elementType;
}

public sealed class ResearchMainBottomUpAnimation : Component, IResearchViewDoubleSpeed
{
    [Field] CAttributeType _attributeType;
    [Field] Animator _animator = null!;

    public CAttributeType AttributeType => _attributeType;

    public void SetPlaySpeed(bool isDoubleSpeed) => ResearchCommon.SetAnimationPlaySpeed(_animator, isDoubleSpeed);
    public Task TaskPlay(CancellationToken token) => _animator.InOut(token);
}

public sealed class ResearchMainBottomReserveView : Component
{
    [Field] ResearchSpriteNumNum01View _spriteNumNum01View = null!;
    [Field] CAttributeType _attributeType;

    public CAttributeType AttributeType => _attributeType;

    public void SetValue(int lack)
    {
        Object.SetActive(lack > 0);
        _spriteNumNum01View.SetSpriteValue(lack);
    }
}
