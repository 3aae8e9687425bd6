using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Ostrelle.Protocol;

/// <summary>Turns JSON into the body of a request or a reply and back: AES-256-CBC, then Base64.</summary>
public sealed class Cipher
{
    public const int KeyLength = 32;

    static readonly byte[] ZeroVector = new byte[16];

    readonly byte[] key;

    /// <param name="key">32 characters, shared by client and server.</param>
    public Cipher(string key)
    {
        this.key = Encoding.UTF8.GetBytes(key);
        if (this.key.Length != KeyLength)
            throw new ArgumentException("The protocol key must be 32 bytes long.", nameof(key));
    }

    /// <summary>A fresh key, for the first start on a machine.</summary>
    public static string NewKey() => RandomNumberGenerator.GetHexString(KeyLength, lowercase: true);

    public string AESEncrypt256(string text) => Encoding.ASCII.GetString(AESEncrypt256(Encoding.UTF8.GetBytes(text)));

    public string Decrypt256(string body) => Encoding.UTF8.GetString(Decrypt256(Encoding.UTF8.GetBytes(body)));

    public byte[] AESEncrypt256(ReadOnlySpan<byte> text)
    {
        using var aes = NewAes();
        var bytes = aes.EncryptCbc(text, ZeroVector);
        var body = new byte[Base64.GetMaxEncodedToUtf8Length(bytes.Length)];
        Base64.EncodeToUtf8(bytes, body, out _, out _);
        return body;
    }

    /// <exception cref="FormatException">The body is not Base64.</exception>
    /// <exception cref="CryptographicException">The body was not encrypted with this key.</exception>
    public byte[] Decrypt256(ReadOnlySpan<byte> body)
    {
        var bytes = new byte[Base64.GetMaxDecodedFromUtf8Length(body.Length)];
        if (Base64.DecodeFromUtf8(body, bytes, out _, out var length) != System.Buffers.OperationStatus.Done)
            throw new FormatException("The body is not Base64.");
        using var aes = NewAes();
        return aes.DecryptCbc(bytes.AsSpan(0, length), ZeroVector);
    }

    Aes NewAes()
    {
        var aes = Aes.Create();
        aes.Key = key;
        return aes;
    }
}
