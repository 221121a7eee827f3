using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Fingers that lie on something part only at their knuckles. In pixels of their stills.</summary>
static class LongFingers
{
    public static void OnTelephone(SKCanvas c) => Draw(c, Tone.Hex("76202E"), Tone.Hex("D0707C"),
        ["1060,352 1071,359 1081,366 1090,374", "1046,370 1058,378 1070,386 1080,394", "1042,393 1052,399 1063,406 1073,412"],
        ["1088,357 1094,358 1098,363", "1083,376 1089,378 1092,383", "1075,395 1081,397 1084,402"]);

    public static void OnOwnTelephone(SKCanvas c) => Draw(c, Tone.Hex("703040"), Tone.Hex("F0A090"),
        ["895,569 911,576 922,581 933,587", "888,591 903,598 915,603 926,609", "890,614 903,619 913,623 922,627"],
        ["932,571 938,573 942,578", "929,593 935,595 938,600", "924,613 930,615 933,620"]);

    public static void OnPillow(SKCanvas c) => Draw(c, Tone.Hex("6E2838"), Tone.Hex("F0A890"),
        ["960,616 977,620 988,623 998,627", "955,628 972,632 984,635 994,639", "962,642.5 975,644 985,646 993,649"],
        ["1000,611 1006,613 1009,618", "998,626 1004,628 1007,633", "995,640 1001,642 1003,646"]);

    public static void OnRucksack(SKCanvas c)
    {
        Draw(c, Tone.Hex("7A2632"), Tone.Hex("F0A890"),
            ["898,629 914,636 925,641 935,646", "894,647 910,653 921,658 931,663", "900,663 912,667 921,670 929,674"],
            ["934,629 940,631 943,636", "933,648 939,650 942,655", "930,664 936,666 938,670"]);
        Draw(c, Tone.Hex("7A2632"), Tone.Hex("E89480"),
            ["914,683 898,687 888,689 878,692", "915,700 899,703 888,705 877,707", "910,716.5 896,718 886,719 877,720"], []);
    }

    static void Draw(SKCanvas c, SKColor line, SKColor shade, string[] gaps, string[] knuckles)
    {
        foreach (var gap in gaps) c.Stroke($"{gap}", 3, line, .3f, .05f);
        foreach (var knuckle in knuckles) c.Stroke($"{knuckle}", 3, shade, .5f, .1f);
    }
}
