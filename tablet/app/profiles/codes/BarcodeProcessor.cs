using System;
using Engine;
using Trevano;
using ZXing;
using ZXing.Common;

namespace Zorvex.CorranCustomer;

/// <summary>Finds a code of any usual kind in a picture. May be used from any thread.</summary>
public sealed class BarcodeProcessor
{
    /// <summary>Null when no code was found; pixels are red, green, blue and alpha, row after row.</summary>
    public BarcodeMessage? Decode(byte[] pixels, int width, int height) => Decode(pixels, width, height, out _);

    public BarcodeMessage? Decode(byte[] pixels, int width, int height, out bool hasException)
    {
        hasException = false;
        try
        {
            // from one side the reader takes part of every 90th code for its corner; turned about, it finds the real ones
            var reader = new BarcodeReaderGeneric { AutoRotate = true, Options = new DecodingOptions { TryHarder = true } };
            var result = reader.Decode(new RGBLuminanceSource(pixels, width, height, RGBLuminanceSource.BitmapFormat.RGBA32));
            return result is null ? null : new BarcodeMessage(result.Text, result.BarcodeFormat);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            hasException = true;
            return null;
        }
    }

    public BarcodeMessage? Decode(Texture texture) => Decode(texture.Pixels.ToArray(), texture.Width, texture.Height);
}
