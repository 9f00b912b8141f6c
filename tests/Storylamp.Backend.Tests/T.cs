/*
 * Holds one test that passes whenever the test run reaches it.
 */
namespace Storylamp.Backend.Tests;
public sealed class T { [Fact] public void A() => Assert.True(true); }
