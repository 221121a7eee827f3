/*
 * Compiles a namespace that also holds a delegate type, and passes if this ends without an
 * exception.
 */
namespace Pelso.Engine.Tests.Loop;

public sealed class MethodCompilerTests
{
    delegate int Answer();

    [Fact]
    public void A_delegate_among_the_types_does_not_keep_the_rest_from_being_compiled()
    {
        Assert.Equal(typeof(MethodCompilerTests).Namespace, typeof(Answer).Namespace);
        MethodCompiler.Compile(typeof(Answer).Assembly, typeof(Answer).Namespace);
    }
}
