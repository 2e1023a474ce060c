namespace Vitrail.Backend;

/// <summary>Answers with the file "country.json"; without one, nobody knows where the player is.</summary>
public sealed class LocalCountry : ICountryService
{
    public Promise<string> GetCountry(string fields) => Deferred.Resolve(() => File.ReadAllText(LocalServices.PathOf("country.json")));
}
