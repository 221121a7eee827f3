using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>The guide, who keeps the counter of the shop.</summary>
static class ClerkMaker
{
    const int Width = 280, Height = 152, Guide = 1001;

    public static Product Product(Guests guests) =>
        Sign.Of(PelsoPathGetter.ShopBasePath + "Clerk.png", Width, Height, guests.SourceOf([Guide]), c => guests.Stand(c, Guide, 130, 84, 98, true));
}
