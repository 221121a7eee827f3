/*
 * Checks that two bundle entries with different names, each holding a font built by the same call,
 * are read into one and the same object.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Tests.Interface;

namespace Pelso.Packages.Tests.Bundle;

public sealed class FontTests
{
    [Fact]
    public void A_font_is_in_memory_once_however_many_files_hold_it()
    {
        Assert.Same(Read("program"), Read("download"));

        static object Read(string name) => ClassTypeReference.Read(new BundleEntry("Font", name, BlockFont.Build()), name, static _ => null);
    }
}
