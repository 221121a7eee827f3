/*
 * Numbers the Unity layers; a layer mask takes 1 << number, so _40_Chara = 12 gives 4096. The
 * numbers must match the project's layer settings.
 */
namespace Pelso.Definitions;

public enum Layer
{
    Default = 0, TransparentFX = 1, Ignore_Raycast = 2, Water = 4, UI = 5, _10_Back = 6, _20_3D = 8,
    _30_CharaEffectBack = 10, _40_Chara = 12, _50_CharaEffectFront = 14, _60_Main = 16, _70_Effect01 = 18,
    _80_Window = 20, _90_Effect02 = 22, _98_System = 24, _99_Debug = 25, Live2dClip1 = 27, Live2dClip2 = 28,
    Live2dClip3 = 29, Live2dStorage = 30,
}
