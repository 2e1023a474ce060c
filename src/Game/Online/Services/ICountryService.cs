namespace Vitrail.Online;

/// <summary>Provides the player's country.</summary>
public interface ICountryService
{
    /// <summary>A JSON object with the asked fields; rejects when there is no response.</summary>
    Promise<string> GetCountry(string fields);
}
