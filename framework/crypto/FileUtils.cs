/*
 * Hashes files as lowercase hex and reads their size and write time. A missing file yields an
 * empty hash, zero or DateTime.MinValue, except in GetCrcHashFromFile, where opening it throws.
 */
using System;
using System.IO;
using System.Security.Cryptography;

namespace Trevano.Utils;

/// <summary>Fingerprints and facts of files.</summary>
public static class FileUtils
{
    public static string CombinePath(params string[] names) => Path.Combine(names);

    public static string GetCrcHashFromFile(string fileName)
    {
        using var stream = File.OpenRead(fileName);
        using var crc = new Crc32();
        // The stream is read in blocks, and the four hash bytes become eight digits, leading zeros
        // included.
        return Convert.ToHexStringLower(crc.ComputeHash(stream));
    }

    /// <summary>Empty for a missing file.</summary>
    public static string GetMd5HashFromFile(string fileName)
    {
        if (!File.Exists(fileName))
            return "";

        using var stream = File.OpenRead(fileName);
        return Convert.ToHexStringLower(MD5.HashData(stream));
    }

    /// <summary>
    /// Zero can mean a missing file or an empty one.
    /// </summary>
    public static long GetFileLength(string path) => File.Exists(path) ? new FileInfo(path).Length : 0;

    public static DateTime GetLastWriteTime(string path) =>
        File.Exists(path) ? File.GetLastWriteTime(path) : DateTime.MinValue;
}
