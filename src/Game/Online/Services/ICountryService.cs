namespace Vitrail.Online;

/// <summary>Says where the player is.</summary>
public interface ICountryService
{
    /// <summary>A JSON object with the asked fields; rejects when there is no response.</summary>
    Promise<string> GetCountry(string fields);
}
