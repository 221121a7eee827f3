using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Utility;

public static class HandyToolForUGUI
{
    public static Canvas? SearchForRootCanvas(Transform? startTarget) => startTarget?.Object.GetComponentInParent<Canvas>()?.Root;
}
