using System.Numerics;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A shot of the battle's camera.</summary>
/// <param name="Beside">from whom it shows to the middle of the picture</param>
/// <param name="Nearness">0 as at rest; below it one sees more of the place</param>
/// <param name="Seconds">so long it stands, unless another one comes</param>
readonly record struct Framing(Vector2 Beside, float Nearness, double Seconds = double.PositiveInfinity);
