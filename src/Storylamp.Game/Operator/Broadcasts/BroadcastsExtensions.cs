using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Operator;

public static class BroadcastsExtensions
{
    private static readonly long FirstMillisecond = DateTimeOffset.MinValue.ToUnixTimeMilliseconds();
    private static readonly long LastMillisecond = DateTimeOffset.MaxValue.ToUnixTimeMilliseconds();

    /// <summary>Reads when the broadcast holds; whoever uses it compares that with the server's time.</summary>
    public static bool TryToGetData(this BackendDtoClientSideBroadcast broadcast, [NotNullWhen(true)] out BroadcastDataVO? data)
    {
        data = TryReadDate(broadcast.startDate, out var start) && TryReadDate(broadcast.finishDate, out var end)
            ? new BroadcastDataVO(start, end)
            : null;
        if (data == null)
        {
            Ovrix.LogError($"Some of broadcast dates have bad format: '{broadcast.id}'. "
                + $"Start date: {broadcast.startDate} Finish date: {broadcast.finishDate}");
        }
        return data != null;
    }

    /// <summary>Reads until when it holds, for one that holds from the moment at which it is heard.</summary>
    public static bool TryReadFinishDate(this BackendDtoClientSideBroadcast broadcast, out DateTime date) =>
        TryReadDate(broadcast.finishDate, out date);

    /// <summary>Reads the details of the broadcast's kind, without what is wrong in them. The log says once what that is.</summary>
    public static bool TryParsePayload<T>(this BackendDtoClientSideBroadcast broadcast, [NotNullWhen(true)] out T? payload)
        where T : class
    {
        payload = new RecordCheck(broadcast.Tell).Read<T>(broadcast.payload, broadcast.Place);
        return payload != null;
    }

    /// <summary>Tells the operator what is wrong in it, whether anybody needs it or not.</summary>
    /// <param name="broadcast">The broadcast.</param>
    /// <param name="forms">What can stand where it stands.</param>
    public static void Check(this BackendDtoClientSideBroadcast broadcast, IReadOnlyDictionary<string, Type> forms)
    {
        if (!forms.TryGetValue(broadcast.type, out var form))
            broadcast.Tell($"{broadcast.Place}: there is nothing of this type in this part of the settings");
        else if (form != typeof(object) && new RecordCheck(broadcast.Tell).CheckAll(broadcast.payload, broadcast.Place, form) is ICollection { Count: 0 })
            broadcast.Tell($"{broadcast.Place}: there is nothing in it");
    }

    private static bool TryReadDate(string text, out DateTime date)
    {
        date = default;
        if (!long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var milliseconds)
            || milliseconds < FirstMillisecond || milliseconds > LastMillisecond)
            return false;
        date = milliseconds.UnixMillisecondsToUtcDateTime();
        return true;
    }
}
