namespace Vitrail.Player;

/// <summary>Where the player is, as far as it is known.</summary>
public sealed class CountryInfo
{
    public string CountryName = "N/A";
    public string CountryCode = "N/A";
    public string? timeZone;
    public bool hasFound;

    public CountryInfo() { }

    public CountryInfo(string countryName, string countryCode, string timeZone)
    {
        CountryName = countryName;
        CountryCode = countryCode;
        this.timeZone = timeZone;
        hasFound = true;
    }
}
