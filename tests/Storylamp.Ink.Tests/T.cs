/*
 * Holds a single test that passes without touching any other code.
 */
namespace Storylamp.Ink.Tests;
public sealed class T { [Fact] public void A() => Assert.True(true); }
