using System.Security.Cryptography;

namespace Ostrelle.Server;

/// <summary>A password as it is kept: whether a text is the same can be told, the text itself can't.</summary>
public sealed record Password(byte[] Salt, byte[] Hash)
{
    const int SaltSize = 16, HashSize = 32;

    /// <summary>A fifth of a second for who knows the password, years for who tries them all.</summary>
    const int Rounds = 600_000;

    public static Password Of(string text)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltSize);
        return new(salt, Stir(text, salt));
    }

    public bool Is(string text) => CryptographicOperations.FixedTimeEquals(Stir(text, Salt), Hash);

    static byte[] Stir(string text, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(text, salt, Rounds, HashAlgorithmName.SHA256, HashSize);
}
