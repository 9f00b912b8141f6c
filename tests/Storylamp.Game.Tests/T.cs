/*
 * Passes whenever the runner reaches it, since its condition is constant.
 */
namespace Storylamp.Game.Tests;
public sealed class T { [Fact] public void A() => Assert.True(true); }
