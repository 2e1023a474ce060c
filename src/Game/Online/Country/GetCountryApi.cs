/*
 * Asks the platform's country service for three fields and parses its JSON answer. Start runs
 * DetectCountry as a coroutine, or does nothing without platform services. Each round sends one
 * request, waits until it settles or times out, and then pauses for a second. Read handles the
 * answer and sets isDone, which ends the loop.
 */
using System.Text.Json.Nodes;

namespace Vitrail.Online;

/// <summary>Requests the player's country, with up to three attempts. The callback runs only on success.</summary>
public sealed class GetCountryApi(Action<bool, CountryInfo> callBack)
{
    private const string Fields = "country,countryCode,timezone";

    /// <summary>Real seconds to wait for one response.</summary>
    private const double TimeoutSeconds = 10;

    private int count = 3;
    private bool isDone;

    public void Start()
    {
        if (Service.Get<PlatformServices>() is { } platform)
            ApplicationHandler.instance.Run(DetectCountry(platform.Country));
    }

    private IEnumerator<Wait> DetectCountry(ICountryService service)
    {
        while (count >= 1 && !isDone)
        {
            var attempt = service.GetCountry(Fields).Then(Read, error => DLog.Log(error.Message));
            var end = Clock.ActiveTime + TimeoutSeconds;
            yield return Wait.Until(() => !attempt.IsPending || Clock.ActiveTime > end);
            count--;
            yield return Wait.Seconds(1);
        }
    }

    private void Read(string answer)
    {
        DLog.Log(answer);
        CountryInfo country;
        try
        {
            var json = JsonNode.Parse(answer)!;
            country = new(Text("country"), Text("countryCode"), Text("timezone"));

            string Text(string name) => json[name]!.GetValue<string>().Trim();
        }
        catch (Exception error)
        {
            DLog.LogException(error);
            return;
        }
        // Reached only if all three fields were present as text; after a malformed answer isDone
        // stays false, so the loop uses any attempt that is left.
        isDone = true;
        callBack(true, country);
    }
}
