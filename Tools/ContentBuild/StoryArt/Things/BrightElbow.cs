using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Before the lit edge of the console a white sleeve needs a line round its elbow.</summary>
static class BrightElbow
{
    public static void Draw(SKCanvas c)
    {
        c.Stroke($"613,526 622,525.5 634,529 648,538 658,549 662,562 659,577 648,592 630,602", 3.4f, Tone.Hex("5A2A68"), .55f, .3f);
    }
}
