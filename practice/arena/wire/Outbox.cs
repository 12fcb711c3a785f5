/*
 * Queues lines for one tablet and writes them as frames, bent by whatever faults are set. Send may
 * be called from several threads, while a single Run loop empties the channel: Collect takes the
 * lines, Pieces turns them into byte arrays, and each array is one write. Lines that were dropped
 * or damaged set a flag, which Handshake collects through TakeLoss to repeat its open questions
 * instead of blaming the tablet.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using System.Threading.Channels;
using System.Threading.Tasks;

namespace Practice.Arena.Wire;

/// <summary>Writes lines to one tablet in their order, as well or as badly as the faults say.</summary>
public sealed class Outbox(Stream stream, Faults faults, Random chance)
{
    private const string LineEnd = "\r\n";
    private const int ShortFrame = 8192;
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(5);

    /// <summary>
    /// SingleReader is a promise to the channel, so Run must not be running twice on one outbox.
    /// </summary>
    private readonly Channel<string> _lines = Channel.CreateUnbounded<string>(new UnboundedChannelOptions { SingleReader = true });

    private volatile bool _hasLost;

    /// <summary>Whether a fault has kept lines from the tablet since the last time this was asked.</summary>
    public bool TakeLoss()
    {
        var lost = _hasLost;
        _hasLost = false;
        return lost;
    }

    public void Send(string line) => _lines.Writer.TryWrite(line);

    /// <summary>Runs until it is cancelled or a fault wants the connection closed.</summary>
    public async Task Run(CancellationToken cancellation)
    {
        while (await _lines.Reader.WaitToReadAsync(cancellation))
        {
            var lines = await Collect(cancellation);
            if (faults.Silent)
            {
                // The lines have left the queue by now and are dropped, not kept for later.
                _hasLost = true;
                continue;
            }

            // asked before the tablet can react to what it gets
            var isLast = faults.TakeClose();
            foreach (var piece in Pieces(lines))
            {
                await stream.WriteAsync(piece, cancellation);
                if (faults.Packing is Packing.CutFrames or Packing.CutLines)
                    await Task.Delay(Pause, cancellation);
            }

            if (isLast)
                return;
        }
    }

    /// <summary>Takes what is there, and waits for company where several go together.</summary>
    private async Task<IReadOnlyList<string>> Collect(CancellationToken cancellation)
    {
        // Waits 20 ms so that lines sent shortly after the first can join it.
        if (faults.Packing is Packing.JoinFrames or Packing.JoinLines)
            await Task.Delay(4 * Pause, cancellation);

        var lines = new List<string>();
        // Without a joining mode the loop ends after one line, and the others wait for the next
        // round of Run.
        while ((lines.Count == 0 || faults.Packing is Packing.JoinFrames or Packing.JoinLines) && _lines.Reader.TryRead(out var line))
            lines.Add(line + LineEnd);
        return lines;
    }

    private IEnumerable<byte[]> Pieces(IReadOnlyList<string> lines)
    {
        // Damage goes before packing and hits the first line alone; the rest go out as ordinary
        // frames.
        if (faults.TakeDamage() is { } damage)
        {
            _hasLost = true;
            return lines.Select((line, index) => index == 0 ? Damaged(line, damage) : Frames.Pack(line));
        }

        // JoinFrames puts whole frames into one write, JoinLines puts whole lines into one frame.
        // ShortFrames splits a line of 20000 characters into frames of 8192, 8192 and 3616.
        return faults.Packing switch
        {
            Packing.CutFrames => lines.SelectMany(line => Cut(Frames.Pack(line))),
            Packing.JoinFrames => [lines.SelectMany(Frames.Pack).ToArray()],
            Packing.CutLines => lines.SelectMany(CutLine),
            Packing.ShortFrames => lines.SelectMany(line => line.Chunk(ShortFrame).Select(piece => Frames.Pack(new string(piece)))),
            Packing.JoinLines => [Frames.Pack(string.Concat(lines))],
            _ => lines.Select(Frames.Pack),
        };
    }

    /// <summary>One cut falls into the length, the other anywhere behind it.</summary>
    private IEnumerable<byte[]> Cut(byte[] frame)
    {
        // The upper bound of Next is exclusive: the first cut falls after byte 1, 2 or 3 and the
        // second at 4 or later but before the end, so no piece is empty.
        var first = chance.Next(1, Frames.HeaderLength);
        var second = chance.Next(Frames.HeaderLength, frame.Length);
        return [frame[..first], frame[first..second], frame[second..]];
    }

    private IEnumerable<byte[]> CutLine(string line)
    {
        // The line end guarantees at least two characters, so both halves hold something. Each is
        // a complete frame, and the tablet has to join their texts.
        var cut = chance.Next(1, line.Length);
        return [Frames.Pack(line[..cut]), Frames.Pack(line[cut..])];
    }

    private static byte[] Damaged(string line, Damage damage)
    {
        // Damage.Text leaves the frame intact and breaks the JSON inside it, so it needs no case
        // below.
        var frame = Frames.Pack(damage == Damage.Text ? "{\"Type\":" + LineEnd : line);
        switch (damage)
        {
            case Damage.Payload:
                // Flips the last byte of the checksum and the first byte behind the two-byte zlib
                // header.
                frame[^1] ^= 0xFF;
                frame[Frames.HeaderLength + 2] ^= 0xFF;
                return frame;
            case Damage.Truncated:
                var half = frame[..(Frames.HeaderLength + (frame.Length - Frames.HeaderLength) / 2)];
                // The length is rewritten to match the half, so the tablet gets a whole frame with
                // a cut-off zlib stream instead of waiting for more bytes. A payload of 40 bytes
                // is announced and sent as 20.
                BitConverter.TryWriteBytes(half, half.Length - Frames.HeaderLength);
                return half;
            case Damage.Length:
                BitConverter.TryWriteBytes(frame, -1);
                return frame;
            default:
                return frame;
        }
    }
}
