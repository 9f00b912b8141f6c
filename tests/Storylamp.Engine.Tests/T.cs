/*
 * Holds one test that passes as soon as it is run.
 */
namespace Storylamp.Engine.Tests;
public sealed class T { [Fact] public void A() => Assert.True(true); }
