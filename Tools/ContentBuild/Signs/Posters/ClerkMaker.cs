using Pelso.Utility;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>The guide, who keeps the counter of the shop and takes down who is new.</summary>
static class ClerkMaker
{
    const int Guide = 1001;

    public static IEnumerable<Product> Products(Guests guests)
    {
        yield return Of(PelsoPathGetter.ShopBasePath + "Clerk.png", 310, 310, 138, 140, 150);
        yield return Of(PelsoPathGetter.UIBasePath + "Scene/Title/Img/TitleClerk.png", 440, 540, 186, 190, 196);

        Product Of(string path, int width, int height, float x, float y, float head) =>
            Sign.Of(path, width, height, guests.SourceOf([Guide]), c => guests.Stand(c, Guide, x, y, head, true));
    }
}
