/*
 * Checks that a failed download holds up the ones queued after it until it has succeeded. The
 * first attempts go to a port where nobody listens; then a tiny web server starts there and
 * answers each request with its own path, so the log shows the order of the downloads.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Halvex.EngineVuz;

namespace Tavrik.Tests.Boot;

public class FileDownloaderTests : StageTest
{
    [Fact]
    public void AFailedDownloadIsTriedAgainBeforeTheNextOne()
    {
        // Nobody answers the first attempts.
        var place = FindFreePort();
        var (address, log) = ($"http://{place}/", new List<string>());
        FileDownloader.AddDownloadUrlTask(address + "soup", task => log.Add(task.Text), _ =>
        {
            log.Add("failed");
            FileDownloader.DownloadAgain();
        });
        FileDownloader.AddDownloadUrlTask(address + "rice", task => log.Add(task.Text), null);
        Until(() => FileDownloader.IsReconnecting && FileDownloader.ReconnectWaiting == 4);
        // Each failure asks for another attempt, so three entries are three attempts at the soup,
        // and the rice has not been fetched.
        Assert.Equal(["failed", "failed", "failed"], log);

        using var server = new TcpListener(place);
        server.Start();
        _ = Serve(server);
        FileDownloader.ConnectNow();
        Until(() => log.Count == 5);
        Assert.Equal(["/soup", "/rice"], log[3..]);
    }

    /// <summary>
    /// Port 0 lets the system choose. The listener is closed on return, so connections to that port
    /// are refused until the test listens there itself.
    /// </summary>
    static IPEndPoint FindFreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return (IPEndPoint)listener.LocalEndpoint;
    }

    /// <summary>
    /// Handles one request after the other: "GET /soup HTTP/1.1" gives the path "/soup", and the
    /// headers are skipped up to the empty line. The loop ends with an exception when the listener
    /// is disposed, which nobody awaits.
    /// </summary>
    static async Task Serve(TcpListener server)
    {
        while (true)
        {
            using var client = await server.AcceptTcpClientAsync();
            using var reader = new StreamReader(client.GetStream());
            var path = (await reader.ReadLineAsync())!.Split(' ')[1];
            while (await reader.ReadLineAsync() is { Length: > 0 }) { }
            await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes(
                $"HTTP/1.1 200 OK\r\nContent-Length: {path.Length}\r\nConnection: close\r\n\r\n{path}"));
        }
    }

    /// <summary>
    /// The downloads only advance with the stage and the update action, so both run before each
    /// check.
    /// </summary>
    void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Theatre.Step();
        EngineVuzApplication.UpdateAction.Invoke();
        return condition();
    }, TimeSpan.FromMinutes(1)));
}
