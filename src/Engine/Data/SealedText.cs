using System.Security.Cryptography;
using System.Text;

namespace Vitrail.Engine;

/// <summary>A text as bytes that a password opens again, and in which the smallest damage shows.</summary>
public static class SealedText
{
    private const int SaltAt = 8,
        TagAt = 24,
        ContentAt = 40;
    private const int KeySize = 32,
        NonceSize = 12,
        Iterations = 10_000;

    private static ReadOnlySpan<byte> Mark => "sealed 1"u8;

    public static byte[] Seal(string text, string password)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        var content = new byte[ContentAt + plain.Length];
        Mark.CopyTo(content);
        RandomNumberGenerator.Fill(content.AsSpan(SaltAt..TagAt));
        using var cipher = Open(password, content, out var nonce);
        cipher.Encrypt(nonce, plain, content.AsSpan(ContentAt..), content.AsSpan(TagAt..ContentAt));
        return content;
    }

    /// <summary>Fails with an <see cref="InvalidDataException"/> on anything but a whole text of the same password.</summary>
    public static string Unseal(byte[] content, string password)
    {
        if (content.Length < ContentAt || !content.AsSpan().StartsWith(Mark))
            throw new InvalidDataException("This is no sealed text");
        using var cipher = Open(password, content, out var nonce);
        var plain = new byte[content.Length - ContentAt];
        try
        {
            cipher.Decrypt(nonce, content.AsSpan(ContentAt..), content.AsSpan(TagAt..ContentAt), plain);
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
            content.AsSpan(SaltAt..TagAt),
            Iterations,
            HashAlgorithmName.SHA256,
            KeySize + NonceSize
        );
        nonce = secret[KeySize..];
        return new(secret.AsSpan(0, KeySize), ContentAt - TagAt);
    }
}
