/*
 * Holds the animator for one colour's rise, which the attribute bar looks up by colour and speeds
 * up together with the others.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Research;

public sealed class ResearchMainBottomUpAnimation : Component, IResearchViewDoubleSpeed
{
    [Field] CAttributeType _attributeType;
    [Field] Animator _animator = null!;

    public CAttributeType AttributeType => _attributeType;

    public void SetPlaySpeed(bool isDoubleSpeed) => ResearchCommon.SetAnimationPlaySpeed(_animator, isDoubleSpeed);
    public Task TaskPlay(CancellationToken token) => _animator.InOut(token);
}
