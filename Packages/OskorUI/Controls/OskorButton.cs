/*
 * Steps in where the button changes state. With sprite swapping and an atlas picture in an
 * OskorImage, DoStateTransition gives the image the sprite name kept for the new state, and
 * instant plays no part. In all other cases the base class does the whole transition.
 */
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>A button that swaps the atlas picture of its image by name.</summary>
public class OskorButton : Button
{
    [Field(Word = "highlightedSprite")] string _highlightedSpriteName = "";
    [Field(Word = "pressedSprite")] string _pressedSpriteName = "";
    [Field(Word = "disabledSprite")] string _disabledSpriteName = "";

    public SpriteStateWithOskorAtlas spriteStateWithOskorAtlas => new(_highlightedSpriteName, _pressedSpriteName, _disabledSpriteName);
    public OskorImage? oskorImage => Image as OskorImage;
    public bool havingImageIsOskorImageAndUsingAtlas => oskorImage is { isAtlasSprite: true };

    protected override void DoStateTransition(SelectableState state, bool instant)
    {
        if (Transition != Transition.SpriteSwap || !havingImageIsOskorImageAndUsingAtlas)
        {
            base.DoStateTransition(state, instant);
            return;
        }
        switch (state)
        {
            case SelectableState.Highlighted: oskorImage!.ChangeSprite(_highlightedSpriteName); break;
            case SelectableState.Pressed: oskorImage!.ChangeSprite(_pressedSpriteName); break;
            case SelectableState.Disabled: oskorImage!.ChangeSprite(_disabledSpriteName); break;
            // States with no name of their own take off the swapped picture instead of choosing
            // another.
            default: oskorImage!.RemoveDynamicSprite(); break;
        }
    }
}
