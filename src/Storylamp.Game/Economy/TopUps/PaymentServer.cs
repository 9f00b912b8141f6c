using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>
/// The server that knows what was paid in the web shop. It finds the player by their id at the publisher, which each run
/// tells it first.
/// </summary>
internal sealed class PaymentServer(IFacade facade)
{
    private const string UnknownPlayer = "AGG_ID_NOT_FOUND";

    private bool _areIdsSent;

    /// <summary>False when the server has not heard who the player is; without that it cannot be asked.</summary>
    public async Task<bool> Introduce() => _areIdsSent || (_areIdsSent = await SendIds());

    /// <exception cref="NetworkException">The server refused, or did not answer.</exception>
    public async Task<T> Ask<T>(ClientRequestWithToken<T> request) where T : class
    {
        try
        {
            return await Send(request);
        }
        catch (NetworkException refusal) when (refusal.code == UnknownPlayer)
        {
            if (!await SendIds())
                throw;
            request.UpdateRequestId();
            return await Send(request);
        }
    }

    /// <summary>Nobody waits for the answer.</summary>
    public void Complain(string paymentId, string error) => facade.host.Loop.Start(async () =>
    {
        try
        {
            await Ask(new SetUnableToConsumeRequest { paymentId = paymentId, consumeError = error });
        }
        catch (NetworkException exception)
        {
            Ovrix.LogWarning($"Error sending SetUnableToConsumeRequest:\n{exception}");
        }
    });

    private async Task<bool> SendIds()
    {
        try
        {
            await Send(new SetQeltPushInfoRequest { qeltPushInfo = await facade.GetQeltControllerMediator().GetPushInfo() });
            return true;
        }
        catch (Exception exception)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogError($"Error sending qelt ids:\n{exception}", TopUpsProxy.Name);
            return false;
        }
    }

    private async Task<T> Send<T>(ClientRequestWithToken<T> request) where T : class =>
        (await request.SendAndHandleTokenErrorsAsync(facade))!;
}
