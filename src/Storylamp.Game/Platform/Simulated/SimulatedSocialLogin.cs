/*
 * Logs a player in with a profile and password typed into a dialogue. Login returns the credential
 * saved in the player's folder if there is one; otherwise it asks, lets findName replace the typed
 * name, derives a token and saves the result. Logout deletes that file.
 */
using System.Security.Cryptography;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Platform;

/// <summary>
/// A network that believes whoever names a profile, and takes no password itself: it makes a token of it, which the game's
/// server accepts for that profile alone.
/// </summary>
internal sealed class SimulatedSocialLogin(GameHost host, QeltDoOnMainThread mainThread, string network) : ISocialLogin
{
    private const int Rounds = 100_000;
    private const int TokenLength = 32;
    private const int ShortestPassword = 8;

    private readonly string _path = Path.Combine(host.PlayerFolder, "login_" + SafeName.Id(network.ToLowerInvariant().Replace(' ', '_')));

    public bool IsLoggedIn => Saved != null;

    private SocialCredential? Saved => host.Files.GetFromFileOrNull<SocialCredential>(_path);

    public async Task<SocialCredential?> Login(SocialCredential? refused = null, Func<string, Task<string>>? findName = null)
    {
        // A saved credential is returned even when refused is given, so the dialogue appears only
        // after a Logout.
        if (Saved is { } saved)
            return await mainThread.Answer(saved);
        if (await Ask(refused?.userId) is not var (name, password))
            return null;
        // Must come before MakeToken, since the name is part of the salt.
        if (findName != null)
            name = await findName(name);
        var credential = new SocialCredential
        {
            userId = name,
            accessToken = await host.Loop.Outside(() => Task.FromResult(MakeToken(name, password))),
            isPasswordShort = password.Length < ShortestPassword,
        };
        host.Files.SaveObjectToFile(_path, credential);
        return credential;
    }

    public void Logout() => host.Files.DeleteFileIfExists(_path);

    private Task<(string, string)?> Ask(string? refusedProfile)
    {
        var answer = new TaskCompletionSource<(string, string)?>();
        var dialogue = new SimulatedLoginDialogue(network, refusedProfile);
        host.Canvas.Children.Add(dialogue);
        dialogue.Answered += input =>
        {
            host.Canvas.Children.Remove(dialogue);
            // TrySetResult ignores a second answer, where SetResult would throw.
            mainThread.Execute(() => answer.TrySetResult(input));
        };
        return answer.Task;
    }

    private string MakeToken(string name, string password)
    {
        // The same network, name and password give the same token each time, 64 hex digits from 32
        // bytes. Changing the salt, Rounds or TokenLength changes every token.
        var salt = System.Text.Encoding.UTF8.GetBytes($"{network}/{name}");
        return Convert.ToHexString(Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, TokenLength));
    }
}
