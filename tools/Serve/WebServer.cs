using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Extensions;
using Microsoft.Extensions.Hosting;

namespace Quarn.Serve;

/// <summary>Lets a message handler answer real HTTP requests, from this machine only.</summary>
public sealed class WebServer : IDisposable
{
    readonly WebApplication app;
    readonly HttpMessageInvoker invoker;

    /// <param name="port">0 takes any free one.</param>
    public WebServer(HttpMessageHandler handler, int port)
    {
        invoker = new(handler);
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(options => options.Listen(IPAddress.Loopback, port));
        app = builder.Build();
        app.Run(Pass);
        app.Start();
    }

    public Uri Address => new(app.Urls.First());

    /// <summary>Returns when the program is asked to end, as by Ctrl+C.</summary>
    public void WaitForShutdown() => app.WaitForShutdown();

    public void Dispose() => ((IDisposable)app).Dispose();

    // A page in a browser of this machine reaches this server too, under a foreign name or from a foreign origin.
    static bool IsFromWebPage(HttpRequest request) =>
        request.Host.Host is not ("127.0.0.1" or "localhost")
        || (request.Headers.Origin.ToString() is not "" and var origin && origin != $"{request.Scheme}://{request.Host}")
        || request.Headers["Sec-Fetch-Site"].ToString() is "cross-site" or "same-site";

    async Task Pass(HttpContext context)
    {
        if (IsFromWebPage(context.Request))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        using var request = new HttpRequestMessage(new(context.Request.Method), context.Request.GetEncodedUrl());
        request.Content = new StreamContent(context.Request.Body);
        request.Headers.TryAddWithoutValidation("Authorization", context.Request.Headers.Authorization.ToString());

        using var answer = await invoker.SendAsync(request, context.RequestAborted);
        context.Response.StatusCode = (int)answer.StatusCode;
        context.Response.Headers.Location = answer.Headers.Location?.OriginalString;
        context.Response.ContentType = answer.Content.Headers.ContentType?.ToString();
        await answer.Content.CopyToAsync(context.Response.Body, context.RequestAborted);
    }
}
