namespace Pelso.ContentBuild.StoryArt;

/// <summary>The places and heroes that story pictures show, by the numbers that they have in World/.</summary>
static class KnownNumbers
{
    public const int Counter = 1, Tower = 2, Roof = 3, Platform = 5, Library = 16, Flats = 65, Diner = 110, Wharf = 111, Pier = 112, Arcade = 113, Hall = 117,
        Bulbs = 204, Homeward = 206;

    public const int Yue = 5, Roku = 15, Pelka = 1001;
}
