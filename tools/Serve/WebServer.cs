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

    async Task Pass(HttpContext context)
    {
        using var request = new HttpRequestMessage(new(context.Request.Method), context.Request.GetEncodedUrl());
        request.Content = new StreamContent(context.Request.Body);
        request.Headers.TryAddWithoutValidation("Authorization", context.Request.Headers.Authorization.ToString());

        using var answer = await invoker.SendAsync(request, context.RequestAborted);
        context.Response.StatusCode = (int)answer.StatusCode;
        context.Response.ContentType = answer.Content.Headers.ContentType?.ToString();
        await answer.Content.CopyToAsync(context.Response.Body, context.RequestAborted);
    }
}
