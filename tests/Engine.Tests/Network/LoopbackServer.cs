using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Lanternfall.Engine.Tests.Network;

/// <summary>A web server of this process. It answers one request after the other.</summary>
public sealed class LoopbackServer : IDisposable
{
    private readonly HttpListener listener = new();

    /// <param name="answer">Gets the request and its body; gives the status and the answer, or null for silence.</param>
    /// <param name="addHeaders">To the answer.</param>
    public LoopbackServer(
        Func<HttpListenerRequest, string, (int Status, string Text)?> answer,
        Action<HttpListenerRequest, HttpListenerResponse>? addHeaders = null
    )
    {
        Address = $"http://127.0.0.1:{FreePort()}/";
        listener.Prefixes.Add(Address);
        listener.Start();
        _ = Task.Run(() => Serve(answer, addHeaders));
    }

    public string Address { get; }

    public void Dispose() => listener.Close();

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    private async Task Serve(
        Func<HttpListenerRequest, string, (int Status, string Text)?> answer,
        Action<HttpListenerRequest, HttpListenerResponse>? addHeaders
    )
    {
        while (true)
        {
            var context = await listener.GetContextAsync();
            var body = await new StreamReader(context.Request.InputStream).ReadToEndAsync();
            if (answer(context.Request, body) is not var (status, text))
                continue;
            context.Response.StatusCode = status;
            addHeaders?.Invoke(context.Request, context.Response);
            context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
        }
    }
}
