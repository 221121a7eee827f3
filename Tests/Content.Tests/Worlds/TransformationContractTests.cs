/*
 * Checks that the files the content makers would produce satisfy TransformationContract for the
 * sheets in the checkout. Gather supplies the paths, and Breaches compares them with what the
 * world needs.
 */
using Pelso.ContentBuild.Contracts;
using Pelso.ContentBuild.Packing;
using Pelso.ContentBuild.Worlds;

namespace Pelso.Content.Tests.Worlds;

public sealed class TransformationContractTests
{
    [Fact]
    public void A_file_that_a_transformation_needs_is_missed()
    {
        var (root, cache) = (Checkout.Find(), new MakerCache(MakerCache.UserFolder));
        var made = new ContentSources(root, cache).Gather(ContentSources.FindMakers()).Select(static file => file.Path).ToList();
        Assert.Empty(TransformationContract.Breaches(World.Of(root), made));
        // Proves that the empty result above means something: with one family of paths taken out,
        // a breach must name that family.
        foreach (var family in new[] { "_Start_001", "_End_002", "LensFlare_", "BG_TriParticles_",
            "_backward", "CharaVFX_Shadow_", "CharaVFX_Suit_", "TorixLogo_" })
            Assert.Contains(TransformationContract.Breaches(World.Of(root), made.Where(path => !path.Contains(family))), breach => breach.Contains(family));
    }
}
