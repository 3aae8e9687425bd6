using System.Security.Cryptography;
using Ostrelle.Files;

namespace Ostrelle.Engine;

/// <summary>Encrypts small files with a key of this installation, made at first use and kept beside them.</summary>
public sealed class Seal(DataFolder folder, string keyName)
{
    const int KeySize = 32;
    const int NonceSize = 12;
    const int TagSize = 16;
    const int HeadSize = NonceSize + TagSize;

    byte[]? key;

    byte[] Key => key ??= KeptKey() ?? NewKey();

    public byte[] Close(ReadOnlySpan<byte> plain)
    {
        var closed = new byte[HeadSize + plain.Length];
        var nonce = closed.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(Key, TagSize);
        cipher.Encrypt(nonce, plain, closed.AsSpan(HeadSize), closed.AsSpan(NonceSize, TagSize));
        return closed;
    }

    /// <exception cref="IOException">The key can't be read now.</exception>
    /// <exception cref="CryptographicException">The bytes were not sealed with this key, or were changed since.</exception>
    public byte[] Open(ReadOnlySpan<byte> closed)
    {
        if (closed.Length < HeadSize)
            throw new CryptographicException("too short");
        var plain = new byte[closed.Length - HeadSize];
        using var cipher = new AesGcm(Key, TagSize);
        cipher.Decrypt(closed[..NonceSize], closed[HeadSize..], closed.Slice(NonceSize, TagSize), plain);
        return plain;
    }

    byte[]? KeptKey()
    {
        var kept = folder.Read(keyName);
        if (kept is null or { Length: KeySize })
            return kept;
        Log.Warning($"'{keyName}' is damaged and kept as '{folder.SetAside(keyName)}'");
        return null;
    }

    byte[] NewKey()
    {
        var fresh = RandomNumberGenerator.GetBytes(KeySize);
        folder.Write(keyName, fresh);
        return fresh;
    }
}
