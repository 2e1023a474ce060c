using System.Security.Cryptography;
using System.Text;

namespace Vitrail.Engine;

/// <summary>Password-based authenticated encryption of a text; any corruption is detected.</summary>
public static class EncryptedText
{
    private const int SaltOffset = 8,
        TagOffset = 24,
        ContentOffset = 40;
    private const int KeySize = 32,
        NonceSize = 12,
        Iterations = 10_000;

    private static ReadOnlySpan<byte> Mark => "sealed 1"u8;

    public static byte[] Encrypt(string text, string password)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        var content = new byte[ContentOffset + plain.Length];
        Mark.CopyTo(content);
        RandomNumberGenerator.Fill(content.AsSpan(SaltOffset..TagOffset));
        using var cipher = Open(password, content, out var nonce);
        cipher.Encrypt(nonce, plain, content.AsSpan(ContentOffset..), content.AsSpan(TagOffset..ContentOffset));
        return content;
    }

    /// <summary>Fails with an <see cref="InvalidDataException"/> on anything but a whole text of the same password.</summary>
    public static string Decrypt(byte[] content, string password)
    {
        if (content.Length < ContentOffset || !content.AsSpan().StartsWith(Mark))
            throw new InvalidDataException("This is no sealed text");
        using var cipher = Open(password, content, out var nonce);
        var plain = new byte[content.Length - ContentOffset];
        try
        {
            cipher.Decrypt(nonce, content.AsSpan(ContentOffset..), content.AsSpan(TagOffset..ContentOffset), plain);
        }
        catch (CryptographicException error)
        {
            throw new InvalidDataException("The sealed text is damaged or has another password", error);
        }
        return Encoding.UTF8.GetString(plain);
    }

    /// <summary>Each text has a salt of its own, so no pair of key and nonce is used twice.</summary>
    private static AesGcm Open(string password, byte[] content, out byte[] nonce)
    {
        var secret = Rfc2898DeriveBytes.Pbkdf2(
            password,
            content.AsSpan(SaltOffset..TagOffset),
            Iterations,
            HashAlgorithmName.SHA256,
            KeySize + NonceSize
        );
        nonce = secret[KeySize..];
        return new(secret.AsSpan(0, KeySize), ContentOffset - TagOffset);
    }
}
