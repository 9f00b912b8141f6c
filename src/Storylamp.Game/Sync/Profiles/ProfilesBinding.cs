using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>Binds the player's progress to a social profile, and takes over what is bound to it already.</summary>
internal sealed class ProfilesBinding(
    Synchronization sync, IReadOnlyDictionary<SyncSNType, ISocialLogin> logins, IFacade facade)
{
    /// <summary>Whether the player has asked to be signed out, and nobody knows yet whether they are.</summary>
    private bool _isLeaving;

    /// <summary>
    /// A profile holds the progress of this device now, and not another one that was there. The progress was with none before.
    /// </summary>
    public event Action? CurrentStateBound;

    public IReadOnlyList<SyncSNType> Networks => [.. logins.Keys];

    private GameStateMetadataProxy Metadata => facade.GetGameStateMetadataProxy();

    public async Task<BindResult> Bind(SyncSNType type) =>
        await sync.State.Send() ? await SignInAndBind(type) : BindResult.Failure;

    /// <summary>The progress stays with the profile, and this device goes on with a copy of its own.</summary>
    public async Task<bool> Unbind()
    {
        sync.State.Doubt();
        if (!await sync.State.Send())
            return false;
        // What comes while it is sent is not with the profile yet.
        var left = sync.State.Describe();
        if (!await sync.State.Send())
            return false;
        // Whatever comes of it, nobody signs the player in again, nor who was here before them.
        foreach (var login in logins.Values)
            login.Logout();
        if (Metadata.socialNetworkType != SyncSNType.NONE)
            Metadata.NoteLeft(left);
        _isLeaving = true;
        if (await Ask(new UnBindSnRequest()) is { } account)
            Metadata.TakeAccount(account);
        _isLeaving &= Metadata.socialNetworkType != SyncSNType.NONE;
        if (Metadata.lostProfile is { IsAccountGone: true })
            Metadata.NoteLeft(null);
        Metadata.lostProfile = null;
        return Metadata.socialNetworkType == SyncSNType.NONE;
    }

    /// <summary>
    /// The server has signed the player out. They are told, and signed in again if that needs no password; but what they have
    /// deleted does not come back by itself.
    /// </summary>
    public async Task OnLost(LostProfile profile)
    {
        var (type, panel) = (profile.Network, facade.GetCommonMessagePanelMediator());
        if (profile.IsAccountGone)
        {
            logins.GetValueOrDefault(type)?.Logout();
            panel.ShowClosableLocalizedMessageWithTitle("#warning", "#account_gone");
            return;
        }
        if (_isLeaving)
        {
            _isLeaving = false;
            var text = "#save_progress_saved".ToLocalized(facade).Replace("${social_network}", SyncSnInfo.GetSocialNetworkTypeName(type));
            panel.ShowMessageWithTitle(text, "#warning".ToLocalized(facade), isCloseButtonActive: true);
            return;
        }
        panel.ShowClosableLocalizedMessageWithTitle("#warning", "#conflict_error3");
        await facade.host.Loop.Until(() => !panel.panel.IsVisible);
        if (logins.GetValueOrDefault(type)?.IsLoggedIn != true)
            return;
        var result = BindResult.Failure;
        try
        {
            result = await SignInAndBind(type);
        }
        finally
        {
            // Also when the line is gone: the player would believe to be signed in.
            if (result != BindResult.Success)
            {
                panel.ShowClosableLocalizedMessageWithTitle("#warning", result switch
                {
                    BindResult.Refused => "#login_refused",
                    BindResult.Canceled => "#conflict_error3",
                    _ => "#conflict_error2",
                });
            }
        }
    }

    /// <summary>An upload tells whose the progress is, in case the answer to signing in or out never came.</summary>
    public void TakeOwner(string userId, SyncSnInfo? profile)
    {
        GoOnBound(() => Metadata.TakeOwner(userId, profile));
        _isLeaving &= Metadata.socialNetworkType == SyncSNType.NONE;
    }

    private async Task<BindResult> SignInAndBind(SyncSNType type)
    {
        SocialCredential? refused = null;
        for (var attempt = 0; attempt < 2; attempt++)
        {
            if (await logins[type].Login(refused, typed => FindName(type, typed)) is not { } profile)
                return BindResult.Canceled;
            try
            {
                var result = await Bind(type, (selected, replaced) => MakeRequest(type, profile, selected, replaced));
                // Whoever did not mean this profile can name another one next time.
                if (result == BindResult.Canceled)
                    logins[type].Logout();
                return result;
            }
            catch (NetworkException exception) when (exception.code == SynchronizationError.CantLoginUserUsingSN)
            {
                logins[type].Logout();
                refused = profile;
            }
            catch (NetworkException exception) when (exception.code == SynchronizationError.TooManyGuesses)
            {
                // Nobody has looked at this password. Kept, it would be the next guess, or the new one that support allows.
                logins[type].Logout();
                return BindResult.Failure;
            }
        }
        return BindResult.Refused;
    }

    /// <summary>Whoever has a profile means it, whatever capitals they type.</summary>
    private async Task<string> FindName(SyncSNType type, string typed)
    {
        try
        {
            return (await sync.Tokens.Send(new FindProfileRequest { network = (int)type, id = typed })).id;
        }
        catch (NetworkException exception) when (exception.httpCode == 404)
        {
            // An older server knows a profile by the exact writing alone.
            return typed;
        }
    }

    private async Task<BindResult> Bind(SyncSNType type, Func<string?, string?, ClientRequestWithToken<SyncRestBindResult>> request)
    {
        for (string? selected = null, replaced = null; ;)
        {
            if (await Ask(request(selected, replaced)) is not { } answer)
                return Metadata.socialNetworkType == type ? BindResult.Success : BindResult.Failure;
            if (answer.ifBindOk is { } account)
            {
                GoOnBound(() => Metadata.TakeAccount(account));
                return BindResult.Success;
            }
            if (answer.ifConflict is not { } conflict || ConflictsResolution.FindOther(conflict) is not { } other)
                return BindResult.Failure;
            var (local, theirs) = (sync.Conflicts.DescribeLocal(), conflict.conflictChoices[other]);
            switch (await sync.Conflicts.DecideBinding(local, theirs))
            {
                case ConflictResolutionResult.Local or ConflictResolutionResult.UpToDate:
                    sync.Conflicts.GiveUp(theirs.playerState);
                    (selected, replaced) = (conflict.clientStateId, other);
                    break;
                case ConflictResolutionResult.Server:
                    var isReplaced = await sync.Conflicts.Replace(
                        local, theirs, () => Take(request, other, theirs),
                        sync.Conflicts.HasNewcomer ? ConflictsResolution.WithNewcomer : null);
                    return isReplaced ? BindResult.Success : BindResult.Failure;
                case ConflictResolutionResult.BindCanceled:
                    return BindResult.Canceled;
                default:
                    return BindResult.Failure;
            }
        }
    }

    /// <summary>
    /// Goes over to the chosen progress. Another device may have gone on with it while the player made up their mind; null when
    /// something that they were shown is no longer in it.
    /// </summary>
    private async Task<SyncRestInstallResult?> Take(
        Func<string?, string?, ClientRequestWithToken<SyncRestBindResult>> request, string chosen, SyncRestLongUserState shown)
    {
        for (; ;)
        {
            var answer = await sync.Tokens.Send(request(chosen, null));
            if (answer.ifConflict is not { } conflict || ConflictsResolution.FindOther(conflict) is not { } other || other == chosen)
                return answer.ifBindOk;
            var state = conflict.conflictChoices[other].playerState;
            if (!state.Keeps(shown.playerState))
                return null;
            facade.GetGameStateProxy().Check(state);
            chosen = other;
        }
    }

    /// <summary>
    /// Asks for what changes whose the progress is. The server may have done it although no answer came: then the next upload tells,
    /// which is at once if there is a line.
    /// </summary>
    private async Task<T?> Ask<T>(ClientRequestWithToken<T> request) where T : class
    {
        sync.State.Forget();
        try
        {
            return await sync.Tokens.Send(request);
        }
        catch (Exception exception) when (NetworkException.IsNoAnswer(exception))
        {
            await sync.State.Send();
            return null;
        }
    }

    private void GoOnBound(Action takeAccount)
    {
        var wasBound = Metadata.socialNetworkType != SyncSNType.NONE;
        // What the player gets for it is due from here on, whatever comes in between.
        facade.ChangeTogether(() =>
        {
            takeAccount();
            if (!wasBound && Metadata.socialNetworkType != SyncSNType.NONE)
                CurrentStateBound?.Invoke();
        });
    }

    private static ClientRequestWithToken<SyncRestBindResult> MakeRequest(
        SyncSNType type, SocialCredential profile, string? selectedState, string? replacedState) => type == SyncSNType.G
        ? new BindGoogle2Request
        {
            googleId = profile.userId,
            googleToken = profile.accessToken,
            selectedState = selectedState,
            replacedState = replacedState,
            isPasswordShort = profile.isPasswordShort,
        }
        : new BindFbRequest
        {
            fbLoginParams = new SyncFbLoginParam { faceBookUserId = profile.userId, facebookAccessToken = profile.accessToken },
            selectedState = selectedState,
            replacedState = replacedState,
            isPasswordShort = profile.isPasswordShort,
        };
}
