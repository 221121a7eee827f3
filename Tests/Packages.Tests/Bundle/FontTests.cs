using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Tests.Interface;

namespace Pelso.Packages.Tests.Bundle;

public sealed class FontTests
{
    [Fact]
    public void AFontIsInMemoryOnceHoweverManyFilesHoldIt()
    {
        Assert.Same(Read("program"), Read("download"));

        static object Read(string name) => ClassTypeReference.Read(new BundleEntry("Font", name, BlockFont.Build()), name, static _ => null);
    }
}
