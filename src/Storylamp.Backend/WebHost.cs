using System.Net;
using System.Net.Sockets;
using Storylamp.Backend.Api;

namespace Storylamp.Backend;

/// <summary>Puts the web server together: only what the features need, for it starts with every game.</summary>
internal static class WebHost
{
    public static async Task<IAsyncDisposable> Start(Socket socket, BackendServices services)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost
            .UseKestrelCore()
            .UseSockets(sockets => sockets.CreateBoundListenSocket = _ => socket)
            .ConfigureKestrel(server =>
            {
                server.Listen((IPEndPoint)socket.LocalEndPoint!);
                server.Limits.MaxRequestBodySize = FormFields.LargestForm;
            });
        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        var application = builder.Build();
        var failures = new FailureReport(services.Options);
        application.Use(next => context => Guard(context, next, failures));
        application.Use(next => context => services.Faults.Apply(context, next));
        application.UseRouting();
        var api = new ApiRoutes(application, services);
        foreach (var feature in Features.All)
            feature.Map(api);
        await application.StartAsync();
        return application;
    }

    /// <summary>Reports what a request broke; its sender learns only that the server failed.</summary>
    private static async Task Guard(HttpContext context, RequestDelegate next, FailureReport failures)
    {
        try
        {
            await next(context);
        }
        catch (BadHttpRequestException exception)
        {
            // What came was no proper request: the sender's fault, and nothing to report.
            context.Response.StatusCode = exception.StatusCode;
        }
        catch (Exception exception) when (!context.RequestAborted.IsCancellationRequested)
        {
            failures.Tell(exception);
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }
}
