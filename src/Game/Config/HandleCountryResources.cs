namespace Vitrail.Configuration;

/// <summary>Puts the version for a country in the place of the general table. For content authors.</summary>
public static class HandleCountryResources
{
    private const string Balance = "/Resources/Config/Balance";
    private const string General = "/Resources/Config/General";

    /// <summary>Which version a country gets, by its two letters.</summary>
    public static CountryResources Convert(string countryCode) => countryCode is "US" or "RU" ? CountryResources.US : CountryResources.VN;

    public static void ReplaceFile(string fileName, CountryResources resources)
    {
        if (fileName != Path.GetFileName(fileName))
            throw new ArgumentException($"\"{fileName}\" is no plain name");
        var source = $"{Balance}/{resources}/{fileName}_{resources}.txt";
        if (!File.Exists(AssetFile.DataPath + source))
        {
            Log.Error($"not found file at path {AssetFile.DataPath}{source}");
            return;
        }
        Directory.CreateDirectory(AssetFile.DataPath + General);
        File.Copy(AssetFile.DataPath + source, $"{AssetFile.DataPath}{General}/{fileName}.txt", overwrite: true);
        Log.Info($"Replace file {fileName}_{resources}");
    }

    /// <summary>Countries need no preparation.</summary>
    public static void InitHandle(string countryCode) { }
}
