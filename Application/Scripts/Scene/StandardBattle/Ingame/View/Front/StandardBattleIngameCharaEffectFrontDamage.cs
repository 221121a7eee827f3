using System.Numerics;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The damage of one blow, in the colour of whoever strikes. The last one is the largest and golden, and light shines out from behind it.</summary>
public sealed class StandardBattleIngameCharaEffectFrontDamage : StandardBattleIngameCharaEffectFrontAnimationBase
{
    const float Usual = 1.15f, Last = 1.1f;

    /// <summary>How much larger a number is for being twice as strong as the usual one, and how large at most.</summary>
    const float Stronger = .75f, Largest = 1.45f;

    /// <summary>How slowly the last one comes and goes.</summary>
    const float Slowly = .5f;

    /// <summary>From there to above the one whom the last blow has hurled away, and to below a blow of the team, where it covers neither face nor hand nor leg.</summary>
    static readonly Vector3 Above = new(-301, -8, 0), Below = new(-190, -388, 0);

    /// <summary>The same of a shot, between the enemy and whoever has shot.</summary>
    static readonly Vector3 Between = new(-56, -388, 0);

    /// <summary>So much farther from the edge of the picture that one begins with each digit beyond the fourth.</summary>
    const float Digit = 57;

    [Field] StandardBattleIngameSpriteNum01 _spriteNum01 = null!;

    /// <summary>The same number in white, below.</summary>
    [Field] StandardBattleIngameResultNum01 _edge = null!;

    [Field] Transform _size = null!;
    [Field] SceneObject _flash = null!;

    public void SetColor(SKColor colour) => _spriteNum01.SetColor(colour);

    /// <param name="strength">beside the blows of the others</param>
    public void SetValue(int value, bool isFinish, bool isShot, float strength)
    {
        _spriteNum01.SetValue(value);
        _edge.SetValue(value);
        _flash.SetActive(isFinish);
        Anim.Speed = isFinish ? Slowly : 1;
        var size = isFinish ? Last : MathF.Min(Usual + Stronger * (strength - 1), Largest);
        var inwards = Vector3.UnitX * (Digit * Math.Max(0, value.ToString().Length - 4));
        (_size.LocalScale, _size.LocalPosition) = (new(size, size, 1), isFinish ? Above + inwards : isShot ? Between : Below);
    }
}
