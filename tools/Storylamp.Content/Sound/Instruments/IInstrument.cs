namespace Storylamp.Content.Sound.Instruments;

internal interface IInstrument
{
    /// <summary>The sound of one note with all of its ringing on.</summary>
    /// <param name="dice">Makes two notes of the same pitch differ a little.</param>
    Stereo Play(Note note, Dice dice);
}
