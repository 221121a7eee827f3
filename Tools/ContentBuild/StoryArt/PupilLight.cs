using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>So near to us the guide's large pupils would look empty without what they mirror.</summary>
static class PupilLight
{
    /// <param name="pupils">the middle of each, and half its width</param>
    public static void Draw(SKCanvas c, params (float X, float Y, float Wide)[] pupils)
    {
        foreach (var (x, y, wide) in pupils)
        {
            c.Spot(x + 1, y + 13, wide * .8f, 7, Tone.Hex("E070E8"), .3f);
            c.Spot(x - wide * .3f, y - 9, wide * .48f, 6, Tone.White, .8f);
        }
    }
}
