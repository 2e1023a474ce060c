namespace Vitrail.Backend;

/// <summary>Returns the contents of "country.json"; without that file the country is unknown.</summary>
public sealed class LocalCountry : ICountryService
{
    public Promise<string> GetCountry(string fields) => Deferred.Resolve(() => File.ReadAllText(LocalServices.PathOf("country.json")));
}
