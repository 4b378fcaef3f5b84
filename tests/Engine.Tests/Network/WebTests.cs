/*
 * Sends real requests over the loopback address and checks what the Transfer holds afterwards. Web
 * gets posted.Add as the place to hand its results to, so they wait in that queue until the test's
 * thread takes and runs them; only then is the transfer done. Finished does this for one transfer,
 * while the first test does it by hand to see the state in between. SilentServers is checked
 * without a network.
 */
using System.Collections.Concurrent;
using System.Net;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Tests.Storage;

namespace Lanternfall.Engine.Tests.Network;

public sealed class WebTests : IDisposable
{
    /// <summary>
    /// Filled from whatever thread Web works on and emptied by the test's, hence a collection whose
    /// Take can wait.
    /// </summary>
    private readonly BlockingCollection<Action> posted = [];
    private readonly Web web;

    public WebTests() => web = new Web(posted.Add);

    public void Dispose() => web.Dispose();

    [Fact]
    public void AsksWithHeadersAndEscapedQueries()
    {
        using var server = new LoopbackServer(
            (request, _) => (200, $"{request.RawUrl} {request.Headers["cloudToken"]} ✓")
        );

        var transfer = web.Get(
            server.Address + "songs",
            new Dictionary<string, string> { ["cloudToken"] = "secret" },
            new Dictionary<string, string> { ["a"] = "x y&z", ["b"] = "1" }
        );
        // The result has arrived here but has not been run, so the transfer must still say that it
        // is not done.
        var result = posted.Take(TestContext.Current.CancellationToken);

        Assert.False(transfer.IsDone);
        result();
        Assert.True(transfer.IsDone);
        // The server echoes the raw address, so the escapes are seen as sent: the space becomes
        // %20 and the & inside the value %26, which keeps it from starting a new query.
        Assert.Equal("/songs?a=x%20y%26z&b=1 secret ✓", transfer.Text);
        Assert.Equal((200, null, 1f), (transfer.Status, transfer.Failure, transfer.Progress));
    }

    [Fact]
    public void PostsFormsWithFiles()
    {
        // Sends the form back as the answer, content type first, so that the checks can read what
        // went over the wire.
        using var server = new LoopbackServer((request, body) => (201, request.ContentType + body));
        var form = new MultipartFormDataContent
        {
            { new StringContent("d1"), "deviceId" },
            { new ByteArrayContent("picture"u8.ToArray()), "avatar", "me.jpg" },
        };

        var transfer = Finished(web.Post(server.Address, form));

        Assert.Equal(201, transfer.Status);
        Assert.StartsWith("multipart/form-data", transfer.Text);
        Assert.Contains("name=avatar; filename=me.jpg", transfer.Text);
        Assert.Contains("picture", transfer.Text);
    }

    [Fact]
    public void AnErrorOfTheServerIsAnAnswer()
    {
        using var server = new LoopbackServer((_, _) => (404, "no such song"));

        var transfer = Finished(web.Get(server.Address));

        // A 404 keeps its status and text and leaves Failure null; Failure is for requests that
        // got no usable answer.
        Assert.Equal(
            (404, "no such song", null),
            (transfer.Status, transfer.Text, transfer.Failure)
        );
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("file:///etc/hostname")]
    [InlineData("not an address")]
    public void WhatCannotBeAskedFailsInTheTransfer(string address)
    {
        // Nothing may be thrown by Get itself: a closed port, a foreign scheme and a malformed
        // address all arrive through the queue, with status 0.
        var transfer = Finished(web.Get(address));

        Assert.Equal(0, transfer.Status);
        Assert.NotNull(transfer.Failure);
    }

    [Fact]
    public void TakesNoMoreThanItsLimit()
    {
        using var server = new LoopbackServer((_, _) => (200, new string('x', 2000)));

        var transfer = Finished(web.Get(server.Address, limits: new(MostBytes: 1000)));

        // 2000 bytes against a limit of 1000 give no bytes at all, not the first 1000.
        Assert.Empty(transfer.Bytes);
        Assert.NotNull(transfer.Failure);
    }

    [Fact]
    public void GivesUpOnASilentServer()
    {
        // Null leaves the request open without an answer, so only the client can end it: by the
        // second limit, by Silence, or by Cancel. A cancelled transfer still posts its result, or
        // Finished would wait on.
        using var server = new LoopbackServer((_, _) => null);
        var moment = TimeSpan.FromMilliseconds(50);
        var limits = new TransferLimits(1 << 20, moment);
        Assert.NotNull(Finished(web.Get(server.Address, limits: limits)).Failure);
        limits = new TransferLimits(1 << 20) { Silence = moment };
        Assert.NotNull(Finished(web.Get(server.Address, limits: limits)).Failure);

        var cancelled = web.Get(server.Address);
        cancelled.Cancel();
        Assert.NotNull(Finished(cancelled).Failure);
    }

    [Fact]
    public void GivesUpOnAServerThatSendsAByteNowAndThen()
    {
        using var server = new LoopbackServer(
            (_, _) => (200, ""),
            (_, answer) =>
            {
                answer.SendChunked = true;
                // Sixty bytes 50 ms apart take at least 3 seconds. No pause comes near the 0.5
                // seconds of Silence, so a clock that starts again with every byte would let this
                // answer through.
                for (int i = 0; i < 60; i++)
                {
                    answer.OutputStream.WriteByte(1);
                    answer.OutputStream.Flush();
                    Thread.Sleep(50);
                }
            }
        );
        var limits = TransferLimits.Answer with { Silence = TimeSpan.FromSeconds(0.5) };
        Assert.NotNull(Finished(web.Get(server.Address, limits: limits)).Failure);
    }

    /// <summary>Until it speaks again.</summary>
    [Fact]
    public void WhoeverWasSilentGetsLittleTime()
    {
        var usual = TransferLimits.Answer;
        var silent = new SilentServers();
        Assert.Equal(usual, silent.Shorten("http://one.example/a", usual));
        silent.Note("http://one.example/a", isSilent: true);
        // Silence is remembered by host, not by page: /a was silent, and /b of the same host gets
        // less than a quarter of the usual time, while the other host keeps all of it. One answer
        // from any page of the host restores it.
        Assert.True(silent.Shorten("http://one.example/b", usual).Silence < usual.Silence / 4);
        Assert.Equal(usual, silent.Shorten("http://other.example/b", usual));
        silent.Note("http://one.example/b", isSilent: false);
        Assert.Equal(usual, silent.Shorten("http://one.example/a", usual));
    }

    /// <summary>Some servers lead to others, which have no right to know who asks.</summary>
    [Fact]
    public void HeadersAreForTheServerThatWasAskedAlone()
    {
        // Gets an entry, even a null one, whenever the other server is asked. Empty therefore
        // means that the redirect was not followed at all, not just that the header was dropped.
        // The two servers differ only in their port.
        var seen = new ConcurrentQueue<string?>();
        using var other = new LoopbackServer(
            (request, _) =>
            {
                seen.Enqueue(request.Headers["cloudToken"]);
                return (200, "other");
            }
        );
        using var server = new LoopbackServer(
            (_, _) => (302, ""),
            (_, answer) => answer.RedirectLocation = other.Address
        );

        Finished(web.Get(server.Address, new Dictionary<string, string> { ["cloudToken"] = "x" }));

        Assert.Empty(seen);
        Assert.Equal("other", Finished(web.Get(server.Address)).Text);
    }

    /// <summary>It gives no more than four bytes at once, whatever it is asked for.</summary>
    [Fact]
    public void AFileInPiecesIsWholeOnlyWithTheLastOne()
    {
        // Ten characters, of which two are on disk already. Pieces of four then start at 2 and 6
        // and end exactly at 10; a start at 0 would lead to 8, where Substring has no four
        // characters left.
        const string song = "la la laaa";
        using var folder = new TemporaryFolder();
        var path = folder["song"];
        using var server = new LoopbackServer(
            (request, _) =>
                (request.Headers["Range"] == null ? 200 : 206, song.Substring(StartOf(request), 4)),
            (request, answer) =>
            {
                int start = StartOf(request);
                answer.AddHeader("ETag", "\"1\"");
                answer.AddHeader("Content-Range", $"bytes {start}-{start + 3}/{song.Length}");
            }
        );
        folder.Write("song.part", song[..2]);
        // The mark holds the address and the ETag of the file that was begun. The ETag must equal
        // the one the server sends for the piece to belong to the same file.
        folder.Write("song.part.mark", $"{server.Address}\n\"1\"\n");

        var transfer = Finished(web.Fetch(server.Address, path));

        Assert.Equal((null, song.Length), (transfer.Failure, transfer.Size));
        Assert.Equal(song, File.ReadAllText(path));

        // Cuts "bytes=" and the closing dash, so "bytes=2-" gives 2. It reads open ranges only;
        // one with an end would not parse.
        static int StartOf(HttpListenerRequest request) =>
            int.Parse(request.Headers["Range"]?["bytes=".Length..^1] ?? "0");
    }

    [Fact]
    public void APieceThatNobodyAskedForEndsTheFileThatWasBegun()
    {
        using var folder = new TemporaryFolder();
        // Two bytes are at hand, so a fitting piece would start at 2. This one starts at 0, and
        // joining it would spoil the file; the transfer fails and the begun part is deleted.
        using var server = new LoopbackServer(
            (_, _) => (206, "la l"),
            (_, answer) => answer.AddHeader("Content-Range", "bytes 0-3/10")
        );
        folder.Write("song.part", "la");
        folder.Write("song.part.mark", $"{server.Address}\n\"1\"\n");

        Assert.NotNull(Finished(web.Fetch(server.Address, folder["song"])).Failure);
        Assert.False(File.Exists(folder["song.part"]));
    }

    /// <summary>
    /// Takes exactly one posted action, so let no other transfer be under way: its action could
    /// come first, and the check would fail. The token ends the wait if the test run is stopped.
    /// </summary>
    private Transfer Finished(Transfer transfer)
    {
        posted.Take(TestContext.Current.CancellationToken)();
        Assert.True(transfer.IsDone);
        return transfer;
    }
}
