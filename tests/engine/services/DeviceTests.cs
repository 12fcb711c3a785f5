/*
 * Tests what the engine takes from the machine: network reachability, fetching by address, and the
 * decoding of picture files. Files live in a temporary folder that each test gets anew and Dispose
 * deletes. Servers are listeners on the loopback address, with OneAnswer sending a canned reply,
 * so the fetch test needs no outside host.
 */
using System;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using SkiaSharp;
using Xunit;

namespace Engine.Tests;

public sealed class DeviceTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Reports no connection and throws on every request, so CanReach has to decide from the host
    /// text alone; a lookup would fail the test.
    /// </summary>
    private sealed class NoNetwork : INetwork
    {
        public bool IsConnected => false;
        public Task<IPHostEntry> Find(string host) => throw new NotSupportedException();
        public Task<TimeSpan?> Ping(IPAddress address, TimeSpan limit) => throw new NotSupportedException();
        public Task<TimeSpan?> Knock(IPEndPoint endpoint, TimeSpan limit) => throw new NotSupportedException();
    }

    [Theory]
    [InlineData("localhost", true)]
    [InlineData("127.0.0.9", true)]
    [InlineData("::1", true)]
    [InlineData("192.168.1.20", false)]
    [InlineData("arena", false)]
    public void Without_a_network_only_this_machine_can_be_reached(string host, bool reachable) =>
        Assert.Equal(reachable, new NoNetwork().CanReach(host));

    [Fact]
    public async Task A_server_that_answers_a_knock_or_refuses_it_is_there()
    {
        // Port 0 lets the system choose a free port, which is why the endpoint is read only after
        // Start.
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var endpoint = (IPEndPoint)server.LocalEndpoint;
        Assert.NotNull(await Device.Network.Knock(endpoint, TimeSpan.FromSeconds(2)));
        server.Stop();
        // Nobody listens any more, but a refused connection is also an answer from the machine and
        // gives a time. With a limit of zero the result is null.
        Assert.NotNull(await Device.Network.Knock(endpoint, TimeSpan.FromSeconds(2)));
        Assert.Null(await Device.Network.Knock(endpoint, TimeSpan.Zero));
    }

    [Theory]
    [InlineData("localhost", "127.0.0.1")]
    [InlineData("192.0.2.7", "192.0.2.7")]
    public async Task A_name_is_looked_up_and_an_address_needs_no_name(string host, string address) =>
        Assert.Contains(IPAddress.Parse(address), (await Device.Network.Find(host)).AddressList);

    [Fact]
    public void A_fetch_gives_bytes_and_pictures_from_files_and_servers_or_says_what_went_wrong()
    {
        // The blank in the name becomes %20 in AbsoluteUri, so the fetch has to turn it back to
        // find the file.
        var picture = Path.Combine(_folder, "a b.png");
        using (var texture = new Texture(3, 2)) File.WriteAllBytes(picture, texture.EncodePng());
        var text = Path.Combine(_folder, "text");
        File.WriteAllText(text, "hello");
        using var server = new OneAnswer("HTTP/1.1 404 Gone fishing\r\nContent-Length: 0\r\nConnection: close\r\n\r\n");

        Assert.Equal(3, Done(new Uri(picture).AbsoluteUri, asPicture: true).Picture?.Width);
        Assert.Equal("hello", Encoding.UTF8.GetString(Done("file://" + text).Bytes));
        Assert.Contains("no picture", Done("file://" + text, asPicture: true).Error);
        Assert.NotEqual("", Done("file://" + _folder + "/missing").Error);
        Assert.Equal("404 Gone fishing", Done(server.Address).Error);
        Assert.NotEqual("", Done("no address").Error);

        // Promises one byte more than allowed and sends no body, so the error naming the limit
        // must come from the header alone.
        using var endless = new OneAnswer($"HTTP/1.1 200 OK\r\nContent-Length: {WebFetch.MostBytes + 1}\r\n\r\n");
        Assert.Contains($"{WebFetch.MostBytes}", Done(endless.Address).Error);
    }

    /// <summary>
    /// Waits without running frames: a fetch has to finish by itself within five seconds. Failures
    /// arrive in Error, not as exceptions.
    /// </summary>
    private static WebFetch Done(string address, bool asPicture = false)
    {
        var fetch = new WebFetch(address, asPicture);
        Assert.True(SpinWait.SpinUntil(() => fetch.IsDone, TimeSpan.FromSeconds(5)));
        return fetch;
    }

    /// <summary>
    /// Serves a single connection: it takes one client, reads its request, writes the given text
    /// and closes.
    /// </summary>
    private sealed class OneAnswer : IDisposable
    {
        private readonly TcpListener _server = new(IPAddress.Loopback, 0);

        public OneAnswer(string answer)
        {
            _server.Start();
            Address = $"http://{_server.LocalEndpoint}/";
            _ = Task.Run(async () =>
            {
                using var client = await _server.AcceptTcpClientAsync();
                // The request is read first, since closing a socket with unread data can reset the
                // connection and lose the answer.
                _ = await client.GetStream().ReadAsync(new byte[4096]);
                await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes(answer));
            });
        }

        public string Address { get; }
        public void Dispose() => _server.Dispose();
    }

    /// <summary>
    /// A JPEG can be decoded straight to a fraction of its size, a PNG cannot. So at 5000 a side
    /// only the JPEG comes out, 400 wide, while at 9000 even the JPEG is refused with null.
    /// </summary>
    [Theory]
    [InlineData(SKEncodedImageFormat.Png, 5000, false)]
    [InlineData(SKEncodedImageFormat.Jpeg, 5000, true)]
    [InlineData(SKEncodedImageFormat.Jpeg, 9000, false)]
    public void A_huge_picture_is_refused_unless_it_can_be_decoded_small(SKEncodedImageFormat format, int side, bool isDecoded)
    {
        using var huge = new SKBitmap(side, side, SKColorType.Gray8, SKAlphaType.Opaque);
        huge.Erase(SKColors.Gray);
        using var file = huge.Encode(format, 10);

        using var picture = Texture.Decode(file.ToArray(), 400);

        Assert.Equal(isDecoded ? 400 : null, picture?.Width);
    }

    [Fact]
    public void A_picture_file_gives_its_size_and_a_thumbnail_and_a_broken_one_is_refused()
    {
        var path = Path.Combine(_folder, "photo.jpg");
        using (var texture = new Texture(40, 30)) File.WriteAllBytes(path, texture.EncodeJpeg());
        Assert.Equal(new PictureHeader(40, 30, 1), PictureFile.ReadHeader(path));
        // The thumbnail is square, 10 by 10, although the picture is 40 by 30.
        using (var small = PictureFile.LoadThumbnail(path, 10)) Assert.Equal((10, 10), (small!.Width, small.Height));

        // The same path is used again, so both calls must look at the new content; they answer
        // null and do not throw.
        File.WriteAllText(path, "broken");
        Assert.Null(PictureFile.ReadHeader(path));
        Assert.Null(PictureFile.LoadThumbnail(path, 10));
    }
}
