/*
 * Records an audio call on the stage as the character's name and the price, leaving out the
 * bundle.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentCallWindow(SilentStage stage, IFacade facade) : Mediator(IAudioCallWindow.MediatorName, facade), IAudioCallWindow
{
    public void Show(string bundleName, string characterName, int price) => stage.Show($"[call] {characterName} ({price})");
}
