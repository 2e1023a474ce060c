using System.Globalization;

namespace Vitrail.Battle.Dungeons;

/// <summary>A part of the dungeon logic that takes its parameters as a list of texts.</summary>
public interface CookieReader
{
    void SetCookies(IReadOnlyList<string> cookies);
}

/// <summary>The one number format in which cookies are written and read.</summary>
internal static class Cookies
{
    public static string[] Of(params IConvertible[] values) =>
        Array.ConvertAll(values, value => value.ToString(CultureInfo.InvariantCulture));

    public static float Float(this IReadOnlyList<string> cookies, int index) => float.Parse(cookies[index], CultureInfo.InvariantCulture);

    public static int Int(this IReadOnlyList<string> cookies, int index) => cookies[index].ToInt();
}
