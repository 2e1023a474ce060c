using System.Security.Cryptography;
using System.Text;

namespace Vitrail.Foundation;

/// <summary>Small services that the whole game shares. Every room adds those of its own subject.</summary>
public static partial class Utils
{
    /// <summary>The digest of a text as 32 lowercase hexadecimal digits, as servers compare it. Not for security.</summary>
    public static string MD5(string text) =>
        Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>A name from outside may become part of a path only if this holds.</summary>
    public static bool IsPlainName(string? name) => !string.IsNullOrEmpty(name) && name.AsSpan().IndexOfAny(@"/\.:") < 0;

    /// <summary>ASCII; other characters become question marks.</summary>
    public static byte[] GetBytes(string text) => Encoding.ASCII.GetBytes(text);

    public static string GetString(byte[] bytes) => Encoding.ASCII.GetString(bytes);
}
