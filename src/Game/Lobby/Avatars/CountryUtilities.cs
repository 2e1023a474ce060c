namespace Vitrail.Lobby;

/// <summary>Flags.</summary>
public static class CountryUtilities
{
    private const string Flags = "iconCountry";
    private const string Global = "global";

    /// <summary>By the two letters of a country; one without a flag gets that of the world.</summary>
    public static void GetCountryFlag(string countryCode, Sprite sp_icon)
    {
        if (Atlas.Find(Flags) is not { } atlas)
            return;
        var flag = $"flag-{countryCode.ToLowerInvariant()}";
        sp_icon.Atlas = atlas;
        sp_icon.SpriteName = atlas.Contains(flag) ? flag : $"flag-{Global}";
    }

    public static void GetCountryFlag(CountryInfo? country, Sprite sp_icon) =>
        GetCountryFlag(country is { hasFound: true } ? country.CountryCode : Global, sp_icon);

    public static void GetSelfCountryFlag(MainCharacterData hero, Sprite sp_icon) => GetCountryFlag(hero.countryInfo, sp_icon);
}
