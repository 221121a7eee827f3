namespace Pelso.ContentBuild.Heroes;

enum TopKind { Tee, Shirt, Turtleneck, Hoodie, Wrap, Knit, Tank }
enum CollarKind { None, Rib, Lapel, Hood, Stand, Shawl }
enum SleeveKind { None, Short, Rolled, Long, Wide }
enum BottomKind { Trousers, Skirt, Shorts, Overall }
enum ArmPose { Down, Hip, Back, Pocket, Front }
enum PrintKind { None, Star, Stripes, Bolt, Letter, Wave, Shard }

/// The garment on the skin.
sealed record TopWear(TopKind Kind, string Color, string Accent, SleeveKind Sleeve = SleeveKind.Long, PrintKind Print = PrintKind.None, string? Tie = null, bool Bow = false);

/// An open garment over it. Hem is its lower edge, Gap the half width of the opening.
sealed record Jacket(CollarKind Collar, string Color, string Accent, float Hem = 540, float Gap = 44, SleeveKind Sleeve = SleeveKind.Long,
    bool RibHem = false, bool Stripe = false, bool Pockets = false, bool OffShoulder = false);

sealed record Outfit(TopWear Top, Jacket? Jacket, BottomKind Bottom, string BottomColor, string Metal = "#FFD66B");

/// Half widths of the body; Stature lifts the whole figure.
sealed record Build(float Shoulder, float Waist, float Hip, float Neck, float Arm, bool Curved, float Stature = 0)
{
    public static readonly Build
        Girl = new(112, 66, 92, 23, 21, true, -12), Petite = new(102, 62, 84, 21.5f, 19.5f, true, -34), TallGirl = new(119, 69, 96, 24, 22, true, 10),
        Boy = new(130, 84, 94, 28, 25, false, 0), Slim = new(122, 76, 88, 26, 23, false, -14), Big = new(158, 108, 112, 39, 34, false, 26), Tall = new(138, 88, 98, 30, 26, false, 20);
}

/// How the hero stands. Positive Tilt leans the head to the right of the picture, Turn looks there.
sealed record Pose(float Turn = 0, float Tilt = 0, float Lean = 0, ArmPose Left = ArmPose.Down, ArmPose Right = ArmPose.Down);
