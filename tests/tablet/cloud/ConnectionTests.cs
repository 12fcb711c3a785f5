/*
 * Tests the REST client over real sockets: against the shared PracticeCloud process, against small
 * loopback servers that a test opens itself, and against addresses where nobody answers. For the
 * practice cloud, Tell first arranges a trouble for this test's path, then Call sends a GET there
 * and waits for its result on the bench. The loopback servers read the raw request and write their
 * answers by hand, which shows details that the client's own result does not.
 */
using System;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Xunit;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Tablet.Tests.Cloud;

public sealed class ConnectionTests(PracticeCloud cloud) : IClassFixture<PracticeCloud>
{
    private readonly CloudBench _bench = new();

    // the cloud is shared, and a call that was given up may reach it late: it must not meet the trouble meant for another test
    private readonly string _path = $"/pictures/{Guid.NewGuid()}";

    [Theory]
    [InlineData("HangUp", WebServerErrorStatus.ServerUnreachable)]
    [InlineData("HalfBody", WebServerErrorStatus.ServerUnreachable)]
    [InlineData("Silence", WebServerErrorStatus.TimedOut)]
    public void A_broken_exchange_ends_once_with_its_cause(string trouble, WebServerErrorStatus cause)
    {
        cloud.Tell("trouble", new { kind = trouble, path = _path, body = "[1, 2, 3]" });

        // Silence can only end by the timeout, so it gets a short one of 300 ms. The other
        // troubles get ten seconds, so that a timeout cannot come first and hide their real cause.
        Assert.Equal(cause, Call(cloud.Address, timeout: trouble == "Silence" ? 300 : 10_000).Error!.Status);
    }

    /// <summary>
    /// A refused connection, as on port 1, counts as an unreachable network, while a name that does
    /// not resolve counts as an unreachable server. The domain invalid is reserved and never
    /// resolves. Text that is no address must still end as a result and not as an exception.
    /// </summary>
    [Theory]
    [InlineData("http://127.0.0.1:1", WebServerErrorStatus.NetworkUnreachable)]
    [InlineData("http://nobody.invalid", WebServerErrorStatus.ServerUnreachable)]
    [InlineData("", WebServerErrorStatus.Error)]
    [InlineData("no address", WebServerErrorStatus.Error)]
    public void A_missing_server_is_told_apart_from_a_missing_network(string address, WebServerErrorStatus cause) =>
        Assert.Equal(cause, Call(address, timeout: 10_000).Error!.Status);

    [Fact]
    public void A_server_that_nobody_vouches_for_gets_no_request_and_the_log_says_why()
    {
        using var key = RSA.Create();
        // The certificate is within its dates but signed with its own key, so no trusted issuer
        // stands behind it.
        using var certificate = new CertificateRequest("CN=127.0.0.1", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        // Started before the call, because Call blocks this thread while the server has to take
        // part in the handshake.
        var heard = Listen();

        Assert.Equal(WebServerErrorStatus.ServerUnreachable, Call($"https://{server.LocalEndpoint}", timeout: 10_000).Error!.Status);
        Assert.Equal(0, heard.GetAwaiter().GetResult());
        Assert.Contains("certificate is invalid", WebFailure.Explain(Assert.Single(_bench.Exceptions)));

        async Task<int> Listen()
        {
            using var client = await server.AcceptTcpClientAsync();
            await using var stream = new SslStream(client.GetStream());
            try
            {
                await stream.AuthenticateAsServerAsync(certificate);
                // The handshake can succeed on this side before the client rejects the
                // certificate, so the read is what decides: zero bytes mean that no request
                // followed.
                return await stream.ReadAsync(new byte[1]);
            }
            catch (Exception exception) when (exception is IOException or AuthenticationException)
            {
                return 0; // the client has hung up
            }
        }
    }

    [Fact]
    public void Requests_say_who_sends_them_and_what_he_can_read()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var upload = new RestRequest("/avatar", HttpMethod.Put).AddFile(new RequestFile("file", "bytes"u8.ToArray(), "me.jpg", "image/jpeg"));

        // A multipart body closes with its boundary and two dashes, so this ending shows that the
        // body has arrived and not only the headers. The GET further down has no body and ends
        // with the empty line after its headers.
        var heard = Hear(end: "--\r\n");
        _bench.Await(new WebRestClient($"http://{server.LocalEndpoint}", _bench).ExecuteWebCall(upload, "Call"));
        Assert.Matches("\r\nUser-Agent: Vorbelkantis/[0-9.]+\r\n", heard.Result);
        Assert.Contains("\r\nAccept: application/json, */*; q=0.8\r\n", heard.Result);
        Assert.Matches("\r\nContent-Type: multipart/form-data; boundary=[-0-9a-f]+\r\n", heard.Result);

        // Hear serves a single connection and then closes it, so the second request needs a new
        // one waiting.
        heard = Hear(end: "\r\n\r\n");
        using var fetch = new WebFetch($"http://{server.LocalEndpoint}/endpoint.txt");
        Assert.Matches("\r\nUser-Agent: Vorbelkantis/[0-9.]+\r\n", heard.Result);
        Assert.Contains("\r\nAccept: */*\r\n", heard.Result);

        async Task<string> Hear(string end)
        {
            using var client = await server.AcceptTcpClientAsync();
            var (text, part) = ("", new byte[4096]);
            // A request can arrive in several pieces, so they are joined until the ending appears.
            // Latin1 gives one character for each byte, so no content can spoil the text.
            while (!text.EndsWith(end, StringComparison.Ordinal))
                text += Encoding.Latin1.GetString(part, 0, await client.GetStream().ReadAsync(part));
            await client.GetStream().WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 0\r\nConnection: close\r\n\r\n"u8.ToArray());
            return text;
        }
    }

    [Fact]
    public void A_connection_that_has_rested_is_not_used_again()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var client = new WebRestClient($"http://{server.LocalEndpoint}", _bench);

        using var first = Call();
        // The pause has to outlast the time for which the client keeps an idle connection. The
        // first connection stays open on the server side, so it is the client that has to give it
        // up.
        Thread.Sleep(2500);
        using var second = Call();

        TcpClient Call()
        {
            var call = client.ExecuteWebCall(new RestRequest("/", HttpMethod.Get), "Call");
            // Each call must open a connection of its own. If the client reused the first one,
            // nothing would arrive to be accepted and this wait would fail after five seconds.
            var connection = server.AcceptTcpClientAsync().WaitAsync(TimeSpan.FromSeconds(5)).GetAwaiter().GetResult();
            _ = connection.GetStream().Read(new byte[4096]);
            connection.GetStream().Write("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"u8);
            Assert.True(_bench.Await(call).IsSuccessful);
            return connection;
        }
    }

    [Fact]
    public void An_answer_in_an_encoding_that_is_no_longer_read_ends_the_call()
    {
        // Current .NET refuses to supply utf-7, so decoding this answer by its declared charset
        // would throw. The call has to end all the same, and as a success.
        cloud.Tell("trouble", new { kind = "Answer", path = _path, body = "{}", mediaType = "application/json; charset=utf-7" });

        Assert.True(Call(cloud.Address, timeout: 10_000).IsSuccessful);
    }

    [Fact]
    public void A_call_can_be_called_off()
    {
        // The cloud never answers on this path, so the call is still open when Abort comes and
        // cannot finish in another way first.
        cloud.Tell("trouble", new { kind = "Silence", path = _path });
        var call = new WebRestClient(cloud.Address, _bench).ExecuteWebCall(new RestRequest(_path, HttpMethod.Get), "Call");
        call.Abort();

        Assert.Equal(WebServerErrorStatus.Aborted, _bench.Await(call).Error!.Status);
    }

    [Fact]
    public void A_file_is_brought_once_and_then_found_unchanged()
    {
        var files = new TransferFileClient(_bench, defaultTimeout: 7);
        var copy = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        try
        {
            var request = new DownloadFileRequest(cloud.Address + "/pictures/1001?v=0", copy);
            var first = _bench.Await(files.DownloadFile(request, 0));
            // The bytes are stored at the path that the request names, so the second download
            // finds a copy there and gets 304 with no content. The third finds the copy locked and
            // cannot compare it, so it must fetch the whole file again.
            File.WriteAllBytes(copy, first.Response!);
            var second = _bench.Await(files.DownloadFile(request, 0));
            IWebServiceResult<DownloadFileRequest, byte[], WebCallEmptyFault> third;
            using (File.Open(copy, FileMode.Open, FileAccess.ReadWrite, FileShare.None)) // nobody can read the copy
                third = _bench.Await(files.DownloadFile(request, 0));

            Assert.Equal(0x89, first.Response![0]);
            Assert.Equal((HttpStatusCode.NotModified, null), (second.HttpStatus, second.Response));
            Assert.Equal(first.Response, third.Response);
            Assert.EndsWith($"RESPONSE length: {first.Response.Length} bytes", _bench.Records[0]);
        }
        finally
        {
            File.Delete(copy);
        }
    }

    private IWebServiceResult<WebCallEmptyRequest, WebCallEmptyResponse, WebCallEmptyFault> Call(string address, int timeout) =>
        _bench.Await(
            new WebRestClient(address, _bench) { Timeout = timeout }.ExecuteWebCall(new RestRequest(_path, HttpMethod.Get), "Call"));
}
