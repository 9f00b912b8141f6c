/*
 * Plays the story file named by the only argument; exits with 0, with 1 if loading or playing
 * fails, with 2 on wrong usage.
 */
using System.Text;
using Storylamp.Ink;
using Storylamp.Ink.Player;

if (args is not [var path])
{
    Console.Error.WriteLine("Usage: Storylamp.Ink.Player story.json");
    return 2;
}

using var output = new StreamWriter(Console.OpenStandardOutput(), new UTF8Encoding(false)) { AutoFlush = !Console.IsOutputRedirected };
try
{
    new ConsolePlayer(Console.In, output).Play(Story.Load(File.ReadAllBytes(path)));
    return 0;
}
catch (Exception error) when (error is StoryException or IOException or UnauthorizedAccessException)
{
    // Redirected output is buffered, so the text played so far goes out before the message.
    output.Flush();
    Console.Error.WriteLine(error.Message);
    return 1;
}
