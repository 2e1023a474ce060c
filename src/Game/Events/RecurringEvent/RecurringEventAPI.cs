namespace Vitrail.Events;

public static class RecurringEventAPI
{
    /// <summary>A record as JSON, compressed and escaped for a request.</summary>
    public static string CompressData<T>(T data) => Uri.EscapeDataString(GZip.Compress(Json.Write(data)));
}
