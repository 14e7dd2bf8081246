/*
 * Passes whenever the test project builds and xUnit can run it.
 */
namespace Corvamere.Engine.Tests;
public sealed class SetupTest { [Xunit.Fact] public void Runs() => Xunit.Assert.True(true); }
