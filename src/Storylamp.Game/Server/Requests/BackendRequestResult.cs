namespace Storylamp.Game.Server;

/// <summary>What became of a posted form: the answer or an error.</summary>
public sealed class BackendRequestResult<T> where T : class
{
    public BackendRequestResult(T? successResult)
    {
        this.successResult = successResult;
    }

    public BackendRequestResult(BackendServerError error)
    {
        this.error = error;
    }

    public T? successResult { get; }

    public BackendServerError? error { get; }

    public bool isSuccess => error == null && successResult != null;
}
